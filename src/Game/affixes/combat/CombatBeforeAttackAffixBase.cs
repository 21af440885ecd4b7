/*
 * Tags its subclasses with the before-attack usage type and keeps them in the owner's matching
 * hook list.
 */
namespace Gorvath;

/// <summary>Runs before the owner's blow.</summary>
public abstract class CombatBeforeAttackAffixBase : CombatAffixBase
{
    protected CombatBeforeAttackAffixBase() => usageType = AffixUsageType.eCombatBeforeAttack;

    protected override List<AffixSkillBase> HookList => owner.combatBeforeAtkAffixList;
}
