namespace Gorvath;

/// <summary>The statue of a god.</summary>
public sealed class GodGrid : GridBase
{
    public GodAttribute? god;
}
