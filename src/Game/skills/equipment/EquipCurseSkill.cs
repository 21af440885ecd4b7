namespace Gorvath;

/// <summary>An enemy resists magic less.</summary>
public sealed class EquipCurseSkill : EquipRateSkillBase
{
    public EquipCurseSkill() => isTargetSelf = false;

    protected override BaseExtAttribute Change => new() { resistRate = -attr.val };
}
