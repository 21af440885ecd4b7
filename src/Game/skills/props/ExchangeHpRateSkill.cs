/*
 * Swaps life by share, not by points: Work takes the gap between the two, and Trade moves it from
 * the richer to the poorer.
 */
namespace Gorvath;

/// <summary>Hero and monster trade their shares of life.</summary>
public sealed class ExchangeHpRateSkill : TargetPropSkill
{
    protected override bool TakesMore => true;

    protected override bool Suits(Monster monster) => !monster.IsHasBuffState(ActorBuffState.eAllImmune);

    protected override bool StillSuits(Monster monster) => Suits(monster);

    /// <summary>Who is better off only loses by it.</summary>
    protected override bool Feels(Monster monster) => monster.HpRate > owner?.HpRate;

    protected override void Work(Monster monster)
    {
        if (owner is null) return;
        // A hero at 0.3 and a monster at 0.8 give -0.5, so he gains 0.5 and it loses 0.5.
        float more = owner.HpRate - monster.HpRate;
        if (more < 0) Trade(monster, owner, -more);
        else if (more > 0) Trade(owner, monster, more);
        // Also reached when the shares are equal and nothing moves.
        SteamWork.UnlockAchievement(AchType.eACH69);
    }

    private static void Trade(Actor from, Actor to, float share)
    {
        to.RestoreHp(share);
        from.LoseHpEx(share, 1);
    }
}
