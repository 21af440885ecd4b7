/*
 * Draws either door with the same code: Draw moves the origin to the line where the doors meet and
 * flips the left one, so the helpers know only an x that grows outward. They paint in layers,
 * planks first, then iron bands, ring and seal, and over all of it the gap and the shades. Much of
 * it reaches past the door on purpose and is cut by the clip that Draw sets before the first
 * helper runs.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>One of the two great doors that close over the screen while a scene is loaded. Closed, their seal is whole.</summary>
/// <param name="side">-1 is the left door, 1 the right one.</param>
public sealed class DoorLook(int side) : Look
{
    private const float SealRadius = 62;

    private static readonly Color WoodLight = Color.Hex(0x6a4a44), WoodDark = Color.Hex(0x2c1e28);
    private static readonly Color IronLight = Color.Hex(0x7c7688), IronDark = Color.Hex(0x35303f);

    /// <summary>
    /// Half the canvas each, so that two closed doors cover it exactly.
    /// </summary>
    public override Vector2 Size => new(Screen.CanvasWidth / 2, Screen.CanvasHeight);

    public override void Draw(Painter painter, Vector2 size)
    {
        // From here on x grows outward from the line where the doors meet, so that both are one drawing.
        using var mirrored = painter.At(-side * size.X / 2, 0, isFlipped: side < 0);
        // For the left door the origin is at -(-1) * size.X / 2, its right edge; for the right
        // door it is the left edge. So 0 is the seam on both, and whole.Right the outer side.
        var whole = new Box(0, -size.Y / 2, size.X, size.Y / 2);
        // Cuts the seal to its half, and the planks and bands that run over the border.
        using var inside = painter.Within(Shape.Box(whole));
        DrawPlanks(painter, whole);
        foreach (float y in (ReadOnlySpan<float>)[132, -132]) DrawBand(painter, whole.Right, y);
        DrawRing(painter, 92, -58);
        DrawSeal(painter);
        // The gap between the doors, and the shade of the frame outside.
        painter.FillBox(new Box(0, whole.Bottom, 1.2f, whole.Top), Painter.Ink);
        painter.FillBox(new Box(1.2f, whole.Bottom, 3, whole.Top), Color.Hex(0xb08a70, 0.35f));
        painter.FillBox(whole, Brush.Across(0, whole.Right, Color.Hex(0x0b0910, 0), Color.Hex(0x0b0910, 0.1f), Color.Hex(0x0b0910, 0.7f)));
        painter.FillBox(whole, Brush.Down(whole.Top, whole.Bottom,
            Color.Hex(0x0b0910, 0.5f), Color.Hex(0x0b0910, 0), Color.Hex(0x0b0910, 0), Color.Hex(0x0b0910, 0.6f)));
    }

    private static void DrawPlanks(Painter painter, Box whole)
    {
        // Both doors start from the same seed, so at equal size their planks mirror each other.
        var grain = new Grain(3);
        painter.FillBox(whole, Painter.Ink);
        // The step is the random width of the plank, added at the end of the body. The last plank
        // may stick out; the clip takes the rest.
        for (float left = 0; left < whole.Right;)
        {
            // With this range of tone the two blends below stay between 0.02 and 0.65, well inside
            // 0 to 1.
            float width = grain.Next(36f, 50f), tone = grain.Next(-0.08f, 0.2f);
            // The 0.8 left free on both sides lets 1.6 of the ink behind show as a joint between
            // planks.
            var plank = new Box(left + 0.8f, whole.Bottom - 4, left + width - 0.8f, whole.Top + 4);
            painter.FillBox(plank, Brush.Across(plank.Left, plank.Right,
                Color.Lerp(WoodLight, WoodDark, 0.1f + tone), Color.Lerp(WoodLight, WoodDark, 0.45f + tone)), 2);
            for (int i = 0; i < 7; i++)
            {
                float x = grain.Next(plank.Left + 3, plank.Right - 3), y = grain.Next(whole.Bottom, whole.Top);
                float length = grain.Next(40f, 150f), bend = grain.Next(-3f, 3f);
                var vein = new Shape().Move(x, y).Curve(x + bend, y - length * 0.3f, x - bend, y - length * 0.6f, x, y - length);
                painter.Stroke(vein, Color.Hex(0x1c1218, 0.45f), 0.8f);
            }
            // About six planks in ten get a knot. The margin of 9 leaves room even on the
            // narrowest, which is 36 - 1.6 = 34.4 wide.
            if (grain.Next(0f, 1f) < 0.6f)
            {
                float x = grain.Next(plank.Left + 9, plank.Right - 9), y = grain.Next(-110f, 110f);
                painter.Stroke(Shape.Oval(x, y, 3.2f, 6), Color.Hex(0x1c1218, 0.5f), 0.9f);
                painter.Fill(Shape.Oval(x, y, 1.6f, 3.4f), Color.Hex(0x1c1218, 0.6f));
            }
            left += width;
        }
    }

    /// <summary>A band of iron with nails, that ends in a leaf before the seal.</summary>
    private static void DrawBand(Painter painter, float right, float y)
    {
        // The outline is the same above and below y; its tip lies at x = 12, and its other end 10
        // past the door, where the clip hides it.
        var band = new Shape().Move(right + 10, y + 14).Line(58, y + 14).Curve(44, y + 14, 40, y + 26, 24, y + 24).Curve(32, y + 14, 26, y + 6, 12, y)
            .Curve(26, y - 6, 32, y - 14, 24, y - 24).Curve(40, y - 26, 44, y - 14, 58, y - 14).Line(right + 10, y - 14).Close();
        // The shadow's shift of 3 down holds for this one statement only; the band itself is drawn
        // unshifted.
        using (painter.At(0, -3)) painter.Fill(band, Painter.Ink.WithAlpha(0.5f), blur: 3);
        painter.Stroke(band, Painter.Ink, 4);
        painter.Fill(band, Brush.Down(y + 26, y - 26, IronLight, IronDark));
        painter.Line(60, y + 11, right, y + 11, Color.Hex(0xc8c4d4, 0.35f), 1);
        for (float x = 66; x < right + 10; x += 40) DrawNail(painter, x, y, 5.5f);
        DrawNail(painter, 38, y, 4);
    }

    /// <summary>
    /// The shine is measured in parts of the radius, so it sits alike on nails of 4, 5.5 and 7.
    /// </summary>
    private static void DrawNail(Painter painter, float x, float y, float radius)
    {
        painter.FillDisc(x, y, radius + 1.3f, Painter.Ink);
        painter.FillDisc(x, y, radius, Brush.Down(y + radius, y - radius, Color.Hex(0xb4aec0), Color.Hex(0x4a4456)));
        painter.FillDisc(x - radius * 0.25f, y + radius * 0.35f, radius * 0.28f, Color.Hex(0xffffff, 0.5f));
    }

    private static void DrawRing(Painter painter, float x, float y)
    {
        DrawNail(painter, x, y + 25, 7);
        // Ink 10 wide under metal 5.5 wide leaves a rim of 2.25 on both sides.
        painter.StrokeDisc(x, y, 22, Painter.Ink, 10);
        painter.StrokeDisc(x, y, 22, Brush.Down(y + 22, y - 22, Color.Hex(0xe6cd92), Color.Hex(0x7a5a34)), 5.5f);
        painter.Glow(x - 8, y + 18, 12, Color.Hex(0xffffff, 0.3f));
    }

    /// <summary>Half a seal; the skull on it looks the same from both sides.</summary>
    private static void DrawSeal(Painter painter)
    {
        painter.FillDisc(0, -3, SealRadius + 5, Painter.Ink.WithAlpha(0.6f), blur: 4);
        painter.FillDisc(0, 0, SealRadius + 2.5f, Painter.Ink);
        painter.FillDisc(0, 0, SealRadius, Brush.Down(SealRadius, -SealRadius, Color.Hex(0xe6cd92), Color.Hex(0x8b6a40)));
        painter.FillDisc(0, 0, SealRadius - 7, Painter.Ink);
        painter.FillDisc(0, 0, SealRadius - 8.5f, Brush.Down(SealRadius, -SealRadius, Color.Hex(0x56304a), Color.Hex(0x241624)));
        for (int i = 0; i < 24; i++)
        {
            // The studs are 15 degrees apart, and 0.13 turns them by about half a step. So the
            // seam at 90 degrees runs between two studs, at about 82 and 97, and cuts none.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 24 + 0.13f);
            painter.FillDisc(cos * (SealRadius - 3.4f), sin * (SealRadius - 3.4f), 1.5f, Color.Hex(0x5a3c24));
        }
        painter.Glow(0, 0, 50, Color.Hex(0xff5040, 0.3f));
        painter.Silhouette("daemon-skull", 0, 0, 82, Color.Hex(0xff9a84), Color.Hex(0x9a1f2a), 0.8f);
    }
}
