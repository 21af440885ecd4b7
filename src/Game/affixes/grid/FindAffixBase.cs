namespace Gorvath;

/// <summary>A monster that opens one more cover when it is found.</summary>
public abstract class FindAffixBase : GridRoundAffixBase
{
    public override void SetOwner(Actor actor)
    {
        base.SetOwner(actor);
        AutoWork();
    }

    public override bool AutoWork()
    {
        if (Revealed is null) return true;
        GridWork.GetUnblockGridList().Find(IsWanted)?.ForceTurnOver(true);
        UnInit();
        return true;
    }

    protected abstract bool IsWanted(MaskGrid cover);
}
