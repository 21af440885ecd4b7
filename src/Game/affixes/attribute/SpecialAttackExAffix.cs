namespace Gorvath;

/// <summary>Everybody strikes twice.</summary>
public sealed class SpecialAttackExAffix() : SpreadAffixBase(MonsterAffixType.eSpecialAttack);
