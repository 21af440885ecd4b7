using System.Numerics;

namespace Gorvath.Engine;

/// <summary>A value from 0 to 1, set by a click or a drag on the object's widget; the child "thumb" shows it, "fill" fills up to it.</summary>
public sealed class Slider : Component, IPointerTarget, IDraggable
{
    private float value = 1;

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
        var bounds = Owner.Need<Widget>().Bounds;
        if (bounds.Width > 0) Value = (Owner.ToLocal(Input.PointerPosition).X - bounds.Left) / bounds.Width;
    }

    private void Show()
    {
        if (Get<Widget>() is not { } widget) return;
        if (Owner.Child("thumb") is { } thumb) thumb.Position = new Vector2(widget.Bounds.Left + widget.Width * value, thumb.Position.Y);
        if (Owner.Child("fill")?.Get<Sprite>() is { } fill) fill.FillAmount = value;
    }
}
