/*
 * Gives each id in GameMacro.languageName two files: a table with quoted texts from rows, and
 * plain "key = text" lines from ui. TextOf picks the text for both. Keys go in ordinal order, so
 * the order of the dictionaries doesn't show in the files.
 */
using System.Text;

namespace Gorvath.ContentTool;

/// <summary>Writes the shipped texts of all nine languages. What is not translated yet stands there in English.</summary>
internal static class LanguageFiles
{
    public static void Write(OutputFolder output, Dictionary<string, TextEntry> rows, Dictionary<string, TextEntry> ui)
    {
        foreach (string id in GameMacro.languageName)
        {
            var table = new StringBuilder();
            // Quotes inside a text are doubled: say "hi" becomes "say ""hi""".
            foreach (var entry in rows.Values.OrderBy(static entry => entry.Key, StringComparer.Ordinal))
                table.Append(entry.Key).Append(",\"").Append(TextOf(entry, id).Replace("\"", "\"\"")).Append("\"\n");
            var lines = new StringBuilder();
            foreach (var entry in ui.Values.OrderBy(static entry => entry.Key, StringComparer.Ordinal))
                lines.Append(entry.Key).Append(" = ").Append(TextOf(entry, id)).Append('\n');
            output.Write(Path.Combine("Language", id + ".txt"), table.ToString());
            output.Write(Path.Combine("Language", "UI_Localization", $"Localization_{id}.txt"), lines.ToString());
        }
    }

    /// <summary>
    /// The fallback is looked up even when the language has a text of its own, so an entry without
    /// zh or en throws here.
    /// </summary>
    private static string TextOf(TextEntry entry, string id) => id switch
    {
        "chs" => entry.Languages["zh"],
        "chs-hexie" => entry.Languages.GetValueOrDefault("hexie", entry.Languages["zh"]),
        _ => entry.Languages.GetValueOrDefault(id, entry.Languages["en"]),
    };
}
