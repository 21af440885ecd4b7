using Gorvath.Engine;

namespace Gorvath;

/// <summary>Who strikes the owner is struck by his own blow.</summary>
public sealed class BounceSkill : CombatBeAttackAffixBase
{
    public override bool AutoWork()
    {
        if (!base.AutoWork()) return false;
        target.BePhysicalAttacked(owner, target.GetFinalDmg(EquipSlot.eUnknow), EquipSlot.eMainHand, isBeatBack: false, needSound: true);
        Log.Info("Bounce trigger!");
        return true;
    }
}
