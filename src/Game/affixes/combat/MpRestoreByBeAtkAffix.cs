/*
 * Gives the struck owner Amount of mana if the roll succeeds and the actor that attacked him still
 * exists.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>To be struck may give mana.</summary>
public sealed class MpRestoreByBeAtkAffix : CombatBeAttackAffixBase
{
    public MpRestoreByBeAtkAffix() => isTargetSelf = true;

    public override bool AutoWork()
    {
        if (!base.AutoWork()) return false;
        if (Roll() && owner.attackActor.Exists()) owner.RestoreMagic(Amount);
        return true;
    }
}
