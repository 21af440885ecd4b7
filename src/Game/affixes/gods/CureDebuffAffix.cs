/*
 * BottleAffixBase does the work; the sign of Amount decides the direction.
 */
namespace Gorvath;

public sealed class CureDebuffAffix : BottleAffixBase;
