using SkiaSharp;

namespace Gorvath.Engine;

/// <summary>A picture written pixel by pixel; (0, 0) is the bottom left. Changes show after <see cref="Apply"/>.</summary>
public sealed class PixelTexture(int width, int height) : IDisposable
{
    private readonly byte[] pixels = new byte[width * height * 4]; // blue, green, red, alpha; the upper row first

    public int Width => width;
    public int Height => height;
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

    public void Fill(Color color)
    {
        for (int y = 0; y < height; y++)
        {
            for (int x = 0; x < width; x++) this[x, y] = color;
        }
    }

    /// <summary>Its four bytes; none outside the picture.</summary>
    private Span<byte> Pixel(int x, int y) =>
        x < 0 || y < 0 || x >= width || y >= height ? default : pixels.AsSpan(((height - 1 - y) * width + x) * 4, 4);

    public void Apply()
    {
        Image?.Dispose();
        Image = SKImage.FromPixelCopy(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Unpremul), pixels);
        Version++;
        World.Invalidate();
    }

    public void Dispose() => Image?.Dispose();
}
