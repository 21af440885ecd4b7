/*
 * Splits a text into rows in one pass, character by character, with isQuoted deciding whether
 * commas and line breaks separate or belong to the field.
 */
using System.Text;

namespace Gorvath;

/// <summary>Rows of fields between commas. A field in double quotes may hold commas and line breaks, and quotes written twice.</summary>
public static class CsvText
{
    public static List<List<string>> Read(string text)
    {
        var rows = new List<List<string>>();
        var row = new List<string>();
        var field = new StringBuilder();
        bool isQuoted = false;
        // The added line break closes the last row, and lets the test for \n look one character
        // ahead of any backslash.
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
                // An empty line gives one empty field and is dropped; a lone comma gives two and
                // is kept.
                if (row.Count > 1 || row[0].Length > 0) rows.Add(row);
                row = [];
            }
        }
        return rows;
    }
}
