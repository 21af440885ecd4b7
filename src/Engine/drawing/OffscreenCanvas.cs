using SkiaSharp;

namespace Gorvath.Engine;

/// <summary>A picture in memory, of the window's size: what the processor would show without a window.</summary>
public sealed class OffscreenCanvas : IDisposable
{
    private readonly SKSurface surface = SKSurface.Create(new SKImageInfo(Screen.PixelWidth, Screen.PixelHeight, SKColorType.Bgra8888, SKAlphaType.Opaque));

    public void DrawAll() => Renderer.DrawAll(surface.Canvas);

    public void DrawChanges() => Renderer.DrawChanges(surface.Canvas, isKept: true);

    public Color this[int x, int y]
    {
        get
        {
            using var pixels = surface.PeekPixels();
            var pixel = pixels.GetPixelColor(x, y);
            return new Color(pixel.Red, pixel.Green, pixel.Blue, pixel.Alpha);
        }
    }

    public void Dispose() => surface.Dispose();
}
