/*
 * Makes its own MResistSunderSkill, and needs an attack to do so.
 */
namespace Gorvath;

public sealed class MonsterResistSunderSkill : MonsterSkillBySkillBase
{
    public MonsterResistSunderSkill() => isNeedAtk = true;

    public override void GenerateSkill() => skill = new MResistSunderSkill();
}
