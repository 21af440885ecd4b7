namespace Gorvath;

public static class GodOutDebuffAffixFactory
{
    /// <summary>For who worships a god before the run. A new affix; null for a type that has none.</summary>
    public static AffixSkillBase? GenerateByType(GodDebuffType type) => type switch
    {
        GodDebuffType.eDebuffOfRock => new RockDebuffOutAffix(),
        GodDebuffType.eDebuffOfContract => new ContractDebuffOutAffix(),
        GodDebuffType.eDebuffOfRevenge => new RevengeDebuffOutAffix(),
        GodDebuffType.eDebuffOfMagic => new MagicDebuffOutAffix(),
        GodDebuffType.eDebuffOfGoblin => new GoblinDebuffOutAffix(),
        GodDebuffType.eDebuffOfCure => new CureDebuffOutAffix(),
        GodDebuffType.eDebuffOfCombat => new CombateDebuffOutAffix(),
        GodDebuffType.eDebuffOfDesolation => new DesolationDebuffOutAffix(),
        GodDebuffType.eDebuffOfEvil => new EvilDebuffOutAffix(),
        _ => null,
    };
}
