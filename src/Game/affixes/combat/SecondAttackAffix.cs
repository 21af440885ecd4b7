/*
 * On a successful roll, strikes the target again for the affectVal share of the owner's main-hand
 * damage, but for no less than 1.
 */
namespace Gorvath;

/// <summary>With some luck a second, weaker blow follows.</summary>
public sealed class SecondAttackAffix : CombatAttackAffixBase
{
    public override bool AutoWork()
    {
        if (!base.AutoWork()) return false;
        if (!Roll()) return true;
        owner.SetAttackMode(EquipSlot.eMainHand);
        Strike(owner, target, Math.Max(Rates.ShareUp(owner.GetFinalDmg(EquipSlot.eMainHand), affectVal), 1));
        return true;
    }
}
