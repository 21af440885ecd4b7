namespace Gorvath;

/// <summary>One of the rewards to choose from when a floor is cleared.</summary>
public sealed class BonusAttribute
{
    public int val;
    public BonusType type;
}
