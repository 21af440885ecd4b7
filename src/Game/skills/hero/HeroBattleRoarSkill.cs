/*
 * Gives rates of 0.18 on life and 0.15 on armor together.
 */
namespace Gorvath;

/// <summary>More life and armor.</summary>
public sealed class HeroBattleRoarSkill : HeroStatSkill
{
    protected override void Apply() => Give(new BaseExtAttribute { hpRate = 0.18f, armorRate = 0.15f }, ActorBuffState.eBattleRoar);
}
