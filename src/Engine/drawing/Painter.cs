using System.Numerics;
using SkiaSharp;

namespace Gorvath.Engine;

/// <summary>
/// Draws vector pictures: shapes, light, silhouettes and other pictures. Canvas units, y upward, the origin where the
/// picture's centre is.
/// </summary>
public sealed class Painter
{
    /// <summary>The colour of all outlines.</summary>
    public static readonly Color Ink = Color.Hex(0x0b0910);

    /// <summary>Width of an outline in the 512 units of a silhouette.</summary>
    private const float OutlineWidth = 34;
    private const float SilhouetteSize = 512;

    private readonly SKCanvas canvas;

    /// <summary>Takes a canvas whose units have y downward.</summary>
    internal Painter(SKCanvas canvas)
    {
        this.canvas = canvas;
        canvas.Scale(1, -1);
    }

    /// <summary>Draws into a new PNG file; the units are pixels.</summary>
    public static void Save(string file, int width, int height, Action<Painter> draw) => File.WriteAllBytes(file, Png(width, height, draw));

    /// <summary>The same, without a file.</summary>
    public static byte[] Png(int width, int height, Action<Painter> draw)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        surface.Canvas.Translate(width / 2f, height / 2f);
        draw(new Painter(surface.Canvas));
        using var picture = surface.Snapshot();
        using var data = picture.Encode(SKEncodedImageFormat.Png, 90);
        return data.ToArray();
    }

    /// <summary>Until the scope ends, the origin lies at x, y, everything is larger by the scale and turned clockwise.</summary>
    public Scope At(float x, float y, float scale = 1, float turn = 0, bool isFlipped = false)
    {
        var scope = new Scope(canvas, canvas.Save());
        canvas.Translate(x, y);
        if (turn != 0) canvas.RotateDegrees(-turn);
        canvas.Scale(isFlipped ? -scale : scale, scale);
        return scope;
    }

    /// <summary>Until the scope ends everything is narrower, as on a thing that turns away.</summary>
    public Scope Squeezed(float width)
    {
        var scope = new Scope(canvas, canvas.Save());
        canvas.Scale(width, 1);
        return scope;
    }

    /// <summary>Nothing is drawn outside the shape until the scope ends.</summary>
    public Scope Within(Shape shape)
    {
        var scope = new Scope(canvas, canvas.Save());
        canvas.ClipPath(shape.Path, SKClipOperation.Intersect, true);
        return scope;
    }

    /// <summary>What is drawn until the scope ends lies on the picture as one see-through sheet.</summary>
    public Scope Faded(float alpha)
    {
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(255 * alpha)) };
        return new Scope(canvas, canvas.SaveLayer(paint));
    }

    /// <summary>What is drawn until the scope ends shows only where the picture has something already.</summary>
    public Scope OnTop()
    {
        using var paint = new SKPaint { BlendMode = SKBlendMode.SrcATop };
        return new Scope(canvas, canvas.SaveLayer(paint));
    }

    /// <summary>What is drawn until the scope ends changes its colours.</summary>
    internal Scope Toned(PictureTone tone)
    {
        using var filter = tone.ToFilter();
        using var paint = new SKPaint { ColorFilter = filter };
        return new Scope(canvas, canvas.SaveLayer(paint));
    }

    /// <summary>What is drawn until the scope ends shines around its edges.</summary>
    public Scope Lit(Color light, float reach)
    {
        using var wide = SKImageFilter.CreateDropShadow(0, 0, reach / 2, reach / 2, light.ToSkia());
        using var near = SKImageFilter.CreateDropShadow(0, 0, reach / 6, reach / 6, light.ToSkia(), wide);
        using var paint = new SKPaint { ImageFilter = near };
        return new Scope(canvas, canvas.SaveLayer(paint));
    }

    /// <param name="corner">Rounds the corners of a polygon by this many units.</param>
    public void Fill(Shape shape, Brush brush, float blur = 0, float corner = 0)
    {
        using var paint = brush.ToPaint(blur: blur);
        Round(paint, corner);
        canvas.DrawPath(shape.Path, paint);
    }

    public void Stroke(Shape shape, Brush brush, float width, float blur = 0, float corner = 0, float dash = 0)
    {
        using var paint = brush.ToPaint(width, blur);
        Round(paint, corner);
        if (dash > 0)
        {
            using var effect = SKPathEffect.CreateDash([dash, dash], 0);
            paint.PathEffect = effect;
        }
        canvas.DrawPath(shape.Path, paint);
    }

    public void FillBox(Box box, Brush brush, float radius = 0, float blur = 0)
    {
        using var paint = brush.ToPaint(blur: blur);
        canvas.DrawRoundRect(box.ToSkia(), radius, radius, paint);
    }

    public void StrokeBox(Box box, Brush brush, float width, float radius = 0, float blur = 0)
    {
        using var paint = brush.ToPaint(width, blur);
        canvas.DrawRoundRect(box.ToSkia(), radius, radius, paint);
    }

    public void FillDisc(float x, float y, float radius, Brush brush, float blur = 0)
    {
        using var paint = brush.ToPaint(blur: blur);
        canvas.DrawCircle(x, y, radius, paint);
    }

    public void StrokeDisc(float x, float y, float radius, Brush brush, float width, float blur = 0)
    {
        using var paint = brush.ToPaint(width, blur);
        canvas.DrawCircle(x, y, radius, paint);
    }

    public void Line(float x0, float y0, float x1, float y1, Brush brush, float width)
    {
        using var paint = brush.ToPaint(width);
        canvas.DrawLine(x0, y0, x1, y1, paint);
    }

    /// <summary>Light that fades outward; with a second radius it is an oval.</summary>
    public void Glow(float x, float y, float radius, Color color, float radiusY = 0)
    {
        // To the same colour without alpha: towards black it would turn grey.
        using var paint = Brush.Round(0, 0, radius, color, color.WithAlpha(color.Alpha * 0.35f), color.WithAlpha(0)).ToPaint();
        canvas.Save();
        canvas.Translate(x, y);
        if (radiusY > 0) canvas.Scale(1, radiusY / radius);
        canvas.DrawCircle(0, 0, radius, paint);
        canvas.Restore();
    }

    /// <summary>Darkness towards the corners of a whole screen.</summary>
    public void Vignette(Box area, float strength, float from = 0.62f)
    {
        using var shader = SKShader.CreateRadialGradient(
            new SKPoint(area.Center.X, area.Center.Y), area.Size.Length() / 2 * 1.02f,
            [SKColors.Black.WithAlpha(0), SKColors.Black.WithAlpha((byte)(255 * strength))], [from, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsDither = true };
        canvas.DrawRect(area.ToSkia(), paint);
    }

    /// <summary>A silhouette with its dark outline, light above and dark below, both of one hue.</summary>
    /// <param name="outline">1 is the usual width; 0 none.</param>
    public void Silhouette(string name, float x, float y, float size, Color light, Color dark, float outline = 1, float turn = 0, bool isFlipped = false)
    {
        if (Silhouettes.Find(name) is not { } path) return;
        using var scope = InSilhouette(x, y, size, turn, isFlipped);
        if (outline > 0)
        {
            using var ink = ((Brush)Ink.WithAlpha(0.9f * light.Alpha)).ToPaint(OutlineWidth * outline);
            canvas.DrawPath(path, ink);
        }
        // The light comes from above, however it is turned.
        var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
        var middle = new Vector2(SilhouetteSize / 2);
        var up = new Vector2(isFlipped ? sin : -sin, -cos) * SilhouetteSize / 2;
        using var fill = Brush.Along(middle + up, middle - up, light, dark).ToPaint();
        canvas.DrawPath(path, fill);
    }

    /// <summary>The silhouette alone, where <see cref="InSilhouette"/> has set the place and size.</summary>
    public void FillSilhouette(string name, Color light, Color dark)
    {
        using var fill = Brush.Down(0, SilhouetteSize, light, dark).ToPaint();
        if (Silhouettes.Find(name) is { } path) canvas.DrawPath(path, fill);
    }

    /// <summary>Whether the silhouette covers a point of its 512 units; false in its holes.</summary>
    public static bool IsSolid(string silhouette, Vector2 point) => Silhouettes.Find(silhouette)?.Contains(point.X, point.Y) ?? false;

    /// <summary>The closed parts a silhouette is made of, outer ones and holes, in the order of the drawing.</summary>
    public static IReadOnlyList<Shape> Parts(string silhouette) => Silhouettes.Parts(silhouette);

    /// <summary>Until the scope ends, units are those of a silhouette: 512 on each side, from the top left, y downward.</summary>
    public Scope InSilhouette(float x, float y, float size, float turn = 0, bool isFlipped = false)
    {
        var scope = At(x, y, size / SilhouetteSize, turn, isFlipped);
        canvas.Scale(1, -1);
        canvas.Translate(-SilhouetteSize / 2, -SilhouetteSize / 2);
        return scope;
    }

    /// <summary>Another picture, as large as the box.</summary>
    public void Picture(string name, Box box)
    {
        using var scope = At(box.Center.X, box.Center.Y);
        Pictures.Get(name).Look.Draw(this, box.Size);
    }

    private static void Round(SKPaint paint, float corner)
    {
        if (corner <= 0) return;
        using var effect = SKPathEffect.CreateCorner(corner);
        paint.PathEffect = effect;
    }

    /// <summary>Takes back what its maker changed.</summary>
    public readonly struct Scope : IDisposable
    {
        private readonly SKCanvas? canvas;
        private readonly int count;

        internal Scope(SKCanvas canvas, int count) => (this.canvas, this.count) = (canvas, count);

        public void Dispose() => canvas?.RestoreToCount(count);
    }
}
