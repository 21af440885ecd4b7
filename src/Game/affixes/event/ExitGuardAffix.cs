namespace Gorvath;

/// <summary>A monster that keeps the exit shut while it lives. Bosses do it, too.</summary>
public sealed class ExitGuardAffix : LockAffixBase<ExitGuardAffix>, ILock
{
    public static void Lock(bool isLocked) => Portal.isEnable = !isLocked;
}
