/*
 * Parses blocks of keys and texts into entries, and reports what is wrong to Faults instead of
 * stopping. A line at the margin opens a key; the indented lines below it each give a language and
 * its words. Read gathers the entries of all files before it hands them to Check, which compares
 * the other languages with English. Entries with faults are returned too, so the caller has to
 * look at the faults.
 */
using System.Text.RegularExpressions;

namespace Gorvath.ContentTool;

/// <summary>Reads the files of one folder of <c>content/texts</c>.</summary>
internal static class TextReader
{
    /// <summary>What the settings offer: no text may lack one of them.</summary>
    private static readonly string[] Offered = ["en", "zh", "jap", "ger", "fr", "spa", "por", "rus"];

    /// <summary>The first Chinese variant takes a text of its own only where it must differ.</summary>
    private static readonly string[] Languages = [.. Offered, "hexie"];

    public static Dictionary<string, TextEntry> Read(string folder, Faults faults)
    {
        var entries = new Dictionary<string, TextEntry>();
        foreach (string file in Directory.EnumerateFiles(folder, "*.txt").Order(StringComparer.Ordinal))
        {
            // Starts empty in each file, so a text can't continue a key of the file before.
            TextEntry? current = null;
            string[] lines = File.ReadAllLines(file);
            for (int i = 0; i < lines.Length; i++)
            {
                var place = new Place(file, i + 1);
                // Only the end is trimmed, since the space at the start tells a text from a key.
                string line = lines[i].TrimEnd();
                if (line.Length == 0 || line[0] == '#') continue;
                if (!char.IsWhiteSpace(line[0]))
                {
                    current = new TextEntry(line, place, []);
                    // The first entry of a key stays. A repeated one still becomes current, so the
                    // texts below it are read but never reach the result or Check.
                    if (!entries.TryAdd(line, current))
                        faults.Add(place, $"the key \"{line}\" stands also in {entries[line].Place.File}({entries[line].Place.Line})");
                    continue;
                }
                // "ger Guten Tag" splits into "ger" and "Guten Tag". A lone "ger" gives one part
                // and is kept as an empty text, which Check treats differently from a missing one.
                string[] parts = line.Trim().Split((char[]?)null, 2, StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
                if (current is null || !Languages.Contains(parts[0]))
                    faults.Add(place, $"a text is a language ({string.Join(' ', Languages)}) and its words, below a key");
                else
                    current.Languages[parts[0]] = parts.ElementAtOrDefault(1) ?? "";
            }
        }
        foreach (var entry in entries.Values) Check(entry, faults);
        return entries;
    }

    public static void Check(TextEntry entry, Faults faults)
    {
        string english = entry.Languages.GetValueOrDefault("en", ""), chinese = entry.Languages.GetValueOrDefault("zh", "");
        foreach (string language in Offered.Where(language => !entry.Languages.ContainsKey(language)))
            faults.Add(entry.Place, $"\"{entry.Key}\" has no text in {language}");
        // Read turns such languages away itself; this is for entries that come to Check another
        // way.
        foreach (string language in entry.Languages.Keys.Where(static language => !Languages.Contains(language)))
            faults.Add(entry.Place, $"\"{entry.Key}\" has a text in \"{language}\", which is none of {string.Join(' ', Languages)}");
        foreach (var (language, text) in entry.Languages.Where(static one => one.Key != "en"))
        {
            // Both empty or both filled is fine. A missing English text counts as empty here, so
            // each filled translation is reported as well.
            if (text == "" != (english == ""))
                faults.Add(entry.Place, $"\"{entry.Key}\" says something in one language and nothing in the other: en and {language}");
            // Order and repeats are free: "{1} of {0}" and "{0}: {1}, {1}" both give "0 1".
            if (Holes(english) != Holes(text))
                faults.Add(entry.Place, $"the texts of \"{entry.Key}\" take different values: {Holes(english)} in en, {Holes(text)} in {language}");
            if (Colors(english) != Colors(text))
                faults.Add(entry.Place, $"the texts of \"{entry.Key}\" have different colours: {Colors(english)} in en, {Colors(text)} in {language}");
            if (language is not ("zh" or "hexie" or "jap") && text.Any(IsHan))
                faults.Add(entry.Place, $"the text of \"{entry.Key}\" in {language} holds Chinese");
        }
        if (english.Any(IsHan)) faults.Add(entry.Place, $"the English text of \"{entry.Key}\" holds Chinese");
        if (LatinWord(chinese) is { } word) faults.Add(entry.Place, $"the Chinese text of \"{entry.Key}\" holds the word \"{word}\"");
    }

    /// <summary>
    /// Takes in Chinese punctuation and full-width forms such as U+FF0C, but not Japanese kana,
    /// which lie between the ranges.
    /// </summary>
    private static bool IsHan(char c) => c is >= '\u3400' and <= '\u9fff' or >= '\u3001' and <= '\u303f' or >= '\uff01' and <= '\uff5e';

    /// <summary>Three Latin letters in a row, beyond colour marks and line breaks.</summary>
    private static string? LatinWord(string text)
    {
        // Marks would look like words otherwise: "[ffb30e]" holds "ffb", and the n of a written \n
        // would join "OK" to "nOK".
        string plain = Regex.Replace(text.Replace("\\n", " "), @"\[[0-9a-fA-F]{6}\]|\{\d[^}]*\}", "");
        var match = Regex.Match(plain, "[A-Za-z]{3,}");
        return match.Success && match.Value != "Gorvath" ? match.Value : null;
    }

    /// <summary>The numbers of the values that a text takes.</summary>
    private static string Holes(string text) =>
        string.Join(' ', Regex.Matches(text, @"\{(\d)").Select(static match => match.Groups[1].Value).Distinct().Order());

    /// <summary>
    /// Unlike in Holes, repeats stay, so each colour and each closing [-] must occur equally often
    /// in both texts; only their order is free.
    /// </summary>
    private static string Colors(string text) =>
        string.Join(' ', Regex.Matches(text, @"\[([0-9a-fA-F]{6}|-)\]").Select(static match => match.Value).Order(StringComparer.Ordinal));
}
