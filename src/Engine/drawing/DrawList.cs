using System.Numerics;
using System.Runtime.InteropServices;

namespace Gorvath.Engine;

/// <summary>The shown widgets in drawing order. Made anew only when something visible has changed.</summary>
internal sealed class DrawList
{
    private readonly List<DrawItem> items = [];
    private readonly List<Sheet> sheets = []; // those of the layers
    private readonly Stack<Sheet> spare = [];
    private readonly List<long> order = [];
    private long madeAt = -1;

    /// <summary>Lowest first.</summary>
    public List<DrawItem> Items
    {
        get
        {
            if (madeAt == World.Changes) return items;
            madeAt = World.Changes;
            items.Clear();
            foreach (var root in World.Roots) Collect(root, Matrix3x2.Identity, 1, null);
            Flatten(sheets);
            return items;
        }
    }

    private void Collect(SceneObject one, in Matrix3x2 above, float alpha, Sheet? sheet)
    {
        if (!one.IsShown) return;
        var transform = one.LocalTransform * above;
        if (sheet is null || sheet.Layer != one.Layer) sheet = Ground(one.Layer);
        var components = one.Components;
        for (int i = 0; i < components.Count; i++)
        {
            if (components[i] is not Panel { IsOn: true } panel) continue;
            var clip = panel.Clip?.Through(transform);
            if (sheet.Clip is { } outer) clip = clip?.Cut(outer) ?? outer;
            var inner = Take(one.Layer, panel.Depth, panel.OpenedAs, clip);
            sheet.Inner.Add(inner);
            sheet = inner;
            alpha *= panel.Alpha;
        }
        float alphaBelow = alpha;
        for (int i = 0; i < components.Count; i++)
        {
            // A widget that has not started is not filled yet.
            if (components[i] is not Widget { IsOn: true, IsStarted: true } widget) continue;
            if (widget is not HitBox) sheet.Items.Add(new DrawItem(widget, widget.Version, transform, alpha * widget.Alpha, sheet.Clip));
            alphaBelow *= widget.Alpha;
        }
        var children = one.Children;
        for (int i = 0; i < children.Count; i++) Collect(children[i], transform, alphaBelow, sheet);
    }

    /// <summary>The sheet of a layer on which everything lies that has no panel.</summary>
    private Sheet Ground(int layer)
    {
        foreach (var known in sheets)
        {
            if (known.Layer == layer) return known;
        }
        var ground = Take(layer, 0, 0, null);
        sheets.Add(ground);
        return ground;
    }

    /// <summary>Sheets are used again: this runs in most frames.</summary>
    private Sheet Take(int layer, int depth, int openedAs, Box? clip)
    {
        if (!spare.TryPop(out var sheet)) sheet = new Sheet();
        (sheet.Layer, sheet.Depth, sheet.OpenedAs, sheet.Clip) = (layer, depth, openedAs, clip);
        return sheet;
    }

    /// <summary>Adds all that lies on these sheets to the items, and takes the sheets back.</summary>
    private void Flatten(List<Sheet> level)
    {
        Sort(level);
        foreach (var sheet in level)
        {
            AddByDepth(sheet.Items);
            if (sheet.Inner.Count > 0) Flatten(sheet.Inner);
            sheet.Items.Clear();
            spare.Push(sheet);
        }
        level.Clear();
    }

    /// <summary>Equals keep their order: the place in the list is the lower half of what is sorted.</summary>
    private void AddByDepth(List<DrawItem> unordered)
    {
        order.Clear();
        bool isOrdered = true;
        for (int i = 0; i < unordered.Count; i++)
        {
            order.Add((long)unordered[i].Widget.Depth << 32 | (uint)i);
            isOrdered &= i == 0 || order[i - 1] < order[i];
        }
        if (isOrdered)
        {
            items.AddRange(unordered);
            return;
        }
        order.Sort();
        var from = CollectionsMarshal.AsSpan(unordered);
        foreach (long place in order) items.Add(from[(int)place]);
    }

    /// <summary>The few sheets of a level; equals keep their order.</summary>
    private static void Sort(List<Sheet> level)
    {
        for (int i = 1; i < level.Count; i++)
        {
            var sheet = level[i];
            int at = i;
            for (; at > 0 && level[at - 1].LiesAbove(sheet); at--) level[at] = level[at - 1];
            level[at] = sheet;
        }
    }

    /// <summary>A panel in this picture, with the panels inside it, which lie above its own widgets.</summary>
    private sealed class Sheet
    {
        public int Layer, Depth, OpenedAs;
        public Box? Clip;

        public List<DrawItem> Items { get; } = [];
        public List<Sheet> Inner { get; } = [];

        public bool LiesAbove(Sheet other) => (Layer, Depth, OpenedAs).CompareTo((other.Layer, other.Depth, other.OpenedAs)) > 0;
    }
}
