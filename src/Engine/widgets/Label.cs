using System.Numerics;
using SkiaSharp;

namespace Gorvath.Engine;

/// <summary>A text. Its size follows from text and style, and is known as soon as both are set.</summary>
public sealed class Label : Widget
{
    private string text = "";
    private TextStyle style = new();
    private TextLook look = TextLook.Default;
    private int shownCount = int.MaxValue;
    private TextLayout? layout;

    public Label() { }

    public Label(string text, TextStyle style, TextLook? look = null)
    {
        this.text = text;
        this.style = style;
        this.look = look ?? TextLook.Default;
    }

    public string Text
    {
        get => text;
        set
        {
            if (text == value) return;
            text = value ?? "";
            Layout();
        }
    }

    public TextStyle Style
    {
        get => style;
        set
        {
            if (style == value) return;
            style = value;
            Layout();
        }
    }

    /// <summary>Colours, outline, shadow. The widget's own colour takes the place of that of the letters unless it is white.</summary>
    public TextLook Look { get => look; set => Change(ref look, value); }

    /// <summary>Only so many characters show, in their final places: typed text.</summary>
    public int ShownCount { get => shownCount; set => Change(ref shownCount, value); }

    public TextLayout Letters => layout ??= new TextLayout(text, style);

    /// <summary>Width and height of the style where it sets them, else those of the letters. Setting it sets the style.</summary>
    public override Vector2 Size
    {
        get => new(
            style.Fit != TextFit.Free && style.Width > 0 ? style.Width : Letters.Width,
            style.Fit is TextFit.Shrink or TextFit.Clamp && style.Height > 0 ? style.Height : Letters.Height);
        set => Style = style with { Width = value.X, Height = value.Y };
    }

    internal override float Overhang => 2 + look.Outline + MathF.Max(MathF.Abs(look.Shadow.X), MathF.Abs(look.Shadow.Y));

    /// <summary>A text that does not fit ends in two dots from now on, and keeps only what shows.</summary>
    public void SetDisplayTextWithElipsis() => Text = Letters.FittingTextWithDots;

    internal override void Draw(SKCanvas canvas, SKRect area, float alpha)
    {
        if (text == "") return;
        // Letters stand in the middle of a place that is higher than they are.
        float top = area.Top + (area.Height - Letters.Height) * (1 - Pivot.Y);
        bool isTinted = Color with { A = 255 } != Color.White;
        var shown = isTinted ? look with { Color = Color with { A = 255 }, MiddleColor = null, BottomColor = null } : look;
        Letters.Draw(canvas, area.Left, top, shown, alpha * Color.Alpha, shownCount);
    }

    private void Layout()
    {
        layout = null;
        Invalidate();
    }
}
