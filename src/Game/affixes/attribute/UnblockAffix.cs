namespace Gorvath;

/// <summary>A monster that holds no cover shut, and never will.</summary>
public sealed class UnblockAffix : AttributeAffixBase
{
    public override void SetTarget(Actor actor)
    {
        base.SetTarget(actor);
        actor.AddBehavoirState(ActorBehaviorState.eUnblock);
    }
}
