namespace Gorvath;

/// <summary>Each cell heals a share.</summary>
public sealed class GridRoundHRateAffix : GridTurnOverAffixBase
{
    public override bool AutoWork()
    {
        if (!isSuspend) target.RestoreHp(affectVal);
        return true;
    }
}
