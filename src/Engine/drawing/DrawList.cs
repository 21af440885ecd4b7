using System.Numerics;

namespace Gorvath.Engine;

/// <summary>The shown widgets in drawing order. Made anew only when something visible has changed.</summary>
internal sealed class DrawList
{
    private readonly List<DrawItem> items = [];
    private long madeAt = -1;

    /// <summary>Lowest first.</summary>
    public List<DrawItem> Items
    {
        get
        {
            if (madeAt == World.Changes) return items;
            madeAt = World.Changes;
            items.Clear();
            var sheets = new List<Sheet>();
            foreach (var root in World.Roots) Collect(root, Matrix3x2.Identity, 1, null, sheets);
            Flatten(sheets);
            return items;
        }
    }

    private static void Collect(SceneObject one, in Matrix3x2 above, float alpha, Sheet? sheet, List<Sheet> top)
    {
        if (!one.IsShown) return;
        var transform = one.LocalTransform * above;
        if (sheet is null || sheet.Layer != one.Layer) sheet = Ground(one.Layer, top);
        var components = one.Components;
        for (int i = 0; i < components.Count; i++)
        {
            if (components[i] is not Panel { IsOn: true } panel) continue;
            var clip = panel.Clip?.Through(transform);
            if (sheet.Clip is { } outer) clip = clip?.Cut(outer) ?? outer;
            var inner = new Sheet(one.Layer, panel.Depth, panel.OpenedAs, clip);
            sheet.Inner.Add(inner);
            sheet = inner;
            alpha *= panel.Alpha;
        }
        float alphaBelow = alpha;
        for (int i = 0; i < components.Count; i++)
        {
            // A widget that has not started is not filled yet.
            if (components[i] is not Widget { IsOn: true, IsStarted: true } widget) continue;
            sheet.Items.Add(new DrawItem(widget, widget.Version, transform, alpha * widget.Alpha, sheet.Clip));
            alphaBelow *= widget.Alpha;
        }
        var children = one.Children;
        for (int i = 0; i < children.Count; i++) Collect(children[i], transform, alphaBelow, sheet, top);
    }

    /// <summary>The sheet of a layer on which everything lies that has no panel.</summary>
    private static Sheet Ground(int layer, List<Sheet> top)
    {
        foreach (var known in top)
        {
            if (known.Layer == layer) return known;
        }
        var ground = new Sheet(layer, 0, 0, null);
        top.Add(ground);
        return ground;
    }

    private void Flatten(List<Sheet> sheets)
    {
        foreach (var sheet in sheets.Order()) // keeps the order of equals
        {
            if (sheet.Items.Count > 0) items.AddRange(sheet.Items.OrderBy(static item => item.Widget.Depth));
            if (sheet.Inner.Count > 0) Flatten(sheet.Inner);
        }
    }

    /// <summary>A panel in this picture, with the panels inside it, which lie above its own widgets.</summary>
    private sealed record Sheet(int Layer, int Depth, int OpenedAs, Box? Clip) : IComparable<Sheet>
    {
        public List<DrawItem> Items { get; } = [];
        public List<Sheet> Inner { get; } = [];

        public int CompareTo(Sheet? other) =>
            other is null ? 1 : (Layer, Depth, OpenedAs).CompareTo((other.Layer, other.Depth, other.OpenedAs));
    }
}
