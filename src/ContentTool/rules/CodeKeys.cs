using System.Text.RegularExpressions;

namespace Gorvath.ContentTool.Rules;

/// <summary>Every text that the code asks for by name stands in <c>content/texts/ui</c>.</summary>
internal static partial class CodeKeys
{
    public static void Check(string sources, Dictionary<string, TextEntry> texts, Faults faults)
    {
        foreach (string file in Directory.EnumerateFiles(sources, "*.cs", SearchOption.AllDirectories))
        {
            if (file.Contains($"{Path.DirectorySeparatorChar}obj{Path.DirectorySeparatorChar}")) continue;
            string[] lines = File.ReadAllLines(file);
            for (int i = 0; i < lines.Length; i++)
            {
                foreach (Match match in Key().Matches(lines[i]))
                {
                    string key = match.Groups[1].Value;
                    if (!texts.ContainsKey(key)) faults.Add(new Place(file, i + 1), $"the code asks for the text \"{key}\", which content/texts/ui lacks");
                }
            }
        }
    }

    [GeneratedRegex("\"((?:at|cm|tt|ppc|bt)_[a-z0-9_]*[a-z0-9])\"")]
    private static partial Regex Key();
}
