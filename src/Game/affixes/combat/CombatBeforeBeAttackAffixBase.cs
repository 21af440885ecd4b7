namespace Gorvath;

/// <summary>Runs before a blow reaches the owner.</summary>
public abstract class CombatBeforeBeAttackAffixBase : CombatAffixBase
{
    protected CombatBeforeBeAttackAffixBase() => usageType = AffixUsageType.eCombatBeforeBeAttack;

    protected override List<AffixSkillBase> HookList => owner.combatBeforeBeAtkAffixList;
}
