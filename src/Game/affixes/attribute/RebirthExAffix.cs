namespace Gorvath;

/// <summary>An elite that lets each monster in sight get up once more when it dies.</summary>
public sealed class RebirthExAffix() : SpreadAffixBase(MonsterAffixType.eRebirth);
