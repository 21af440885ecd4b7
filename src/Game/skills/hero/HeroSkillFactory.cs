namespace Gorvath;

public static class HeroSkillFactory
{
    /// <summary>A new skill; null for a type that has none.</summary>
    public static SkillBase? GenerateByType(SkillType type) => null;
}
