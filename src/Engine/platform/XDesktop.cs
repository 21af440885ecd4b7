using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Gorvath.Engine;

/// <summary>What a Linux desktop of the older kind, X, wants to be told in its own words. On any other one nothing happens.</summary>
internal static unsafe partial class XDesktop
{
    private const string Library = "libX11.so.6";

    /// <summary>Its library ends the program at once when the desktop is gone. He has just time to save.</summary>
    public static void SaveAtItsEnd(SDL_Window* window)
    {
        if (DisplayOf(window) != 0) _ = XSetIOErrorHandler(&OnGone);
    }

    /// <summary>
    /// Many window managers only let a window blink when its program wants it in front and another one was used since. What the
    /// player himself has asked for they do.
    /// </summary>
    public static void BringToFront(SDL_Window* window)
    {
        const int clientMessage = 33, byPlayer = 2, toManager = 1 << 19 | 1 << 20;
        nint display = DisplayOf(window);
        if (display == 0) return;
        nint* message = stackalloc nint[24]; // kind, number, is sent, display, window, what, bits of a value, values
        new Span<nint>(message, 24).Clear();
        (message[0], message[4]) = (clientMessage, (nint)SDL_GetNumberProperty(SDL_GetWindowProperties(window), SDL_PROP_WINDOW_X11_WINDOW_NUMBER, 0));
        (message[5], message[6], message[7]) = (XInternAtom(display, "_NET_ACTIVE_WINDOW", 0), 32, byPlayer);
        _ = XSendEvent(display, XDefaultRootWindow(display), 0, toManager, message);
        _ = XFlush(display);
    }

    private static nint DisplayOf(SDL_Window* window) =>
        OperatingSystem.IsLinux() ? SDL_GetPointerProperty(SDL_GetWindowProperties(window), SDL_PROP_WINDOW_X11_DISPLAY_POINTER, 0) : 0;

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int OnGone(nint display)
    {
        if (SDL_IsMainThread()) App.Terminate();
        return 0;
    }

    [LibraryImport(Library)]
    private static partial nint XSetIOErrorHandler(delegate* unmanaged[Cdecl]<nint, int> handler);

    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XInternAtom(nint display, string name, int onlyIfThere);

    [LibraryImport(Library)]
    private static partial nint XDefaultRootWindow(nint display);

    [LibraryImport(Library)]
    private static partial int XSendEvent(nint display, nint window, int propagates, nint mask, nint* message);

    [LibraryImport(Library)]
    private static partial int XFlush(nint display);
}
