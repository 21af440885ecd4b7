namespace Gorvath;

/// <summary>An elite that gives thorns to the monsters in sight.</summary>
public sealed class BounceExAffix() : SpreadAffixBase(MonsterAffixType.eThornArmor);
