/*
 * Rolls for a PoisonSkill status, which eAllImmune or either state listed here blocks.
 */
namespace Gorvath;

public sealed class PoisonMAffix() : StatusAffixBase<PoisonSkill>(ActorBuffState.ePoisonImmune, ActorBuffState.eDebuffAntiByProp)
{
    /// <summary>
    /// Null when the owner is not a Hero.
    /// </summary>
    protected override Actor? Caster => owner as Hero;
}
