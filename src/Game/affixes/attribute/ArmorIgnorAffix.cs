namespace Gorvath;

/// <summary>Its blows bypass armor, for good.</summary>
public sealed class ArmorIgnorAffix : AttributeAffixBase
{
    public override void SetTarget(Actor actor)
    {
        base.SetTarget(actor);
        actor.AddBuffState(ActorBuffState.eArmorIgnorByWeapon);
    }
}
