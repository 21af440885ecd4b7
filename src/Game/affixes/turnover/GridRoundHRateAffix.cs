namespace Gorvath;

/// <summary>Each opened cell heals a share of all life.</summary>
public sealed class GridRoundHRateAffix : GridTurnOverAffixBase
{
    public override bool AutoWork()
    {
        if (!isSuspend) target.RestoreHp(affectVal);
        return true;
    }
}
