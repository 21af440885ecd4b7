/*
 * Describes a fill as plain data and makes a Skia paint of it on demand. The factories and the
 * conversion from Color store a kind, two points and the colours; ToPaint reads the points
 * according to the kind.
 */
using System.Numerics;
using SkiaSharp;

namespace Gorvath.Engine;

/// <summary>What a shape is filled with: one colour, or colours that run into each other.</summary>
public readonly record struct Brush
{
    private enum Run { Plain, Line, Round }

    private Brush(Run run, Vector2 from, Vector2 to, Color[] colors) => (this.run, this.from, this.to, this.colors) = (run, from, to, colors);

    private readonly Run run;
    /// <summary>
    /// Start and end for Line. For Round, from is the centre and to.X the radius; Plain uses
    /// neither.
    /// </summary>
    private readonly Vector2 from, to;
    /// <summary>
    /// Compared by reference, so two brushes made separately from the same colours are not equal.
    /// </summary>
    private readonly Color[] colors;

    public static implicit operator Brush(Color color) => new(Run.Plain, default, default, [color]);

    /// <summary>From the first colour at the height <paramref name="top"/> to the last at <paramref name="bottom"/>.</summary>
    public static Brush Down(float top, float bottom, params Color[] colors) => Along(new(0, top), new(0, bottom), colors);

    public static Brush Across(float left, float right, params Color[] colors) => Along(new(left, 0), new(right, 0), colors);

    public static Brush Along(Vector2 from, Vector2 to, params Color[] colors) => new(Run.Line, from, to, colors);

    /// <summary>From the centre outward.</summary>
    public static Brush Round(float x, float y, float radius, params Color[] colors) => new(Run.Round, new(x, y), new(radius, 0), colors);

    /// <summary>
    /// The caller owns the paint and must dispose it. A width of 0 fills the shape, a greater one
    /// draws its outline. The brush must come from a factory or a Color, since a default one has no
    /// colours.
    /// </summary>
    internal SKPaint ToPaint(float strokeWidth = 0, float blur = 0)
    {
        var paint = new SKPaint { IsAntialias = true };
        if (strokeWidth > 0)
        {
            paint.Style = SKPaintStyle.Stroke;
            paint.StrokeWidth = strokeWidth;
            paint.StrokeJoin = SKStrokeJoin.Round;
            paint.StrokeCap = SKStrokeCap.Round;
        }
        if (blur > 0)
        {
            // Disposing the filter here only gives up this reference; the paint keeps its own, as
            // it does with the shader below.
            using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
            paint.MaskFilter = filter;
        }
        if (run == Run.Plain)
        {
            paint.Color = colors[0].ToSkia();
            return paint;
        }
        var mixed = Array.ConvertAll(colors, static color => color.ToSkia());
        // Without positions the colours spread evenly: three lie at 0, 0.5 and 1. Clamp continues
        // the end colours beyond the run.
        using var shader = run == Run.Line
            ? SKShader.CreateLinearGradient(new(from.X, from.Y), new(to.X, to.Y), mixed, SKShaderTileMode.Clamp)
            : SKShader.CreateRadialGradient(new(from.X, from.Y), to.X, mixed, SKShaderTileMode.Clamp);
        paint.Shader = shader;
        paint.IsDither = true; // wide dark skies show steps otherwise
        return paint;
    }
}
