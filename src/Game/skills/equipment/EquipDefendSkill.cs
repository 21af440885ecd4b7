/*
 * Raises the target's mgRate by attr.val until EndWork takes it back.
 */
namespace Gorvath;

public sealed class EquipDefendSkill : EquipRateSkillBase
{
    protected override BaseExtAttribute Change => new() { mgRate = attr.val };
}
