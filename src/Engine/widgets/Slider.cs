using System.Numerics;

namespace Gorvath.Engine;

/// <summary>
/// A value from 0 to 1, set by a click or a drag on the object's widget. The child "thumb" shows it and never leaves the
/// widget, "fill" fills up to it.
/// </summary>
public sealed class Slider : Component, IPointerTarget, IDraggable
{
    private float value = 1;

    /// <summary>Half a thumb at each end.</summary>
    private float Margin => Owner.Child("thumb")?.Get<Widget>() is { } thumb ? thumb.Width / 2 : 0;

    public Action<float>? Changed { get; set; }

    /// <summary>The number of places the thumb can take; 0 for any.</summary>
    public int Steps { get; set; }

    public float Value
    {
        get => value;
        set
        {
            float next = Math.Clamp(value, 0, 1);
            if (Steps > 1) next = MathF.Round(next * (Steps - 1)) / (Steps - 1);
            bool isNew = next != this.value;
            this.value = next;
            Show();
            if (isNew) Changed?.Invoke(next);
        }
    }

    public void OnPointerPress(bool isDown)
    {
        if (isDown) Follow();
    }

    public void OnDrag(Vector2 by) => Follow();

    protected override void OnStarted() => Show();

    private void Follow()
    {
        var way = Owner.Need<Widget>().Bounds;
        float length = way.Width - 2 * Margin;
        if (length > 0) Value = (Owner.ToLocal(Input.PointerPosition).X - way.Left - Margin) / length;
    }

    private void Show()
    {
        if (Get<Widget>() is not { } widget) return;
        float place = Margin + (widget.Width - 2 * Margin) * value;
        if (Owner.Child("thumb") is { } thumb) thumb.Position = new Vector2(widget.Bounds.Left + place, thumb.Position.Y);
        if (Owner.Child("fill")?.Get<Sprite>() is { } fill) fill.FillAmount = widget.Width > 0 ? place / widget.Width : value;
    }
}
