using SkiaSharp;

namespace Gorvath.Engine;

/// <summary>Paints for tinted and see-through pictures; the usual ones are made once.</summary>
internal static class PicturePaints
{
    private const int Most = 256;

    private static readonly Dictionary<Color, SKPaint> Paints = [];

    public static SKPaint? Of(Color tint, float alpha)
    {
        var key = tint.WithAlpha(tint.Alpha * Math.Clamp(alpha, 0, 1));
        if (key == Color.White) return null;
        if (Paints.TryGetValue(key, out var paint)) return paint;
        if (Paints.Count >= Most) Clear();
        paint = new SKPaint { Color = SKColors.White.WithAlpha(key.A) };
        if (key.WithAlpha(1) != Color.White)
        {
            using var filter = SKColorFilter.CreateBlendMode(key.WithAlpha(1).ToSkia(), SKBlendMode.Modulate);
            paint.ColorFilter = filter;
        }
        return Paints[key] = paint;
    }

    private static void Clear()
    {
        foreach (var paint in Paints.Values) paint.Dispose();
        Paints.Clear();
    }
}
