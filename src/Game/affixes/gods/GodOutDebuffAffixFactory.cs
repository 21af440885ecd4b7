namespace Gorvath;

public static class GodOutDebuffAffixFactory
{
    /// <summary>Null for a type that has no affix.</summary>
    public static AffixSkillBase? GenerateByType(GodDebuffType type) => null;
}
