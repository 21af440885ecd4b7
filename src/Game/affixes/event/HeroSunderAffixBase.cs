namespace Gorvath;

/// <summary>Weakens the hero once, however many carry it.</summary>
public abstract class HeroSunderAffixBase<T> : CarriedAffixBase where T : HeroSunderAffixBase<T>
{
    /// <summary>Carriers at work. It is counted anew whenever one begins or ends.</summary>
    public static int refCount;
    private static BaseExtAttribute? given;

    static HeroSunderAffixBase() => GameData.onClearByLevel += Reset;

    public static void Reset()
    {
        refCount = 0;
        if (given is null) return;
        var back = new BaseAttribute();
        back.extAttr.SubVal(given);
        Hero.GetCurHero()?.AttrMaxEnhance(back, true);
        given = null;
    }

    protected override void Begin()
    {
        refCount = CountActive<T>();
        if (given != null || Hero.GetCurHero() is not { } hero) return;
        given = Loss(hero);
        hero.AttrMaxEnhance(new BaseAttribute { extAttr = given }, true);
    }

    protected override void End()
    {
        refCount = CountActive<T>();
        if (refCount == 0) Reset();
    }

    protected abstract BaseExtAttribute Loss(Hero hero);
}
