using SkiaSharp;

namespace Gorvath.Engine;

/// <summary>
/// The area in which an object feels the pointer. It hides what lies below it from the pointer, so a large one behind
/// a dialog makes the dialog modal. Without a size of its own it is as large as the object's first other widget.
/// </summary>
public sealed class HitBox : Widget
{
    private Widget? look;

    public override System.Numerics.Vector2 Size
    {
        get => base.Size != default ? base.Size : look?.Size ?? default;
        set => base.Size = value;
    }

    protected override void OnStarted()
    {
        if (base.Size != default) return;
        foreach (var component in Owner.Components)
        {
            if (component is not Widget widget || widget == this) continue;
            look = widget;
            Pivot = widget.Pivot;
            Depth = Math.Max(Depth, widget.Depth);
            return;
        }
    }

    internal override void Draw(SKCanvas canvas, SKRect area, float alpha) { }
}
