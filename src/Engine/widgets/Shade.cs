/*
 * Paints its area in one colour, leaving out the gaps collected by Spare. Draw first takes each
 * gap out of the canvas clip, then fills what remains; CoverAll forgets the gaps.
 */
using SkiaSharp;

namespace Gorvath.Engine;

/// <summary>A plain area of one colour: masks, lines, backgrounds.</summary>
public sealed class Shade : Widget
{
    private const float Corner = 6;

    private readonly List<(Box Place, float Corner)> gaps = [];

    public Shade() { }

    public Shade(Color color, float width = 0, float height = 0)
    {
        Color = color;
        Size = new System.Numerics.Vector2(width, height);
    }

    /// <summary>Leaves a place free, in units of the object: light on what matters.</summary>
    public void Spare(Box place, bool isRound = false)
    {
        // Half the height as radius turns a square into a circle and a wider box into a pill.
        gaps.Add((place, isRound ? place.Height / 2 : Corner));
        Invalidate();
    }

    public void CoverAll()
    {
        gaps.Clear();
        Invalidate();
    }

    internal override void Draw(SKCanvas canvas, SKRect area, float alpha)
    {
        foreach (var (gap, corner) in gaps)
        {
            using var free = new SKRoundRect(new SKRect(gap.Left, -gap.Top, gap.Right, -gap.Bottom), corner);
            canvas.ClipRoundRect(free, SKClipOperation.Difference, antialias: true);
        }
        // Adding 0.5 rounds instead of cutting off: 255 at alpha 0.5 gives 128, not 127.
        using var paint = new SKPaint { Color = new SKColor(Color.R, Color.G, Color.B, (byte)(Color.A * alpha + 0.5f)) };
        canvas.DrawRect(area, paint);
    }
}
