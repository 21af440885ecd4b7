using System.Reflection;

namespace Gorvath.ContentTool.Rules;

/// <summary>Every table and column that the game reads stands in <c>content/rows</c>, with rows or without.</summary>
internal static class SchemaRules
{
    public static void Check(Dictionary<string, Table> tables, Faults faults)
    {
        foreach (var type in typeof(GameData).Assembly.GetTypes().OrderBy(static type => type.Name, StringComparer.Ordinal))
        {
            if (type.GetCustomAttribute<DBTableAttr>(inherit: false) is not { } mark) continue;
            var place = new Place(Path.Combine("content", "rows", mark.tableName + ".txt"), 1);
            if (!tables.TryGetValue(mark.tableName, out var table))
            {
                faults.Add(place, $"the game reads the table {mark.tableName}, which is missing");
                continue;
            }
            if (type == typeof(HeroPassiveSkillAttribute)) continue; // read through a join: the skill's own table has its columns
            foreach (string column in Columns(type).Where(column => !table.Columns.Exists(known => known.Name == column)))
                faults.Add(place, $"the game reads the column {column} of {mark.tableName}, which is missing");
        }
    }

    private static IEnumerable<string> Columns(Type type) =>
        type.GetFields(BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance).Select(static field => field.GetCustomAttribute<DBFieldAttr>()?.fieldName).OfType<string>().Distinct();
}
