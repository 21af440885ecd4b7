namespace Gorvath.Engine;

/// <summary>A value that moves while a sound lasts: "900>120" slides over all of it, "900>120@0.1" within 0.1 seconds.</summary>
internal sealed class Slide(float[] points, float seconds)
{
    /// <summary>Written as notes: it belongs to the key of the music.</summary>
    public bool IsTuned { get; init; }

    public float At(float time, float length)
    {
        if (points.Length == 1) return points[0];
        float span = seconds > 0 ? seconds : length;
        float at = MathF.Min(time / span, 1) * (points.Length - 1);
        int from = Math.Min((int)at, points.Length - 2);
        float share = at - from;
        float a = points[from], b = points[from + 1];
        // Pitch and brightness are heard as ratios, so they move by ratios where they can.
        return a > 0 && b > 0 ? a * MathF.Pow(b / a, share) : a + (b - a) * share;
    }
}
