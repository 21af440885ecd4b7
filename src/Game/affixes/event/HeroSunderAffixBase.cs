namespace Gorvath;

/// <summary>Weakens the hero once, however many carry it.</summary>
public abstract class HeroSunderAffixBase<T> : CarriedAffixBase where T : HeroSunderAffixBase<T>
{
    /// <summary>Carriers at work. It is counted anew whenever one begins or ends.</summary>
    public static int refCount;
    private static readonly RateLoan loan = new();

    static HeroSunderAffixBase() => GameData.onClearByLevel += Reset;

    public static void Reset()
    {
        refCount = 0;
        loan.TakeBack();
    }

    protected override void Begin()
    {
        refCount = CountActive<T>();
        if (!loan.IsGiven && Hero.GetCurHero() is { } hero) loan.Give(hero, Loss(hero));
    }

    protected override void End()
    {
        refCount = CountActive<T>();
        if (refCount == 0) Reset();
    }

    protected abstract BaseExtAttribute Loss(Hero hero);
}
