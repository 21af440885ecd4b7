using System.Diagnostics;
using System.Numerics;
using SkiaSharp;

namespace Gorvath.Engine;

/// <summary>A picture drawn for one size in pixels.</summary>
internal sealed class PictureBitmap
{
    private const double FrameTime = 1000.0 / Clock.StepsPerSecond;

    public PictureBitmap(Picture picture, SKSizeI size, float unit)
    {
        long start = Stopwatch.GetTimestamp();
        Size = size;
        Unit = unit;
        Margin = (int)MathF.Ceiling(picture.Overhang * unit);
        var info = new SKImageInfo(size.Width + 2 * Margin, size.Height + 2 * Margin, SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        using var surface = SKSurface.Create(info);
        var canvas = surface.Canvas;
        canvas.Translate(info.Width / 2f, info.Height / 2f);
        canvas.Scale(unit);
        picture.Look.Draw(new Painter(canvas), new Vector2(size.Width, size.Height) / unit);
        Image = Finish(surface);
        IsSlow = Stopwatch.GetElapsedTime(start).TotalMilliseconds > FrameTime;
    }

    /// <summary>Drawing it takes longer than a frame lasts.</summary>
    public bool IsSlow { get; }

    public SKSizeI Size { get; }

    /// <summary>Pixels of one unit of the picture.</summary>
    public float Unit { get; }

    /// <summary>Pixels on each side beyond the size, for shadows and glows.</summary>
    public int Margin { get; }

    public SKImage Image { get; }

    /// <summary>Counts on with each use of any bitmap.</summary>
    public long UsedAt { get; set; }

    /// <summary>The frame of its last use.</summary>
    public long UsedIn { get; set; }

    public long Bytes => (long)Image.Width * Image.Height * 4;

    /// <summary>A backdrop without a hole is copied, not mixed with what lies below: that is done 30 times a second where sparks fly.</summary>
    private static SKImage Finish(SKSurface surface)
    {
        using var pixels = surface.PeekPixels();
        bool isBackdrop = pixels.Width >= Screen.PixelWidth && pixels.Height >= Screen.PixelHeight && !HasHole(pixels);
        return isBackdrop ? SKImage.FromPixelCopy(pixels.WithAlphaType(SKAlphaType.Opaque)) : surface.Snapshot();
    }

    private static bool HasHole(SKPixmap pixels)
    {
        foreach (uint pixel in pixels.GetPixelSpan<uint>())
        {
            if (pixel >> 24 != 255) return true; // both orders of colours have the alpha on top
        }
        return false;
    }
}
