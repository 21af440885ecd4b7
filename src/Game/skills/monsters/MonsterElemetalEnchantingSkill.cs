/*
 * Picks the element of a new MEnchantingSkill from the skill type in the monster's attributes.
 */
namespace Gorvath;

/// <summary>The monster's blows become magic.</summary>
public sealed class MonsterElemetalEnchantingSkill : MonsterSkillBySkillBase
{
    /// <summary>
    /// Only the four ball types have an element; another type leaves skill null.
    /// </summary>
    public override void GenerateSkill() => skill = attr.skillType switch
    {
        MonsterActiveSkillType.eFireBall => new MEnchantingSkill(MagicType.eFire),
        MonsterActiveSkillType.eThunderBall => new MEnchantingSkill(MagicType.eThunder),
        MonsterActiveSkillType.eIceBall => new MEnchantingSkill(MagicType.eFrost),
        MonsterActiveSkillType.ePoisonBall => new MEnchantingSkill(MagicType.ePoison),
        _ => null,
    };
}
