/*
 * Puts the static values of affixes and some skills back to their start, in two groups.
 * ClearByLevel calls the first for a new floor; ResetAllData calls the second and later
 * ClearByLevel, so the end of a run resets both.
 */
namespace Gorvath;

// What affixes have changed for everybody. Their carriers have left by now, and taken back what they could.
public static partial class GameData
{
    /// <summary>
    /// An affix with static state that must not outlive a floor needs its reset here, as the state
    /// doesn't go away with its carrier.
    /// </summary>
    private static void ResetAffixesByLevel()
    {
        MagicBottleLockAffix.Flush(0);
        ExitGuardAffix.Flush(0);
        SkillLockAffix.Flush(0);
        HpRestoreLockAffix.Flush(0);
        MpRestoreLockAffix.Flush(0);
        MbRestoreLockAffix.Flush(0);
        AllGridBlockAffix.Flush(0);
        AtkAuraAffix.Reset();
        GuardAllMonsterAffix.Reset();
        LifeAuraAffix.Reset();
        ArmorAllMonsterAffix.Reset();
        ResistAuraAffix.Reset();
        HurtAuraAffix.Reset();
        MgAuraAffix.Reset();
        UndeadAuraAffix.Reset();
        MgSunderAffix.Reset();
        HitRateDecAffix.Reset();
        ExplodeAffix.Reset();
    }

    /// <summary>
    /// ClearByLevel leaves these alone, so rates and kill counts gathered on one floor still hold
    /// on the next.
    /// </summary>
    private static void ResetAffixesByRun()
    {
        CurseAffix.Reset();
        EtchAffix.Reset();
        WeakenAffix.Reset();
        BloodVialRateIncAffix.bloodVialRate = GoldIncAffix.coinIncRate = 0;
        MPosionSkill.debuffVal = 0;
        PropGiftSkill.Reset();
        HeroLifeRestoreSkill.killCount = HeroLifeRestoreByRateSkill.killCount = 0;
        HeroBloodGiftSkill.isEnable = HeroLifeRestoreByBeAttackedSkill.isEnable = HeroResotreHpByUsePropSkill.isEnable = false;
    }
}
