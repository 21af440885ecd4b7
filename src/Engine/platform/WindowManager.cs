using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Gorvath.Engine;

/// <summary>
/// Speaks to the window manager of an X desktop. Many of them only let a window blink when its program wants it in front and
/// another one was used since; what the player himself has asked for they do.
/// </summary>
internal static unsafe partial class WindowManager
{
    private const string Library = "libX11.so.6";

    public static void BringToFront(SDL_Window* window)
    {
        var properties = SDL_GetWindowProperties(window);
        nint display = SDL_GetPointerProperty(properties, SDL_PROP_WINDOW_X11_DISPLAY_POINTER, 0);
        if (display == 0) return; // another kind of desktop
        const int clientMessage = 33, byPlayer = 2, toManager = 1 << 19 | 1 << 20;
        nint* message = stackalloc nint[24]; // kind, number, is sent, display, window, what, bits of a value, values
        new Span<nint>(message, 24).Clear();
        (message[0], message[4]) = (clientMessage, (nint)SDL_GetNumberProperty(properties, SDL_PROP_WINDOW_X11_WINDOW_NUMBER, 0));
        (message[5], message[6], message[7]) = (XInternAtom(display, "_NET_ACTIVE_WINDOW", 0), 32, byPlayer);
        _ = XSendEvent(display, XDefaultRootWindow(display), 0, toManager, message);
        _ = XFlush(display);
    }

    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XInternAtom(nint display, string name, int onlyIfThere);

    [LibraryImport(Library)]
    private static partial nint XDefaultRootWindow(nint display);

    [LibraryImport(Library)]
    private static partial int XSendEvent(nint display, nint window, int propagates, nint mask, nint* message);

    [LibraryImport(Library)]
    private static partial int XFlush(nint display);
}
