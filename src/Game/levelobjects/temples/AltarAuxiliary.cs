using Gorvath.Engine;

namespace Gorvath;

/// <summary>Brings the hero back once, to the floor on which it stands.</summary>
public sealed class AltarAuxiliary : TempleAuxiliaryBase
{
    /// <summary>0 when nothing waits for his death.</summary>
    public static int reliveLevel;
    public static float reliveRate;

    /// <summary>While he is on his way back. His enemies may still strike before the doors close, and that ends no run.</summary>
    private static float returnRate;

    static AltarAuxiliary() => GameData.onResetAllData += static () => (reliveLevel, reliveRate, returnRate) = (0, 0, 0);

    protected override bool GoesOn => true;

    protected override (float Gold, float Silver, float Copper) Gifts => (1, 0.6f, 0.3f);

    /// <summary>Called while the hero is dead.</summary>
    public static void Relive()
    {
        if (returnRate > 0) Hero.GetCurHero()?.BackToLifeEx(returnRate);
        if (reliveLevel <= 0 || returnRate > 0) return;
        returnRate = reliveRate;
        Hero.GetCurHero()?.BackToLifeEx(reliveRate);
        GorvathScene.GotoLevel(reliveLevel);
        if (CommonTooltip.Instance is { } words) words.Run(TellReturn(words));
        Reset();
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
        returnRate = 0;
        words.ShowToast(Localization.Get("at_relive_from_aux"), 4, false);
    }
}
