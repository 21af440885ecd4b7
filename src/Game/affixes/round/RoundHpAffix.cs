/*
 * Heals the target by affectVal passed through Rates.Up, except while suspended.
 */
namespace Gorvath;

/// <summary>Heals each round.</summary>
public sealed class RoundHpAffix : RoundAffixBase
{
    public RoundHpAffix() => isTargetSelf = true;

    public override bool AutoWork()
    {
        if (!isSuspend) target.RestoreHp(Rates.Up(affectVal));
        return true;
    }
}
