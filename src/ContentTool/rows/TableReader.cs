/*
 * Reads table files into Table objects and works out the rows that series describe. ReadAll loads
 * the shared functions, then calls Find for each file. Read splits a file into columns and blocks,
 * which go to ReadRow or ReadSeries. A series may call Find for another table in the middle of
 * this, so reading nests, and the tables dictionary keeps each table from being read twice. Faults
 * are collected with their place, and reading goes on.
 */
using System.Globalization;

namespace Gorvath.ContentTool;

/// <summary>Reads the files of <c>content/rows</c>; a table that others ask for is read first.</summary>
internal sealed class TableReader(string folder, Faults faults)
{
    /// <summary>Below this line stand the pictures of the rows.</summary>
    public const string PicturesBelow = "--- pictures";

    private readonly Dictionary<string, Function> functions = [];
    /// <summary>
    /// Null stands for a table that is still being read or has no file.
    /// </summary>
    private readonly Dictionary<string, Table?> tables = [];

    public Dictionary<string, Table> ReadAll()
    {
        // Functions come first, because series are worked out while their table is read.
        ReadFunctions(Path.Combine(folder, "formulas.inc"));
        foreach (string file in Directory.EnumerateFiles(folder, "*.txt").Order(StringComparer.Ordinal)) Find(Path.GetFileNameWithoutExtension(file));
        return tables.Where(static pair => pair.Value != null).ToDictionary(static pair => pair.Key, static pair => pair.Value!);
    }

    /// <summary>
    /// When a asks for b and b asks for a, the inner call gets null, which becomes a fault instead
    /// of an endless descent.
    /// </summary>
    private Table? Find(string name)
    {
        if (tables.TryGetValue(name, out var known)) return known;
        tables[name] = null; // a table that asks for itself finds none
        string file = Path.Combine(folder, name + ".txt");
        return File.Exists(file) ? tables[name] = Read(name, file) : null;
    }

    private void ReadFunctions(string file)
    {
        if (!File.Exists(file)) return;
        foreach (var (place, line) in Lines(file))
        {
            int open = line.IndexOf('('), close = line.IndexOf(')'), equals = line.IndexOf('=');
            // A sign that is missing has the index -1, so the comparisons catch that as well as a
            // wrong order.
            if (!line.StartsWith("let ", StringComparison.Ordinal) || open < 0 || close < open || equals < close)
            {
                faults.Add(place, "a function looks like: let name(a, b) = a + b");
                continue;
            }
            string[] parameters = line[(open + 1)..close].Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
            // In "let add(a, b) = a + b" the name is what stands between "let " and the bracket.
            // The body is only parsed here and looks functions up when it runs, so it may call one
            // that is defined further down.
            Try(place, () => functions[line[4..open].Trim()] = new Function(parameters, Formula.Parse(line[(equals + 1)..].Trim())));
        }
    }

    private Table Read(string name, string file)
    {
        var table = new Table(name, new Place(file, 1));
        // Compared without trailing spaces and comments, which Lines has removed. What follows
        // belongs to PictureTable.
        var lines = Lines(file).TakeWhile(static line => line.Text != PicturesBelow).ToList();
        int start = lines.FindIndex(static line => line.Text == "---");
        if (start < 0)
        {
            faults.Add(table.Top, "the line --- between columns and rows is missing");
            return table;
        }
        foreach (var (place, text) in lines.Take(start))
        {
            var words = Words.Split(text);
            if (words.Count is 2 or 3) table.Columns.Add(new Column(words[0], words[1], words.ElementAtOrDefault(2) ?? "", place));
            else faults.Add(place, "a column is its name, its kind and perhaps a default");
        }
        for (int i = start + 1; i < lines.Count;)
        {
            int end = i + 1;
            // A block is one line with the indented lines below it. Successive "each" lines join
            // into one block as nested loops, but only until the first indented line; an "each"
            // after that starts a new series.
            bool isSeries = IsSeries(lines[i]);
            while (end < lines.Count && (IsIndented(lines[end]) || isSeries && !IsIndented(lines[end - 1]) && IsSeries(lines[end]))) end++;
            var block = lines[i..end];
            if (isSeries) ReadSeries(table, block);
            else ReadRow(table, block);
            i = end;
        }
        return table;

        static bool IsSeries((Place, string Text) line) => line.Text.StartsWith("each ", StringComparison.Ordinal);
        // Lines gives no empty text, so there is a first character.
        static bool IsIndented((Place, string Text) line) => char.IsWhiteSpace(line.Text[0]);
    }

