/*
 * Behaves as BottleAffixBase does; GodOutDebuffAffixFactory returns it for eDebuffOfRevenge.
 */
namespace Gorvath;

public sealed class RevengeDebuffOutAffix : BottleAffixBase;
