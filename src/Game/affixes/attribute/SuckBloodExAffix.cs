namespace Gorvath;

/// <summary>Everybody drinks.</summary>
public sealed class SuckBloodExAffix() : SpreadAffixBase(MonsterAffixType.eSuckBlood);
