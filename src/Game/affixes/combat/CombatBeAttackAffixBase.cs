namespace Gorvath;

/// <summary>Runs after the owner was struck.</summary>
public abstract class CombatBeAttackAffixBase : CombatAffixBase
{
    protected CombatBeAttackAffixBase() => usageType = AffixUsageType.eCombatBeAttack;

    protected override List<AffixSkillBase> HookList => owner.combatBeAtkAffixList;
}
