/*
 * Searches the C# sources line by line for string literals that look like text keys, and looks
 * them up among the known texts. A whole key must be there exactly; for the beginning of a
 * composed one, a known key that starts with it is enough.
 */
using System.Text.RegularExpressions;

namespace Gorvath.ContentTool.Rules;

/// <summary>Every text that the code asks for by name stands in <c>content/texts/ui</c>; of a name that it composes, at least one.</summary>
internal static partial class CodeKeys
{
    public static void Check(string sources, Dictionary<string, TextEntry> texts, Faults faults)
    {
        foreach (string file in Directory.EnumerateFiles(sources, "*.cs", SearchOption.AllDirectories))
        {
            // obj holds what the build generates.
            if (file.Contains($"{Path.DirectorySeparatorChar}obj{Path.DirectorySeparatorChar}")) continue;
            string[] lines = File.ReadAllLines(file);
            for (int i = 0; i < lines.Length; i++)
            {
                foreach (Match match in Key().Matches(lines[i]))
                {
                    string key = match.Groups[1].Value;
                    // "cm_floor{n}" gives the key cm_floor, and "cm_" gives cm_: both are
                    // beginnings, which a text cm_floor_1 would satisfy.
                    bool isBeginning = match.Value[^1] == '{' || key[^1] == '_';
                    bool isThere = isBeginning ? texts.Keys.Any(known => known.StartsWith(key, StringComparison.Ordinal)) : texts.ContainsKey(key);
                    if (!isThere) faults.Add(new Place(file, i + 1), $"the code asks for the text \"{key}\", which content/texts/ui lacks");
                }
            }
        }
    }

    [GeneratedRegex("\"((?:at|cm|tt|ppc|bt)_[a-z0-9_]*)[\"{]")]
    private static partial Regex Key();
}
