/*
 * Has no code of its own: StatusAffixBase works with BleedingSkill and eBleedingImmune.
 */
namespace Gorvath;

public sealed class BleedMAffix() : StatusAffixBase<BleedingSkill>(ActorBuffState.eBleedingImmune);
