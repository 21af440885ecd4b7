namespace Gorvath.ContentTool.Rules;

/// <summary>The forms that most rules have. A table that nobody has written yet passes all of them: that is told elsewhere.</summary>
internal sealed class Checks(Dictionary<string, Table> tables, Faults faults)
{
    /// <summary>All members but "none" and the bound at the end.</summary>
    public static IEnumerable<T> Members<T>() where T : struct, Enum =>
        Enum.GetValues<T>().Where(static member => !member.Equals(default(T)) && member.ToString() != "eMax");

    /// <summary>Each member has one row and no second one.</summary>
    public void OneEach<T>(string table, string column, IEnumerable<T>? members = null) where T : struct, Enum
    {
        if (!tables.TryGetValue(table, out var found)) return;
        var rows = found.Rows.ToLookup(row => row[column]);
        foreach (var member in members ?? Members<T>())
        {
            if (!rows.Contains($"{member}")) faults.Add(found.Top, $"{table}: {member} has no row");
            foreach (var second in rows[$"{member}"].Skip(1)) faults.Add(second.Place, $"{table}, id {second["id"]}, {column}: {member} has a row already");
        }
    }

    public void Has(string table, string why, params int[] ids)
    {
        if (!tables.TryGetValue(table, out var found)) return;
        foreach (int id in ids.Where(id => found.Find($"{id}") is null)) faults.Add(found.Top, $"{table}: the id {id} is missing ({why})");
    }

    /// <param name="what">How it must be.</param>
    public void Every(string table, string column, Func<Row, bool> isRight, string what)
    {
        foreach (var row in tables.Of(table).Where(row => !isRight(row)))
            faults.Add(row.Place, $"{table}, id {row["id"]}, {column}: {row[column]}, but {what}");
    }

    /// <summary>Each row of a table has at least one in another, which names it in that column.</summary>
    public void EachHas(string table, string others, string column, string what)
    {
        if (!tables.ContainsKey(others)) return;
        var named = tables.Of(others).Select(row => row[column]).ToHashSet();
        foreach (var row in tables.Of(table).Where(row => !named.Contains(row["id"])))
            faults.Add(row.Place, $"{table}, id {row["id"]}: {others} has no {what} for it");
    }

    /// <summary>A column counts 1, 2, 3 … without gaps among the rows that share another one.</summary>
    public void Counts(string table, string column, string group, int first = 1)
    {
        foreach (var rows in tables.Of(table).GroupBy(row => row[group]))
        {
            int next = first;
            foreach (var row in rows.OrderBy(static row => row.Int("id")).TakeWhile(row => row.Int(column) == next)) next++;
            if (next - first == rows.Count()) continue;
            faults.Add(rows.ElementAt(next - first).Place,
                $"{table}: the {column} of {group} {rows.Key} must count from {first} without gaps, in the order of the ids; {next} is expected here");
        }
    }

    /// <summary>Of two ranges of floors that overlap, the game only ever sees the first.</summary>
    public void NoOverlap(string table)
    {
        var rows = tables.Of(table);
        for (int i = 0; i < rows.Count; i++)
        {
            var row = rows[i];
            var other = rows.Take(i).FirstOrDefault(first => first["scene_mode"] == row["scene_mode"]
                && first.Int("min_floor") <= row.Int("max_floor") && row.Int("min_floor") <= first.Int("max_floor"));
            if (other != null)
                faults.Add(row.Place,
                    $"{table}, id {row["id"]}: the floors {row["min_floor"]} to {row["max_floor"]} overlap those of id {other["id"]}, which would win");
        }
    }
}
