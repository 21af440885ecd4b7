/*
 * Compares the tables that were read with GameTables.All, which gives the columns the game reads
 * for each table name. Check reports missing columns, and Missing returns the names of missing
 * tables in a fixed order.
 */
namespace Gorvath.ContentTool.Rules;

/// <summary>Every table and column that the game reads stands in <c>content/rows</c>, with rows or without.</summary>
internal static class SchemaRules
{
    public static void Check(Dictionary<string, Table> tables, Faults faults)
    {
        foreach (var (name, columns) in GameTables.All)
        {
            // A table that is absent has no Top where a fault could stand.
            if (!tables.TryGetValue(name, out var table)) continue;
            foreach (string column in columns.Where(column => !table.Columns.Exists(known => known.Name == column)))
                faults.Add(table.Top, $"the game reads the column {column} of {name}, which is missing");
        }
    }

    public static IEnumerable<string> Missing(Dictionary<string, Table> tables) =>
        GameTables.All.Keys.Where(name => !tables.ContainsKey(name)).Order(StringComparer.Ordinal);
}
