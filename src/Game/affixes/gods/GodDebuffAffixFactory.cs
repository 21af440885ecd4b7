/*
 * Maps the same nine debuff types as GodOutDebuffAffixFactory, but to the classes without Out in
 * their names. Both are plain switches, so a type added to the enum needs an arm in each, or the
 * lookup falls through to null without an error.
 */
namespace Gorvath;

public static class GodDebuffAffixFactory
{
    /// <summary>For who betrays a god. A new affix; null for a type that has none.</summary>
    public static AffixSkillBase? GenerateByType(GodDebuffType type) => type switch
    {
        GodDebuffType.eDebuffOfRock => new RockDebuffAffix(),
        GodDebuffType.eDebuffOfContract => new ContractDebuffAffix(),
        GodDebuffType.eDebuffOfRevenge => new RevengeDebuffAffix(),
        GodDebuffType.eDebuffOfMagic => new MagicDebuffAffix(),
        GodDebuffType.eDebuffOfGoblin => new GoblinDebuffAffix(),
        GodDebuffType.eDebuffOfCure => new CureDebuffAffix(),
        GodDebuffType.eDebuffOfCombat => new CombateDebuffAffix(),
        GodDebuffType.eDebuffOfDesolation => new DesolationDebuffAffix(),
        GodDebuffType.eDebuffOfEvil => new EvilDebuffAffix(),
        _ => null,
    };
}
