using SkiaSharp;

namespace Gorvath.Engine;

/// <summary>An outline made of lines and curves, y upward.</summary>
public sealed class Shape
{
    private readonly SKPathBuilder builder = new();
    private SKPath? path;

    public Shape()
    {
    }

    internal Shape(SKPath path) => this.path = path;

    internal SKPath Path => path ??= builder.Snapshot();

    public Box Bounds
    {
        get
        {
            var bounds = Path.Bounds;
            return new Box(bounds.Left, bounds.Top, bounds.Right, bounds.Bottom);
        }
    }

    /// <summary>A closed shape through corners given as x, y, x, y …</summary>
    public static Shape Polygon(params ReadOnlySpan<float> corners)
    {
        var shape = new Shape().Move(corners[0], corners[1]);
        for (int i = 2; i < corners.Length; i += 2) shape.Line(corners[i], corners[i + 1]);
        return shape.Close();
    }

    public static Shape Box(Box box, float radius = 0)
    {
        var shape = new Shape();
        shape.builder.AddRoundRect(box.ToSkia(), radius, radius, SKPathDirection.Clockwise);
        return shape;
    }

    public static Shape Oval(float x, float y, float radiusX, float radiusY)
    {
        var shape = new Shape();
        shape.builder.AddOval(new SKRect(x - radiusX, y - radiusY, x + radiusX, y + radiusY), SKPathDirection.Clockwise);
        return shape;
    }

    /// <summary>A door or window with a round top: from the foot up to the spring, then half an oval.</summary>
    public static Shape Arch(float x, float halfWidth, float foot, float spring, float rise)
    {
        var shape = new Shape().Move(x - halfWidth, foot).Line(x - halfWidth, spring);
        shape.builder.ArcTo(new SKRect(x - halfWidth, spring - rise, x + halfWidth, spring + rise), 180, -180, false);
        return shape.Line(x + halfWidth, foot).Close();
    }

    public Shape Move(float x, float y)
    {
        builder.MoveTo(x, y);
        return Changed();
    }

    public Shape Line(float x, float y)
    {
        builder.LineTo(x, y);
        return Changed();
    }

    /// <summary>A curve to the last point, drawn towards the two before it.</summary>
    public Shape Curve(float x1, float y1, float x2, float y2, float x, float y)
    {
        builder.CubicTo(x1, y1, x2, y2, x, y);
        return Changed();
    }

    public Shape Close()
    {
        builder.Close();
        return Changed();
    }

    private Shape Changed()
    {
        path = null;
        return this;
    }
}
