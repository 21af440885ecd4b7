namespace Gorvath;

/// <summary>Thorns for all.</summary>
public sealed class BounceExAffix() : SpreadAffixBase(MonsterAffixType.eThornArmor);
