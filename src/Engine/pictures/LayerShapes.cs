/*
 * Paints one layer of a picture around the origin, with y upward, so a box's top has the larger y.
 * Draw picks the way by the layer's kind: closed outlines come from Outline and are painted by
 * DrawClosed, which also paints the band of a ribbon. Speckles and cracks take their places from a
 * grain seeded by the layer. Nothing is kept between calls, and shifts and clips of the painter
 * end with the scope that holds them.
 */
using System.Numerics;

namespace Gorvath.Engine;

/// <summary>Draws the plain shapes of pictures: frames, plates, tiles, ribbons.</summary>
internal static class LayerShapes
{
    public static void Draw(Painter painter, PictureLayer layer, Vector2 size)
    {
        var box = Box.Around(Vector2.Zero, size);
        switch (layer.Kind)
        {
            case LayerKind.Glow:
                painter.Glow(0, 0, size.X / 2, layer.Light, size.Y / 2);
                break;
            case LayerKind.Shadow:
                painter.Glow(0, 0, size.X / 2, Painter.Ink.WithAlpha(0.55f), size.Y / 2);
                break;
            case LayerKind.Line:
                painter.Line(box.Left, 0, box.Right, 0, Fill(layer, box), MathF.Max(layer.Edge, 0.5f));
                break;
            case LayerKind.Speckles:
                DrawSpeckles(painter, layer, box);
                break;
            case LayerKind.Cracks:
                DrawCracks(painter, layer, box);
                break;
            case LayerKind.Word:
                DrawWord(painter, layer, size.Y);
                break;
            case LayerKind.Ribbon:
                DrawRibbon(painter, layer, box);
                break;
            // Every kind without a case above ends here; Outline gives a box to those it doesn't
            // name.
            default:
                DrawClosed(painter, layer, box, Outline(layer, box));
                break;
        }
    }

    private static Shape Outline(PictureLayer layer, Box box)
    {
        // The ends of a lozenge slope at 45 degrees: at 100 by 40 the tip is 20, so the top edge
        // runs from -30 to 30. The width must be at least the height, or the corners cross.
        float middle = 0, tip = box.Height / 2;
        return layer.Kind switch
        {
            LayerKind.Disc => Shape.Oval(0, 0, box.Width / 2, box.Height / 2),
            LayerKind.Triangle => Shape.Polygon(box.Left, box.Bottom, middle, box.Top, box.Right, box.Bottom),
            LayerKind.Lozenge => Shape.Polygon(
                box.Left, middle, box.Left + tip, box.Top, box.Right - tip, box.Top,
                box.Right, middle, box.Right - tip, box.Bottom, box.Left + tip, box.Bottom),
            _ => Shape.Box(box, layer.Radius),
        };
    }

    private static Brush Fill(PictureLayer layer, Box box) =>
        layer.IsAcross ? Brush.Across(box.Left, box.Right, layer.Light, layer.Dark) : Brush.Down(box.Top, box.Bottom, layer.Light, layer.Dark);

    /// <summary>
    /// The order matters, as each step covers part of the one before: shadow, outline, fill, edge.
    /// </summary>
    private static void DrawClosed(Painter painter, PictureLayer layer, Box box, Shape shape)
    {
        if (layer.Drop > 0)
        {
            using var lower = painter.At(0, -layer.Drop / 2);
            painter.Fill(shape, Painter.Ink.WithAlpha(0.6f), layer.Drop);
        }
        // Twice the width, because the fill then covers the inner half: an outline of 2 is stroked
        // 4 wide and shows 2 outside the shape.
        if (layer.Outline > 0) painter.Stroke(shape, Painter.Ink, layer.Outline * 2);
        painter.Fill(shape, Fill(layer, box), layer.Blur);
        if (layer.Edge > 0) painter.Stroke(shape, Brush.Down(box.Top, box.Bottom, layer.EdgeLight, layer.EdgeDark), layer.Edge, layer.Blur);
    }

