namespace Gorvath;

/// <summary>A monster that steals souls on their way to the bottle.</summary>
public sealed class MbRestoreLockAffix : LockAffixBase<MbRestoreLockAffix>, ILock
{
    public static void Lock(bool isLocked) => MagicBltUI.isRestoreEnable = !isLocked;
}
