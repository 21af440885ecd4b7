namespace Gorvath;

public static class HeroPassiveSkillFactory
{
    /// <summary>A new affix; null for a type that has none.</summary>
    public static AffixSkillBase? GenerateByType(PassiveSkillType type) => type switch
    {
        PassiveSkillType.eBloodEnhance => new HeroBloodEnhanceSkill(),
        PassiveSkillType.eWitchDmgEnhance => new HeroWitchDmgEnhanceSkill(),
        PassiveSkillType.eSoulMaxUp => new HeroSoulMaxUpSkill(),
        _ => null,
    };
}
