/*
 * Composes a speaker's portrait from a shared mantle shape, a head out of Pictures and a charm on
 * a chain. Draw nests three scopes: scale to the given space, clip to Size, then move the origin
 * to the middle of the head, which all further coordinates start from. It paints from back to
 * front: mantle, glow, neck, head, collar, charm. The collar has to follow the head, as it hides
 * the cut below it.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Someone who speaks: a head from the picture table on a broad mantle that runs out of the picture below.</summary>
public sealed class PortraitLook(string head, Color light, Color dark, string charm) : Look
{
    private const float HeadSize = 128, HeadPlace = 90;

    /// <summary>
    /// One shape for all portraits, around the middle of the head. Its foot at -250 comes to 90 -
    /// 250 = -160, below the picture's edge at -155, so the frame cuts it off.
    /// </summary>
    private static readonly Shape Mantle = new Shape().Move(-20, -28).Curve(-40, -46, -88, -42, -98, -86).Curve(-103, -120, -100, -165, -102, -250)
        .Line(102, -250).Curve(100, -165, 103, -120, 98, -86).Curve(88, -42, 40, -46, 20, -28).Close();

    public override Vector2 Size => new(212, 310);

    public override void Draw(Painter painter, Vector2 size)
    {
        using var scope = painter.At(0, 0, MathF.Min(size.X / Size.X, size.Y / Size.Y));
        using var frame = painter.Within(Shape.Box(Box.Around(Vector2.Zero, Size)));
        using var place = painter.At(0, HeadPlace);
        painter.Stroke(Mantle, Painter.Ink, 4.5f);
        painter.Fill(Mantle, Color.Lerp(dark, Painter.Ink, 0.5f));
        using (painter.Within(Mantle))
        {
            DrawFolds(painter);
            painter.FillBox(new Box(-110, -250, 110, -30), Brush.Down(-45, -215, Color.Hex(0x0d0a12, 0), Color.Hex(0x0d0a12, 0.72f)));
        }
        painter.Glow(0, 0, HeadSize * 0.9f, Lights.Cold.WithAlpha(0.16f));
        painter.Fill(Shape.Oval(0, -50, 22, 18), Color.Hex(0x120d18)); // the neck, in shade
        // The head reaches from -64 to 64, and the clip takes off what lies below -54, where the
        // fur will cover the edge.
        using (painter.Within(Shape.Box(new Box(-110, -54, 110, 110)))) painter.Picture(head, Box.Around(Vector2.Zero, new Vector2(HeadSize)));
        DrawCollar(painter);
        DrawCharm(painter);
    }

    private void DrawFolds(Painter painter)
    {
        var lit = Color.Lerp(light, Color.Hex(0xc88a60), 0.35f);
        painter.Fill(Mantle, Brush.Across(-102, 102, lit, light, dark, light, lit));
        foreach (float fold in (ReadOnlySpan<float>)[-78, -52, -26, 0, 26, 52, 78])
        {
            // The folds fan out from the neck: the one at 78 starts at 35.1 and ends at 84.2.
            var line = new Shape().Move(fold * 0.45f, -36).Curve(fold * 0.8f, -80, fold, -130, fold * 1.08f, -250);
            painter.Stroke(line, Painter.Ink.WithAlpha(0.5f), 5, blur: 1.5f);
            painter.Stroke(line, Painter.Ink.WithAlpha(0.75f), 1.6f);
        }
    }

    /// <summary>Fur around the neck, before a head that ends there.</summary>
    private void DrawCollar(Painter painter)
    {
        for (int i = -7; i <= 7; i++)
        {
            // Tufts 9.5 apart overlap, sink towards the shoulders and jump by 2 up or down in
            // turn. The middle one is at -50, the outermost at -62.4.
            float x = i * 9.5f, y = -52 - MathF.Abs(i) * 1.2f + (i % 2 == 0 ? 2 : -2);
            painter.FillDisc(x, y, 11, Painter.Ink);
            painter.FillDisc(x, y, 9, Brush.Down(y + 9, y - 9, Color.Lerp(light, Color.White, 0.35f), Color.Lerp(light, dark, 0.4f)));
        }
    }

    private void DrawCharm(Painter painter)
    {
        var chain = new Shape().Move(-33, -56).Curve(-25, -77, -12, -86, 0, -89).Curve(12, -86, 25, -77, 33, -56);
        painter.Stroke(chain, Painter.Ink, 3.5f);
        painter.Stroke(chain, Color.Hex(0xd8a83c), 1.7f, dash: 2.5f);
        // The charm reaches from -127 to -85 and so covers the lowest point of the chain at -89.
        painter.Silhouette(charm, 0, -106, 42, Color.Hex(0xffe98a), Color.Hex(0xc0851e), 0.9f);
    }
}
