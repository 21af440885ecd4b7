namespace Gorvath;

/// <summary>Everybody ticks.</summary>
public sealed class ExplodeExAffix() : SpreadAffixBase(MonsterAffixType.eExplode);
