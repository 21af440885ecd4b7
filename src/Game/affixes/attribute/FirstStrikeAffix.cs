/*
 * Sets the actor's place in the order of action, not a stat; UnInit puts eUnknow back, whatever
 * stood there before.
 */
namespace Gorvath;

/// <summary>Strikes before the hero does.</summary>
public sealed class FirstStrikeAffix : AttributeAffixBase
{
    public override void SetTarget(Actor actor)
    {
        base.SetTarget(actor);
        actor.actionSeq = ActionSquence.eFirst;
    }

    public override void UnInit()
    {
        base.UnInit();
        owner.actionSeq = ActionSquence.eUnknow;
    }
}
