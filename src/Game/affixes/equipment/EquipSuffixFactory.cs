/*
 * Turns a suffix type into a newly built affix, one object per call, with no owner set yet. The
 * result may belong to quite different families: the elemental ones act after a blow through the
 * owner's combat hook list, so callers should rely only on AffixSkillBase.
 */
namespace Gorvath;

/// <summary>
/// A suffix type without an arm here yields null and no error. Take care with the near-identical
/// pair: eArmorSunderRate makes ArmorSunderRateAffix, but eArmorSunder makes ArmorSunderExAffix.
/// The poison element has no arm, unlike fire, frost and thunder.
/// </summary>
public static class EquipSuffixFactory
{
    /// <summary>A new affix; null for a type that has none.</summary>
    public static AffixSkillBase? GenerateByType(EquipSuffixType type) => type switch
    {
        EquipSuffixType.eArmor => new ArmorAffix(),
        EquipSuffixType.eResistAll => new ResistAllAffix(),
        EquipSuffixType.eDodge => new DodgeRateIncAffix(),
        EquipSuffixType.eBlock => new BlockAffix(),
        EquipSuffixType.eDex => new DexAffix(),
        EquipSuffixType.eStamina => new StaminaAffix(),
        EquipSuffixType.eHpMax => new HpAffix(),
        EquipSuffixType.eMpMax => new MpAffix(),
        EquipSuffixType.eExp => new ExpAffix(),
        EquipSuffixType.eMF => new MFAffix(),
        EquipSuffixType.eCoin => new CoinAffix(),
        EquipSuffixType.eStrength => new StrengthAffix(),
        EquipSuffixType.eIntelligence => new IntelligenceAffix(),
        EquipSuffixType.eFireDmg => new ElementalFireAffix(),
        EquipSuffixType.eCritical => new CriticalAffix(),
        EquipSuffixType.eAtkRate => new AttackRateAffix(),
        EquipSuffixType.eThunderDmg => new ElementalThunderAffix(),
        EquipSuffixType.eFrostDmg => new ElementalFrostAffix(),
        EquipSuffixType.eArmorSunderRate => new ArmorSunderRateAffix(),
        EquipSuffixType.eArmorSunder => new ArmorSunderExAffix(),
        EquipSuffixType.eArmorRate => new ArmorRateAffix(),
        EquipSuffixType.eMg => new MgAffix(),
        EquipSuffixType.eBleedM => new BleedMAffix(),
        EquipSuffixType.eAttackByMp => new AttackDmgByMpAffix(),
        _ => null,
    };
}
