namespace Gorvath;

/// <summary>The hero takes more damage.</summary>
public sealed class MHurtEnhanceSkill : MRateSkillBase
{
    protected override BaseExtAttribute Change => new() { mgRate = -attr.val };
}
