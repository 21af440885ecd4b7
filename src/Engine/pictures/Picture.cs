using System.Numerics;
using SkiaSharp;

namespace Gorvath.Engine;

/// <summary>A picture by name. Drawn once for each size in pixels, then copied.</summary>
public sealed class Picture
{
    /// <summary>Pixels of a side.</summary>
    private const float MostOfSoft = 512;

    private float overhang = -1;
    private Task next = Task.CompletedTask;

    internal Picture(string name, Look look) => (Name, Look) = (name, look);

    public string Name { get; }

    public Look Look { get; }

    internal List<PictureBitmap> Bitmaps { get; } = [];

    /// <summary>The natural size in canvas units.</summary>
    public Vector2 Size => Look.Size;

    /// <summary>How far shadows and glows reach beyond the size.</summary>
    public float Overhang => overhang < 0 ? overhang = Look.Overhang : overhang;

    /// <summary>Draws it in the background for its coming use at the window's present scale.</summary>
    public Task Prepare(Vector2 size, bool isSliced = false)
    {
        float scale = Screen.PixelsPerUnit;
        var area = new SKSizeI((int)MathF.Round(size.X * scale), (int)MathF.Round(size.Y * scale));
        float measure = isSliced ? scale : Measure(size.X, size.Y) * scale;
        return Task.Run(() => PictureCache.Prepare(this, area, measure));
    }

    /// <summary>
    /// Draws into the area, in units with y downward. A sliced picture keeps the widths of its lines and the radius of its
    /// corners, whatever the area; another one grows as a whole.
    /// </summary>
    internal void Draw(SKCanvas canvas, SKRect area, Color tint, float alpha = 1, bool isSliced = false, PictureTone tone = PictureTone.None)
    {
        if (area.Width <= 0 || area.Height <= 0 || alpha <= 0) return;
        var matrix = canvas.TotalMatrix;
        float scale = MathF.Sqrt(matrix.ScaleX * matrix.ScaleX + matrix.SkewY * matrix.SkewY);
        if (scale <= 0) return;
        float measure = isSliced ? 1 : Measure(area.Width, area.Height);
        bool isUpright = matrix is { SkewX: 0, SkewY: 0, ScaleX: > 0, ScaleY: > 0 } && MathF.Abs(matrix.ScaleX - matrix.ScaleY) < 0.001f;
        float step = Look.IsSoft ? MathF.Min(Step(scale), MostOfSoft / MathF.Max(area.Width, area.Height)) : Step(scale);
        if (isUpright && step == scale)
        {
            // Exact pixels at whole places: a plain copy, sharp and fast.
            int left = Round(area.Left * scale + matrix.TransX), top = Round(area.Top * scale + matrix.TransY);
            int right = Round(area.Right * scale + matrix.TransX), bottom = Round(area.Bottom * scale + matrix.TransY);
            if (right <= left || bottom <= top) return;
            var pixels = new SKSizeI(right - left, bottom - top);
            if (Pictures.DrawsAhead && TryDrawEarlier(canvas, area, pixels, measure * scale, PicturePaints.Of(tint, alpha, tone))) return;
            var exact = PictureCache.Get(this, pixels, measure * scale);
            var (copy, look) = exact.In(tint, alpha, tone);
            canvas.Save();
            canvas.ResetMatrix();
            canvas.DrawImage(copy, left - exact.Margin, top - exact.Margin, SKSamplingOptions.Default, look);
            canvas.Restore();
            return;
        }
        var size = new SKSizeI(Math.Max(Round(area.Width * step), 1), Math.Max(Round(area.Height * step), 1));
        var near = PictureCache.Get(this, size, measure * step);
        var (image, paint) = near.In(tint, alpha, tone);
        float margin = near.Margin / step;
        canvas.DrawImage(image, SKRect.Inflate(area, margin, margin), new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    /// <summary>
    /// While the window is being resized, a slow picture shows its last bitmap, stretched, until the new one has been drawn
    /// in the background.
    /// </summary>
    private bool TryDrawEarlier(SKCanvas canvas, SKRect area, SKSizeI pixels, float unit, SKPaint? paint)
    {
        if (PictureCache.Find(this, pixels, unit) != null || PictureCache.Latest(this) is not { IsSlow: true } earlier) return false;
        if (next.IsCompleted)
        {
            next = Task.Run(() =>
            {
                PictureCache.Prepare(this, pixels, unit);
                Pictures.TellReady();
            });
        }
        float margin = earlier.Margin * area.Width / earlier.Size.Width;
        canvas.DrawImage(earlier.Image, SKRect.Inflate(area, margin, margin), new SKSamplingOptions(SKFilterMode.Linear), paint);
        return true;
    }

    /// <summary>
    /// The scale at which a bitmap is made. The window's own scale is met exactly; what grows or turns in a tween uses a few
    /// steps above and below it, instead of a new bitmap in every frame.
    /// </summary>
    private static float Step(float scale)
    {
        float steps = MathF.Log2(scale / Screen.PixelsPerUnit) * 2;
        return MathF.Abs(steps - MathF.Round(steps)) < 0.001f ? scale : Screen.PixelsPerUnit * MathF.Pow(2, MathF.Ceiling(steps) / 2);
    }

    private static int Round(float pixels) => (int)MathF.Floor(pixels + 0.5f);

    /// <summary>How much larger than its natural size it is as a whole.</summary>
    private float Measure(float width, float height) => MathF.Min(width / Size.X, height / Size.Y);
}
