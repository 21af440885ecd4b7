using System.Diagnostics;
using System.Numerics;
using SkiaSharp;

namespace Gorvath.Engine;

/// <summary>A picture drawn for one size in pixels.</summary>
internal sealed class PictureBitmap
{
    private const double FrameTime = 1000.0 / Clock.StepsPerSecond;

    /// <summary>Pixels; smaller ones are filtered quickly enough.</summary>
    private const int Large = 96 * 96;

    private SKImage? coloured;
    private (Color Tint, PictureTone Tone) colours, asked;
    private long askedIn;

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

    public long Bytes => (long)Image.Width * Image.Height * 4 * (coloured is null ? 1 : 2);

    /// <summary>
    /// The picture in these colours, and the paint that it still needs. Changing colours takes the processor six times as long as
    /// all other drawing: what keeps its colours is changed once. Only for the thread that shows pictures.
    /// </summary>
    public (SKImage Image, SKPaint? Paint) In(Color tint, float alpha, PictureTone tone)
    {
        var wanted = (tint.WithAlpha(1), tone);
        if (wanted == (Color.White, PictureTone.None) || Image.Width * Image.Height < Large) return (Image, PicturePaints.Of(tint, alpha, tone));
        if (coloured is null || wanted != colours)
        {
            bool isLasting = wanted == asked && Clock.Frame > askedIn;
            if (wanted != asked) (asked, askedIn) = (wanted, Clock.Frame);
            if (!isLasting) return (Image, PicturePaints.Of(tint, alpha, tone));
            Paint(wanted);
        }
        return (coloured!, PicturePaints.Of(Color.White.WithAlpha(tint.Alpha), alpha, PictureTone.None));
    }

    public void Free()
    {
        Image.Dispose();
        coloured?.Dispose();
    }

    private void Paint((Color Tint, PictureTone Tone) wanted)
    {
        long before = Bytes;
        coloured?.Dispose();
        using var surface = SKSurface.Create(Image.Info);
        surface.Canvas.Clear();
        surface.Canvas.DrawImage(Image, 0, 0, SKSamplingOptions.Default, PicturePaints.Of(wanted.Tint, 1, wanted.Tone));
        (coloured, colours) = (surface.Snapshot(), wanted);
        PictureCache.Count(Bytes - before);
    }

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
