namespace Gorvath;

/// <summary>A monster that steals the hero's mana on its way to him.</summary>
public sealed class MpRestoreLockAffix : LockAffixBase<MpRestoreLockAffix>, ILock
{
    public static void Lock(bool isLocked) => Hero.GetCurHero()?.Hold(ActorBehaviorState.eMpCanNotBeRestored, isLocked);
}
