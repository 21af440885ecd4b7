/*
 * Lends the target a negative resistRate through MRateSkillBase: a val of 0.2 becomes -0.2 until
 * EndWork.
 */
namespace Gorvath;

/// <summary>The hero resists magic less.</summary>
public sealed class MResistSunderSkill : MRateSkillBase
{
    public MResistSunderSkill() => isClearByLevel = true;

    protected override BaseExtAttribute Change => new() { resistRate = -attr.val };

    protected override ActorDebuffState Icon => ActorDebuffState.eResistSunder;
}
