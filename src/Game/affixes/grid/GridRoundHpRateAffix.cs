namespace Gorvath;

/// <summary>Each opened cell heals a share, unless the carrier is stone.</summary>
public sealed class GridRoundHpRateAffix : GridRoundAffixBase
{
    public GridRoundHpRateAffix() => isTargetSelf = true;

    public override bool AutoWork()
    {
        if (!isSuspend && !target.IsHasDebuffState(ActorDebuffState.ePetrochemical)) target.RestoreHp(affectVal);
        return true;
    }
}
