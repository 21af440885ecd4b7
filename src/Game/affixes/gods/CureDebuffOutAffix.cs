/*
 * Resizes the bottle by Amount through BottleAffixBase until it ends.
 */
namespace Gorvath;

public sealed class CureDebuffOutAffix : BottleAffixBase;
