using System.Text.RegularExpressions;

namespace Gorvath;

/// <summary>
/// Small answers of the database to what was asked before: each new floor and each piece of loot asks much the same. They hold
/// until somebody writes into their table.
/// </summary>
internal static partial class KnownAnswers
{
    private const int MostValues = 1000, MostAnswers = 1000;

    private static readonly Dictionary<string, (Table Table, int Writes, DbReader Rows)> Answers = [];
    private static readonly Dictionary<string, Table> Tables = new(StringComparer.OrdinalIgnoreCase);

    public static DbReader? Find(string sql) =>
        Answers.TryGetValue(sql, out var known) && known.Writes == known.Table.Writes ? new DbReader(known.Rows) : null;

    /// <summary>Only what comes from one table, and not by chance.</summary>
    public static void Keep(string sql, DbReader rows)
    {
        if (rows.ValueCount > MostValues || Query().Match(sql) is not { Success: true } query || sql.Contains("RANDOM()", StringComparison.Ordinal)) return;
        if (Answers.Count >= MostAnswers) Answers.Clear();
        var table = TableOf(query);
        Answers[sql] = (table, table.Writes, rows);
    }

    /// <summary>Before a statement that is no query.</summary>
    public static void Forget(string sql)
    {
        if (Write().Match(sql) is { Success: true } write) TableOf(write).Writes++;
        else ForgetAll();
    }

    public static void ForgetAll() => Answers.Clear();

    private static Table TableOf(Match statement)
    {
        string name = statement.Groups[1].Value;
        if (!Tables.TryGetValue(name, out var table)) Tables[name] = table = new Table();
        return table;
    }

    [GeneratedRegex(@"^SELECT [^']+? FROM (\w+)($| WHERE (?!.*SELECT))")]
    private static partial Regex Query();

    [GeneratedRegex(@"^(?:UPDATE|INSERT INTO|DELETE FROM) (\w+)")]
    private static partial Regex Write();

    private sealed class Table
    {
        public int Writes;
    }
}
