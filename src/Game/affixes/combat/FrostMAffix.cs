/*
 * Rolls to put a HeroFrostSkill status on the target; only eAllImmune blocks it.
 */
namespace Gorvath;

public sealed class FrostMAffix : StatusAffixBase<HeroFrostSkill>;
