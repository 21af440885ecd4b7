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
        if (reliveLevel <= 0) return;
        Hero.GetCurHero()?.BackToLifeEx(reliveRate);
        GorvathScene.GotoLevel(reliveLevel);
        CommonTooltip.Instance?.ShowToast(Localization.Get("at_relive_from_aux"), 3, false);
        Reset();
    }

    public static void Reset() => (reliveLevel, reliveRate) = (0, 0);

    protected override void Bless(Hero hero, float val)
    {
        (reliveLevel, reliveRate) = (GameData.GetCurrentLevel(), val);
        InteractivePool.curAltarCount.Keep();
    }
}
