namespace Gorvath;

public sealed partial class CarryOverAttribute
{
    /// <summary>Gives the next level. The caller has asked for its price, and whether there is one.</summary>
    public void Unlock()
    {
        var next = groupList![curLevel];
        next.Change2Unlock(true);
        CarryOverFactory.UpdateCarryOver(type, next.effectVal);
        curLevel++;
    }
}
