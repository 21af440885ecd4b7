using System.Reflection;

namespace Gorvath.ContentTool.Rules;

/// <summary>The tables and columns that the game reads or writes: those of its row classes, and a few that it asks by name.</summary>
internal static class GameTables
{
    public static readonly Dictionary<string, HashSet<string>> All = Read();

    public static Table Empty(string name)
    {
        var table = new Table(name, default);
        table.Columns.AddRange(All[name].Select(static column => new Column(column, column == "id" ? "i" : "t", "", default)));
        return table;
    }

    private static Dictionary<string, HashSet<string>> Read()
    {
        var tables = new Dictionary<string, HashSet<string>>
        {
            ["build_info"] = ["id", "build_ver", "build_time", "build_time_sec"],
            ["gold_bucket"] = ["id", "min_bucket", "max_bucket"],
            ["monster_exp_templete"] = ["level", "give_exp"],
            ["properties"] = ["key", "value"],
        };
        foreach (var type in typeof(GameData).Assembly.GetTypes())
        {
            if (type.GetCustomAttribute<DBTableAttr>(inherit: false) is not { } mark) continue;
            var columns = tables.GetValueOrDefault(mark.tableName) ?? (tables[mark.tableName] = []);
            if (type != typeof(HeroPassiveSkillAttribute)) columns.UnionWith(Columns(type)); // read through a join: the skill's own table has its columns
        }
        return tables;
    }

    private static IEnumerable<string> Columns(Type type) =>
        type.GetFields(BindingFlags.Public | BindingFlags.Instance).Select(static field => field.GetCustomAttribute<DBFieldAttr>()?.fieldName).OfType<string>();
}
