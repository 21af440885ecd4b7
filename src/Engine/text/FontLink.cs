using HarfBuzzSharp;
using SkiaSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Gorvath.Engine;

/// <summary>
/// A font as one member of a role's chain. <paramref name="Scale"/> brings its characters to the height of the
/// first font's. Without features its characters only stand side by side, which is right for Chinese and saves
/// reading its large tables.
/// </summary>
internal sealed record FontLink(FontFile File, float Scale = 1, Feature[]? Features = null)
{
    public bool Has(int codepoint) => File.Ruler.GetGlyph(codepoint) != 0;

    /// <summary>Reads all that the first text needs.</summary>
    public void Open()
    {
        using var text = new Buffer();
        text.AddUtf16("A");
        text.GuessSegmentProperties();
        File.Shaper.Shape(text, Features);
        Has('A');
    }

    public SKFont At(float size) => File.At(size * Scale);
}
