/*
 * Wraps the pixels of SDL's window surface in a Skia surface, so that drawing needs no copy.
 * Present rewraps them when they have moved or changed size, and shows only the rectangle that the
 * renderer reports as changed.
 */
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Gorvath.Engine;

/// <summary>Draws on the processor, straight into the memory that the system shows.</summary>
internal sealed unsafe class ProcessorPresenter(SDL_Window* window) : IPresenter
{
    private SKSurface? surface;
    private nint pixels;
    private int width, height;

    public void Present()
    {
        var target = SDL_GetWindowSurface(window); // a new one after each change of size
        if (target == null)
        {
            Log.Error($"The window shows no picture: {SDL_GetError()}");
            return;
        }
        // New memory doesn't hold the last picture, so the renderer must learn that it can't build
        // on it.
        bool isKept = surface != null && target->pixels == pixels && target->w == width && target->h == height;
        if (!isKept)
        {
            surface?.Dispose();
            (pixels, width, height) = (target->pixels, target->w, target->h);
            // Skia only borrows the pixels, which stay SDL's; the pitch is passed because a row
            // may be longer than width * 4 bytes.
            surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque), pixels, target->pitch);
        }
        var changed = Renderer.DrawChanges(surface!.Canvas, isKept);
        if (changed.IsEmpty) return;
        var area = new SDL_Rect { x = changed.Left, y = changed.Top, w = changed.Width, h = changed.Height };
        SDL_UpdateWindowSurfaceRects(window, &area, 1);
    }

    public void Dispose() => surface?.Dispose();
}
