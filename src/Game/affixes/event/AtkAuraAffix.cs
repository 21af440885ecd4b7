/*
 * Supplies the shared aura base with an attack-rate bonus and the icon for it.
 */
namespace Gorvath;

/// <summary>All monsters in view hit harder.</summary>
public sealed class AtkAuraAffix : AuraAffixBase<AtkAuraAffix>
{
    protected override ActorBuffState Buff => ActorBuffState.eAtkUp;

    /// <summary>
    /// Asked again on each pass, so a monster can join once the state is gone.
    /// </summary>
    protected override bool IsCovered(Monster monster) => !monster.IsHasBehaviorState(ActorBehaviorState.eAtkCanNotBeUp);

    protected override void SetEffect(Monster monster, float rate) => Enhance(monster, new() { atkRate = rate });
}
