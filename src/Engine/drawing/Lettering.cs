using SkiaSharp;

namespace Gorvath.Engine;

/// <summary>
/// Turns words into shapes, for titles that are part of a picture. Text that changes or that a player reads belongs in
/// labels.
/// </summary>
public static class Lettering
{
    public const string Titles = "title", Numbers = "number", Text = "text", Han = "han";

    private static readonly Dictionary<string, SKTypeface> Faces = [];

    /// <summary>Says which file holds the typeface for one of the uses above.</summary>
    public static void Use(string face, string file) =>
        Faces[face] = SKTypeface.FromFile(file) ?? throw new FileNotFoundException("No typeface can be read from this file.", file);

    /// <summary>The words around x, standing on the line at y.</summary>
    /// <param name="spacing">More space between letters, in units.</param>
    public static Shape Shape(string words, string face, float size, float x, float y, float spacing = 0)
    {
        if (!Faces.TryGetValue(face, out var typeface)) typeface = SKTypeface.Default;
        using var font = new SKFont(typeface, size) { Subpixel = true, Hinting = SKFontHinting.None };
        ushort[] glyphs = font.GetGlyphs(words);
        float[] widths = font.GetGlyphWidths(glyphs);
        float at = x - (widths.Sum() + spacing * (glyphs.Length - 1)) / 2;
        var builder = new SKPathBuilder();
        for (int i = 0; i < glyphs.Length; i++)
        {
            using var glyph = font.GetGlyphPath(glyphs[i]);
            if (glyph != null) builder.AddPath(glyph, new SKMatrix(1, 0, at, 0, -1, y, 0, 0, 1), SKPathAddMode.Append); // glyphs have y downward
            at += widths[i] + spacing;
        }
        return new Shape(builder.Detach());
    }
}