    private void ReadRow(Table table, List<(Place Place, string Text)> lines)
    {
        // Starting from the defaults, a row need only give what differs.
        var values = Defaults(table);
        int next = 0;
        foreach (var (place, text) in lines)
        {
            foreach (string word in SplitRow(text))
            {
                int equals = word.IndexOf('=');
                // A quoted "a=b" yields a name that begins with a quote. That is neither a column
                // nor made of letters, so the word falls through to the values by position.
                string column = equals > 0 ? word[..equals] : "";
                if (table.Columns.Exists(known => known.Name == column))
                {
                    values[column] = Unquote(word[(equals + 1)..]);
                    // After a named value the position is no longer clear, so a later word without
                    // a name becomes a fault.
                    next = int.MaxValue;
                }
                else if (column != "" && column.All(static letter => char.IsLetterOrDigit(letter) || letter == '_'))
                    faults.Add(place, $"{table.Name} has no column \"{column}\"{NearNames.Hint(column, table.Columns.Select(static known => known.Name))}");
                else if (next < table.Columns.Count) values[table.Columns[next++].Name] = Unquote(word);
                else faults.Add(place, $"\"{word}\" has no column: name it");
            }
        }
        table.Rows.Add(new Row(lines[0].Place, values));
    }

    private void ReadSeries(Table table, List<(Place Place, string Text)> lines)
    {
        // The unindented lines are the loops, outermost first; the indented ones are formulas for
        // columns.
        var loops = lines.TakeWhile(static line => !char.IsWhiteSpace(line.Text[0])).ToList();
        var formulas = new List<(Place, string Column, Func<Scope, object> Value)>();
        foreach (var (place, text) in lines.Skip(loops.Count))
        {
            int equals = text.IndexOf('=');
            string column = equals < 0 ? "" : text[..equals].Trim();
            // A line without an equals sign has an empty column name and ends here too.
            if (!table.Columns.Exists(known => known.Name == column)) faults.Add(place, $"{table.Name} has no column \"{column}\"");
            else Try(place, () => formulas.Add((place, column, Formula.Parse(text[(equals + 1)..].Trim()))));
        }
        Loop(new Scope(functions), 0);

        // Goes one loop deeper per call and adds a row at the bottom, so loops of 3 and 2 rounds
        // make 6 rows. Inner loops get the scope of the outer ones and may use their variables.
        void Loop(Scope scope, int depth)
        {
            if (depth < loops.Count)
            {
                foreach (var (name, value) in Rounds(loops[depth].Place, Words.Split(loops[depth].Text), scope)) Loop(scope.With(name, value), depth + 1);
                return;
            }
            var values = Defaults(table);
            // One more than the highest id so far, or 1 in an empty table. It is set before the
            // formulas, so one for id still wins.
            if (table.HasId) values["id"] = $"{(table.Rows.Count == 0 ? 0 : table.Rows.Max(static row => row.Int("id"))) + 1}";
            // A formula that fails leaves the value as it was, and the others still run. Formulas
            // see the loop variables, not the columns of their own row.
            foreach (var (place, column, formula) in formulas) Try(place, () => values[column] = Text(formula(scope)));
            table.Rows.Add(new Row(loops[0].Place, values));
        }
    }

