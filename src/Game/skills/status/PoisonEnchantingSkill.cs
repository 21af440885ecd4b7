/*
 * Makes the bearer's blow one of poison; the base pushes and pops the attack mode.
 */
namespace Gorvath;

public sealed class PoisonEnchantingSkill() : EnchantingSkillBase(MagicType.ePoison);
