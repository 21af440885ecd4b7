/*
 * Gives AffixBaseAttribute a sealed type without adding members.
 */
namespace Gorvath;

public sealed class EquipAffixAttribute : AffixBaseAttribute;
