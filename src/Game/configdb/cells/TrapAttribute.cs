/*
 * Maps trap_templete and gives its rows as a map by kind, each translated on the way in.
 */
namespace Gorvath;

[DBTableAttr("trap_templete")]
public sealed class TrapAttribute : DbObjectBase<TrapAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("type")] public TrapType type;
    [DBFieldAttr("name")] public string name = "";
    [DBFieldAttr("detail")] public string detail = "";
    [DBFieldAttr("effect_val")] public float effectVal;

    /// <summary>The most on one floor.</summary>
    [DBFieldAttr("appear_nums")] public int appearNums;

    /// <summary>
    /// Needs one row per type, as ToDictionary throws on a repeat. Translation changes the row
    /// itself and returns it, so the map holds the rows that were read.
    /// </summary>
    public static Dictionary<TrapType, TrapAttribute> GetTrapMap() =>
        (GetAllDataFromDb() ?? []).ToDictionary(static row => row.type, static row => row.Translated());

    private TrapAttribute Translated()
    {
        name = Translate(name);
        detail = Translate(detail);
        return this;
    }
}
