namespace Gorvath;

/// <summary>The soul bottle in a saved run.</summary>
public sealed class MagicBltStashInfo
{
    public bool isEnable = true;
    public bool isRestoreEnable = true;
    public int magicBase;
    public int magicVal;
    public int magicLevel;
    public int hpBase = 1;
    public int maxLv = 60;
    public int maxLvExtra;
}