    /// <summary>The rounds of "each x in a b c", "each x from 1 to 9", "each x in @table" or "each x in row.column of @table".</summary>
    private IEnumerable<(string Name, object Value)> Rounds(Place place, List<string> words, Scope scope)
    {
        // The order of the cases matters: the last pattern takes any words after "in" and would
        // swallow the two table forms.
        if (words is ["each", var counter, "from", var first, "to", var last])
        {
            double from = Bound(first), to = Bound(last);
            // Both ends are included and the step is 1: from 0.5 to 3 gives 0.5, 1.5 and 2.5. A
            // start above the end gives no rounds.
            for (double i = from; i <= to; i++) yield return (counter, i);
        }
        else if (words is ["each", var row, "in", var table] && table[0] == '@')
        {
            if (Find(table[1..]) is not { } found) faults.Add(place, $"there is no table {table[1..]}");
            else foreach (var one in found.Rows) yield return (row, one);
        }
        else if (words is ["each", var member, "in", var list, "of", ['@', .. var owner]])
        {
            int dot = list.IndexOf('.');
            if (dot < 0 || scope.Find(list[..dot]) is not Row holder || Find(owner) is not { } all)
            {
                faults.Add(place, $"\"{list}\" is no column of a row, or there is no table {owner}");
                yield break;
            }
            foreach (string type in Words.Split(holder[list[(dot + 1)..]]))
            {
                // The first row of that type is taken. An unknown type is skipped and reported at
                // the row that holds the list, where the wrong word stands.
                if (all.Rows.Find(one => one["type"] == type) is { } named) yield return (member, named);
                else faults.Add(holder.Place, $"{list[(dot + 1)..]}: {owner} has no type \"{type}\""
                    + NearNames.Hint(type, all.Rows.Select(static one => one["type"])));
            }
        }
        else if (words is ["each", var name, "in", ..])
        {
            foreach (string value in words.Skip(3))
                yield return (name, double.TryParse(value, CultureInfo.InvariantCulture, out double number) ? number : value);
        }
        else faults.Add(place, "a series looks like: each floor from 1 to 20, each mode in eNormal eHell, each kind in @monster_templete");

        // A bound may be a formula over outer variables; if it fails, the fault is noted and 0 is
        // used.
        double Bound(string text)
        {
            double bound = 0;
            Try(place, () => bound = Convert.ToDouble(Formula.Parse(text)(scope), CultureInfo.InvariantCulture));
            return bound;
        }
    }

    private static Dictionary<string, string> Defaults(Table table) =>
        table.Columns.ToDictionary(static column => column.Name, static column => column.Default);

    /// <summary>Single precision is what the game reads: 0.1 stays 0.1.</summary>
    private static string Text(object value) => value switch
    {
        double number => ((float)number).ToString(CultureInfo.InvariantCulture),
        Row row => row["id"],
        _ => (string)value,
    };

    /// <summary>
    /// Only exceptions that wrong content can cause become faults, such as a missing argument of
    /// "if"; others pass through to the caller.
    /// </summary>
    private void Try(Place place, Action work)
    {
        try
        {
            work();
        }
        catch (Exception e) when (e is FormulaException or ArgumentOutOfRangeException or FormatException)
        {
            faults.Add(place, e.Message);
        }
    }

    /// <summary>Quotes stay, so that a quoted text with an equals sign is not taken for a named value.</summary>
    private static IEnumerable<string> SplitRow(string line)
    {
        int start = -1;
        bool isQuoted = false;
        // Runs one step past the end, which counts as a space, so that the last word is given out
        // too. An open quote makes the rest of the line one word.
        for (int i = 0; i <= line.Length; i++)
        {
            if (i < line.Length && line[i] == '"') isQuoted = !isQuoted;
            bool isSpace = i == line.Length || !isQuoted && char.IsWhiteSpace(line[i]);
            if (!isSpace && start < 0) start = i;
            if (!isSpace || start < 0) continue;
            yield return line[start..i];
            start = -1;
        }
    }

    /// <summary>
    /// The length check keeps a lone quote, which is both first and last character, from being cut.
    /// </summary>
    private static string Unquote(string word) => word.Length > 1 && word[0] == '"' && word[^1] == '"' ? word[1..^1] : word;

    private static IEnumerable<(Place Place, string Text)> Lines(string file)
    {
        string[] lines = File.ReadAllLines(file);
        for (int i = 0; i < lines.Length; i++)
        {
            string text = lines[i][..CommentStart(lines[i])].TrimEnd();
            // Empty lines are dropped only after counting, so places keep the real line numbers
            // from 1. Leading spaces stay, because they mark what belongs to the line above.
            if (text.Length > 0) yield return (new Place(file, i + 1), text);
        }
    }

    private static int CommentStart(string line)
    {
        bool isQuoted = false;
        for (int i = 0; i < line.Length; i++)
        {
            if (line[i] == '"') isQuoted = !isQuoted;
            // The sign must begin the line or follow a space: "a #b" is cut after a, while "a#b"
            // stays whole.
            if (line[i] == '#' && !isQuoted && (i == 0 || char.IsWhiteSpace(line[i - 1]))) return i;
        }
        return line.Length;
    }
}
