/*
 * Builds a cut through the hill: a strip of sky, rock, and a shaft that six flights of stairs
 * cross in zigzag. Stairs, furnishings and figure are placed from ground, 96 below the upper edge,
 * while the cold light and the eyes at the end count up from the lower edge. The furnishings come
 * before the stairs, which pass in front of them; fires and figure come after.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Second picture: the stair from the night air down to where the light is cold. Taller than the screen; it scrolls.</summary>
public sealed class DescentLook : Look
{
    /// <summary>
    /// Wall is half the width of the shaft and Drop the height of one flight. Six flights need 552
    /// where 544 lie between ground and lower edge, so the last one runs 8 past the picture.
    /// </summary>
    private const float Height = 640, Wall = 196, Drop = 92;

    public override Vector2 Size => new(Screen.CanvasWidth, Height);

    public override void Draw(Painter painter, Vector2 size)
    {
        var grain = new Grain(34);
        float top = size.Y / 2, ground = top - 96;
        // A sky 384 high, moved up so that its upper edge meets the top; the hill then covers what
        // hangs below ground.
        using (painter.At(0, top - 192)) NightSky.Draw(painter, size with { Y = 384 }, ref grain);
        NightSky.Moon(painter, -90, top - 40, 26);

        // The hill in section: rock on both sides, the shaft between them.
        var whole = new Box(-size.X / 2, -top, size.X / 2, ground);
        painter.FillBox(whole, Brush.Down(ground, -top, Color.Hex(0x42374f), Color.Hex(0x231d30), Color.Hex(0x12161e)));
        painter.Line(whole.Left, ground, whole.Right, ground, Painter.Ink, 3);
        painter.Line(whole.Left, ground - 1.5f, whole.Right, ground - 1.5f, Color.Hex(0x8a78a0, 0.6f), 1.2f);
        Masonry.Wall(painter, whole, ref grain, 0.6f, 0.09f);
        var shaft = new Box(-Wall, -top - 4, Wall, ground);
        painter.FillBox(shaft.Grow(3), Painter.Ink);
        painter.FillBox(shaft, Brush.Down(ground, -top, Color.Hex(0x2a2030), Color.Hex(0x14121c), Color.Hex(0x0e2024), Color.Hex(0x1c5a60)));
        Masonry.Wall(painter, shaft, ref grain, 0.35f, 0.05f);
        Edge(painter, -1, ground, top, ref grain);
        Edge(painter, 1, ground, top, ref grain);

        painter.Silhouette("pine-tree", -226, ground + 30, 64, Color.Hex(0x3a3450), Color.Hex(0x1c1828), 0.6f);
        painter.Silhouette("hasty-grave", 236, ground + 13, 30, Color.Hex(0x7a6a90), Color.Hex(0x4a3e60), 0.8f);
        Lights.Lantern(painter, -206, ground, 20);

        // In the pockets between the flights.
        painter.Silhouette("window-bars", 110, ground - 196, 42, Color.Hex(0x48a09c), Color.Hex(0x1c4c52), 0.8f);
        painter.Silhouette("spider-web", -162, ground - 260, 66, Color.Hex(0x8a8098, 0.5f), Color.Hex(0x5a5066, 0.4f), 0);
        painter.Silhouette("skeleton", 150, ground - 241, 58, Color.Hex(0xd8d0c4), Color.Hex(0x6a686c), 0.7f);
        painter.Silhouette("window-bars", -104, ground - 290, 42, Color.Hex(0x48a09c), Color.Hex(0x1c4c52), 0.8f);
        painter.Silhouette("crossed-chains", 150, ground - 372, 60, Color.Hex(0x6a7a84), Color.Hex(0x2e3a44), 0.6f);
        for (int flight = 0; flight < 6; flight++)
        {
            // Even flights start at the left wall, odd ones at the right, so each begins where the
            // last one ended: flight 0 goes from -196 to 196, flight 1 back.
            int side = flight % 2 == 0 ? -1 : 1;
            float y = ground - flight * Drop;
            Masonry.Stairs(painter, new Vector2(side * Wall, y), new Vector2(-side * Wall, y - Drop), 17, 1 - flight * 0.15f);
        }
        Lights.Fire(painter, 170, ground - 52, 28);
        Lights.Fire(painter, -170, ground - 128, 28);
        // The second flight passes x 34 at about ground - 130, so feet at ground - 128 stand on
        // it.
        Wanderer.Draw(painter, 34, ground - Drop * 2 + 56, 56, isFlipped: true);

        // What waits below shines upward.
        painter.Glow(0, -top, 320, Lights.Cold.WithAlpha(0.42f), 150);
        foreach (var (x, y, reach) in (ReadOnlySpan<(float, float, float)>)[(-70, 52, 22), (60, 40, 28), (6, 74, 18)])
            painter.Silhouette("evil-eyes", x, -top + y, reach, Color.Hex(0xeafff8), Color.Hex(0x7af0e0), 0);
        painter.Vignette(Box.Around(Vector2.Zero, size), 0.5f);
    }

    /// <summary>The uneven stones that line the shaft.</summary>
    private static void Edge(Painter painter, int side, float from, float top, ref Grain grain)
    {
        for (float y = from; y > -top;)
        {
            // Light falls from 0.5 at the ground to about 0.1 at the lower edge. Depth is measured
            // from the middle of the shaft, so a stone is 12 to 24 wide.
            float height = grain.Next(18f, 28f), depth = Wall + grain.Next(12f, 24f), light = 0.1f + 0.4f * (y + top) / (from + top);
            Masonry.Block(painter, Shape.Polygon(side * Wall, y, side * depth, y, side * depth, y - height + 1, side * Wall, y - height + 1), light);
            y -= height;
        }
    }
}
