/*
 * Turns a passive skill type into a new affix through one switch. Two calls with one type give two
 * objects, but static fields are still shared: two HeroLifeRestoreSkill objects use the same
 * killCount.
 */
namespace Gorvath;

/// <summary>
/// Names do not always match: eDmg2Hp gives HeroLifeRestoreByBeAttackedSkill. A type without an arm
/// ends in null, so callers must check.
/// </summary>
public static class HeroPassiveSkillFactory
{
    /// <summary>A new affix; null for a type that has none.</summary>
    public static AffixSkillBase? GenerateByType(PassiveSkillType type) => type switch
    {
        PassiveSkillType.eBloodEnhance => new HeroBloodEnhanceSkill(),
        PassiveSkillType.eLifeRestore => new HeroLifeRestoreSkill(),
        PassiveSkillType.eLifeRestoreByRate => new HeroLifeRestoreByRateSkill(),
        PassiveSkillType.eManaRestore => new HeroManaRestoreSkill(),
        PassiveSkillType.eTrapClean => new HeroTrapCleanSkill(),
        PassiveSkillType.eTrapMark => new HeroTrapMarkSkill(),
        PassiveSkillType.eWitchDmgEnhance => new HeroWitchDmgEnhanceSkill(),
        PassiveSkillType.eRestoreHpByUseProp => new HeroResotreHpByUsePropSkill(),
        PassiveSkillType.eSoulMaxUp => new HeroSoulMaxUpSkill(),
        PassiveSkillType.eBloodGift => new HeroBloodGiftSkill(),
        PassiveSkillType.eRestoreArmor => new HeroRestoreArmorSkill(),
        PassiveSkillType.eDmg2Hp => new HeroLifeRestoreByBeAttackedSkill(),
        PassiveSkillType.eAtkUpBySkull => new HeroAtkUpBySkullSkill(),
        _ => null,
    };
}
