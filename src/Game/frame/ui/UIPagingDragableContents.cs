/*
 * Springs a given scroll view to a position, and flips a touch flag when a press event is
 * accepted.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>One page of several that a scroll view turns.</summary>
public sealed class UIPagingDragableContents : Component, IPointerTarget
{
    public ScrollView? draggablePanel;
    public SceneObject? preItem, nextItem;
    public bool touchEnable = true;

    public bool isTouching { get; private set; }

    public void ScrollTo(Vector2 position)
    {
        Log.Info("scroll begin");
        // The sign is turned: a position of (100, 0) springs the view to (-100, 0).
        draggablePanel?.SpringTo(-position);
    }

    public void OnPointerPress(bool isDown)
    {
        if (draggablePanel is null || !touchEnable) return;
        Log.Info("on press");
        isTouching = !isTouching;
    }
}
