namespace Gorvath;

/// <summary>Conditions that many tables share.</summary>
internal static class Where
{
    /// <summary>The row is for the present difficulty.</summary>
    public static TripleItem Difficulty => Is("scene_mode", GameData.sceneMode);

    public static TripleItem Is(string column, object value) => new(column, "=", RowField.Text(value));

    /// <summary>The floor lies in the row's range, both ends included.</summary>
    public static List<TripleItem> Floor(int floor, string first = "min_floor", string last = "max_floor") =>
        [new(first, "<=", RowField.Text(floor)), new(last, ">=", RowField.Text(floor))];
}
