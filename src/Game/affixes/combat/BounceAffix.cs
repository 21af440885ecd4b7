namespace Gorvath;

/// <summary>Armor with thorns: half of what the blow met strikes back.</summary>
public sealed class BounceAffix : CombatBeAttackAffixBase
{
    private const float Share = 0.5f;

    public override bool AutoWork()
    {
        if (!base.AutoWork()) return false;
        if (owner.preArmor > 0) target.BePhysicalAttacked(owner, Rates.ShareUp(owner.preArmor, Share), EquipSlot.eMainHand, isBeatBack: false, needSound: true);
        return true;
    }
}
