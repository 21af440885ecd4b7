namespace Gorvath;

/// <summary>Acts on the other side of a blow, as long as that lives.</summary>
public abstract class CombatAffixBase : AffixSkillBase
{
    protected abstract List<AffixSkillBase> HookList { get; }

    public override void SetOwner(Actor actor)
    {
        base.SetOwner(actor);
        int rewards = HookList.FindIndex(static one => one is KillAffixBase); // they come last: what else a blow does may kill, too
        HookList.Insert(this is KillAffixBase || rewards < 0 ? HookList.Count : rewards, this);
    }

    public override void UnInit() => HookList.Remove(this);

    /// <summary>A rule class calls it first and does nothing when it is false.</summary>
    public override bool AutoWork() => target is { state: not ActorState.eDied };

    /// <summary>A blow besides the one that was struck, of the kind that the striker deals.</summary>
    protected static void Strike(Actor striker, Actor struck, int damage, EquipSlot hand = EquipSlot.eMainHand)
    {
        if (striker.attackMode == AttackMode.eMagicAttack)
            struck.BeMagicalAttacked(striker, damage, striker.magicType, hand, isBeatBack: false, needSound: true);
        else
            struck.BePhysicalAttacked(striker, damage, hand, isBeatBack: false, needSound: true);
    }
}
