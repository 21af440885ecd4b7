namespace Gorvath;

/// <summary>Who misses the owner may be struck for it.</summary>
public sealed class BeatBackByDodgeAffix : CombatBeAttackAffixBase
{
    public override bool AutoWork()
    {
        if (!base.AutoWork()) return false;
        if (owner.isBeHited || owner.beAttackState != BeAttackStatusType.eDodge || !Roll()) return true; // what the armor takes leaves the last state
        owner.SetAttackMode(EquipSlot.eMainHand);
        Strike(owner, target, Math.Max(Rates.ShareUp(owner.GetFinalDmg(EquipSlot.eMainHand), affectVal), 1));
        return true;
    }
}
