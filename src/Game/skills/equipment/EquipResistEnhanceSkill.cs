/*
 * Raises the target's resistRate by attr.val, the reverse of EquipCurseSkill.
 */
namespace Gorvath;

public sealed class EquipResistEnhanceSkill : EquipRateSkillBase
{
    protected override BaseExtAttribute Change => new() { resistRate = attr.val };
}
