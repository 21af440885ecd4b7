/*
 * Loads themes singly, as a map by type, or for the rows of a group. All three ways run the rows
 * through Translated before handing them out, so callers get display names.
 */
namespace Gorvath;

/// <summary>A theme that a floor can have.</summary>
[DBTableAttr("special_scene_templete")]
public sealed class SpecialSceneAttribute : DbObjectBase<SpecialSceneAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("type")] public SpecialSceneType type;
    [DBFieldAttr("name")] public string name = "";
    [DBFieldAttr("max_num")] public int maxNum;
    [DBFieldAttr("elite_rate")] public float eliteRate;

    /// <summary>
    /// A null list passes through Translated and ends as null here.
    /// </summary>
    public static SpecialSceneAttribute? GetByType(SpecialSceneType type) => Translated(GetWhere("type", type))?[0];

    /// <summary>
    /// Types must be unique in the table, because ToDictionary throws on a repeated key.
    /// </summary>
    public static Dictionary<SpecialSceneType, SpecialSceneAttribute> GetSpecialSceneMap() =>
        (Translated(GetAllDataFromDb()) ?? []).ToDictionary(static row => row.type);

    /// <summary>Types without a theme are left out.</summary>
    internal static List<SpecialSceneAttribute> GetListByGroup(IEnumerable<SpecialSceneGroupAttribute>? group) =>
        [.. (group ?? []).Select(static row => GetByType(row.sceneType)).OfType<SpecialSceneAttribute>()];

    /// <summary>
    /// Overwrites name on the given rows and returns the same list.
    /// </summary>
    private static List<SpecialSceneAttribute>? Translated(List<SpecialSceneAttribute>? rows)
    {
        rows?.ForEach(static row => row.name = TranslateIfAny(row.name));
        return rows;
    }
}
