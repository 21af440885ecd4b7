namespace Gorvath;

/// <summary>A skill may give some of its mana back.</summary>
public sealed class MpRestoreBySkillUsedAffix : EventAffixBase
{
    public MpRestoreBySkillUsedAffix() => isExistForever = true;

    public override bool AutoWork()
    {
        if (!base.AutoWork()) return false;
        if (owner.skillReleaseStateList.Any(state => state == SkillReleaseState.eRelease && Roll())) owner.RestoreMagic(Amount);
        return true;
    }
}
