/*
 * Makes the bearer's blow one of fire; the base pushes and pops the attack mode.
 */
namespace Gorvath;

public sealed class FireEnchantingSkill() : EnchantingSkillBase(MagicType.eFire);
