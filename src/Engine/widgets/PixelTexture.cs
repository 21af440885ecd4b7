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
            var pixel = bitmap.GetPixel(x, Height - 1 - y);
            return new Color(pixel.Red, pixel.Green, pixel.Blue, pixel.Alpha);
        }
        set => bitmap.SetPixel(x, Height - 1 - y, new SKColor(value.R, value.G, value.B, value.A));
    }

    public void Fill(Color color) => bitmap.Erase(new SKColor(color.R, color.G, color.B, color.A));

    public void Apply()
    {
        Image?.Dispose();
        Image = SKImage.FromBitmap(bitmap);
        Version++;
        World.InvalidateLook();
    }

    public void Dispose()
    {
        Image?.Dispose();
        bitmap.Dispose();
    }
}
