namespace Gorvath;

/// <summary>The hero can't drink from the soul bottle.</summary>
public sealed class MagicBottleLockAffix : LockAffixBase<MagicBottleLockAffix>, ILock
{
    public static void Lock(bool isLocked) => MagicBltUI.isEnable = !isLocked;
}
