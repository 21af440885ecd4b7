namespace Gorvath;

/// <summary>A state for as long as the affix is held.</summary>
public abstract class StateAffix(ActorBuffState state) : AttributeAffixBase
{
    public override void SetTarget(Actor actor)
    {
        actor.AddBuffState(state);
        base.SetTarget(actor);
    }

    public override void UnInit()
    {
        base.UnInit();
        owner.RemoveBuffState(state);
    }
}
