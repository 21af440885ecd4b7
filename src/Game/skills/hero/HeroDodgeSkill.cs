/*
 * Gives 0.5 more dodgeRate, tied to the eDodgeCall state.
 */
namespace Gorvath;

/// <summary>Half a dodge rate more.</summary>
public sealed class HeroDodgeSkill : HeroStatSkill
{
    public HeroDodgeSkill() => worksAtOnce = true;

    protected override void Apply() => Give(new BaseExtAttribute { dodgeRate = 0.5f }, ActorBuffState.eDodgeCall);
}
