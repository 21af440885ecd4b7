namespace Gorvath;

/// <summary>A monster that steals what would heal the hero.</summary>
public sealed class HpRestoreLockAffix : LockAffixBase<HpRestoreLockAffix>, ILock
{
    public static void Lock(bool isLocked) => Hero.GetCurHero()?.Hold(ActorBehaviorState.eHpCanNotBeRestored, isLocked);
}
