/*
 * Draw adds night, moon and a facing figure to a landscape that DrawWay holds, because
 * HomecomingLook paints that landscape too. DrawWay goes from the far town over the meadow, the
 * way and its stones to the dark banks in front. Stones and then Foreground take numbers from the
 * caller's Grain, so a change in the first shifts the grass in the second.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>First picture of the story: someone leaves the warm town at night.</summary>
public sealed class DepartureLook : Look
{
    public override void Draw(Painter painter, Vector2 size)
    {
        // HomecomingLook starts with the same 21 and also paints the sky first, so at equal size
        // the stones lie in the same places on the way in both pictures.
        var grain = new Grain(21);
        NightSky.Draw(painter, size, ref grain);
        NightSky.Moon(painter, 96, 78, 50);
        NightSky.Mountains(painter, size);

        DrawWay(painter, size, ref grain);
        Wanderer.Draw(painter, -34, -164, 118, isFlipped: true, isFacing: true);
        painter.Vignette(Box.Around(Vector2.Zero, size), 0.65f);
    }

    /// <summary>The town on its meadow and the way that leads there; <see cref="HomecomingLook"/> comes back on it.</summary>
    internal static void DrawWay(Painter painter, Vector2 size, ref Grain grain)
    {
        // At this scale the front row's ground of -4 comes to 23 - 2.88 = 20.12, right at the
        // meadow's top edge of 20, which is painted next.
        using (painter.At(92, 23, 0.72f)) TownLook.DrawTown(painter);
        var far = new Shape().Move(-900, -14).Line(-600, -10).Curve(-260, -34, -170, 6, -60, 20)
            .Line(238, 20).Curve(340, -14, 460, -20, 600, -16).Line(900, -12).Line(900, -210).Line(-900, -210).Close();
        painter.Stroke(far, Painter.Ink, 2.5f);
        painter.Fill(far, Brush.Down(24, -140, Color.Hex(0x4a3e5a), Color.Hex(0x241d30)));

        // The way from the church door down to the reader.
        var way = new Shape().Move(100, 19).Curve(96, 2, 20, -6, 10, -24).Curve(0, -44, 70, -58, 40, -88).Curve(10, -118, -110, -124, -150, -200)
            .Line(30, -200).Curve(40, -150, 120, -120, 100, -82).Curve(90, -58, 30, -44, 34, -26).Curve(40, -8, 106, 2, 112, 19).Close();
        painter.Fill(way, Brush.Down(19, -190, Color.Hex(0xb89890), Color.Hex(0x6a5668), Color.Hex(0x4a3c54)));
        painter.Stroke(way, Color.Hex(0x1c1626, 0.7f), 1.4f);
        Stones(painter, ref grain);

        painter.Silhouette("pine-tree", -142, 28, 66, Color.Hex(0x3a3450), Color.Hex(0x1c1828), 0.6f);
        painter.Silhouette("pine-tree", -184, 14, 84, Color.Hex(0x342e4a), Color.Hex(0x1a1626), 0.6f);
        painter.Silhouette("pine-tree", -226, 22, 70, Color.Hex(0x3a3450), Color.Hex(0x1c1828), 0.6f);
        painter.Silhouette("pine-tree", 232, 22, 62, Color.Hex(0x3a3450), Color.Hex(0x1c1828), 0.6f);
        painter.Glow(-160, -14, 200, Color.Hex(0xc8aac8, 0.22f), 16);
        painter.Glow(200, -20, 220, Color.Hex(0xc8aac8, 0.22f), 16);

        Foreground(painter, size, ref grain);
    }

    /// <summary>Flat stones on the way; nearer ones are larger.</summary>
    private static void Stones(Painter painter, ref Grain grain)
    {
        // An entry is a height, the middle of the way there and half its width; a change to the
        // outline of the way needs the same here.
        ReadOnlySpan<(float Y, float X, float Half)> bends = [(-6, 60, 5), (-24, 22, 9), (-52, 48, 11), (-86, 70, 24), (-130, 12, 50), (-192, -56, 70)];
        for (int i = 1; i < bends.Length; i++)
        {
            for (int k = 0; k < 3 + i; k++)
            {
                float share = grain.Next(0f, 1f), width = 1.5f + i * 1.9f;
                // X, Y and Half are blended in one go. Halfway between the first two bends this
                // gives x 41, y -15 and a half width of 7, so the stone's middle stays within 34
                // to 48.
                var at = Vector3.Lerp(new(bends[i - 1].X, bends[i - 1].Y, bends[i - 1].Half), new(bends[i].X, bends[i].Y, bends[i].Half), share);
                painter.Fill(Shape.Oval(at.X + grain.Next(-1f, 1f) * at.Z, at.Y, width, width * 0.35f), Color.Hex(0xe0c4b8, grain.Next(0.08f, 0.22f)));
            }
        }
    }

    /// <summary>Dark banks to both sides, with a dead tree that leans into the picture.</summary>
    private static void Foreground(Painter painter, Vector2 size, ref Grain grain)
    {
        var left = new Shape().Move(-900, -59).Line(-600, -60).Curve(-300, -62, -200, -96, -168, -200).Line(-900, -210).Close();
        var right = new Shape().Move(900, -81).Line(600, -84).Curve(300, -88, 180, -120, 96, -200).Line(900, -210).Close();
        var dark = Brush.Down(-60, -200, Color.Hex(0x2c2438), Color.Hex(0x100d16));
        painter.Silhouette("dead-wood", -236, 4, 150, Color.Hex(0x2c2438), Color.Hex(0x14101c), 0.35f);
        foreach (var bank in (ReadOnlySpan<Shape>)[left, right])
        {
            painter.Stroke(bank, Painter.Ink, 2.5f);
            painter.Fill(bank, dark);
        }
        for (int i = 0; i < 90; i++)
        {
            // Roughly follows the right bank, then drops 4 to 26 below it: the slope is 0.62 up to
            // x 200 and 0.16 beyond. At x 300 that is -200 + 126.48 - 46 = -119.52 before the
            // drop.
            float x = grain.Next(110f, size.X / 2 + 10), y = -200 + (x - 96) * 0.62f - (x > 200 ? (x - 200) * 0.46f : 0) - grain.Next(4f, 26f);
            Grass(painter, x, y, ref grain);
            // The left bank ends further out, at -168 against 96, hence the shift by 70: x 110
            // becomes -180.
            Grass(painter, -x - 70, y + 8, ref grain);
        }
        painter.Silhouette("hasty-grave", 198, -84, 34, Color.Hex(0x6a5a80), Color.Hex(0x3a3050), 0.8f);
    }

    private static void Grass(Painter painter, float x, float y, ref Grain grain)
    {
        float lean = grain.Next(-4f, 4f), height = grain.Next(5f, 11f);
        painter.Stroke(new Shape().Move(x, y).Curve(x, y + height / 2, x + lean / 2, y + height * 0.8f, x + lean, y + height), Color.Hex(0x4a3e5a, 0.6f), 0.9f);
    }
}
