/*
 * Keeps the system's mouse pointer in step with MouseCursor. The constructor subscribes to two
 * static events, and either one runs Apply, which hides the pointer, takes the default one or asks
 * Find for a cursor drawn from the picture. Finished cursors stay in a dictionary until Dispose
 * unsubscribes and destroys them.
 */
using SDL;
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
        // Rounded up so that a broken pixel at the edge is not cut off: 16.5 units at a scale of
        // 1.5 are 24.75, so 25 pixels.
        int width = (int)MathF.Ceiling(picture.Size.X * scale), height = (int)MathF.Ceiling(picture.Size.Y * scale);
        var key = (MouseCursor.Picture, width, height);
        if (!made.TryGetValue(key, out nint cursor)) made[key] = cursor = Make(picture, width, height, scale);
        return (SDL_Cursor*)cursor;
    }

    private static nint Make(Picture picture, int width, int height, float scale)
    {
        var surface = WindowPicture.Draw(picture, width, height, scale);
        var cursor = SDL_CreateColorCursor(surface, (int)(MouseCursor.HotSpot.X * scale), (int)(MouseCursor.HotSpot.Y * scale));
        SDL_DestroySurface(surface);
        return (nint)cursor;
    }
}
