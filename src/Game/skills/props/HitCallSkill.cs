/*
 * Gives the hero eHitCall and sets its buff to 1; it is of no use while he has that state.
 */
namespace Gorvath;

/// <summary>The next blow hits.</summary>
public sealed class HitCallSkill : HeroPropSkill
{
    protected override bool IsOfUse(Hero hero) => !hero.IsHasBuffState(ActorBuffState.eHitCall);

    protected override void Work(Hero hero)
    {
        hero.AddBuffState(ActorBuffState.eHitCall);
        BuffManagerBase.GetInstance().setBuff(ActorBuffState.eHitCall, 1);
    }
}
