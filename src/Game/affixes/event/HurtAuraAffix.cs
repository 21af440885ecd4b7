namespace Gorvath;

/// <summary>All monsters in view hit harder, and don't show it.</summary>
public sealed class HurtAuraAffix : AuraAffixBase<HurtAuraAffix>
{
    protected override bool IsCovered(Monster monster) => !monster.IsHasBehaviorState(ActorBehaviorState.eAtkCanNotBeUp);

    protected override void SetEffect(Monster monster, float rate) => Enhance(monster, new() { atkRate = rate });
}
