using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Gorvath.Engine;

/// <summary>Draws on the graphics card through OpenGL.</summary>
internal sealed unsafe class GraphicsPresenter : IPresenter
{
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

    /// <summary>Null where OpenGL is missing: the processor draws then.</summary>
    public static GraphicsPresenter? TryCreate(SDL_Window* window)
    {
        var context = SDL_GL_CreateContext(window);
        if (context == null) return null;
        SDL_GL_SetSwapInterval(1);
        using var gl = GRGlInterface.Create();
        if (gl != null && GRContext.CreateGl(gl) is { } skia) return new GraphicsPresenter(window, context, skia);
        SDL_GL_DestroyContext(context);
        return null;
    }

    public void Present()
    {
        if (surface is null || Screen.PixelWidth != width || Screen.PixelHeight != height)
        {
            surface?.Dispose();
            (width, height) = (Screen.PixelWidth, Screen.PixelHeight);
            using var target = new GRBackendRenderTarget(width, height, 0, 8, new GRGlFramebufferInfo(0, Rgba8));
            surface = SKSurface.Create(skia, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        }
        Renderer.DrawAll(surface.Canvas);
        surface.Flush();
        skia.Flush();
        SDL_GL_SwapWindow(window);
    }

    public void Dispose()
    {
        surface?.Dispose();
        skia.Dispose();
        SDL_GL_DestroyContext(context);
    }
}
