namespace Gorvath;

/// <summary>The next blow hits.</summary>
public sealed class HitCallSkill : HeroPropSkill
{
    protected override void Work(Hero hero)
    {
        hero.AddBuffState(ActorBuffState.eHitCall);
        BuffManagerBase.GetInstance().setBuff(ActorBuffState.eHitCall, 1);
    }
}
