using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Gorvath.Engine;

/// <summary>Draws a picture for the system: a mouse pointer, a window's icon.</summary>
internal static unsafe class WindowPicture
{
    /// <summary>The caller destroys it.</summary>
    public static SDL_Surface* Draw(Picture picture, int width, int height, float scale)
    {
        var surface = SDL_CreateSurface(width, height, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888);
        using var target = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul), surface->pixels, surface->pitch);
        target.Canvas.Clear();
        target.Canvas.Scale(scale);
        picture.Draw(target.Canvas, new SKRect(0, 0, picture.Size.X, picture.Size.Y), Color.White);
        target.Flush();
        return surface;
    }
}
