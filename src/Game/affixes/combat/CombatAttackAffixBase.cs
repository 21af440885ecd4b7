namespace Gorvath;

/// <summary>Runs 0.2 seconds after the owner's blow, which is resolved by then.</summary>
public abstract class CombatAttackAffixBase : CombatAffixBase
{
    protected CombatAttackAffixBase() => usageType = AffixUsageType.eCombatAttack;

    protected override List<AffixSkillBase> HookList => owner.combatAtkAffixList;

    /// <summary>It works instead of a blow. The others come only with one.</summary>
    protected virtual bool IsBlow => false;

    public override bool AutoWork() => base.AutoWork() && (IsBlow || !owner.IsHasBehaviorState(ActorBehaviorState.eCanNotHurt));
}
