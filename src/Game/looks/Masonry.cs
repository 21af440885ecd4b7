/*
 * Builds stonework out of single blocks, from faint stones in a wall to doorways and flights of
 * steps. Block gives a shape its ink edge and its gradient between shade and light; Doorway uses
 * it for the arch and the pillars. Wall and Doorway take their irregularities from a Grain passed
 * by ref, so each call carries the caller's sequence on. Adding or leaving out a draw therefore
 * shifts whatever is painted later from the same Grain.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Stones, walls and arches that all rooms and the town are built of.</summary>
internal static class Masonry
{
    private static readonly Color ShadeTop = Color.Hex(0x4a3f44), ShadeFoot = Color.Hex(0x2e2730);
    private static readonly Color LitTop = Color.Hex(0x9a8a78), LitFoot = Color.Hex(0x6e6156);

    /// <param name="light">0 in the shade, 1 in full torch light.</param>
    public static void Block(Painter painter, Shape shape, float light)
    {
        var bounds = shape.Bounds;
        painter.Stroke(shape, Painter.Ink, 2);
        painter.Fill(shape, Brush.Down(bounds.Top, bounds.Bottom, Color.Lerp(ShadeTop, LitTop, light), Color.Lerp(ShadeFoot, LitFoot, light)), corner: 2.5f);
    }

    /// <summary>Single stones that stand out of a wall, more or less.</summary>
    /// <param name="share">How many of them can be seen.</param>
    public static void Wall(Painter painter, Box area, ref Grain grain, float share, float strength = 0.1f)
    {
        var light = Color.Hex(0xfff0ff);
        // Rows go down from the top. There is no clipping here: the last row may reach below the
        // area, and stones may stick out at both sides.
        for (float top = area.Top; top > area.Bottom;)
        {
            float height = grain.Next(15f, 22f);
            // Each row starts up to 34 left of the area, so that the joints of neighbouring rows
            // don't line up.
            for (float left = area.Left - grain.Next(0f, 34f); left < area.Right;)
            {
                float width = grain.Next(24f, 56f);
                // A stone that fails this test still takes up its width and leaves a bare place in
                // the row.
                if (grain.Next(0f, 1f) < share)
                {
                    var stone = Shape.Polygon(
                        left + grain.Next(0.5f, 2.5f), top - grain.Next(0.5f, 2f),
                        left + width - grain.Next(0.5f, 2.5f), top - grain.Next(0.5f, 2f),
                        left + width - grain.Next(0.5f, 2.5f), top - height + grain.Next(0.5f, 2f),
                        left + grain.Next(0.5f, 2.5f), top - height + grain.Next(0.5f, 2f));
                    painter.Fill(stone, Brush.Down(top, top - height,
                        light.WithAlpha(grain.Next(0.02f, strength)), light.WithAlpha(grain.Next(0f, 0.03f))), corner: 3.5f);
                }
                left += width;
            }
            top -= height;
        }
    }

    /// <summary>An arch of stones on two pillars, with the cold depth behind it.</summary>
    public static void Doorway(Painter painter, in Doorway door, ref Grain grain)
    {
        // The ink behind the whole frame shows through as joints between the stones, so it has to
        // come first.
        painter.Fill(Shape.Arch(door.X, door.HalfWidth + door.Frame, door.Foot, door.Spring, door.Rise + door.Frame), Painter.Ink);
        for (int i = 0; i < door.Stones; i++)
        {
            // The gap is for the caller to fill. The division drops the rest: of 7 stones number 3
            // is left out, which spans the crown; an even count would put the gap beside it.
            if (door.HasKeystone && i == door.Stones / 2) continue;
            float from = MathF.PI * i / door.Stones, to = MathF.PI * (i + 1) / door.Stones, middle = (from + to) / 2;
            var stone = new Shape();
            // Six points go round the stone: out along one joint, over the outer edge, back along
            // the other joint and through the inner edge. The two middle points make the edges
            // follow the curve.
            Add(stone, door, from, 1.5f, isFirst: true);
            Add(stone, door, from, door.Frame);
            Add(stone, door, middle, door.Frame + 0.5f);
            Add(stone, door, to, door.Frame);
            Add(stone, door, to, 1.5f);
            Add(stone, door, middle, 1.5f);
            // The sine is 1 at the crown and falls towards the pillars, so the top stones catch
            // the most light, at most 0.45 + 0.5 = 0.95.
            Block(painter, stone.Close(), 0.45f + 0.5f * MathF.Sin(middle) * grain.Next(0.75f, 1f));
        }
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            float inner = door.X + side * (door.HalfWidth + 1.5f);
            for (float top = door.Spring; top > door.Foot + 6;)
            {
                // Capped at what is left, so the lowest stone ends on the foot. From a spring 40
                // above it, a first stone of 20 leaves 19.5, and a second one drawn as 22 is cut
                // to 19.5. A rest of 6 or less gets no stone.
                float height = MathF.Min(grain.Next(17f, 25f), top - door.Foot), outer = door.X + side * (door.HalfWidth + door.Frame + grain.Next(0f, 3f));
                Block(painter, Shape.Polygon(inner, top - 1, outer, top - 1, outer, top - height, inner, top - height), grain.Next(0.25f, 0.45f));
                top -= height + 0.5f;
            }
        }
        // Four arches, each smaller and lower than the one before, cover the inner ink and lead
        // the eye inwards. near goes from 0 to 1, so only the innermost reaches the full Depth
        // colour at its foot.
        for (int i = 0; i < 4; i++)
        {
            float size = 1 - i * 0.15f, near = i / 3f;
            painter.Fill(
                Shape.Arch(door.X, door.HalfWidth * size, door.Foot, door.Spring - i * 7, door.Rise * size),
                Brush.Down(door.Spring + door.Rise, door.Foot,
                    Color.Lerp(Color.Hex(0x08070c), door.Depth, near * 0.3f), Color.Lerp(Color.Hex(0x0e1a20), door.Depth, near)));
        }
    }

    /// <summary>A flight of steps along a wall: treads that catch the light, a dark side below them.</summary>
    public static void Stairs(Painter painter, Vector2 from, Vector2 to, int steps, float light = 1)
    {
        const float side = 15;
        // steps must be at least 1, as it divides the way. From (0, 0) to (40, -20) in 4 steps,
        // each is (10, -5).
        var step = (to - from) / steps;
        var flight = new Shape().Move(from.X, from.Y);
        for (int i = 0; i < steps; i++)
        {
            float next = from.X + step.X * (i + 1);
            // First along the tread, then to the next height, so the first tread lies level with
            // from and the last edge ends at to.
            flight.Line(next, from.Y + step.Y * i).Line(next, from.Y + step.Y * (i + 1));
        }
        flight.Line(to.X, to.Y - side).Line(from.X, from.Y - side).Close();
        painter.Stroke(flight, Painter.Ink, 2.5f);
        painter.Fill(flight, Brush.Down(from.Y, to.Y, Color.Lerp(ShadeFoot, Color.Hex(0x5e5068), light), Color.Lerp(ShadeFoot, Color.Hex(0x40364c), light)));
        // Takes the sign of the direction, so that the light on a tread is shortened at both ends
        // whether the flight runs right or left.
        float inset = MathF.Sign(step.X) * 0.75f;
        for (int i = 0; i < steps; i++)
        {
            float y = from.Y + step.Y * i - 0.75f;
            painter.Line(from.X + step.X * i + inset, y, from.X + step.X * (i + 1) - inset, y, Color.Hex(0xc0aeb8, 0.2f + 0.65f * light), 1.3f);
        }
    }

    private static void Add(Shape stone, in Doorway door, float angle, float outward, bool isFirst = false)
    {
        // Turns the angle round so that 0 is the left end of the arch, half of pi the crown and pi
        // the right end. outward widens both radii of the ellipse.
        var (sin, cos) = MathF.SinCos(MathF.PI - angle);
        var at = new Vector2(door.X + cos * (door.HalfWidth + outward), door.Spring + sin * (door.Rise + outward));
        if (isFirst) stone.Move(at.X, at.Y);
        else stone.Line(at.X, at.Y);
    }
}
