using Gorvath.Engine;

namespace Gorvath;

/// <summary>A scene with a board.</summary>
public interface ILevelScene
{
    /// <summary>Null for a name that it does not have.</summary>
    SceneObject? GetLayer(string name);

    /// <summary>Puts it into the middle of its place; its size is known by now.</summary>
    void PlaceBoard();
}
