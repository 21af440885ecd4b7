namespace Gorvath;

/// <summary>A conquest of a gift.</summary>
public sealed class RedeemConquer
{
    public int clientId;
    public int count;
}
