/*
 * Draws the current image of a pixel texture over the widget's area. Pixels change without any
 * property of the widget being set, so each late step compares the texture's version with the one
 * last seen and invalidates on a difference.
 */
using SkiaSharp;

namespace Gorvath.Engine;

/// <summary>Shows a <see cref="PixelTexture"/>, stretched softly over the widget.</summary>
public sealed class TextureView : Widget
{
    private PixelTexture? texture;
    private int shownVersion;

    public PixelTexture? Texture
    {
        get => texture;
        set
        {
            texture = value;
            Invalidate();
        }
    }

    /// <summary>Hard pixels instead of soft ones.</summary>
    public bool IsSharp { get; set; }

    protected override void OnLateStep()
    {
        if (texture is null || texture.Version == shownVersion) return;
        shownVersion = texture.Version;
        Invalidate();
    }

    internal override void Draw(SKCanvas canvas, SKRect area, float alpha)
    {
        if (texture?.Image is not { } image) return;
        // Of the widget's colour only the opacity counts; white leaves the image's own colours as
        // they are.
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(255 * alpha * Color.Alpha)) };
        canvas.DrawImage(image, area, new SKSamplingOptions(IsSharp ? SKFilterMode.Nearest : SKFilterMode.Linear), paint);
    }
}
