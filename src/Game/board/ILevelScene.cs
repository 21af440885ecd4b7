using Gorvath.Engine;

namespace Gorvath;

/// <summary>A scene with a board.</summary>
public interface ILevelScene
{
    SceneObject GetLayer(BoardLayer layer);

    /// <summary>Puts it into the middle of its place; its size is known by now.</summary>
    void PlaceBoard();
}
