using SkiaSharp;

namespace Gorvath.Engine;

/// <summary>A plain area of one colour: masks, lines, backgrounds.</summary>
public sealed class Shade : Widget
{
    public Shade() { }

    public Shade(Color color, float width = 0, float height = 0)
    {
        Color = color;
        Size = new System.Numerics.Vector2(width, height);
    }

    internal override void Draw(SKCanvas canvas, SKRect area, float alpha)
    {
        using var paint = new SKPaint { Color = new SKColor(Color.R, Color.G, Color.B, (byte)(Color.A * alpha + 0.5f)) };
        canvas.DrawRect(area, paint);
    }
}
