using System.Numerics;
using SkiaSharp;

namespace Gorvath.Engine;

/// <summary>
/// The area in which an object feels the pointer. It hides what lies below it from the pointer, so a large one behind
/// a dialog makes the dialog modal. Without a size of its own it is as large as the object's first other widget.
/// </summary>
public sealed class HitBox : Widget
{
    private Widget? look;

    /// <summary>All that are switched on, in no order.</summary>
    internal static List<HitBox> Felt { get; } = [];

    public override Vector2 Size
    {
        get => base.Size != default ? base.Size : look?.Size ?? default;
        set => base.Size = value;
    }

    /// <summary>Whether a point of the canvas lies on the part of it that no panel cuts off.</summary>
    internal bool Contains(Vector2 point)
    {
        if (!Matrix3x2.Invert(Owner.Transform, out var inverse) || !Bounds.Contains(Vector2.Transform(point, inverse))) return false;
        for (var one = Owner; one != null; one = one.Parent)
        {
            foreach (var component in one.Components)
            {
                if (component is Panel { IsOn: true, Clip: { } clip } && !clip.Through(one.Transform).Contains(point)) return false;
            }
            if (one.Parent?.Layer != one.Layer) return true; // another layer lies on no panel of the one below
        }
        return true;
    }

    /// <summary>The same order as that of the drawing: layer, panels from the outermost on, depth, place in the tree.</summary>
    internal bool LiesAbove(HitBox other)
    {
        if (Owner.Layer != other.Owner.Layer) return Owner.Layer > other.Owner.Layer;
        var panels = Panels();
        var others = other.Panels();
        int same = 0;
        while (same < panels.Count && same < others.Count && panels[same] == others[same]) same++;
        if (same < panels.Count && same < others.Count)
            return (panels[same].Depth, panels[same].OpenedAs).CompareTo((others[same].Depth, others[same].OpenedAs)) > 0;
        if (panels.Count != others.Count) return panels.Count > others.Count;
        return Depth == other.Depth ? Owner.ComesAfter(other.Owner) : Depth > other.Depth;
    }

    protected override void OnEnabled() => Felt.Add(this);
    protected override void OnDisabled() => Felt.Remove(this);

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

    /// <summary>Those on which it lies, the outermost first. Another layer lies on no panel of the one below.</summary>
    private List<Panel> Panels()
    {
        var panels = new List<Panel>();
        for (var one = Owner; one?.Layer == Owner.Layer; one = one.Parent)
        {
            for (int i = one.Components.Count - 1; i >= 0; i--)
            {
                if (one.Components[i] is Panel { IsOn: true } panel) panels.Add(panel);
            }
        }
        panels.Reverse();
        return panels;
    }
}
