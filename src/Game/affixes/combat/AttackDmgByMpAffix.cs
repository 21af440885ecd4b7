namespace Gorvath;

/// <summary>The owner's mana adds to each blow, and is not spent.</summary>
public sealed class AttackDmgByMpAffix : CombatAttackAffixBase
{
    public override bool AutoWork()
    {
        if (!base.AutoWork()) return false;
        if (owner.Mp > 0) target.BePhysicalAttacked(owner, owner.Mp, EquipSlot.eMainHand, isBeatBack: false, needSound: true);
        return true;
    }
}
