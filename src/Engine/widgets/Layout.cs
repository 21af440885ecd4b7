namespace Gorvath.Engine;

/// <summary>Measures what stands below an object.</summary>
public static class Layout
{
    /// <summary>The box around all shown widgets of a tree, in the units of <paramref name="relativeTo"/>; null when there is none.</summary>
    public static Box? Bounds(SceneObject tree, SceneObject relativeTo, bool withHidden = false)
    {
        if (!System.Numerics.Matrix3x2.Invert(relativeTo.Transform, out var inverse)) return null;
        Box? all = null;
        foreach (var widget in tree.All<Widget>())
        {
            if (widget is HitBox || !withHidden && !widget.IsOn) continue;
            var one = widget.Bounds.Through(widget.Owner.Transform * inverse);
            all = all?.Union(one) ?? one;
        }
        return all;
    }
}
