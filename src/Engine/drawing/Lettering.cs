using SkiaSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Gorvath.Engine;

/// <summary>
/// Turns a word into a shape, for letters that are part of a picture. Text that changes or that a player reads belongs
/// in labels.
/// </summary>
public static class Lettering
{
    /// <summary>The word around x, standing on the line at y. All of it is written in the font of its first character.</summary>
    /// <param name="spacing">More space between letters, in units.</param>
    public static Shape Shape(string word, FontRole role, float size, float x, float y, float spacing = 0)
    {
        var link = Fonts.Of(role).For(word[0]);
        // A buffer of its own: pictures are also drawn ahead, in the background.
        using var buffer = new Buffer();
        buffer.AddUtf16(word);
        buffer.GuessSegmentProperties();
        link.File.Shaper.Shape(buffer, link.Features ?? []);
        var glyphs = buffer.GlyphInfos;
        var places = buffer.GlyphPositions;
        float unit = size * link.Scale / FontFile.ShaperSize;
        float at = x - (places.Sum(static place => place.XAdvance) * unit + spacing * (glyphs.Length - 1)) / 2;
        using var font = link.At(size);
        var builder = new SKPathBuilder();
        for (int i = 0; i < glyphs.Length; i++)
        {
            using var glyph = font.GetGlyphPath((ushort)glyphs[i].Codepoint);
            if (glyph != null)
                builder.AddPath(glyph, new SKMatrix(1, 0, at + places[i].XOffset * unit, 0, -1, y, 0, 0, 1), SKPathAddMode.Append); // glyphs have y downward
            at += places[i].XAdvance * unit + spacing;
        }
        return new Shape(builder.Detach());
    }
}
