/*
 * Maps the columns that state tables share and turns their rows into a dictionary keyed by state,
 * with name and detail translated on the way.
 */
namespace Gorvath;

/// <summary>How a state of an actor is shown to the player.</summary>
public abstract class StateInfoAttribute<T, TState> : DbObjectBase<T> where T : StateInfoAttribute<T, TState>, new() where TState : struct, Enum
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("type")] public TState type;
    [DBFieldAttr("name")] public string name = "";
    [DBFieldAttr("detail")] public string detail = "";
    [DBFieldAttr("sprite_name")] public string spriteName = "";
    [DBFieldAttr("show_count")] public bool showCount;

    public static Dictionary<TState, T> GetInfoList()
    {
        var map = new Dictionary<TState, T>();
        // No result counts as no rows, so the caller gets an empty map.
        foreach (var row in GetAllDataFromDb() ?? [])
        {
            row.name = Translate(row.name);
            row.detail = Translate(row.detail);
            // A later row of the same type replaces the earlier one.
            map[row.type] = row;
        }
        return map;
    }
}
