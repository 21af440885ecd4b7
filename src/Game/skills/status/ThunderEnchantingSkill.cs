/*
 * Makes the bearer's blow one of thunder; the base pushes and pops the attack mode.
 */
namespace Gorvath;

public sealed class ThunderEnchantingSkill() : EnchantingSkillBase(MagicType.eThunder);
