namespace Gorvath.Engine;

/// <summary>Something onto which others are dropped.</summary>
public interface IDropTarget
{
    void OnDrop(SceneObject dragged);
}
