/*
 * Paints a round seal: a glow, a dark disc with a metal rim, twelve small points around it and the
 * given silhouette in the middle. All measures are in units of the 200 by 200 Size, and the outer
 * scope scales them to the space that Draw gets.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A seal on black, shown while the program starts.</summary>
public sealed class LogoLook(string silhouette, Color light, Color dark, Color glow) : Look
{
    private const float Radius = 64;

    public override Vector2 Size => new(200, 200);

    public override void Draw(Painter painter, Vector2 size)
    {
        // The smaller ratio keeps the seal round and whole: 400 by 300 gives a scale of 1.5.
        using var scope = painter.At(0, 0, MathF.Min(size.X / Size.X, size.Y / Size.Y));
        painter.Glow(0, 0, 100, glow.WithAlpha(0.45f));
        painter.StrokeDisc(0, 0, Radius, Painter.Ink, 9);
        painter.FillDisc(0, 0, Radius, Brush.Down(Radius, -Radius, Color.Hex(0x2a2236), Color.Hex(0x100d16)));
        painter.StrokeDisc(0, 0, Radius, Brush.Down(Radius, -Radius, Color.Hex(0xffe6b0), Color.Hex(0x8b6a40)), 4);
        painter.StrokeDisc(0, 0, Radius - 7, Color.Hex(0xd8b66e, 0.5f), 0.8f);
        for (int i = 0; i < 12; i++)
        {
            // Twelve turns of 30 degrees close the circle. The scope ends with each pass, so the
            // turns don't add up.
            using var spoke = painter.At(0, 0, turn: i * 30);
            painter.Fill(Shape.Polygon(0, Radius + 15, 2.4f, Radius + 8, 0, Radius + 5, -2.4f, Radius + 8), Color.Hex(0xd8b66e));
        }
        painter.Glow(0, 0, 50, glow.WithAlpha(0.3f));
        painter.Silhouette(silhouette, 0, 1, 84, light, dark, 0.8f);
    }
}
