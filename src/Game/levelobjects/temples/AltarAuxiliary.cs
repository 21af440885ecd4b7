using Gorvath.Engine;

namespace Gorvath;

/// <summary>Brings the hero back once, to the floor on which it stands.</summary>
public sealed class AltarAuxiliary : TempleAuxiliaryBase
{
    /// <summary>0 when nothing waits for his death.</summary>
    public static int reliveLevel;
    public static float reliveRate;

    static AltarAuxiliary() => GameData.onResetAllData += Reset;

    protected override bool GoesOn => true;

    protected override (float Gold, float Silver, float Copper) Gifts => (1, 0.6f, 0.3f);

    /// <summary>Called while the hero is dead.</summary>
    public static void Relive()
    {
        if (reliveLevel <= 0 || Hero.GetCurHero() is not { } hero) return;
        var (level, rate) = (reliveLevel, reliveRate);
        Reset();
        hero.BackToLifeEx(rate);
        GorvathScene.GotoLevel(level, () => hero.BackToLifeEx(rate)); // his enemies may have struck on while the doors closed
        if (CommonTooltip.Instance is { } words) words.Run(TellReturn(words));
    }

    public static void Reset() => (reliveLevel, reliveRate) = (0, 0);

    protected override void Bless(Hero hero, float val)
    {
        (reliveLevel, reliveRate) = (GameData.GetCurrentLevel(), val);
        InteractivePool.curAltarCount.Keep();
        CommonTooltip.Instance?.ShowToast(string.Format(Localization.Get("at_altar_promise"), MathF.Round(100 * val)), 4, false);
    }

    /// <summary>Behind closed doors nobody would read it.</summary>
    private static IEnumerator<Wait> TellReturn(CommonTooltip words)
    {
        yield return Wait.Until(() => !words.loading.isShowingLoading);
        words.ShowToast(Localization.Get("at_relive_from_aux"), 4, false);
    }
}
