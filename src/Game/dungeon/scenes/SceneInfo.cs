using Gorvath.Engine;

namespace Gorvath;

/// <summary>A board of the floor: the floor itself, or one of its side levels.</summary>
public sealed class SceneInfo
{
    public readonly SceneStack stack = new();

    /// <summary>The root of everything that stands on it.</summary>
    public SceneObject? scene;
    public SceneType type;

    static SceneInfo() => GameData.onClearByLevel += GameData.sceneInfoMap.Clear;
}
