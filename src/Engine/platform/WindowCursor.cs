using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Gorvath.Engine;

/// <summary>Shows <see cref="MouseCursor"/> in the window. Each picture is drawn once per size.</summary>
internal sealed unsafe class WindowCursor : IDisposable
{
    private readonly Dictionary<(string Picture, int Width, int Height), nint> made = [];

    public WindowCursor()
    {
        MouseCursor.Changed += Apply;
        Screen.Resized += Apply;
    }

    public void Dispose()
    {
        MouseCursor.Changed -= Apply;
        Screen.Resized -= Apply;
        foreach (nint cursor in made.Values) SDL_DestroyCursor((SDL_Cursor*)cursor);
    }

    private void Apply()
    {
        if (!MouseCursor.IsVisible)
        {
            SDL_HideCursor();
            return;
        }
        SDL_ShowCursor();
        SDL_SetCursor(MouseCursor.Picture == "" ? SDL_GetDefaultCursor() : Find());
    }

    private SDL_Cursor* Find()
    {
        var picture = Pictures.Get(MouseCursor.Picture);
        float scale = Screen.PixelsPerUnit;
        int width = (int)MathF.Ceiling(picture.Size.X * scale), height = (int)MathF.Ceiling(picture.Size.Y * scale);
        var key = (MouseCursor.Picture, width, height);
        if (!made.TryGetValue(key, out nint cursor)) made[key] = cursor = Make(picture, width, height, scale);
        return (SDL_Cursor*)cursor;
    }

    private static nint Make(Picture picture, int width, int height, float scale)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Scale(scale);
            picture.Draw(canvas, new SKRect(0, 0, picture.Size.X, picture.Size.Y), Color.White);
        }
        var surface = SDL_CreateSurfaceFrom(width, height, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, bitmap.GetPixels(), bitmap.RowBytes);
        var cursor = SDL_CreateColorCursor(surface, (int)(MouseCursor.HotSpot.X * scale), (int)(MouseCursor.HotSpot.Y * scale));
        SDL_DestroySurface(surface);
        return (nint)cursor;
    }
}
