namespace Gorvath;

/// <summary>Silences the hero.</summary>
public sealed class SkillLockAffix : LockAffixBase<SkillLockAffix>, ILock
{
    public static void Lock(bool isLocked)
    {
        SkillUIBase.SetSkillEnable(!isLocked);
        BuffManagerBase.GetInstance().setDeBuff(ActorDebuffState.eSlience, refCount);
    }

    protected override void Begin()
    {
        base.Begin();
        SkillFxManager.ShowSilenceSkillFx();
    }
}
