/*
 * Places the owner on a Catmull-Rom curve through Points: Apply picks the segment, and Curve
 * blends its four neighbouring points.
 */
using System.Numerics;

namespace Gorvath.Engine;

/// <summary>Moves along a smooth curve through all points, at an even pace from point to point.</summary>
public sealed class PathTween : Tween
{
    public IReadOnlyList<Vector2> Points { get; set; } = [];

    protected override void Apply(float share)
    {
        if (Points.Count == 0) return;
        int last = Points.Count - 1;
        float way = Math.Clamp(share, 0, 1) * last;
        // The end belongs to the last segment: with 4 points and share 1, way is 3, from 2 and t
        // 1.
        int from = Math.Min((int)way, Math.Max(last - 1, 0));
        Owner.Position = Curve(At(from - 1), At(from), At(from + 1), At(from + 2), way - from);

        Vector2 At(int index) => Points[Math.Clamp(index, 0, last)];
    }

    private static Vector2 Curve(Vector2 before, Vector2 from, Vector2 to, Vector2 after, float t) =>
        0.5f * (2 * from + (to - before) * t + (2 * before - 5 * from + 4 * to - after) * (t * t) + (3 * from - before - 3 * to + after) * (t * t * t));
}
