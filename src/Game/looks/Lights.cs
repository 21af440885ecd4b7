/*
 * Paints the sources of light that houses, halls and other pictures place by coordinates. Each
 * method lays a soft glow for the light around the thing and paints the body in ink and gradients
 * over it, so the halo never veils the bright parts. The methods keep no state between calls; they
 * share only the fixed colours, of which Warm and Cold also serve other looks.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Everything that shines: fires, lanterns, windows, mist.</summary>
internal static class Lights
{
    public static readonly Color Warm = Color.Hex(0xffb050), Cold = Color.Hex(0x7af0e0);

    /// <summary>
    /// Shared by Lantern and Window, so that both burn in the same light.
    /// </summary>
    private static readonly Color WindowTop = Color.Hex(0xffeeb4), WindowFoot = Color.Hex(0xf5a040);

    /// <summary>A bowl of fire.</summary>
    public static void Fire(Painter painter, float x, float y, float size)
    {
        // Painted before the silhouette scope opens, because x, y and size are still in the
        // picture's own units here.
        painter.Glow(x, y + size * 0.2f, size * 3.4f, Color.Hex(0xff9a3c, 0.3f));
        using var scope = painter.InSilhouette(x, y, size);
        var parts = Painter.Parts("fire-bowl");
        // All outlines come before all fills; in a single loop the ink of one part would cover the
        // fill of a part painted earlier.
        foreach (var part in parts) painter.Stroke(part, Painter.Ink, 34);
        foreach (var part in parts)
        {
            var bounds = part.Bounds;
            // Bottom is the smaller y, which with y downward is the upper edge. A part is the bowl
            // only if it lies wholly beyond 250; flames reach further up. The brushes start at
            // Bottom for the same reason.
            bool isBowl = bounds.Bottom > 250; // y downward in a silhouette
            painter.Fill(part, isBowl
                ? Brush.Down(bounds.Bottom, bounds.Top, Color.Hex(0xb39a78), Color.Hex(0x4a3c36))
                : Brush.Down(bounds.Bottom, bounds.Top, Color.Hex(0xfff0a0), Color.Hex(0xffb040), Color.Hex(0xe0502a)));
        }
    }

    /// <summary>On a pole that stands at y.</summary>
    public static void Lantern(Painter painter, float x, float y, float height = 13)
    {
        painter.Line(x, y, x, y + height, Painter.Ink, 2.5f);
        painter.Line(x, y, x, y + height, Color.Hex(0x5a4a44), 1);
        float top = y + height;
        painter.Glow(x, top + 2, 15, Warm.WithAlpha(0.5f));
        painter.FillBox(new Box(x - 2.25f, top - 0.5f, x + 2.25f, top + 5), Painter.Ink, 1.5f);
        painter.FillBox(new Box(x - 1.5f, top + 0.25f, x + 1.5f, top + 4.25f), Brush.Down(top + 4, top, WindowTop, WindowFoot), 1);
    }

    /// <summary>A small window with a cross, lit from inside. x and y are its lower left corner.</summary>
    public static void Window(Painter painter, float x, float y, float width, float height, float glow = 1)
    {
        // The factor dims the halo alone: 0.6 gives an alpha of 0.34 * 0.6 = 0.204, while the
        // panes stay as bright as ever.
        painter.Glow(x + width / 2, y + height / 2, width * 2.6f, Warm.WithAlpha(0.34f * glow));
        painter.FillBox(new Box(x - 0.75f, y - 0.75f, x + width + 0.75f, y + height + 0.75f), Painter.Ink, 0.75f);
        painter.FillBox(new Box(x, y, x + width, y + height), Brush.Down(y + height, y, WindowTop, WindowFoot));
        var bar = Color.Hex(0x5a3418, 0.8f);
        painter.FillBox(new Box(x + width / 2 - 0.3f, y, x + width / 2 + 0.3f, y + height), bar);
        painter.FillBox(new Box(x, y + height * 0.55f, x + width, y + height * 0.55f + 0.6f), bar);
    }

    /// <summary>A barred window of the deep.</summary>
    public static void ColdWindow(Painter painter, float x, float y)
    {
        // Here x is the middle, unlike in Window, and y the height where the arch begins; the
        // opening reaches from y - 12 to y + 5.5.
        var shape = Shape.Arch(x, 5.5f, y - 12, y, 5.5f);
        painter.Glow(x, y - 4, 30, Cold.WithAlpha(0.16f));
        painter.Stroke(shape, Color.Hex(0x5a5066), 4.5f);
        painter.Stroke(shape, Painter.Ink, 2);
        painter.Fill(shape, Brush.Down(y + 5.5f, y - 12, Color.Hex(0x1c4c52), Color.Hex(0x48a09c)));
        // The bars stop at y + 5 to stay under the arch: 2 away from the middle, a half circle of
        // radius 5.5 is about 5.12 high.
        painter.Line(x - 2, y + 5, x - 2, y - 12, Painter.Ink, 1.2f);
        painter.Line(x + 2, y + 5, x + 2, y - 12, Painter.Ink, 1.2f);
        painter.Line(x - 5.5f, y - 3, x + 5.5f, y - 3, Painter.Ink, 1.2f);
    }

    /// <summary>A thread of smoke that the wind takes to the right.</summary>
    public static void Smoke(Painter painter, float x, float y)
    {
        for (int i = 0; i < 26; i++)
        {
            // Runs from 0 to 1. The puffs rise by 33, drift by 11 and widen from 2 to 8.5, while
            // the sway grows from nothing, so the thread starts exactly at x, y. The alpha has
            // fallen to 0 at the last puff.
            float share = i / 25f;
            painter.Glow(x + MathF.Sin(share * 5) * 3.5f * share + share * 11, y + share * 33, 2 + share * 6.5f, Color.Hex(0xe0ccd8, 0.26f * (1 - share)));
        }
    }
}
