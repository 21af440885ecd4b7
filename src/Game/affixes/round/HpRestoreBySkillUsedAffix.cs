namespace Gorvath;

/// <summary>A round with a skill heals.</summary>
public sealed class HpRestoreBySkillUsedAffix : RoundAffixBase
{
    public override bool AutoWork()
    {
        if (!isSuspend && owner.skillReleaseStateList.Contains(SkillReleaseState.eRelease)) owner.RestoreHp(affectVal);
        return true;
    }
}
