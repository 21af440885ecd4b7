namespace Gorvath;

/// <summary>Its bearer takes more damage.</summary>
public sealed class HurtEnhanceSkill : MRateSkillBase
{
    protected override BaseExtAttribute Change => new() { mgRate = -attr.val };
}
