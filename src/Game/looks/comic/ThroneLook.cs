/*
 * Paints the picture back to front, so whatever is drawn later covers what is there already. Draw
 * lays down the wall and its rays of light, then the columns, steps, throne and its sitter, then
 * the floor with the carpet, the wanderer and the vignette. x is 0 in the middle, and y grows
 * upwards. Column stacks blocks of uneven height, drawing on the grain that Draw hands from one
 * call to the next by reference.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Fourth picture: the throne below, and who sits on it.</summary>
public sealed class ThroneLook : Look
{
    /// <summary>
    /// The height where wall and floor meet. Throne, helm and eyes have heights of their own, so
    /// they stay behind when this one is moved.
    /// </summary>
    private const float Floor = -92;

    public override void Draw(Painter painter, Vector2 size)
    {
        var grain = new Grain(89);
        var whole = Box.Around(Vector2.Zero, size);
        painter.FillBox(whole, Brush.Round(0, 40, size.X * 0.55f, Color.Hex(0x2c6a72), Color.Hex(0x1c3444), Color.Hex(0x16121e), Color.Hex(0x0a080e)));
        Masonry.Wall(painter, whole, ref grain, 0.5f, 0.05f);
        // The rays fan out from 16 wide at the top to 68 at the floor: for i = 2 from 44..60 to
        // 90..158.
        for (int i = -2; i <= 2; i++)
        {
            var ray = Shape.Polygon(i * 26 - 8, 192, i * 26 + 8, 192, i * 62 + 34, Floor, i * 62 - 34, Floor);
            painter.Fill(ray, Brush.Down(192, Floor, Lights.Cold.WithAlpha(0.13f), Lights.Cold.WithAlpha(0)));
        }

        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            Column(painter, side * 132, 20, 0.16f, ref grain);
            Column(painter, side * 196, 30, 0.26f, ref grain);
            Column(painter, side * 290, 42, 0.08f, ref grain);
            painter.Silhouette("vertical-banner", side * 196, 74, 92, Color.Hex(0xa83c4c), Color.Hex(0x4a1828), 0.5f);
            painter.Silhouette("daemon-skull", side * 196, 82, 24, Color.Hex(0xf0d08a), Color.Hex(0xa8742a), 0.6f);
        }
        // Steps up to the throne, each narrower than the one below.
        for (int i = 0; i < 5; i++)
        {
            // Half the width shrinks from 138 to 70, and the top step ends at Floor + 55.
            float half = 138 - i * 17, y = Floor + i * 11;
            Masonry.Block(painter, Shape.Polygon(-half, y + 11, half, y + 11, half + 5, y, -half - 5, y), 0.22f + i * 0.09f);
            painter.Line(-half + 2, y + 10, half - 2, y + 10, Color.Hex(0x9af0e4, 0.4f), 1);
        }
        painter.Glow(0, 62, 180, Lights.Cold.WithAlpha(0.4f));
        painter.Silhouette("stone-throne", 0, 52, 232, Color.Hex(0x56506a), Color.Hex(0x1c1828), 0.5f);
        painter.Silhouette("overlord-helm", 0, 44, 124, Color.Hex(0xa8a0c0), Color.Hex(0x2e2840), 0.7f);
        painter.Glow(0, 40, 40, Color.Hex(0xff5040, 0.55f), 20);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            painter.Fill(Shape.Polygon(side * 4, 37, side * 15, 44, side * 13, 36), Brush.Down(44, 36, Color.Hex(0xfff0a0), Color.Hex(0xff5a30)));
            Lights.Fire(painter, side * 160, Floor + 34, 44);
        }

        // Comes after the columns, whose feet reach 2 below Floor, and cuts them off level.
        painter.FillBox(new Box(whole.Left, whole.Bottom, whole.Right, Floor), Brush.Down(Floor, -192, Color.Hex(0x2c3444), Color.Hex(0x100d16)));
        for (int i = -14; i <= 14; i++) painter.Line(i * 34, Floor, i * 78, -192, Painter.Ink.WithAlpha(0.4f), 1.4f);
        // The gaps grow towards the viewer: lines at -104, -120, -144 and -176, and the next,
        // -216, ends the loop.
        for (float y = Floor - 12, step = 16; y > -192; y -= step, step += 8) painter.Line(whole.Left, y, whole.Right, y, Painter.Ink.WithAlpha(0.4f), 1.4f);
        painter.Glow(0, Floor - 20, 260, Lights.Cold.WithAlpha(0.16f), 40);
        painter.Line(whole.Left, Floor, whole.Right, Floor, Painter.Ink, 2);
        painter.Fill(Shape.Polygon(-50, Floor, 50, Floor, 84, -192, -84, -192), Brush.Down(Floor, -192, Color.Hex(0x8a2c3c), Color.Hex(0x4a1828)));
        painter.Line(-50, Floor, -84, -192, Color.Hex(0xd8b66e), 1.6f);
        painter.Line(50, Floor, 84, -192, Color.Hex(0xd8b66e), 1.6f);
        Wanderer.Draw(painter, 0, -170, 74);
        painter.Vignette(whole, 0.65f);
    }

    private static void Column(Painter painter, float x, float half, float light, ref Grain grain)
    {
        for (float y = 192; y > Floor + 14;)
        {
            // The last block is cut to end at Floor + 12, 2 below the top of the foot, so no gap
            // shows. The loop's condition leaves more than 2 for it, so the height stays positive.
            float height = MathF.Min(grain.Next(30f, 46f), y - Floor - 12);
            Masonry.Block(painter, Shape.Polygon(x - half, y, x + half, y, x + half, y - height, x - half, y - height), light);
            y -= height + 0.5f;
        }
        Masonry.Block(painter, Shape.Polygon(x - half - 5, Floor + 14, x + half + 5, Floor + 14, x + half + 8, Floor - 2, x - half - 8, Floor - 2), light);
    }
}
