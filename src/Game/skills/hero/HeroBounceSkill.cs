/*
 * Keeps the target from being hurt and ties a BounceSkill to it, until EndWork undoes both.
 */
namespace Gorvath;

/// <summary>Nothing hurts him, and who strikes him strikes himself.</summary>
public sealed class HeroBounceSkill : HeroSelfSkill
{
    private BounceSkill? rootSkill;

    public HeroBounceSkill() => worksAtOnce = true;

    public override void EndWork()
    {
        rootSkill?.RemoveTarget();
        rootSkill = null;
        target.RemoveBehaviorState(ActorBehaviorState.eCanNotBeHurted);
        ShowIcon(ActorBuffState.eReflect, 0);
    }

    protected override void Apply()
    {
        // Detaches an earlier BounceSkill before the field is overwritten; otherwise EndWork could
        // no longer reach it.
        rootSkill?.RemoveTarget();
        rootSkill = new BounceSkill { attr = new AffixBaseAttribute() };
        rootSkill.SetOwner(target);
        target.AddBehavoirState(ActorBehaviorState.eCanNotBeHurted);
        ShowIcon(ActorBuffState.eReflect, 1);
    }
}
