/*
 * Ties the skill buttons and the hero's silence to the number of carriers at work.
 */
namespace Gorvath;

/// <summary>The hero can't cast skills.</summary>
public sealed class SkillLockAffix : LockAffixBase<SkillLockAffix>, ILock
{
    public static void Lock(bool isLocked)
    {
        SkillUIBase.SetSkillEnable(!isLocked);
        // Flush stores refCount before it calls Lock, so the count is already the new one here.
        BuffManagerBase.GetInstance().setDeBuff(ActorDebuffState.eSlience, refCount);
    }

    protected override void Begin()
    {
        base.Begin();
        SkillFxManager.ShowSilenceSkillFx();
    }
}
