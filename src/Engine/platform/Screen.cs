using System.Numerics;

namespace Gorvath.Engine;

/// <summary>
/// The window in pixels and the canvas in units: 384 high, origin in the centre, y upward, as wide as the window
/// allows but never under <see cref="LeastWidth"/>. A narrower window shows bars above and below.
/// </summary>
public static class Screen
{
    public const float CanvasHeight = 384;

    /// <summary>What a canvas needs that is not made for wide windows.</summary>
    public const float OrdinaryWidth = 512;

    private static float leastWidth = OrdinaryWidth;

    public static int PixelWidth { get; private set; } = 1366;
    public static int PixelHeight { get; private set; } = 768;

    /// <summary>In canvas units. It belongs to what is shown, and outlives changes of the window's size.</summary>
    public static float LeastWidth
    {
        get => leastWidth;
        set
        {
            leastWidth = value;
            Fit();
        }
    }

    /// <summary>Pixels of one canvas unit.</summary>
    public static float PixelsPerUnit { get; private set; } = 2;

    public static float CanvasWidth { get; private set; } = 683;

    /// <summary>Width to height of the window; above 1.7 the wide layouts are used.</summary>
    public static float Ratio => (float)PixelWidth / PixelHeight;

    /// <summary>Runs after the window has changed its size.</summary>
    public static event Action? Resized;

    public static void Resize(int pixelWidth, int pixelHeight)
    {
        pixelWidth = Math.Max(pixelWidth, 1);
        pixelHeight = Math.Max(pixelHeight, 1);
        if (pixelWidth == PixelWidth && pixelHeight == PixelHeight) return;
        PixelWidth = pixelWidth;
        PixelHeight = pixelHeight;
        PixelsPerUnit = 0;
        Fit();
    }

    private static void Fit()
    {
        float scale = MathF.Min(PixelHeight / CanvasHeight, PixelWidth / LeastWidth);
        if (scale == PixelsPerUnit) return;
        PixelsPerUnit = scale;
        CanvasWidth = PixelWidth / scale;
        World.Invalidate();
        Resized?.Invoke();
    }

    /// <summary>From window pixels (y downward) to canvas units.</summary>
    public static Vector2 ToCanvas(float pixelX, float pixelY) =>
        new((pixelX - PixelWidth / 2f) / PixelsPerUnit, (PixelHeight / 2f - pixelY) / PixelsPerUnit);

    public static Vector2 ToPixels(Vector2 canvas) =>
        new(PixelWidth / 2f + canvas.X * PixelsPerUnit, PixelHeight / 2f - canvas.Y * PixelsPerUnit);
}
