/*
 * Draws a named picture into a widget's area, whole or in part. The name is looked up in Pictures
 * whenever size, overhang or drawing is asked for, so the sprite holds no picture itself, and an
 * empty name means nothing is drawn. Every property that alters the look raises the version that
 * Widget counts, which is how the renderer learns to redraw. Draw clips to the shape from
 * FilledPart when the fill is below 1.
 */
using System.Numerics;
using SkiaSharp;

namespace Gorvath.Engine;

/// <summary>A picture by its name. Without a size of its own it has that of the picture.</summary>
public sealed class Sprite : Widget
{
    private string spriteName = "";
    private float fillAmount = 1;
    private SpriteFill fill;
    private bool isSliced;
    private PictureTone tone;

    public Sprite() { }

    public Sprite(string name, float width = 0, float height = 0)
    {
        spriteName = name;
        base.Size = new Vector2(width, height);
    }

    public string SpriteName { get => spriteName; set => Change(ref spriteName, value); }

    /// <summary>How much of it shows, from 0 to 1: bars, cooldowns.</summary>
    public float FillAmount { get => fillAmount; set => Change(ref fillAmount, Math.Clamp(value, 0, 1)); }

    /// <summary>
    /// Set without Change, since an enum does not implement IEquatable; setting the same value
    /// again therefore still raises the version.
    /// </summary>
    public SpriteFill Fill
    {
        get => fill;
        set
        {
            fill = value;
            Invalidate();
        }
    }

    /// <summary>Grows as a frame does: lines and corners keep their measure.</summary>
    public bool IsSliced { get => isSliced; set => Change(ref isSliced, value); }

    /// <summary>Changes its colours where a tint is not enough.</summary>
    public PictureTone Tone
    {
        get => tone;
        set
        {
            tone = value;
            Invalidate();
        }
    }

    public override Vector2 Size
    {
        // A stored size of (0, 0) means "as the picture". Setting Width alone reads this getter
        // first, so a 40 by 30 picture given width 80 stores (80, 30) and no longer follows the
        // picture.
        get => base.Size != default || spriteName == "" ? base.Size : Pictures.Get(spriteName).Size;
        set => base.Size = value;
    }

    internal override float Overhang => spriteName == "" ? 0 : Pictures.Get(spriteName).Overhang;

    /// <summary>Gives up the size of its own.</summary>
    public void MakePixelPerfect() => base.Size = default;

    internal override void Draw(SKCanvas canvas, SKRect area, float alpha)
    {
        if (spriteName == "" || fillAmount <= 0) return;
        // The clip stays on the canvas after this returns.
        if (fillAmount < 1) canvas.ClipPath(FilledPart(area), antialias: true);
        Pictures.Get(spriteName).Draw(canvas, area, Color with { A = 255 }, alpha * Color.Alpha, isSliced, tone);
    }

    private SKPath FilledPart(SKRect area)
    {
        using var part = new SKPathBuilder();
        // The margin of 8 keeps drawing just beyond the area from being cut; only the filling edge
        // is moved inward. With left 0, width 100 and fill 0.25, FromLeft spans -8 to 25.
        var around = SKRect.Inflate(area, 8, 8);
        switch (fill)
        {
            case SpriteFill.FromLeft: around.Right = area.Left + area.Width * fillAmount; break;
            case SpriteFill.FromRight: around.Left = area.Right - area.Width * fillAmount; break;
            case SpriteFill.FromBottom: around.Top = area.Bottom - area.Height * fillAmount; break;
            case SpriteFill.FromTop: around.Bottom = area.Top + area.Height * fillAmount; break;
            default:
                // Longer than the half diagonal, so the arc lies outside the area and only the two
                // straight edges of the wedge cut the picture.
                float radius = around.Width + around.Height;
                var circle = new SKRect(area.MidX - radius, area.MidY - radius, area.MidX + radius, area.MidY + radius);
                part.MoveTo(area.MidX, area.MidY);
                // Starts at the top and runs clockwise, as y points down: 0.25 gives 90 degrees,
                // the upper right quarter. Draw skips the clip at 1, so a full turn does not come
                // here.
                part.ArcTo(circle, -90, 360 * fillAmount, false);
                part.Close();
                return part.Detach();
        }
        part.AddRect(around);
        return part.Detach();
    }
}
