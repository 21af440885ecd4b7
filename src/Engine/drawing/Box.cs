/*
 * Holds four edges and derives everything else from them, returning new boxes instead of changing
 * one. Nothing forces Left below Right or Bottom below Top, so IsEmpty also covers crossed edges.
 */
using System.Numerics;

namespace Gorvath.Engine;

/// <summary>An upright rectangle in canvas units, y upward.</summary>
public readonly record struct Box(float Left, float Bottom, float Right, float Top)
{
    public float Width => Right - Left;
    public float Height => Top - Bottom;
    public bool IsEmpty => Width <= 0 || Height <= 0;
    public Vector2 Size => new(Width, Height);
    public Vector2 Center => new((Left + Right) / 2, (Bottom + Top) / 2);

    public static Box Around(Vector2 center, Vector2 size) =>
        new(center.X - size.X / 2, center.Y - size.Y / 2, center.X + size.X / 2, center.Y + size.Y / 2);

    /// <summary>
    /// Left and bottom edges belong to the box, right and top don't, so a point on the border of
    /// two neighbours lies in one of them only.
    /// </summary>
    public bool Contains(Vector2 point) => point.X >= Left && point.X < Right && point.Y >= Bottom && point.Y < Top;

    public Box Union(Box other) =>
        new(MathF.Min(Left, other.Left), MathF.Min(Bottom, other.Bottom), MathF.Max(Right, other.Right), MathF.Max(Top, other.Top));

    /// <summary>What both cover; empty (no width or height) when they don't meet.</summary>
    public Box Cut(Box other)
    {
        float left = MathF.Max(Left, other.Left), bottom = MathF.Max(Bottom, other.Bottom);
        // The far edges never fall below the near ones: 0 to 10 cut with 20 to 30 gives 20 to 20,
        // a width of 0 and not -10.
        return new Box(left, bottom, MathF.Max(left, MathF.Min(Right, other.Right)), MathF.Max(bottom, MathF.Min(Top, other.Top)));
    }

    /// <summary>
    /// A negative value shrinks, and may cross the edges: a width of 10 with -6 becomes -2.
    /// </summary>
    public Box Grow(float by) => new(Left - by, Bottom - by, Right + by, Top + by);

    /// <summary>The upright box around this one after a transform.</summary>
    public Box Through(in Matrix3x2 transform)
    {
        // All four corners are needed. Turned by 45 degrees, the box from 0, 0 to 10, 10 has two
        // opposite corners at x = 0, while the others reach about 7 to each side.
        var a = Vector2.Transform(new Vector2(Left, Bottom), transform);
        var b = Vector2.Transform(new Vector2(Right, Bottom), transform);
        var c = Vector2.Transform(new Vector2(Left, Top), transform);
        var d = Vector2.Transform(new Vector2(Right, Top), transform);
        var low = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d));
        var high = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        return new Box(low.X, low.Y, high.X, high.Y);
    }
}
