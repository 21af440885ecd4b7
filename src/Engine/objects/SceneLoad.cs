namespace Gorvath.Engine;

/// <summary>A scene on its way. A replaced request is never done.</summary>
public sealed class SceneLoad(string name)
{
    public string Name { get; } = name;
    public bool IsDone { get; internal set; }
}
