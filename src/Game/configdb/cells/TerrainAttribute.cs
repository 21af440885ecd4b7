/*
 * Maps terrain_templete and gives its rows as a map by kind, with name and detail left as stored.
 */
namespace Gorvath;

[DBTableAttr("terrain_templete")]
public sealed class TerrainAttribute : DbObjectBase<TerrainAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("type")] public TerrainType type;
    [DBFieldAttr("name")] public string name = "";
    [DBFieldAttr("detail")] public string detail = "";
    [DBFieldAttr("effect_val")] public float effectVal;

    /// <summary>The most on one floor.</summary>
    [DBFieldAttr("appear_nums")] public int appearNums;

    /// <summary>
    /// Two rows of one type would make ToDictionary throw; a null result gives an empty map.
    /// </summary>
    public static Dictionary<TerrainType, TerrainAttribute> GetTerrainMap() =>
        (GetAllDataFromDb() ?? []).ToDictionary(static row => row.type);
}
