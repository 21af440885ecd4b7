/*
 * Checks each cell against the kind of its column, which is a short code, a target table or the
 * name of an enumeration. Check looks at the columns and at doubled ids, then asks Fault about
 * each cell and gets null or the words of a fault. On the way it gathers the text keys in use, so
 * unused texts can only be told after the last table.
 */
using System.Globalization;

namespace Gorvath.ContentTool.Rules;

/// <summary>Every value fits its column: numbers, members, keys with texts, ids of other tables.</summary>
internal static class ValueRules
{
    /// <summary>
    /// Keyed by the short name: two public enumerations of one name in different namespaces would
    /// make this throw. Nested ones are left out, as IsPublic is false for them.
    /// </summary>
    private static readonly Dictionary<string, Type> Enumerations =
        typeof(GameData).Assembly.GetTypes().Where(static type => type.IsEnum && type.IsPublic).ToDictionary(static type => type.Name);

    public static void Check(Dictionary<string, Table> tables, Dictionary<string, TextEntry> texts, Faults faults)
    {
        var used = new HashSet<string>();
        foreach (var table in tables.Values)
        {
            foreach (var column in table.Columns)
            {
                if (!IsKnown(column)) faults.Add(column.Place, $"\"{column.Kind}\" is no kind of column and no enumeration of the game");
                // A target that the game reads but that is not among the tables passes here, and
                // Fault accepts its ids as well.
                if (column.Target is { } target && !tables.ContainsKey(target) && !GameTables.All.ContainsKey(target))
                    faults.Add(column.Place, $"there is no table {target}");
            }
            if (table.HasId)
            {
                // Three rows with one id give one fault, at the last of them.
                foreach (var twins in table.Rows.GroupBy(static row => row["id"]).Where(static group => group.Count() > 1))
                    faults.Add(twins.Last().Place, $"{table.Name}: the id {twins.Key} stands twice");
            }
            foreach (var row in table.Rows)
            {
                foreach (var column in table.Columns)
                {
                    string value = row[column.Name];
                    if (column.IsKey) used.Add(value);
                    if (Fault(column, value, tables, texts) is { } what) faults.Add(row.Place, $"{table.Name}, id {row["id"]}, {column.Name}: {what}");
                }
            }
        }
        foreach (var text in texts.Values.Where(text => !used.Contains(text.Key))) faults.Add(text.Place, $"no row uses the text \"{text.Key}\"");
    }

    private static bool IsKnown(Column column) =>
        column.Kind is "i" or "f" or "b" or "t" or "k" or "k?" || column.Target != null || Enumerations.ContainsKey(column.Kind);

    /// <summary>
    /// The short codes all return within the switch. What follows is for targets, then for
    /// enumerations; an unknown kind returns null, because Check has already told it at the column.
    /// </summary>
    private static string? Fault(Column column, string value, Dictionary<string, Table> tables, Dictionary<string, TextEntry> texts)
    {
        switch (column.Kind)
        {
            case "t" or "k?" when value == "":
                return null;
            case "t":
                return null;
            case "k" or "k?":
                return texts.ContainsKey(value) ? null : value == "" ? "a text key is missing" : $"there is no text \"{value}\"";
            case "i":
                // Only a leading sign is allowed: "-5" passes, " 5" and "5.0" do not.
                return value == "" || int.TryParse(value, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out _)
                    ? null : $"\"{value}\" is no whole number";
            case "f":
                return value == "" || float.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out _) ? null : $"\"{value}\" is no number";
            case "b":
                return value is "" or "0" or "1" ? null : $"\"{value}\" is neither 0 nor 1";
        }
        if (column.Target is { } target)
        {
            if (!int.TryParse(value, out int id)) return value == "" && column.Default == "" ? null : $"\"{value}\" is no id";
            // An id of 0 stands for none only where the column's default is "0"; elsewhere it must
            // be found like any other.
            bool mayBeNone = id == 0 && column.Default == "0";
            return mayBeNone || !tables.TryGetValue(target, out var table) || table.Find(value) != null ? null : $"{target} has no id {id}";
        }
        // No member can be called "?", so an empty value is never taken as defined. Upper and
        // lower case count here.
        if (!Enumerations.TryGetValue(column.Kind, out var members) || Enum.IsDefined(members, value == "" ? "?" : value)) return null;
        // GetNames sorts by unsigned value, so this is the member with the lowest one, 0 if there
        // is such a member.
        string none = Enum.GetNames(members)[0];
        return value == "" ? $"a {column.Kind} is missing ({none} for none)" : $"{column.Kind} has no \"{value}\"{Nearest(value, Enum.GetNames(members))}";
    }

    private static string Nearest(string value, string[] names)
    {
        // The same name in other letter case wins. Otherwise the e in front is cut off and the
        // rest may stand anywhere in a name: "eHel" becomes "Hel" and finds eHell.
        string? near = names.FirstOrDefault(name => name.Equals(value, StringComparison.OrdinalIgnoreCase))
            ?? names.FirstOrDefault(name => name.Contains(value.TrimStart('e'), StringComparison.OrdinalIgnoreCase));
        return near is null ? "" : $"; perhaps {near}";
    }
}
