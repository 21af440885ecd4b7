using System.Numerics;

namespace Gorvath.Engine;

/// <summary>A widget as it is drawn in one picture: two equal items look the same.</summary>
internal readonly record struct DrawItem(Widget Widget, int Version, Matrix3x2 Transform, float Alpha, Box? Clip)
{
    /// <summary>The canvas area that its drawing can touch.</summary>
    public Box Reach
    {
        get
        {
            var reach = Widget.Bounds.Grow(Widget.Overhang).Through(Transform);
            return Clip is { } clip ? reach.Cut(clip) : reach;
        }
    }

    /// <summary>Whether a point of the canvas lies on the visible part of the widget.</summary>
    public bool Contains(Vector2 point) =>
        (Clip is not { } clip || clip.Contains(point)) &&
        Matrix3x2.Invert(Transform, out var inverse) && Widget.Bounds.Contains(Vector2.Transform(point, inverse));
}
