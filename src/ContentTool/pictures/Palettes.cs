/*
 * Reads named pairs of colours and finds them again by name. Bad lines go into the shared list of
 * faults and are skipped, so one reading shows them all.
 */
using System.Globalization;
using Gorvath.Engine;

namespace Gorvath.ContentTool;

/// <summary>Pairs of colours by meaning: a light one for above, a dark one for below.</summary>
internal sealed class Palettes(List<string> faults)
{
    /// <summary>
    /// The first pair of a name stays when the name comes twice.
    /// </summary>
    private readonly Dictionary<string, (Color, Color)> pairs = [];

    public IReadOnlyCollection<string> Names => pairs.Keys;

    public void Read(string file, string text)
    {
        int number = 0;
        foreach (string line in text.Split('\n'))
        {
            // Counts blank lines and comments too, so that the number fits the file.
            number++;
            string[] words = PictureParser.Words(line);
            if (words.Length == 0) continue;
            if (words.Length != 3 || ReadColor(words[1]) is not { } light || ReadColor(words[2]) is not { } dark)
                faults.Add($"{file}({number}): a palette is a name and two colours, as in \"gold ffe98a d29a1e\"");
            else if (!pairs.TryAdd(words[0], (light, dark))) faults.Add($"{file}({number}): the palette \"{words[0]}\" stands twice");
        }
    }

    /// <summary>By name, or a pair written in place: ffe98a/d29a1e.</summary>
    public (Color Light, Color Dark)? Find(string name)
    {
        // A name goes before the reading as two colours.
        if (pairs.TryGetValue(name, out var pair)) return pair;
        return name.Split('/') is [var one, var other] && ReadColor(one) is { } light && ReadColor(other) is { } dark ? (light, dark) : null;
    }

    /// <summary>
    /// Eight digits end in the opacity: ffe98a80 is the colour ffe98a with 128 / 255, about 0.5.
    /// </summary>
    private static Color? ReadColor(string text) =>
        text.Length is 6 or 8 && uint.TryParse(text, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out uint value)
            ? text.Length == 6 ? Color.Hex(value) : Color.Hex(value >> 8, (value & 255) / 255f)
            : null;
}
