/*
 * Paints one frame of the gate for a given opening: the passage first, brighter the wider it is
 * open, then the grating clipped to the arch, and the stone frame last, over the edges of both.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A gate on a cell, while its grating rises: 0 is shut, 1 open.</summary>
public sealed class GateLook(Color depth, float opening) : Look
{
    public override Vector2 Size => new(36, 36);

    public override void Draw(Painter painter, Vector2 size)
    {
        using var scope = painter.At(0, 0, MathF.Min(size.X / Size.X, size.Y / Size.Y));
        painter.Glow(0, -16, 18, Painter.Ink.WithAlpha(0.55f), 5);
        var passage = Shape.Arch(0, 10.5f, -16, 3, 10.5f);
        painter.Fill(passage, Brush.Down(14, -16, Color.Lerp(depth, Painter.Ink, 0.85f), Color.Lerp(depth, Color.White, 0.25f * opening)));
        using (painter.Within(passage))
        {
            if (opening > 0) painter.Glow(0, -16, 16, Color.Lerp(depth, Color.White, 0.4f).WithAlpha(0.7f * opening), 12);
            // The clip stays in place while the bars move up. At 1 their feet go from -14 to 13,
            // just below the crown at 3 + 10.5 = 13.5, so almost nothing of them is left to see.
            using var raised = painter.At(0, 27 * opening);
            for (float x = -8; x <= 8; x += 4) DrawBar(painter, x, 16, x, -14);
            for (float y = -10; y <= 14; y += 6) DrawBar(painter, -11, y, 11, y);
        }
        painter.Silhouette("dungeon-gate", 0, 0, 36 * 0.94f, Color.Hex(0xe8dccb), Color.Hex(0x8b7b67));
    }

    private static void DrawBar(Painter painter, float x0, float y0, float x1, float y1)
    {
        painter.Line(x0, y0, x1, y1, Painter.Ink, 2.2f);
        painter.Line(x0, y0, x1, y1, Color.Hex(0x9a96a8), 1);
    }
}
