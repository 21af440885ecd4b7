namespace Gorvath;

/// <summary>An elite that lets the monsters in sight heal by their blows.</summary>
public sealed class SuckBloodExAffix() : SpreadAffixBase(MonsterAffixType.eSuckBlood);
