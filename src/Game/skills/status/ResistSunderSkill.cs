namespace Gorvath;

/// <summary>Its bearer resists magic less.</summary>
public sealed class ResistSunderSkill : MRateSkillBase
{
    protected override BaseExtAttribute Change => new() { resistRate = -attr.val };
}
