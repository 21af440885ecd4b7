/*
 * Restores Amount of magic to the owner on each run, except while suspended.
 */
namespace Gorvath;

/// <summary>Restores mana each round.</summary>
public sealed class MpRestoreAffix : RoundAffixBase
{
    public MpRestoreAffix() => isTargetSelf = true;

    public override bool AutoWork()
    {
        if (!isSuspend) owner.RestoreMagic(Amount);
        return true;
    }
}
