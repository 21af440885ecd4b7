/*
 * Makes the carrier unhurtable while a monster without isShareHp is available, and hands the same
 * attributes and owner to a companion affix. DoPass weighs this anew at each call, and End exposes
 * the carrier.
 */
namespace Gorvath;

/// <summary>Nobody can hurt the carrier while there are others to take its blows.</summary>
public abstract class ShareAffixBase(ShareDamageAffixBase companion) : CarriedAffixBase
{
    public override void SetOwner(Actor actor)
    {
        companion.SetAffixAttr(attr);
        companion.SetOwner(actor);
        // Set before the base call, because DoPass tells carriers from others by this flag.
        if (actor is MonsterBase monster) monster.isShareHp = true;
        base.SetOwner(actor);
    }

    public override void UnInit()
    {
        base.UnInit();
        if (owner is MonsterBase monster) monster.isShareHp = false;
    }

    protected override void Begin() => DoPass();

    protected override void End() => Expose();

    protected override void DoPass()
    {
        // Carriers don't count as others: two of them with nobody else are both exposed. An empty
        // list counts as alone, too.
        bool isAlone = GameData.GetAvailableMonsterList().TrueForAll(static monster => monster.isShareHp);
        if (isAlone || owner.IsHasDebuffState(ActorDebuffState.eForceBeHurted)) Expose();
        else owner.AddBehavoirState(ActorBehaviorState.eCanNotBeHurted);
    }

    private void Expose()
    {
        // Clearing the forced state makes it last for one pass; the next protects the carrier
        // again if others remain.
        owner.RemoveDebuffState(ActorDebuffState.eForceBeHurted);
        owner.RemoveBehaviorState(ActorBehaviorState.eCanNotBeHurted);
    }
}
