namespace Gorvath.ContentTool.Rules;

/// <summary>How rules ask for rows. A table that is missing has none: that is told elsewhere.</summary>
internal static class TableQueries
{
    /// <summary>The endings of the three tables of a floor family: the ordinary dungeon, the endless one, the sinking one.</summary>
    public static readonly string[] Families = ["", "_infinite", "_downthrow"];

    public static readonly string[] Difficulties = [nameof(SceneMode.eNormal), nameof(SceneMode.eNightmare), nameof(SceneMode.eHell)];

    public static List<Row> Of(this Dictionary<string, Table> tables, string name) => tables.TryGetValue(name, out var table) ? table.Rows : [];

    /// <summary>Where a fault stands that no single row has, such as a missing one.</summary>
    public static Place TopOf(this Dictionary<string, Table> tables, string name) => tables[name].Top;

    public static int LastFloor(string difficulty) => difficulty == nameof(SceneMode.eHell) ? 25 : 20;

    public static bool Covers(this Row row, int floor, string first, string last) => row.Int(first) <= floor && floor <= row.Int(last);
}
