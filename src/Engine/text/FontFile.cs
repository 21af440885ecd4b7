using HarfBuzzSharp;
using SkiaSharp;

namespace Gorvath.Engine;

/// <summary>A font of the game, opened when the first character needs it. The system reads only the pages that are used.</summary>
internal sealed class FontFile(string name)
{
    public const float RulerSize = 1000;
    public const float ShaperSize = 4096;

    /// <summary>
    /// Room for the letters that have been drawn, in bytes. With Skia's own 2 MB a page of Chinese on a large
    /// screen draws each of them anew in every picture, which takes twenty times as long.
    /// </summary>
    private const long LetterCache = 32 << 20;

    private readonly Lazy<SKTypeface> typeface = new(() => Open(name));
    private SKFont? ruler;
    private readonly Lazy<Font> shaper = new(() => OpenShaper(name));

    public string Name => name;

    static FontFile() => SKGraphics.SetFontCacheLimit(LetterCache);

    /// <summary>Large enough for exact widths.</summary>
    public SKFont Ruler => ruler ??= At(RulerSize);

    /// <summary>Places glyphs for letters of <see cref="ShaperSize"/>.</summary>
    public Font Shaper => shaper.Value;

    public SKFont At(float size) => new(typeface.Value, size)
    {
        Subpixel = true,
        LinearMetrics = true,
        Hinting = SKFontHinting.None,
        Edging = SKFontEdging.Antialias,
    };

    private static SKTypeface Open(string name) =>
        SKTypeface.FromFile(Fonts.Locate(name)) ?? throw new InvalidDataException($"The font {name} can't be read.");

    private static Font OpenShaper(string name)
    {
        using var blob = Blob.FromFile(Fonts.Locate(name));
        using var face = new Face(blob, 0);
        var font = new Font(face);
        font.SetScale((int)ShaperSize, (int)ShaperSize);
        font.SetFunctionsOpenType();
        return font;
    }
}
