using Gorvath.Engine;

namespace Gorvath;

/// <summary>A scene with a board.</summary>
public interface ILevelScene
{
    /// <summary>Null for a name that it does not have.</summary>
    SceneObject? GetLayer(string name);
}
