/*
 * Behaves as BottleAffixBase does; GodDebuffAffixFactory returns it for eDebuffOfRevenge.
 */
namespace Gorvath;

public sealed class RevengeDebuffAffix : BottleAffixBase;
