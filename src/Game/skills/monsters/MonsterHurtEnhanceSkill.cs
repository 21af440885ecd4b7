/*
 * Makes its own MHurtEnhanceSkill, instead of one shared between monsters.
 */
namespace Gorvath;

public sealed class MonsterHurtEnhanceSkill : MonsterSkillBySkillBase
{
    public override void GenerateSkill() => skill = new MHurtEnhanceSkill();
}
