/*
 * Draws random second halves for rare names from the rows of one kind of item.
 */
namespace Gorvath;

/// <summary>The second half of a rare item's name, by kind of item.</summary>
[DBTableAttr("rare_equip_name")]
public sealed class RareEquipNameAttribute : DbObjectBase<RareEquipNameAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("type")] public EquipSubType type;
    [DBFieldAttr("name")] public string name = "";

    public static List<RareEquipNameAttribute>? GetRareEquipNameByType(EquipSubType type, int count)
    {
        // The enum goes into the query as its member name, so renaming a member of EquipSubType
        // breaks the match with stored rows.
        var names = ExecuteQuery($"SELECT * FROM {GetTableName()} WHERE type = '{type}' ORDER BY RANDOM() LIMIT {count}");
        names?.ForEach(static row => row.name = Translate(row.name));
        return names;
    }
}
