using SkiaSharp;

namespace Gorvath.Engine;

/// <summary>A picture written pixel by pixel; (0, 0) is the bottom left. Changes show after <see cref="Apply"/>.</summary>
public sealed class PixelTexture : IDisposable
{
    private readonly SKBitmap bitmap;

    public PixelTexture(int width, int height)
    {
        bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Unpremul));
        Fill(default);
    }

    public int Width => bitmap.Width;
    public int Height => bitmap.Height;
    internal SKImage? Image { get; private set; }
    internal int Version { get; private set; }

    public Color this[int x, int y]
    {
        get
        {
            var pixel = Pixel(x, y);
            return pixel.IsEmpty ? default : new Color(pixel[2], pixel[1], pixel[0], pixel[3]);
        }
        set
        {
            var pixel = Pixel(x, y);
            if (pixel.IsEmpty) return;
            (pixel[0], pixel[1], pixel[2], pixel[3]) = (value.B, value.G, value.R, value.A);
        }
    }

    public void Fill(Color color) => bitmap.Erase(new SKColor(color.R, color.G, color.B, color.A));

    /// <summary>Its four bytes; none outside the picture.</summary>
    private Span<byte> Pixel(int x, int y) =>
        x < 0 || y < 0 || x >= Width || y >= Height ? default : bitmap.GetPixelSpan().Slice((Height - 1 - y) * bitmap.RowBytes + x * 4, 4);

    public void Apply()
    {
        Image?.Dispose();
        Image = SKImage.FromBitmap(bitmap);
        Version++;
        World.Invalidate();
    }

    public void Dispose()
    {
        Image?.Dispose();
        bitmap.Dispose();
    }
}
