/*
 * Paints one small figure for several pictures, from back to front: ground shadow, lantern light,
 * boots, sword, cloak, hood, then the face or a seam, and the lantern last. Draw opens a space
 * with the feet at 0 and about 100 units to the hood's tip, and its private helpers paint in those
 * units, so they work only inside that scope. Moving a call changes what covers what.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The hero of the stories that are told in pictures: a red cloak, a hood, a sword on the back, a lantern.</summary>
internal static class Wanderer
{
    /// <summary>Stands with the feet at y, seen from behind or, facing, with the eyes under the hood.</summary>
    public static void Draw(Painter painter, float x, float y, float height, bool isFlipped = false, bool isFacing = false)
    {
        // The hood's tip lies at 104, so a height of 112 paints about 116.5 units. Flipping
        // mirrors the whole figure, which moves the lantern at x 32 to the other side.
        using var scope = painter.At(x, y, height / 100, isFlipped: isFlipped);
        painter.Glow(0, 1, 34, Painter.Ink.WithAlpha(0.6f), 7);
        painter.Glow(31, 30, 120, Lights.Warm.WithAlpha(0.4f));
        Boot(painter, -9);
        Boot(painter, 8);
        // Comes before the cloak, which covers the lower end at y 66 and leaves the hilt above the
        // shoulder.
        Sword(painter);
        var cloak = new Shape().Move(-12, 76).Curve(-26, 66, -22, 30, -27, 5).Curve(-14, -1, -6, 6, 1, 3).Curve(10, 0, 18, 6, 26, 4)
            .Curve(22, 30, 25, 66, 12, 76).Close();
        painter.Stroke(cloak, Painter.Ink, 6);
        painter.Fill(cloak, Brush.Across(-26, 26, Color.Hex(0x6a2030), Color.Hex(0xa83844), Color.Hex(0xe0705c)));
        // Folds that the lantern lights from the right.
        foreach (float fold in (ReadOnlySpan<float>)[-13, -1, 12])
            painter.Stroke(new Shape().Move(fold * 0.6f, 62).Curve(fold * 0.8f, 44, fold, 26, fold * 1.15f, 8), Color.Hex(0x3c1020, 0.55f), 2);
        // Reaches below the cloak's upper edge at 76 and so hides it.
        var hood = new Shape().Move(-14, 75).Curve(-19, 93, -9, 103, 3, 104).Curve(13, 101, 18, 90, 14, 75).Curve(8, 67, -8, 67, -14, 75).Close();
        painter.Stroke(hood, Painter.Ink, 6);
        painter.Fill(hood, Brush.Across(-16, 16, Color.Hex(0x7c2838), Color.Hex(0xc04a4c), Color.Hex(0xf0886a)));
        if (isFacing) Face(painter);
        else painter.Stroke(new Shape().Move(2, 99).Curve(-1, 90, -2, 82, -1, 72), Color.Hex(0x3c1020, 0.5f), 1.6f);
        HeldLantern(painter);
    }

    private static void Face(Painter painter)
    {
        var opening = new Shape().Move(0, 98).Curve(10, 94, 12, 82, 7, 74).Curve(3, 70, -3, 70, -7, 74).Curve(-12, 82, -10, 94, 0, 98).Close();
        painter.Fill(opening, Brush.Down(98, 70, Color.Hex(0x120d18), Color.Hex(0x4a2c30)));
        painter.FillDisc(-3.6f, 83, 1.7f, Color.Hex(0xfff1d0));
        painter.FillDisc(4, 83, 1.7f, Color.Hex(0xfff1d0));
        painter.FillDisc(0, 68, 4, Painter.Ink);
        painter.FillDisc(0, 68, 2.4f, Color.Hex(0xd8b66e)); // the clasp
    }

    private static void Boot(Painter painter, float x)
    {
        // The outline is a larger box under the leather: it stands out 2.5 at the sides, 2 below
        // and 1 above.
        painter.FillBox(new Box(x - 7, -3, x + 7, 9), Painter.Ink, 4);
        painter.FillBox(new Box(x - 4.5f, -1, x + 4.5f, 8), Color.Hex(0x5a3c2c), 2.5f);
    }

    /// <summary>Its hilt looks over the left shoulder.</summary>
    private static void Sword(Painter painter)
    {
        // Grip and guard are painted twice, ink first; 8 under 3.5 leaves a dark rim of 2.25 on
        // either side.
        painter.Line(-15, 66, -28, 92, Painter.Ink, 8);
        painter.Line(-15, 66, -28, 92, Color.Hex(0x8a5a3a), 3.5f);
        painter.Line(-30, 74, -14, 82, Painter.Ink, 7.5f);
        painter.Line(-30, 74, -14, 82, Color.Hex(0xd8b66e), 3.5f);
        painter.FillDisc(-28.5f, 93, 4.8f, Painter.Ink);
        painter.FillDisc(-28.5f, 93, 2.8f, Color.Hex(0xffe98a));
    }

    private static void HeldLantern(Painter painter)
    {
        painter.Line(20, 50, 31, 43, Painter.Ink, 9);
        painter.Line(20, 50, 31, 43, Color.Hex(0xc8584c), 5);
        painter.Line(32, 42, 32, 36, Painter.Ink, 2);
        painter.FillBox(new Box(25, 18, 39, 37), Painter.Ink, 4);
        painter.FillBox(new Box(27.5f, 21, 36.5f, 34), Brush.Down(34, 21, Color.Hex(0xfff8c8), Color.Hex(0xf5a040)), 2);
        // Comes after the pane, so the light spills over frame and cloak.
        painter.Glow(32, 28, 26, Lights.Warm.WithAlpha(0.7f));
    }
}
