namespace Gorvath;

/// <summary>Equipment of a gift. It is read and not given: nothing says yet what it becomes.</summary>
public sealed class RedeemEquip
{
    public int clientId;
    public int count;
}
