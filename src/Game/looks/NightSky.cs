/*
 * Paints the night behind the town in three separate steps. Draw fills the whole picture and so
 * must come first; Moon and Mountains go over it, and a moon that is to stand behind the peaks has
 * to be painted before Mountains. The origin is the middle of the picture with y upward. Stars
 * depend on the caller's Grain, while bright stars, craters and peaks have fixed places.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Stars, the moon and the mountains around the town.</summary>
internal static class NightSky
{
    private static readonly Color StarLight = Color.Hex(0xfff6e0);

    // Low in the middle, so that the moon stands free; on wide screens further peaks come into view.
    private static readonly float[] FarPeaks =
    [
        -760, 30, -700, 58, -654, 38, -608, 66, -560, 30, -500, 62, -460, 44, -410, 74, -352, 42,
        -307, 61, -277, 46, -234, 74, -192, 42, -166, 49, -122, 18, -62, 1,
        59, 0, 119, 20, 159, 47, 185, 39, 234, 70, 269, 48, 304, 61, 354, 36, 412, 68, 458, 40, 512, 66, 560, 34, 606, 68, 650, 36, 704, 60, 760, 30,
    ];
    /// <summary>
    /// Pairs of x and y from left to right, as Ridge expects, so the count must stay even. Like the
    /// far range it spans -760 to 760.
    /// </summary>
    private static readonly float[] NearPeaks =
    [
        -760, 8, -700, 30, -630, 10, -560, 20, -470, 36, -410, 12, -352, 14, -312, 27, -282, 16, -242, 33, -202, 9, -142, -4,
        149, -4, 194, 12, 224, 4, 264, 29, 309, 10, 354, 22, 420, 8, 480, 34, 560, 12, 620, 28, 690, 8, 760, 20,
    ];

    public static void Draw(Painter painter, Vector2 size, ref Grain grain)
    {
        float right = size.X / 2, top = size.Y / 2;
        var whole = Box.Around(Vector2.Zero, size);
        painter.FillBox(whole, Brush.Down(top, -23, Color.Hex(0x0c0916), Color.Hex(0x1c1630), Color.Hex(0x3b2f56), Color.Hex(0x74567a)));
        // One star for 4 units of width, so a wider sky is as dense as a narrow one: 1280 gives
        // 320 stars.
        int stars = (int)(size.X / 4);
        for (int i = 0; i < stars; i++)
        {
            // Drawn once and used twice: it places the star between 27 and 2 below the top edge,
            // and dims it near the horizon, where only 0.13 of its light is left.
            float height = grain.Next(0f, 1f);
            painter.FillDisc(grain.Next(-right, right), 27 + height * (top - 29), grain.Next(0.25f, 0.75f),
                StarLight.WithAlpha(grain.Next(0.2f, 0.95f) * (0.13f + 0.87f * height)));
        }
        ReadOnlySpan<(float, float, float)> bright =
            [(-236, 144, 3.5f), (224, 160, 4), (279, 97, 2.5f), (-294, 85, 2.5f), (-146, 97, 2), (164, 104, 2)];
        foreach (var (x, y, reach) in bright) BrightStar(painter, x, y, reach);
    }

    public static void Moon(Painter painter, float x, float y, float radius)
    {
        painter.Glow(x, y, radius * 2.93f, Color.Hex(0xffe6c0, 0.4f));
        painter.FillDisc(x, y, radius, Brush.Down(y + radius, y - radius, Color.Hex(0xfff8e4), Color.Hex(0xf2cc94)));
        // Right, up and size are shares of the radius, so the face scales with the moon. At a
        // radius of 40 the third crater lies 22 right and 2.8 up, with a radius of 7.6. All stay
        // within 0.8 of the radius.
        ReadOnlySpan<(float, float, float)> craters =
        [
            (-0.5f, 0.26f, 0.146f), (0.34f, 0.57f, 0.095f), (0.55f, 0.07f, 0.19f),
            (-0.155f, 0.71f, 0.07f), (-0.69f, -0.14f, 0.086f), (0.26f, 0.26f, 0.05f),
        ];
        foreach (var (right, up, size) in craters)
            painter.FillDisc(x + right * radius, y + up * radius, size * radius, Color.Hex(0xd8a870, 0.26f));
    }

    public static void Mountains(Painter painter, Vector2 size)
    {
        float foot = -size.Y / 2;
        painter.Fill(Ridge(FarPeaks, foot), Brush.Down(74, -23, Color.Hex(0x4c3e6a), Color.Hex(0x745a80)));
        // The near range goes over the far one, and the mist after both, so that it veils their
        // feet.
        painter.Fill(Ridge(NearPeaks, foot), Brush.Down(34, -28, Color.Hex(0x382d52), Color.Hex(0x5a476e)));
        var mist = Color.Hex(0xc8aac8, 0.34f);
        painter.Glow(-252, -12, 210, mist, 22);
        painter.Glow(254, -10, 210, mist, 22);
        painter.Glow(0, 5, 260, Color.Hex(0xe0bcc0, 0.34f), 20);
    }

    private static Shape Ridge(float[] peaks, float foot)
    {
        // Goes up from the lower edge of the picture at the first x, along the peaks, and down
        // again at the last x, which is the last entry but one.
        var ridge = new Shape().Move(peaks[0], foot);
        for (int i = 0; i < peaks.Length; i += 2) ridge.Line(peaks[i], peaks[i + 1]);
        return ridge.Line(peaks[^2], foot).Close();
    }

    private static void BrightStar(Painter painter, float x, float y, float reach)
    {
        // The inner corners lie close to the middle, which makes four thin rays: a reach of 4
        // gives a waist of 0.64.
        float waist = reach * 0.16f;
        var star = Shape.Polygon(
            x, y + reach, x + waist, y + waist, x + reach, y, x + waist, y - waist,
            x, y - reach, x - waist, y - waist, x - reach, y, x - waist, y + waist);
        painter.Fill(star, StarLight.WithAlpha(0.85f));
        painter.Glow(x, y, reach * 2, Color.Hex(0xfff1d0, 0.25f));
    }
}
