/*
 * Draws random first halves for rare names, translated before they are returned.
 */
namespace Gorvath;

/// <summary>The first half of a rare item's name.</summary>
[DBTableAttr("rare_equip_prefix_name")]
public sealed class RareEquipPrefixNameAttribute : DbObjectBase<RareEquipPrefixNameAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("name")] public string name = "";

    public static List<RareEquipPrefixNameAttribute>? GetRareEquipPrefixName(int count)
    {
        // LIMIT is only an upper bound: a table with fewer rows gives a shorter list.
        var names = ExecuteQuery($"SELECT * FROM {GetTableName()} ORDER BY RANDOM() LIMIT {count}");
        names?.ForEach(static row => row.name = Translate(row.name));
        return names;
    }
}
