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
        if (reliveLevel <= 0 || Hero.GetCurHero() is not { } hero || CommonTooltip.Instance is not { } words) return;
        var (level, rate) = (reliveLevel, reliveRate);
        Reset();
        hero.BackToLifeEx(rate);
        GameData.nextLevel = level;
        words.Run(Return(words, level, () => hero.BackToLifeEx(rate))); // his enemies may strike on while the doors close
    }

    public static void Reset() => (reliveLevel, reliveRate) = (0, 0);

    protected override void Bless(Hero hero, float val)
    {
        (reliveLevel, reliveRate) = (GameData.GetCurrentLevel(), val);
        InteractivePool.curAltarCount.Keep();
        CommonTooltip.Instance?.ShowToast(string.Format(Localization.Get("at_altar_promise"), MathF.Round(100 * val)), 4, false);
    }

    private static IEnumerator<Wait> Return(CommonTooltip words, int level, OnChangeSceneBefore rise)
    {
        while (words.loading.isShowingLoading) yield return Wait.Frame; // he has just come to the floor on which he fell
        if (GameData.nextLevel == 0) yield break; // or he has left the run: it goes on at the altar
        GorvathScene.GotoLevel(level, rise);
        yield return Wait.Until(() => !words.loading.isShowingLoading); // behind closed doors nobody would read it
        words.ShowNews(Localization.Get("at_relive_from_aux"), 4);
    }
}