    private static void DrawWord(Painter painter, PictureLayer layer, float size)
    {
        const float capital = 0.66f; // height of a digit in a typeface of size 1
        // Puts the baseline half a digit below the origin, which centres digits in height: at size
        // 30 they reach from -9.9 to 9.9. The width of the layer plays no part.
        float half = size * capital / 2;
        var word = Lettering.Shape(layer.Name, FontRole.Number, size, 0, -half);
        if (layer.Outline > 0) painter.Stroke(word, Painter.Ink, layer.Outline * 2);
        painter.Fill(word, Brush.Down(half, -half, layer.Light, layer.Dark));
    }

    private static void DrawSpeckles(Painter painter, PictureLayer layer, Box box)
    {
        var grain = new Grain(layer.Seed);
        // Grows with the area and is never below 2 for a real box: 100 by 40 gives 22.
        int count = (int)(box.Width * box.Height / 200) + 2;
        for (int i = 0; i < count; i++)
        {
            float radius = grain.Next(0.4f, 1.7f);
            var color = Color.Lerp(layer.Light, layer.Dark, grain.Next(0, 1));
            // The inset of 2 exceeds the largest radius, 1.7, and keeps discs within the box. Both
            // sides must be longer than 4 for the ranges to stay in order.
            painter.FillDisc(grain.Next(box.Left + 2, box.Right - 2), grain.Next(box.Bottom + 2, box.Top - 2), radius, color);
        }
    }

    private static void DrawCracks(Painter painter, PictureLayer layer, Box box)
    {
        var grain = new Grain(layer.Seed);
        const int branches = 3;
        using var inside = painter.Within(Shape.Box(box));
        using var onTop = painter.OnTop();
        var middle = new Vector2(grain.Next(-0.15f, 0.15f), grain.Next(-0.15f, 0.15f)) * box.Size;
        float turn = grain.Next(0, MathF.Tau);
        for (int i = 0; i < branches; i++)
        {
            var shape = new Shape().Move(middle.X, middle.Y);
            var at = middle;
            // The branches set out a third of a turn apart, then bend by up to 0.7 radians at each
            // step.
            float way = turn + i * MathF.Tau / branches;
            float step = MathF.Min(box.Width, box.Height) * 0.16f;
            // The test comes before the step, so the last point may lie outside the box; the clip
            // cuts it off there.
            for (int k = 0; k < 4 && box.Grow(-1).Contains(at); k++)
            {
                way += grain.Next(-0.7f, 0.7f);
                at += step * new Vector2(MathF.Cos(way), MathF.Sin(way));
                shape.Line(at.X, at.Y);
            }
            painter.Stroke(shape, layer.Dark, MathF.Max(layer.Edge, 0.8f) + 0.5f);
            // The thinner light line lies a little right and below, which leaves the dark one
            // showing on the other side.
            using var lower = painter.At(0.4f, -0.5f);
            painter.Stroke(shape, layer.Light, MathF.Max(layer.Edge, 0.8f) * 0.5f);
        }
    }

    /// <summary>The band lies before its own ends, which hang a little lower.</summary>
    private static void DrawRibbon(Painter painter, PictureLayer layer, Box box)
    {
        // At 200 by 40 the fold is 22 and the hang 8: the band spans -78 to 78, and the ends reach
        // inward to 62.6, hidden behind it.
        float fold = MathF.Min(box.Height * 0.55f, box.Width * 0.12f), hang = box.Height * 0.2f;
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            // The sign mirrors every x, so one polygon serves both ends; its second point cuts the
            // notch.
            float outer = side * box.Width / 2, inner = side * (box.Width / 2 - fold * 1.7f);
            var end = Shape.Polygon(
                outer, box.Bottom, outer - side * fold * 0.5f, (box.Bottom + box.Top - hang) / 2, outer, box.Top - hang,
                inner, box.Top - hang, inner, box.Bottom);
            painter.Stroke(end, Painter.Ink, 2 * MathF.Max(layer.Outline, 1));
            painter.Fill(end, Brush.Down(box.Top, box.Bottom, Color.Lerp(layer.Light, Painter.Ink, 0.35f), Color.Lerp(layer.Dark, Painter.Ink, 0.35f)));
        }
        var band = new Box(box.Left + fold, box.Bottom + hang, box.Right - fold, box.Top);
        // Comes after the ends so that the band and its shadow fall over them; the colours run
        // over the band's own height.
        DrawClosed(painter, layer, band, Shape.Box(band, layer.Radius));
    }
}
