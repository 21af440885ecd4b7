/*
 * Turns one option, already split at its equals sign, into a setting of a picture layer. Options
 * without a value are looked up in Flags, plain numbers in Numbers, and the rest, which need a
 * palette or a text, are handled in TrySet. An unknown key gives false and an unreadable value a
 * FormatException; PictureParser makes a different fault of each.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.ContentTool;

/// <summary>What can stand behind a silhouette or shape: <c>scale=0.9 flip</c>.</summary>
internal static class LayerOptions
{
    private static readonly Dictionary<string, Action<PictureLayer>> Flags = new()
    {
        ["flip"] = static layer => layer.IsFlipped = true,
        ["across"] = static layer => layer.IsAcross = true,
        ["dim"] = static layer => layer.Tone = PictureTone.Dim,
        ["bright"] = static layer => layer.Tone = PictureTone.Bright,
        ["deep"] = static layer => layer.Tone = PictureTone.Deep,
        ["grey"] = static layer => layer.Tone = PictureTone.Grey,
        ["spent"] = static layer => layer.Tone = PictureTone.Spent,
    };

    /// <summary>
    /// The seed loses its fraction; the other values are taken as read.
    /// </summary>
    private static readonly Dictionary<string, Action<PictureLayer, float>> Numbers = new()
    {
        ["scale"] = static (layer, value) => layer.Scale = value,
        ["x"] = static (layer, value) => layer.X = value,
        ["y"] = static (layer, value) => layer.Y = value,
        ["turn"] = static (layer, value) => layer.Turn = value,
        ["alpha"] = static (layer, value) => layer.Alpha = value,
        ["outline"] = static (layer, value) => layer.Outline = value,
        ["w"] = static (layer, value) => layer.Width = value,
        ["h"] = static (layer, value) => layer.Height = value,
        ["inset"] = static (layer, value) => layer.Inset = value,
        ["radius"] = static (layer, value) => layer.Radius = value,
        ["line"] = static (layer, value) => layer.Edge = value,
        ["drop"] = static (layer, value) => layer.Drop = value,
        ["blur"] = static (layer, value) => layer.Blur = value,
        ["seed"] = static (layer, value) => layer.Seed = (int)value,
    };

    /// <summary>
    /// Y points up here: the top is 1 and the bottom -1.
    /// </summary>
    private static readonly Dictionary<string, Vector2> Sides = new()
    {
        ["left"] = new(-1, 0), ["right"] = new(1, 0), ["top"] = new(0, 1), ["bottom"] = new(0, -1),
        ["topleft"] = new(-1, 1), ["topright"] = new(1, 1), ["bottomleft"] = new(-1, -1), ["bottomright"] = new(1, -1),
    };

    /// <summary>
    /// Serves the hints for mistyped options. The words behind the two tables repeat the cases in
    /// TrySet by hand, so a new case needs its word here too.
    /// </summary>
    public static IEnumerable<string> Names => [.. Flags.Keys, .. Numbers.Keys, "at", "glow", "back", "edge", "parts", "text"];

    /// <summary>
    /// The parser asks this to tell an option from a palette name in the second word of a line.
    /// </summary>
    public static bool IsFlag(string word) => Flags.ContainsKey(word);

    public static bool TrySet(PictureLayer layer, string key, string value, Func<string, (Color, Color)> palette)
    {
        // "scale" without a value ends here as unknown, and "flip=1" finds no case below, so
        // neither is taken by mistake.
        if (value == "")
        {
            if (!Flags.TryGetValue(key, out var flag)) return false;
            flag(layer);
            return true;
        }
        if (Numbers.TryGetValue(key, out var number))
        {
            number(layer, PictureParser.Number(value));
            return true;
        }
        switch (key)
        {
            case "at":
                // The key is right and only the value is not, so this throws instead of returning
                // false.
                layer.Side = Sides.TryGetValue(value, out var side) ? side : throw new FormatException();
                return true;
            // Of the pair, the glow takes the light colour and the back the dark one.
            case "glow":
                (layer.Glow, _) = palette(value);
                return true;
            case "back":
                (_, layer.Back) = palette(value);
                return true;
            case "edge":
                (layer.EdgeLight, layer.EdgeDark) = palette(value);
                // An edge needs a width to show, so it gets one unless "line" has set it. With
                // "line=3 edge=gold" the 3 stays, and in the other order it replaces the 1.2.
                if (layer.Edge == 0) layer.Edge = 1.2f;
                return true;
            case "text":
                // The text goes into the layer's name. It holds no blanks, since the parser splits
                // lines at them.
                layer.Name = value;
                return true;
            case "parts":
                // "3:bone,4:gold" gives two parts, and a second "parts" replaces the first list.
                layer.Parts = [.. value.Split(',').Select(part => ReadPart(part, palette))];
                return true;
            default:
                return false;
        }
    }

    /// <summary>"3:bone"</summary>
    private static PicturePart ReadPart(string text, Func<string, (Color, Color)> palette)
    {
        // Exactly one colon is allowed.
        if (text.Split(':') is not [var index, var name]) throw new FormatException();
        var (light, dark) = palette(name);
        return new PicturePart((byte)PictureParser.Number(index), light, dark);
    }
}
