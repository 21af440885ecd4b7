namespace Gorvath;

/// <summary>A blow on who can't be hurt goes on to others, as if the striker had aimed at them.</summary>
public abstract class ShareDamageAffixBase : CombatBeAttackAffixBase
{
    public override bool AutoWork()
    {
        if (!base.AutoWork()) return false;
        if (!owner.IsHasBehaviorState(ActorBehaviorState.eCanNotBeHurted) || !owner.isBeHited) return true;
        PassOn(owner.realTakeDmg > 0 ? owner.realTakeDmg : target.GetFinalDmg(EquipSlot.eMainHand) + HelpHand());
        return true;
    }

    /// <summary>What the striker's other hand adds.</summary>
    protected abstract int HelpHand();

    protected abstract void PassOn(int damage);

    /// <summary>Not another monster that shares: it would only pass the blow on.</summary>
    protected bool CanTake(Monster monster) => monster != owner && !monster.isShareHp && monster.state != ActorState.eDied;
}
