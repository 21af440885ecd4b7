/*
 * Lays four washes of red over the whole canvas, one for each edge, each fading out within 62
 * units. Where two edges meet, their washes add up, so the corners are the strongest.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Blood at the edges of the screen: the hero is close to death.</summary>
public sealed class DangerLook : Look
{
    private const float Reach = 62;

    public override void Draw(Painter painter, Vector2 size)
    {
        var (right, top) = (size.X / 2, size.Y / 2);
        // The last stop is the same red without alpha, so the fade changes only in strength, not
        // in hue.
        Color strong = Color.Hex(0xc01828, 0.42f), weak = strong.WithAlpha(0.14f), none = strong.WithAlpha(0);
        painter.FillBox(new Box(-right, -top, right, top), Brush.Across(-right, -right + Reach, strong, weak, none));
        painter.FillBox(new Box(-right, -top, right, top), Brush.Across(right, right - Reach, strong, weak, none));
        painter.FillBox(new Box(-right, -top, right, top), Brush.Down(top, top - Reach, strong, weak, none));
        painter.FillBox(new Box(-right, -top, right, top), Brush.Down(-top, -top + Reach, strong, weak, none));
    }
}
