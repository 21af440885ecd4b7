/*
 * Gives the hero the hit state and the critical state together.
 */
namespace Gorvath;

/// <summary>The next blow hits, and hits hard.</summary>
public sealed class CriticalCallSkill : HeroPropSkill
{
    /// <summary>
    /// Only eCriticalCall counts here, so a hero who just has eHitCall can still gain.
    /// </summary>
    protected override bool IsOfUse(Hero hero) => !hero.IsHasBuffState(ActorBuffState.eCriticalCall);

    protected override void Work(Hero hero)
    {
        hero.AddBuffState(ActorBuffState.eHitCall);
        hero.AddBuffState(ActorBuffState.eCriticalCall);
        BuffManagerBase.GetInstance().setBuff(ActorBuffState.eCriticalCall, 1);
    }
}
