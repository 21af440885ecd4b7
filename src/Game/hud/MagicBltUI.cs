/*
 * Keeps the gathered souls and their cap in static fields, one set for the whole program. Gains
 * and losses run through one clamp, while GetStashInfo and SetStashInfo carry the complete state
 * out and back.
 */
namespace Gorvath;

/// <summary>The bottle in which souls gather.</summary>
public static class MagicBltUI
{
    public static bool isEnable = true, isRestoreEnable = true;

    private static int magicBase, magicVal, magicLevel, hpBase = 1, maxLv = 60, maxLvExtra;

    public static int MagicVal => magicVal;
    public static int MaxMagicVal => maxLv;

    /// <summary>
    /// Stays within 0 and maxLv: at 55 of 60, a gain of 10 gives 60, and a loss of 70 gives 0.
    /// </summary>
    public static void IncreaseVal(int val) => magicVal = Math.Clamp(magicVal + val, 0, maxLv);

    public static void DecreaseVal(int val) => IncreaseVal(-val);

    public static void IncreaseValToMax() => magicVal = maxLv;

    /// <summary>
    /// Moves the cap alone; magicVal stays as it is.
    /// </summary>
    public static void IncMaxLvl(int val) => maxLv += val;

    public static void ResetMagicVal() => magicVal = 0;

    public static void CheckPropCanUse() { }

    public static MagicBltStashInfo GetStashInfo() => new()
    {
        isEnable = isEnable,
        isRestoreEnable = isRestoreEnable,
        magicBase = magicBase,
        magicVal = magicVal,
        magicLevel = magicLevel,
        hpBase = hpBase,
        maxLv = maxLv,
        maxLvExtra = maxLvExtra,
    };

    /// <summary>
    /// Writes the values as they come, past the clamp, so magicVal must already lie between 0 and
    /// maxLv.
    /// </summary>
    public static void SetStashInfo(MagicBltStashInfo stashInfo)
    {
        (isEnable, isRestoreEnable) = (stashInfo.isEnable, stashInfo.isRestoreEnable);
        (magicBase, magicVal, magicLevel) = (stashInfo.magicBase, stashInfo.magicVal, stashInfo.magicLevel);
        (hpBase, maxLv, maxLvExtra) = (stashInfo.hpBase, stashInfo.maxLv, stashInfo.maxLvExtra);
    }
}
