/*
 * Adds a strike of main-hand damage, at least 1, ahead of the owner's own blow, unless he is in
 * eCanNotHurt.
 */
namespace Gorvath;

/// <summary>A monster that strikes twice.</summary>
public sealed class SpecialAttackAffix : CombatBeforeAttackAffixBase
{
    public override bool AutoWork()
    {
        if (!base.AutoWork() || owner.IsHasBehaviorState(ActorBehaviorState.eCanNotHurt)) return false;
        Strike(owner, target, Math.Max(owner.GetFinalDmg(EquipSlot.eMainHand), 1), EquipSlot.eUnknow);
        return true;
    }
}
