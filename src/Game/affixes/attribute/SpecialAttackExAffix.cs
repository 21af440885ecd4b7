namespace Gorvath;

/// <summary>An elite that lets the monsters in sight strike twice.</summary>
public sealed class SpecialAttackExAffix() : SpreadAffixBase(MonsterAffixType.eSpecialAttack);
