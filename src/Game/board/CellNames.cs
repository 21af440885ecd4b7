namespace Gorvath;

/// <summary>What stands on a cell is found by its name: a prefix, the row and the column.</summary>
public static class CellNames
{
    private static readonly Dictionary<(string, int, int), string> Known = [];

    public static string Of(string prefix, int row, int col)
    {
        if (!Known.TryGetValue((prefix, row, col), out string? name)) Known[(prefix, row, col)] = name = $"{prefix}{row}{col}";
        return name;
    }
}
