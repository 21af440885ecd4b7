using System.Numerics;

namespace Gorvath.Engine;

/// <summary>A widget as it is drawn in one picture: two equal items look the same.</summary>
internal readonly record struct DrawItem(Widget Widget, int Version, Matrix3x2 Transform, float Alpha, Box? Clip)
{
    /// <summary>The canvas area that its drawing can touch: for this picture only, since the widget goes on changing.</summary>
    public Box FindReach()
    {
        if (Alpha <= 0) return default;
        var reach = Widget.Bounds.Grow(Widget.Overhang).Through(Transform);
        return Clip is { } clip ? reach.Cut(clip) : reach;
    }
}
