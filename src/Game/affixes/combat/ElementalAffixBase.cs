namespace Gorvath;

/// <summary>Each blow also burns, freezes or shocks.</summary>
public abstract class ElementalAffixBase(MagicType element) : CombatAttackAffixBase
{
    public override bool AutoWork() =>
        base.AutoWork() && target.BeMagicalAttacked(owner, Rates.Up(affectVal), element, EquipSlot.eMainHand, isBeatBack: false, needSound: true);
}
