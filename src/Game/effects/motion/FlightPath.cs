using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The bowed way of whatever flies.</summary>
public static class FlightPath
{
    /// <summary>Straight on. A key is (share of the way, bow): a bow of 1 leads to the right of the straight line, -1 to the left.</summary>
    public static readonly Vector2[] Straight = [new(0, -1), new(1, 1)];

    /// <param name="bow">How far from the straight line a key of 1 lies.</param>
    public static Vector2[] Build(IReadOnlyList<Vector2> keys, Vector2 from, Vector2 to, float bow)
    {
        var way = to - from;
        float slope = -1 / ((way.Y == 0 ? 1 : way.Y) / way.X); // of the perpendicular
        var path = new Vector2[keys.Count];
        for (int i = 1; i < path.Length - 1; i++)
        {
            var middle = from + way * keys[i].X;
            float x = MathF.Abs(bow * keys[i].Y) / MathF.Sqrt(1 + slope * slope) * (keys[i].Y > 0 ? 1 : -1);
            path[i] = middle + new Vector2(x, slope * x);
        }
        (path[0], path[^1]) = (from, to);
        return path;
    }

    /// <summary>Moves the object along the path, and tells its components when it has arrived.</summary>
    public static void Follow(SceneObject one, Vector2[] path, float seconds, Easing easing)
    {
        one.Get<PathTween>()?.Stop();
        var move = one.Add(new PathTween { Points = path, Duration = seconds, Easing = easing });
        move.Finished = () =>
        {
            foreach (var component in one.Components.OfType<IMoveEnd>().ToArray()) component.OnMoveToEnd();
        };
        move.PlayForward();
    }
}
