/*
 * Makes the bearer's blow one of frost; the base pushes and pops the attack mode.
 */
namespace Gorvath;

public sealed class FrostEnchantingSkill() : EnchantingSkillBase(MagicType.eFrost);
