/*
 * Turns a talent's type into the affix class that does its work, through one switch. The affix
 * comes back bare: the caller still has to give it its row and then its owner, as SpreadAffixBase
 * does with SetAffixAttr and SetOwner. It has to be a new object for each call, because an affix
 * keeps its own owner and value.
 */
namespace Gorvath;

/// <summary>
/// Mind the units when setting values: eHpMaxInc leads to HpRateAffix, which takes a share of life,
/// while eMpMaxInc leads to MpAffix, which takes whole points of mana.
/// </summary>
public static class GeniusAffixFactory
{
    /// <summary>For talents, which nothing gives yet. A new affix; null for a type that has none.</summary>
    public static AffixSkillBase? GenerateByType(GeniusAffixType type) => type switch
    {
        GeniusAffixType.eCriticalInc => new CriticalAffix(),
        GeniusAffixType.eAtkInc => new AttackRateAffix(),
        GeniusAffixType.eArmorSunder => new ArmorSunderRateAffix(),
        GeniusAffixType.eCriticalCall => new CriticalCallAffix(),
        GeniusAffixType.eSecondAtk => new SecondAttackAffix(),
        GeniusAffixType.eMagicBottleInc => new MbBaseIncAffix(),
        GeniusAffixType.eDodgeInc => new DodgeIncExAffix(),
        GeniusAffixType.eHpRestoreByKill => new HpIncRateByKillAffix(),
        GeniusAffixType.eMpRestoreByMb => new MpRestoreByMbAffix(),
        GeniusAffixType.eHpMaxInc => new HpRateAffix(),
        GeniusAffixType.eHpRestoreEx => new HpRestoreExAffix(),
        GeniusAffixType.eMpRestoreBySkillUsed => new MpRestoreBySkillUsedAffix(),
        GeniusAffixType.eResistInc => new ResistAllAffix(),
        GeniusAffixType.eResistDecM => new ResistDecMAffix(),
        GeniusAffixType.eMpRestoreByBeAtk => new MpRestoreByBeAtkAffix(),
        GeniusAffixType.eHpRestoreBySkillUsed => new HpRestoreBySkillUsedAffix(),
        GeniusAffixType.eMpMaxInc => new MpAffix(),
        GeniusAffixType.eGoldInc => new GoldIncAffix(),
        GeniusAffixType.eMFInc => new MFAffix(),
        GeniusAffixType.eHpRestoreByGridTurnOver => new GridRoundHRateAffix(),
        GeniusAffixType.eBloodVialRateInc => new BloodVialRateIncAffix(),
        _ => null,
    };
}
