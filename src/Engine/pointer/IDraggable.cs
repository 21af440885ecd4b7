using System.Numerics;

namespace Gorvath.Engine;

/// <summary>Something that can be dragged. What lies inside it and takes no drags itself is dragged with it.</summary>
public interface IDraggable
{
    /// <summary>False leaves the drag to the next one above, a scroll view for instance.</summary>
    bool OnDragStart(int button) => true;

    /// <summary>By how much the pointer moved, in canvas units.</summary>
    void OnDrag(Vector2 by) { }

    /// <summary>Runs always, after the drop if there was one.</summary>
    void OnDragEnd() { }
}
