/*
 * Rolls to put a HeroStunSkill status on the target; only eAllImmune blocks it.
 */
namespace Gorvath;

public sealed class StunMAffix : StatusAffixBase<HeroStunSkill>;
