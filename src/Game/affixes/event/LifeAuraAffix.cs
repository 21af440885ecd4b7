namespace Gorvath;

/// <summary>All monsters in view have more life.</summary>
public sealed class LifeAuraAffix : AuraAffixBase<LifeAuraAffix>
{
    protected override ActorBuffState Buff => ActorBuffState.eHpUp;

    protected override void SetEffect(Monster monster, float rate) => Enhance(monster, new() { hpRate = rate });
}
