namespace Gorvath;

/// <summary>The bottle in which souls gather.</summary>
public static class MagicBltUI
{
    public static bool isEnable = true, isRestoreEnable = true;

    public static int MagicVal { get; private set; }
    public static int MaxMagicVal { get; private set; } = 60;

    public static void IncreaseVal(int val) => MagicVal = Math.Clamp(MagicVal + val, 0, MaxMagicVal);

    public static void DecreaseVal(int val) => IncreaseVal(-val);

    public static void IncreaseValToMax() => MagicVal = MaxMagicVal;

    public static void IncMaxLvl(int val) => MaxMagicVal += val;

    public static void ResetMagicVal() => MagicVal = 0;
}
