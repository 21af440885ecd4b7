namespace Gorvath;

/// <summary>The experience of a level: from its first value up to, but without, its last.</summary>
[DBTableAttr("hero_level")]
public sealed class HeroLevelAttribute : DbObjectBase<HeroLevelAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("level")] public int level;
    [DBFieldAttr("min_exp")] public int minExp;
    [DBFieldAttr("max_exp")] public int maxExp;

    /// <summary>0 when no level holds that much.</summary>
    public static int GetLevelByExp(int exp) =>
        GetDataFromDb([new TripleItem("min_exp", "<=", $"{exp}"), new TripleItem("max_exp", ">", $"{exp}")])?[0].level ?? 0;

    public static int GetMinExpByLevel(int level) => GetWhere("level", level)?[0].minExp ?? 0;

    public static int GetMaxExpByLevel(int level) => GetWhere("level", level)?[0].maxExp ?? 0;
}
