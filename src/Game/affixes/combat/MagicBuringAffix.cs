/*
 * Drains mana equal to the monster's own damage value, while the owner is kept in eCanNotHurt from
 * SetOwner until UnInit.
 */
namespace Gorvath;

/// <summary>A monster whose blows take mana instead of life.</summary>
public sealed class MagicBuringAffix : ManaThiefAffixBase
{
    protected override int Loot => owner is MonsterBase monster ? monster.GetDamgeVal() : 0;

    /// <summary>
    /// Otherwise the eCanNotHurt state set in SetOwner would make the base AutoWork return false.
    /// </summary>
    protected override bool IsBlow => true;

    public override void SetOwner(Actor actor)
    {
        base.SetOwner(actor);
        actor.AddBehavoirState(ActorBehaviorState.eCanNotHurt);
    }

    public override void UnInit()
    {
        base.UnInit();
        owner.RemoveBehaviorState(ActorBehaviorState.eCanNotHurt);
    }
}
