/*
 * Makes paints on demand and shares them by colour and tone, so callers must neither change nor
 * dispose one. A call to Of may empty the full store and dispose all its paints: use a paint
 * before asking for the next.
 */
using SkiaSharp;

namespace Gorvath.Engine;

/// <summary>Paints for tinted and see-through pictures; the usual ones are made once.</summary>
internal static class PicturePaints
{
    private const int Most = 256;

    private static readonly Dictionary<(Color, PictureTone), SKPaint> Paints = [];

    public static SKPaint? Of(Color tint, float alpha, PictureTone tone)
    {
        // Both opacities multiply: a tint of 0.5 shown at 0.5 gives 0.25.
        var key = tint.WithAlpha(tint.Alpha * Math.Clamp(alpha, 0, 1));
        if (key == Color.White && tone == PictureTone.None) return null;
        if (Paints.TryGetValue((key, tone), out var paint)) return paint;
        if (Paints.Count >= Most) Clear();
        paint = new SKPaint { Color = SKColors.White.WithAlpha(key.A) };
        using var toned = tone.ToFilter();
        using var tinted = key.WithAlpha(1) == Color.White ? null : SKColorFilter.CreateBlendMode(key.WithAlpha(1).ToSkia(), SKBlendMode.Modulate);
        // The second filter runs first: the tone changes the picture's colours, then the tint
        // colours the result.
        using var both = toned != null && tinted != null ? SKColorFilter.CreateCompose(tinted, toned) : null;
        paint.ColorFilter = both ?? toned ?? tinted;
        return Paints[(key, tone)] = paint;
    }

    private static void Clear()
    {
        foreach (var paint in Paints.Values) paint.Dispose();
        Paints.Clear();
    }
}
