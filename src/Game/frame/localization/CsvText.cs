using System.Text;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Rows of fields between commas. A field in double quotes may hold commas and line breaks, and quotes written twice.</summary>
public static class CsvText
{
    /// <summary>
    /// First and second column of a shipped text. Rows that are too short are skipped, but for the first; a key that comes
    /// twice is an error.
    /// </summary>
    /// <param name="name">How errors call it.</param>
    public static Dictionary<string, string> ReadPairs(string resource, string name)
    {
        var pairs = new Dictionary<string, string>();
        var rows = Read(Resources.ReadText(resource) ?? "");
        if (rows.Count == 0 || rows[0].Count < 2) throw new InvalidDataException("csv format error => " + name);
        foreach (var row in rows)
        {
            if (row.Count >= 2) pairs.Add(row[0], row[1]);
            else Log.Error($"{resource}: the line \"{string.Join(',', row)}\" has no value");
        }
        return pairs;
    }

    public static List<List<string>> Read(string text)
    {
        var rows = new List<List<string>>();
        var row = new List<string>();
        var field = new StringBuilder();
        bool isQuoted = false;
        text = text.Replace("\r", "") + "\n";
        for (int i = 0; i < text.Length; i++)
        {
            char c = text[i];
            if (c == '"' && isQuoted && i + 1 < text.Length && text[i + 1] == '"') field.Append(text[++i]);
            else if (c == '"') isQuoted = !isQuoted;
            else if (c == '\\' && text[i + 1] == 'n')
            {
                field.Append('\n');
                i++;
            }
            else if (isQuoted || c is not (',' or '\n')) field.Append(c);
            else
            {
                row.Add(field.ToString());
                field.Clear();
                if (c == ',') continue;
                if (row.Count > 1 || row[0].Length > 0) rows.Add(row);
                row = [];
            }
        }
        return rows;
    }
}
