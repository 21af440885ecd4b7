namespace Gorvath;

/// <summary>More of every soul that is gained, but the bottle heals less from then on.</summary>
public sealed class MbBaseIncAffix : LevelLoadAffixBase
{
    /// <summary>Stays set once one was made.</summary>
    public static bool isEnable;

    public MbBaseIncAffix() => isEnable = true;

    public override bool AutoWork()
    {
        if (!base.AutoWork()) return false;
        if (target != null) MagicBltUI.SetMagicBase(Rates.Up(affectVal));
        return true;
    }
}
