/*
 * Turns picture texts and SVG path data into one PictureFile, along with a place for recipe names
 * and a list of faults. ReadTexts and ReadSilhouettes load the input from disk; Make then parses
 * it. Palettes and PictureParser are handed the same fault list, so Make returns what both of them
 * noted there.
 */
using System.Text;
using System.Text.Json;
using Gorvath.Engine;

namespace Gorvath.ContentTool;

/// <summary>Makes the game's picture file of <c>content/pictures</c>, what stands below the rows of tables, and the silhouettes that both name.</summary>
internal static class PictureTable
{
    /// <param name="texts">Each file's name with its text.</param>
    /// <param name="silhouettes">SVG path data by name.</param>
    internal static (PictureFile File, IReadOnlyDictionary<string, string> Places, IReadOnlyList<string> Faults) Make(
        IReadOnlyList<(string Name, string Text)> texts, IReadOnlyDictionary<string, string> silhouettes)
    {
        var faults = new List<string>();
        var palettes = new Palettes(faults);
        // Palette files are read before any picture text, whatever their place in the list,
        // because the parser works with the palettes filled here.
        foreach (var (name, text) in texts.Where(static text => IsPalettes(text.Name))) palettes.Read(name, text);
        var parser = new PictureParser(palettes, silhouettes.Keys.ToHashSet(), faults);
        foreach (var (name, text) in texts.Where(static text => !IsPalettes(text.Name))) parser.Read(name, text);
        // Runs after the last text, since only then are the names of all files known.
        parser.CheckReferences();
        // Only silhouettes in use go into the file, in ordinal order so that the same input gives
        // the same sequence. The lookup throws for a name that silhouettes does not hold.
        var used = parser.UsedSilhouettes.Order(StringComparer.Ordinal)
            .Select(name => new KeyValuePair<string, ReadOnlyMemory<byte>>(name, Encoding.UTF8.GetBytes(silhouettes[name])));
        return (new PictureFile([.. used], [.. parser.Recipes]), parser.Places, faults);
    }

    private static bool IsPalettes(string file) => Path.GetFileName(file) == "palettes.txt";

    internal static List<(string, string)> ReadTexts(string contentDir) =>
        [.. Files(contentDir, "pictures").Select(static file => ("pictures/" + Path.GetFileName(file), File.ReadAllText(file))),
            .. Files(contentDir, "rows").Select(static file => ("rows/" + Path.GetFileName(file), BelowRows(File.ReadAllLines(file))))];

    private static IEnumerable<string> Files(string contentDir, string folder) =>
        Directory.EnumerateFiles(Path.Combine(contentDir, folder), "*.txt").Order(StringComparer.Ordinal);

    /// <summary>Empty lines stand for the rows, so that faults tell the right line.</summary>
    private static string BelowRows(string[] lines) =>
        Array.IndexOf(lines, TableReader.PicturesBelow) is >= 0 and var start ? new string('\n', start + 1) + string.Join('\n', lines[(start + 1)..]) : "";

    internal static Dictionary<string, string> ReadSilhouettes(string nodeModules)
    {
        using var json = JsonDocument.Parse(File.ReadAllBytes(Path.Combine(nodeModules, "@iconify-json", "game-icons", "icons.json")));
        var found = new Dictionary<string, string>();
        foreach (var icon in json.RootElement.GetProperty("icons").EnumerateObject())
        {
            // The leading space keeps an attribute that merely ends in d, such as id, from
            // matching.
            const string data = " d=\"";
            string body = icon.Value.GetProperty("body").GetString()!; // a single path element
            int start = body.IndexOf(data, StringComparison.Ordinal) + data.Length;
            found[icon.Name] = body[start..body.IndexOf('"', start)];
        }
        return found;
    }
}
