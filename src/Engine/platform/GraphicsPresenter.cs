using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Gorvath.Engine;

/// <summary>Draws on the graphics card through OpenGL.</summary>
internal sealed unsafe class GraphicsPresenter : IPresenter
{
    /// <summary>Bars that fill in a circle are cut out with them; a window has none unless it is asked for them.</summary>
    private const int StencilBits = 8;

    private const uint Rgba8 = 0x8058;

    private readonly SDL_Window* window;
    private readonly SDL_GLContextState* context;
    private readonly GRContext skia;
    private SKSurface? surface;
    private int width, height;

    private GraphicsPresenter(SDL_Window* window, SDL_GLContextState* context, GRContext skia)
    {
        this.window = window;
        this.context = context;
        this.skia = skia;
    }

    /// <summary>Before the window opens: a broken driver answers with an error, for which Linux would end the program.</summary>
    public static void Prepare()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, StencilBits);
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libX11.so.6", out nint x11))
            ((delegate* unmanaged<nint, nint>)NativeLibrary.GetExport(x11, "XSetErrorHandler"))((nint)(delegate* unmanaged<nint, nint, int>)&Ignore);
    }

    /// <summary>Null where OpenGL is missing: the processor draws then.</summary>
    public static GraphicsPresenter? TryCreate(SDL_Window* window)
    {
        var context = SDL_GL_CreateContext(window);
        if (context == null) return null;
        SDL_GL_SetSwapInterval(1);
        using var gl = GRGlInterface.Create();
        if (gl != null && GRContext.CreateGl(gl) is { } skia)
        {
            var presenter = new GraphicsPresenter(window, context, skia);
            if (presenter.TryFit()) return presenter;
            presenter.Dispose();
            return null;
        }
        SDL_GL_DestroyContext(context);
        return null;
    }

    public void Present()
    {
        if (!TryFit()) return;
        Renderer.DrawAll(surface!.Canvas);
        surface.Flush();
        skia.Flush();
        SDL_GL_SwapWindow(window);
    }

    [UnmanagedCallersOnly]
    private static int Ignore(nint display, nint error) => 0;

    /// <summary>False when the card can't be drawn on.</summary>
    private bool TryFit()
    {
        if (surface != null && Screen.PixelWidth == width && Screen.PixelHeight == height) return true;
        surface?.Dispose();
        (width, height) = (Screen.PixelWidth, Screen.PixelHeight);
        using var target = new GRBackendRenderTarget(width, height, 0, StencilBits, new GRGlFramebufferInfo(0, Rgba8));
        surface = SKSurface.Create(skia, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        return surface != null;
    }

    public void Dispose()
    {
        surface?.Dispose();
        skia.Dispose();
        SDL_GL_DestroyContext(context);
    }
}
