namespace Gorvath;

/// <summary>Each blow brings a smaller one.</summary>
public sealed class AttackDmgAffix : CombatAttackAffixBase
{
    public override bool AutoWork() =>
        base.AutoWork() && target.BePhysicalAttacked(owner, Rates.Up(affectVal), EquipSlot.eMainHand, isBeatBack: false, needSound: true);
}
