/*
 * Paints the title scene from far to near: sky, moon and bats, mountains, the hill with its town
 * and gate, the misty valley, the near edge and last the wanderer. Each layer covers the ones
 * before it, so the order of the calls in Draw is the depth of the picture. One grain goes by
 * reference through sky, hill and edge; drawing more or fewer numbers from it in one of them
 * changes the random details of those after it.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Behind the game's name: someone has come to the edge of the valley, and over there the hill waits.</summary>
public sealed class ArrivalLook : Look
{
    /// <summary>In the mouth of the dungeon.</summary>
    public static readonly Vector2 Mouth = new(HillX, -88);

    private const float HillX = 62;

    private static readonly Vector2 Lantern = new(-130, -62);

    public override void Draw(Painter painter, Vector2 size)
    {
        var grain = new Grain(34);
        NightSky.Draw(painter, size, ref grain);
        NightSky.Moon(painter, HillX, 46, 62);
        var bat = Color.Hex(0x1c1428);
        painter.Silhouette("bat", 104, 80, 22, bat, bat, 0, 14);
        painter.Silhouette("bat", 132, 96, 13, bat, bat, 0, -12);
        NightSky.Mountains(painter, size);
        DrawHill(painter, ref grain);
        DrawValley(painter, size);
        DrawEdge(painter, size, ref grain);
        Wanderer.Draw(painter, -158, -88, 88);
        painter.Vignette(Box.Around(Vector2.Zero, size), 0.62f);
    }

    private static void DrawHill(Painter painter, ref Grain grain)
    {
        // Everything below is in the hill's own measures: 0.6 of the size, around (HillX, -6).
        // Mouth is given in outer ones: its y of -88 is (-88 + 6) / 0.6, about -137 in here,
        // between the door's foot at -190 and its spring at -100. Move or scale this and Mouth has
        // to follow.
        using var far = painter.At(HillX, -6, 0.6f);
        TownLook.DrawTown(painter);
        var hill = Shape.Polygon(
            -900, -400, -900, -240, -520, -150, -380, -104, -262, -52, -200, -16, -172, -4,
            174, -4, 204, -16, 262, -50, 380, -98, 520, -146, 900, -240, 900, -400);
        // The fill covers the inner half of this line, which leaves an outline 1.5 wide.
        painter.Stroke(hill, Painter.Ink, 3);
        painter.Fill(hill, Brush.Down(-4, -190, Color.Hex(0x4a3d5a), Color.Hex(0x2e2640), Color.Hex(0x241d34)));
        using (painter.Within(hill)) Masonry.Wall(painter, new Box(-330, -190, 330, -8), ref grain, 0.4f, 0.08f);
        painter.Glow(0, -110, 190, Lights.Cold.WithAlpha(0.3f));
        Masonry.Doorway(painter, new Doorway(0, -190, -100, 62, 48) { Frame = 15, Stones = 11, Depth = Color.Hex(0x3a9a98) }, ref grain);
        Lights.Fire(painter, -72, -96, 26);
        Lights.Fire(painter, 72, -96, 26);
    }

    /// <summary>Woods and mist between here and there.</summary>
    private static void DrawValley(Painter painter, Vector2 size)
    {
        Color mist = Color.Hex(0xc8aac8, 0.34f), light = Color.Hex(0x3a3250), dark = Color.Hex(0x1e192c);
        painter.Glow(HillX, -108, 300, mist, 26);
        // A grain of its own, because the number of trees depends on the width of the canvas; the
        // shared grain is not touched here.
        var wood = new Grain(5);
        for (float x = -size.X / 2 - 10; x < size.X / 2 + 20; x += wood.Next(9f, 17f))
        {
            // Trees grow towards the sides, by at most 22, which is reached 220 away from the
            // hill. At x = -38 the distance is 100, so 10 is added to the drawn height.
            float away = MathF.Abs(x - HillX), height = wood.Next(24f, 40f) + MathF.Min(away * 0.1f, 22);
            // The gap of 34 to either side keeps the view of the gate free.
            if (away > 34) painter.Silhouette("pine-tree", x, -128 + height * 0.4f, height, light, dark, 0.5f);
        }
        // This mist comes after the trees and veils them; the first glow lies behind them.
        painter.Glow(HillX, -134, 320, Color.Hex(0x8ac0d0, 0.24f), 22);
        painter.Glow(-240, -120, 220, mist, 20);
        painter.Glow(300, -124, 220, mist, 20);
    }

    /// <summary>The near side: a dead tree, a grave, grass.</summary>
    private static void DrawEdge(Painter painter, Vector2 size, ref Grain grain)
    {
        painter.Silhouette("dead-wood", -254, -22, 150, Color.Hex(0x2c2438), Color.Hex(0x14101c), 0.35f);
        var left = new Shape().Move(-700, -70).Curve(-330, -70, -220, -86, -150, -88).Curve(-104, -90, -92, -104, -84, -116)
            .Curve(-70, -138, -40, -142, 40, -142).Curve(150, -142, 220, -128, 700, -116).Line(700, -210).Line(-700, -210).Close();
        painter.Stroke(left, Painter.Ink, 3);
        painter.Fill(left, Brush.Down(-70, -196, Color.Hex(0x362c44), Color.Hex(0x1a1524), Color.Hex(0x0d0a12)));
        painter.Glow(Lantern.X, Lantern.Y - 26, 70, Lights.Warm.WithAlpha(0.3f), 16);
        painter.Silhouette("hasty-grave", 246, -112, 36, Color.Hex(0x6a5a80), Color.Hex(0x3a3050), 0.8f);
        painter.Silhouette("tombstone", 284, -114, 28, Color.Hex(0x6a5a80), Color.Hex(0x3a3050), 0.8f);
        for (float x = -size.X / 2; x < size.X / 2; x += grain.Next(3f, 9f))
        {
            if (x is > -150 and < -70) continue; // too steep
            // Follows the upper rim of the shape above by rule of thumb: x = -250 gives -82, the
            // flat middle -142, x = 160 gives -137. Change the curve and these numbers must change
            // too, or the grass floats or sinks.
            float ground = x < -100 ? -88 + (-150 - x) * 0.06f : x < 60 ? -142 : -143 + (x - 60) * 0.06f;
            float lean = grain.Next(-4f, 4f), height = grain.Next(4f, 9f);
            var blade = new Shape().Move(x, ground - 3).Curve(x, ground + height / 2, x + lean / 2, ground + height * 0.8f, x + lean, ground + height);
            painter.Stroke(blade, Color.Hex(0x2a2236), 1.1f);
        }
    }
}
