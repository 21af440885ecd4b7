namespace Gorvath;

public static class MonsterAffixFactory
{
    /// <summary>Null for a type that has no affix.</summary>
    public static AffixSkillBase? GenerateByType(MonsterAffixType type) => null;
}
