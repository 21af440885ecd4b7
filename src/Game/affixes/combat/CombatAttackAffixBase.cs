namespace Gorvath;

/// <summary>Runs 0.2 seconds after the owner's blow, which is resolved by then.</summary>
public abstract class CombatAttackAffixBase : CombatAffixBase
{
    protected CombatAttackAffixBase() => usageType = AffixUsageType.eCombatAttack;

    protected override List<AffixSkillBase> HookList => owner.combatAtkAffixList;
}
