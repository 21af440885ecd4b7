/*
 * Passes affectVal through Rates.Up before healing, where GridRoundHpRateAffix hands it to
 * RestoreHp as it is.
 */
namespace Gorvath;

/// <summary>Each opened cell heals.</summary>
public sealed class GridRoundHpAffix : GridRoundAffixBase
{
    public GridRoundHpAffix() => isTargetSelf = true;

    public override bool AutoWork()
    {
        if (!isSuspend) target.RestoreHp(Rates.Up(affectVal));
        return true;
    }
}
