namespace Gorvath;

/// <summary>Everybody gets up once more.</summary>
public sealed class RebirthExAffix() : SpreadAffixBase(MonsterAffixType.eRebirth);
