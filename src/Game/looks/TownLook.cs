/*
 * Paints the night picture from back to front: sky, moon, bats and mountains, then the town, the
 * hill it stands on, and the mouth in front. The origin is the middle of the picture and y runs
 * upward, except inside DrawLandmark, where silhouettes count it downward. Draw passes one Grain
 * by reference through sky, hill and mouth, so their order decides which numbers each gets.
 * DrawTown needs neither size nor Grain, which lets DepartureLook paint the same town smaller
 * under its own transform.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The town at night on its hill, and under it the mouth of the dungeon.</summary>
public sealed class TownLook : Look
{
    /// <summary>
    /// FrontGround equals the height of the hill's flat top in DrawHill, and Floor is where the
    /// lower stair ends and the pavement begins. Change them together with the numbers written out
    /// there.
    /// </summary>
    private const float BackGround = 6, FrontGround = -4, Floor = -183;

    private static readonly HouseColors Back = new(Color.Hex(0x4a3d66), Color.Hex(0x372d50), Color.Hex(0x64547f), Color.Hex(0x483b64));
    private static readonly HouseColors Front = new(Color.Hex(0x3c304e), Color.Hex(0x211a30), Color.Hex(0x5c4c74), Color.Hex(0x2e2540));

    private static readonly House[] BackRow =
    [
        new(-83.5f, 26, 25, 13, 2) { Chimney = 0.6f },
        new(-48.5f, 21, 32, 17, 1) { IsGabled = true },
        new(53.5f, 23, 30, 15, 1) { IsGabled = true, Chimney = 0.7f },
        new(81.5f, 27, 23, 13, 2) { Chimney = 0.2f },
        new(108.5f, 20, 26, 15, 1) { IsGabled = true },
        new(-145.5f, 23, 20, 12, 1) { Chimney = 0.3f },
        new(159.5f, 23, 19, 12, 2) { Chimney = 0.7f },
    ];

    /// <summary>
    /// This row is painted after the church and must leave it in view: no house is listed between x
    /// -35.5 and 71.5, and the church stands at 19.
    /// </summary>
    private static readonly House[] FrontRow =
    [
        new(-126.5f, 31, 20, 13, 2) { Chimney = 0.7f, HasDoor = true },
        new(-91.5f, 23, 25, 16, 2) { IsGabled = true, HasDoor = true },
        new(-64.5f, 25, 19, 12, 2) { Chimney = 0.2f },
        new(-35.5f, 16, 22, 12, 1) { IsGabled = true },
        new(71.5f, 24, 24, 15.5f, 2) { IsGabled = true, HasDoor = true },
        new(100.5f, 31, 19, 13, 3) { Chimney = 0.7f },
        new(135.5f, 20, 23, 14.5f, 1) { IsGabled = true, HasDoor = true },
        new(-166.5f, 28, 17, 12, 2) { Chimney = 0.3f },
        new(160, 23, 17, 12, 2) { Chimney = 0.6f },
    ];

    /// <summary>The two bowls beside the mouth.</summary>
    public static readonly Vector2[] Fires = [new(-119, -95), new(119, -95)];

    private static readonly Doorway Mouth = new(0, -208, -108, 109, 74) { HasKeystone = true };

    public override void Draw(Painter painter, Vector2 size)
    {
        var grain = new Grain(11);
        NightSky.Draw(painter, size, ref grain);
        NightSky.Moon(painter, 0, 60, 58);
        var bat = Color.Hex(0x1c1428);
        painter.Silhouette("bat", 37.5f, 90, 20, bat, bat, 0, -12);
        painter.Silhouette("bat", 52.5f, 75, 12, bat, bat, 0, 14);
        painter.Silhouette("bat", 75.5f, 97, 15, bat, bat, 0, -12);
        NightSky.Mountains(painter, size);
        DrawTown(painter);
        DrawHill(painter, size, ref grain);
        DrawMouth(painter, size, ref grain);
        painter.Vignette(Box.Around(Vector2.Zero, size), 0.6f);
    }

    /// <summary>Two rows of houses around the church; also seen from afar in the comic.</summary>
    internal static void DrawTown(Painter painter)
    {
        var gap = Color.Hex(0x2c2442);
        DrawLandmark(painter, "white-tower", -106.5f, BackGround, 64, gap, Color.Hex(0x56486f), Color.Hex(0x3a3054), (10, 60));
        DrawLandmark(painter, "windmill", 144.5f, BackGround, 66, gap, Color.Hex(0x56486f), Color.Hex(0x3a3054), default);
        foreach (var house in BackRow) house.Draw(painter, BackGround, Back);
        // Haze over the back row only: it comes after those houses and before the church and the
        // front row, which keeps the two rows apart.
        painter.Glow(0, 3, 230, Color.Hex(0xc8a0b0, 0.3f), 12);
        Lights.Smoke(painter, -65.5f, 54);
        Lights.Smoke(painter, 72, 61);
        Lights.Smoke(painter, -136.5f, 48);

        // The church: its door and clock shine from inside.
        painter.FillBox(new Box(-7, FrontGround, 13, 13), Brush.Down(13, FrontGround, Color.Hex(0xffe6a0), Color.Hex(0xf09a3c)));
        painter.FillBox(new Box(30, 19, 63, 28), Color.Hex(0x17111f));
        DrawLandmark(painter, "church", 19, FrontGround, 104, Color.Hex(0x17111f), Color.Hex(0x40345a), Color.Hex(0x1f182c),
            (8, 110), clock: new Vector3(162, 336, 44));
        foreach (var house in FrontRow) house.Draw(painter, FrontGround, Front);
    }

    /// <summary>A silhouette as a building: closed, with lit windows where it has holes of a window's size.</summary>
    /// <param name="clock">A lit circle in it, in the silhouette's own units: x, y, radius.</param>
    private static void DrawLandmark(
        Painter painter, string name, float x, float ground, float size, Color gap, Color light, Color dark,
        (float Least, float Most) window, Vector3 clock = default)
    {
        const float feet = 496; // where silhouettes of buildings stand
        // The scope is placed by the middle of a 512-unit square, so the middle is raised until
        // unit 496 rests on the ground. For the church that is -4 + 104 * 240 / 512 = 44.75.
        using var scope = painter.InSilhouette(x, ground + size * (feet - 256) / 512, size);
        var parts = Painter.Parts(name);
        // All outlines come before any fill, so that no part's ink crosses its neighbour.
        foreach (var part in parts) painter.Stroke(part, Painter.Ink, 16.5f);
        // Filling the holes too closes the building; FillSilhouette later leaves them open, and
        // this colour or the clock shows through.
        foreach (var part in parts) painter.Fill(part, gap);
        // y runs downward in here
        if (clock.Z > 0)
        {
            // The smaller y goes first because it is the upper edge here.
            var shine = Brush.Down(clock.Y - clock.Z, clock.Y + clock.Z, Color.Hex(0xffe6a0), Color.Hex(0xf09a3c));
            painter.FillDisc(clock.X, clock.Y, clock.Z, shine);
        }
        painter.FillSilhouette(name, light, dark);
        if (clock.Z > 0) painter.Glow(clock.X, clock.Y, clock.Z * 2.4f, Lights.Warm.WithAlpha(0.35f));
        foreach (var part in parts)
        {
            var bounds = part.Bounds;
            float least = MathF.Min(bounds.Width, bounds.Height), most = MathF.Max(bounds.Width, bounds.Height);
            // Only holes whose short side reaches Least and whose long side stays within Most are
            // lit. With (10, 60) a hole of 12 by 40 is lit, one of 8 by 40 or 12 by 70 is not. The
            // default (0, 0) turns away whatever has an extent, so the windmill stays dark.
            if (least < window.Least || most > window.Most || Painter.IsSolid(name, bounds.Center)) continue;
            painter.Fill(part, Brush.Down(bounds.Bottom, bounds.Top, Color.Hex(0xffe6a0), Color.Hex(0xf09a3c)));
            painter.Glow(bounds.Center.X, bounds.Center.Y, 60, Lights.Warm.WithAlpha(0.3f));
        }
    }

    private static void DrawHill(Painter painter, Vector2 size, ref Grain grain)
    {
        Color treeLight = Color.Hex(0x3a3450), treeDark = Color.Hex(0x1c1828), graveLight = Color.Hex(0x7a6a90), graveDark = Color.Hex(0x4a3e60);
        painter.Silhouette("pine-tree", -183.5f, 9, 31, treeLight, treeDark, 0.6f);
        painter.Silhouette("pine-tree", -199.5f, -7, 27, treeLight, treeDark, 0.6f);
        painter.Silhouette("pine-tree", 194.5f, 8, 33, treeLight, treeDark, 0.6f);
        painter.Silhouette("dead-wood", 246.5f, -2.5f, 75, Color.Hex(0x3a3050), treeDark, 0.4f);
        painter.Silhouette("hasty-grave", 286.5f, -52, 19, graveLight, graveDark, 0.9f);
        painter.Silhouette("tombstone", 308.5f, -67, 19, graveLight, graveDark, 0.9f);

        // Pairs of x and y along the top from left to right, closed along the bottom at -210. The
        // flat stretch at -4 carries the front row, and the ends at 900 keep ground under pictures
        // much wider than the town.
        var rock = Shape.Polygon(
            -900, -210, -900, -178, -570, -132, -450, -112, -351.5f, -91, -311.5f, -78, -276.5f, -59.5f, -236.5f, -39, -196.5f, -16, -171.5f, -4,
            173.5f, -4, 203.5f, -16, 238.5f, -37, 283.5f, -57, 313.5f, -77, 353.5f, -89, 450, -110, 570, -130, 900, -176, 900, -210);
        painter.Stroke(rock, Painter.Ink, 2.5f);
        painter.Fill(rock, Brush.Down(-4, -192, Color.Hex(0x42374f), Color.Hex(0x262033), Color.Hex(0x130f1a)));
        // The wall is a plain rectangle; the clip cuts its stones to the slope of the hill.
        using (painter.Within(rock)) Masonry.Wall(painter, new Box(-size.X / 2, -192, size.X / 2, -6), ref grain, 0.58f);
        painter.Line(-171.5f, -4.5f, 173.5f, -4.5f, Color.Hex(0x8a78a0, 0.6f), 1);

        Masonry.Stairs(painter, new Vector2(-172.5f, -4.5f), new Vector2(-246.5f, -91.5f), 14);
        // Starts at the point where the first flight ends; the two pairs must stay equal.
        Masonry.Stairs(painter, new Vector2(-246.5f, -91.5f), new Vector2(-163.5f, Floor), 15);
        Lights.Lantern(painter, -166.5f, -3.5f);
        Lights.Lantern(painter, -253.5f, -91);
        Lights.Lantern(painter, -195.5f, -141);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(183.5f, -91), (224.5f, -128), (265.5f, -103), (-299.5f, -133)]) Lights.ColdWindow(painter, x, y);
    }

    private static void DrawMouth(Painter painter, Vector2 size, ref Grain grain)
    {
        painter.Glow(0, -128, 230, Lights.Cold.WithAlpha(0.12f));
        Masonry.Doorway(painter, Mouth, ref grain);
        float half = size.X / 2;
        painter.FillBox(new Box(-half, -200, half, Floor), Painter.Ink);
        painter.FillBox(new Box(-half, -200, half, Floor - 1), Brush.Down(Floor - 1, -193, Color.Hex(0x3a3246), Color.Hex(0x1c1626)));
        const float paved = 135;
        // Lays stones of random width from -135 to 135. The loop already ends within 2 units of
        // the edge, so a rounding remainder can't add a sliver.
        for (float left = -paved; left < paved - 2;)
        {
            float width = MathF.Min(grain.Next(31f, 48f), paved - left);
            // A rest under 20 joins the current stone: with 60 left and 45 drawn, 15 would remain,
            // so this one takes all 60.
            if (paved - left - width < 20) width = paved - left;
            Masonry.Block(painter, Shape.Polygon(left + 1, -181.5f, left + width - 1, -181.5f, left + width - 1, -196, left + 1, -196), 0.3f);
            left += width;
        }
        // The cold breath that comes out of it.
        painter.Glow(0, -187, 230, Color.Hex(0x8af0e4, 0.34f), 12);
        painter.Glow(-180, -190, 150, Color.Hex(0x8ac0d0, 0.2f), 9);
        painter.Glow(180, -190, 150, Color.Hex(0x8ac0d0, 0.2f), 9);

        Masonry.Block(painter, Shape.Polygon(-13.5f, -11.5f, 13.5f, -11.5f, 10, -38.5f, -10, -38.5f), 0.8f);
        painter.Silhouette("daemon-skull", 0, -24.5f, 20, Color.Hex(0xff8a7a), Color.Hex(0x9a1f2a));
        foreach (var fire in Fires) Lights.Fire(painter, fire.X, fire.Y, 31);
    }
}
