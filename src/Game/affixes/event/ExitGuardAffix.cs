namespace Gorvath;

/// <summary>Stands in the way down. Bosses do it, too.</summary>
public sealed class ExitGuardAffix : LockAffixBase<ExitGuardAffix>, ILock
{
    public static void Lock(bool isLocked) => Portal.isEnable = !isLocked;
}
