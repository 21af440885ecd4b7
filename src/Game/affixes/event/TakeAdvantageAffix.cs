namespace Gorvath;

/// <summary>A monster that hits harder by every tenth of his life that the hero lacks.</summary>
public sealed class TakeAdvantageAffix : CarriedAffixBase
{
    private const int maxLvl = 10;
    private const float Hurt = 0.9f;

    /// <summary>His life in tenths, rounded up.</summary>
    private int currentLvl = maxLvl;

    protected override void Begin() => DoPass();

    protected override void End() => Follow(maxLvl);

    protected override void DoPass()
    {
        if (Hero.GetCurHero() is { state: not ActorState.eDied } hero) Follow(Rates.Up(hero.HpRate * maxLvl));
    }

    private void Follow(int tenths)
    {
        if (tenths == currentLvl) return;
        int more = Amount * (currentLvl - tenths);
        currentLvl = tenths;
        owner.AttrMaxEnhance(new BaseAttribute { extAttr = { dmgExtra = more } }, true);
        if (more > 0 || Hero.GetCurHero() is { HpRate: <= Hurt }) owner.AddBuffState(ActorBuffState.eAtkUp);
        else owner.RemoveBuffState(ActorBuffState.eAtkUp);
    }
}
