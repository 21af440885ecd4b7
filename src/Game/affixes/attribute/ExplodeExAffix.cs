namespace Gorvath;

/// <summary>An elite that makes a ticking bomb of each monster in sight.</summary>
public sealed class ExplodeExAffix() : SpreadAffixBase(MonsterAffixType.eExplode);
