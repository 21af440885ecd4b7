/*
 * Furnishes a room from the back wall forward: window, moonlight, bed with cat, stool with candle,
 * and the row of frames. The furniture keeps fixed coordinates around Floor, while wall, floor and
 * beam stretch with the picture. Board paints the wooden pieces of frames, bed and stool, outline
 * included, so a change there reaches all three.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Last picture: back in the town a bed stays empty. Above it hang all who went down, in black ribbons, and one frame that waits.</summary>
public sealed class EmptyBedLook : Look
{
    private const float Floor = -104;

    public override void Draw(Painter painter, Vector2 size)
    {
        var whole = Box.Around(Vector2.Zero, size);
        painter.FillBox(whole, Brush.Down(192, Floor, Color.Hex(0x2c2440), Color.Hex(0x4a3c56)));
        for (float x = -350; x <= 350; x += 34) painter.Line(x, 192, x, Floor, Painter.Ink.WithAlpha(0.28f), 1.4f); // boards
        painter.FillBox(new Box(whole.Left, 118, whole.Right, 126), Brush.Down(126, 118, Color.Hex(0x6a4c44), Color.Hex(0x3c2a30)));
        painter.FillBox(new Box(whole.Left, -192, whole.Right, Floor), Brush.Down(Floor, -192, Color.Hex(0x5a4048), Color.Hex(0x221a28)));
        painter.Line(whole.Left, Floor, whole.Right, Floor, Painter.Ink, 2);
        // The gaps grow by 7 to bring the boards nearer: lines fall at -120, -138 and -163, and
        // the next, -195, ends the loop.
        for (float y = Floor - 16, step = 18; y > -192; y -= step, step += 7) painter.Line(whole.Left, y, whole.Right, y, Painter.Ink.WithAlpha(0.35f), 1.4f);

        DrawWindow(painter, -128, 40);
        // Moonlight falls through it over the floor to the bed.
        var light = Color.Hex(0xd8dcff);
        // Begins just inside the pane, which spans x -168 to -88 and ends at y 88, and comes
        // before the bed so that the bed lies over it. Move it along with the window.
        painter.Fill(Shape.Polygon(-166, 84, -90, 84, 150, -160, -20, -160),
            Brush.Along(new(-128, 84), new(70, -150), light.WithAlpha(0.2f), light.WithAlpha(0.05f)), blur: 5);

        DrawBed(painter);
        painter.Silhouette("cat", 62, -29, 42, Color.Hex(0x4a4260), Color.Hex(0x1c1828), 0.8f, isFlipped: true);
        DrawStool(painter, -42);
        painter.Silhouette("candle-holder", -42, -34, 34, Color.Hex(0xf0d8b0), Color.Hex(0x8a6a50), 0.9f);
        painter.Glow(-42, -16, 60, Lights.Warm.WithAlpha(0.4f));

        string[] gone = ["hero_1", "hero_3", "hero_9", "hero_5"];
        // Frames are 44 wide and 56 apart: the first spans -34 to 10, the fourth 134 to 178. A
        // fifth name would land at 190, exactly on the frame that waits.
        for (int i = 0; i < gone.Length; i++) DrawFrame(painter, new Box(i * 56 - 34, 44, i * 56 + 10, 98), gone[i]);
        // Lies under the waiting frame, whose middle is 212, 71, so the light shows around it.
        painter.Glow(212, 71, 90, Lights.Warm.WithAlpha(0.5f));
        DrawFrame(painter, new Box(190, 44, 234, 98), "");
        painter.Vignette(whole, 0.7f);
    }

    /// <summary>A black ribbon crosses the corner of who did not come back. The last frame is still empty.</summary>
    private static void DrawFrame(Painter painter, Box frame, string hero)
    {
        Board(painter, frame, Color.Hex(0xc8985c), Color.Hex(0x6a4830));
        var picture = frame.Grow(-5);
        painter.FillBox(picture, Brush.Down(picture.Top, picture.Bottom, Color.Hex(0x3b2f56), Color.Hex(0x74567a)), 1.5f);
        // Leaving here keeps just the board and the backdrop; picture and ribbon come below.
        if (hero == "") return;
        painter.Picture(hero, Box.Around(picture.Center, new Vector2(36)));
        // Both ends of the ribbon stick out past the frame, and the clip trims them flush. It
        // lasts until the method returns.
        using var inside = painter.Within(Shape.Box(frame));
        painter.Line(frame.Right - 20, frame.Top + 4, frame.Right + 4, frame.Top - 20, Color.Hex(0x0b0910), 7);
    }

    private static void DrawWindow(Painter painter, float x, float y)
    {
        var pane = new Box(x - 40, y - 48, x + 40, y + 48);
        // Nested boxes instead of strokes: 9 under 7 leaves an ink rim of 2, and the pane leaves 7
        // of wood.
        painter.FillBox(pane.Grow(9), Painter.Ink, 4);
        painter.FillBox(pane.Grow(7), Brush.Down(pane.Top, pane.Bottom, Color.Hex(0x9a6a50), Color.Hex(0x5a3c38)), 3);
        painter.FillBox(pane, Brush.Down(pane.Top, pane.Bottom, Color.Hex(0x1c1630), Color.Hex(0x5a4878)));
        // Moon, hill and arches are cut at the pane; the bars and the sill follow outside the
        // clip.
        using (painter.Within(Shape.Box(pane)))
        {
            NightSky.Moon(painter, x + 14, y + 16, 17);
            // Far below the sill: the arch that the reader knows.
            var hill = new Shape().Move(x - 40, y - 26).Curve(x - 10, y - 10, x + 20, y - 14, x + 40, y - 30).Line(x + 40, y - 50).Line(x - 40, y - 50);
            painter.Fill(hill.Close(), Color.Hex(0x2c2440));
            painter.Fill(Shape.Arch(x - 4, 9, y - 48, y - 36, 9), Color.Hex(0x6a5a5c));
            painter.Fill(Shape.Arch(x - 4, 6, y - 48, y - 36, 6), Color.Hex(0x48a09c));
        }
        painter.Line(x, pane.Top, x, pane.Bottom, Color.Hex(0x6a4840), 4);
        painter.Line(pane.Left, y, pane.Right, y, Color.Hex(0x6a4840), 4);
        var sill = new Box(pane.Left - 14, pane.Bottom - 16, pane.Right + 14, pane.Bottom - 7);
        painter.StrokeBox(sill, Painter.Ink, 3, 2);
        painter.FillBox(sill, Brush.Down(sill.Top, sill.Bottom, Color.Hex(0xb88468), Color.Hex(0x6a4840)), 2);
    }

    /// <summary>Seen from the side: head and foot board, a mattress, and a blanket that nobody has turned down.</summary>
    private static void DrawBed(Painter painter)
    {
        Color wood = Color.Hex(0xa8705a), woodDark = Color.Hex(0x5a3a3a);
        painter.Glow(92, Floor - 6, 150, Painter.Ink.WithAlpha(0.6f), 14);
        Board(painter, new Box(2, Floor - 4, 14, -8), wood, woodDark);
        Board(painter, new Box(178, Floor - 4, 192, 14), wood, woodDark);
        // Rail, mattress and pillow are stacked by their edges: the rail's top at -74 is the
        // mattress's bottom, and the pillow begins at the mattress's top, -56.
        Board(painter, new Box(10, -88, 184, -74), wood, woodDark);
        var mattress = new Box(13, -74, 180, -56);
        painter.StrokeBox(mattress, Painter.Ink, 3, 5);
        painter.FillBox(mattress, Brush.Down(-56, -74, Color.Hex(0xe8dcd0), Color.Hex(0xa89898)), 5);
        var pillow = new Shape().Move(134, -56).Curve(130, -36, 144, -34, 156, -36).Curve(172, -34, 182, -38, 178, -56).Close();
        painter.Stroke(pillow, Painter.Ink, 3);
        painter.Fill(pillow, Brush.Down(-34, -56, Color.Hex(0xfff8ec), Color.Hex(0xb8a8b0)));
        // Painted after the mattress and hanging to about -84, so it hides the mattress's front up
        // to about x 130; the pillow to its right stays in view.
        var blanket = new Shape().Move(12, -58).Curve(20, -44, 70, -48, 124, -46).Curve(132, -46, 134, -54, 130, -62)
            .Curve(128, -74, 132, -80, 126, -84).Curve(90, -78, 50, -90, 12, -82).Close();
        painter.Stroke(blanket, Painter.Ink, 3);
        painter.Fill(blanket, Brush.Down(-44, -86, Color.Hex(0x7a88c8), Color.Hex(0x3a3c70)));
        painter.Stroke(new Shape().Move(112, -47).Curve(116, -58, 110, -70, 114, -82), Color.Hex(0xd8dcff, 0.7f), 3);
        for (float x = 32; x < 100; x += 24) painter.Silhouette("round-star", x, -66, 9, Color.Hex(0xd8dcff, 0.8f), Color.Hex(0xa0a8e0, 0.8f), 0);
    }

    private static void DrawStool(Painter painter, float x)
    {
        Color wood = Color.Hex(0x9a6850), dark = Color.Hex(0x4a3032);
        Board(painter, new Box(x - 17, Floor - 2, x - 11, -56), wood, dark);
        Board(painter, new Box(x + 11, Floor - 2, x + 17, -56), wood, dark);
        // Comes last and reaches 2 units below the legs' tops, which it hides.
        Board(painter, new Box(x - 22, -58, x + 22, -50), wood, dark);
    }

    private static void Board(Painter painter, Box box, Color light, Color dark)
    {
        // The fill covers the inner half of this stroke, so about 1.5 of the ink shows.
        painter.StrokeBox(box, Painter.Ink, 3, 2.5f);
        painter.FillBox(box, Brush.Down(box.Top, box.Bottom, light, dark), 2.5f);
    }
}
