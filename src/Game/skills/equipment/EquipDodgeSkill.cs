/*
 * Raises the target's dodgeRate by attr.val until EndWork takes it back.
 */
namespace Gorvath;

public sealed class EquipDodgeSkill : EquipRateSkillBase
{
    protected override BaseExtAttribute Change => new() { dodgeRate = attr.val };
}
