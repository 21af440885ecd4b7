namespace Gorvath;

public static class GodDebuffAffixFactory
{
    /// <summary>Null for a type that has no affix.</summary>
    public static AffixSkillBase? GenerateByType(GodDebuffType type) => null;
}
