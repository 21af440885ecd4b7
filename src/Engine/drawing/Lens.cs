using SkiaSharp;

namespace Gorvath.Engine;

/// <summary>What the whole picture is seen through.</summary>
/// <param name="Gray">From 0, all colours, to 1, none.</param>
/// <param name="Light">1 keeps the brightness.</param>
/// <param name="Blur">How far a point spreads, in canvas units.</param>
public sealed record Lens(float Gray, float Light, float Blur)
{
    // What each colour adds to the brightness that an eye sees.
    private const float Red = 0.299f, Green = 0.587f, Blue = 0.114f;

    internal SKPaint MakePaint()
    {
        float keep = Light * (1 - Gray), red = Light * Gray * Red, green = Light * Gray * Green, blue = Light * Gray * Blue;
        using var colors = SKColorFilter.CreateColorMatrix(
        [
            keep + red, green, blue, 0, 0,
            red, keep + green, blue, 0, 0,
            red, green, keep + blue, 0, 0,
            0, 0, 0, 1, 0,
        ]);
        float spread = Blur * Screen.PixelsPerUnit;
        using var blurred = spread > 0 ? SKImageFilter.CreateBlur(spread, spread, SKShaderTileMode.Clamp, null) : null;
        return new SKPaint { ColorFilter = colors, ImageFilter = blurred };
    }
}
