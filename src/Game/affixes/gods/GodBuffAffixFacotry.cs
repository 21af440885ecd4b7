namespace Gorvath;

public static class GodBuffAffixFacotry
{
    /// <summary>Null for a type that has no affix.</summary>
    public static AffixSkillBase? GenerateByType(GodBuffType type) => null;
}
