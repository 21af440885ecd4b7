namespace Gorvath;

/// <summary>Stones of a gift.</summary>
public sealed class RedeemMorvane
{
    public SceneStarSubType subType;
    public int count;
}
