namespace Gorvath;

/// <summary>Its blows bypass armor.</summary>
public sealed class ArmorIgnorAffix : AttributeAffixBase
{
    public override void SetTarget(Actor actor)
    {
        base.SetTarget(actor);
        actor.AddBuffState(ActorBuffState.eArmorIgnorByWeapon);
    }

    public override void UnInit()
    {
        base.UnInit();
        owner.RemoveBuffState(ActorBuffState.eArmorIgnorByWeapon);
    }
}
