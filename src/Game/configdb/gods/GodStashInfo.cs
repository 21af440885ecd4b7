namespace Gorvath;

/// <summary>How a saved hero stands with a god.</summary>
public sealed class GodStashInfo
{
    public GodType type;

    /// <summary>The next step of the tattoo.</summary>
    public int curLvl;
    public bool isBetrayal;
}
