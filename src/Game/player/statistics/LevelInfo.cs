namespace Gorvath;

/// <summary>A finished floor.</summary>
public sealed class LevelInfo
{
    public int levelIndex;
    public int heroLevel = 1;
}
