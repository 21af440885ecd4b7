/*
 * Init closes the help slot and UnInit opens it again, while each AutoWork that the base lets
 * through heals the owner by the share affectVal of realDmg.
 */
namespace Gorvath;

/// <summary>The hero heals by his blows, and can't use his help hand.</summary>
public sealed class EvilBuffAffix : CombatAttackAffixBase
{
    public EvilBuffAffix() => isTargetSelf = true;

    public override bool Init()
    {
        SetHand(false);
        return true;
    }

    public override void UnInit()
    {
        base.UnInit();
        SetHand(true);
    }

    public override bool AutoWork()
    {
        if (!base.AutoWork()) return false;
        int heal = Rates.ShareUp(owner.realDmg, affectVal);
        if (heal > 0) owner.RestoreHp(heal);
        return true;
    }

    private void SetHand(bool isUsable)
    {
        if (owner is not Hero hero) return;
        hero.isHelpSlotEnabled = isUsable;
        // Comes after the flag, so that the equipment is worked out with the new state of the
        // slot.
        hero.UpdateEquipedEquips();
    }
}
