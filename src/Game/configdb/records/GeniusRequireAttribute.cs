namespace Gorvath;

/// <summary>The stones that a level of talents asks for.</summary>
public sealed class GeniusRequireAttribute : Clonable
{
    public int id;
    public GeniusType type;
    public int level;
    public SceneStarType starType;
    public int reqVal;
}
