namespace Gorvath;

/// <summary>A blow may leave a state on who was struck, unless that is immune.</summary>
public abstract class StatusAffixBase<T>(params ActorBuffState[] immunities) : CombatAttackAffixBase where T : SkillBase, new()
{
    private T? root;

    /// <summary>Whose damage and mana the state takes.</summary>
    protected virtual Actor? Caster => owner;

    public override bool AutoWork()
    {
        if (!base.AutoWork()) return false;
        if (!Roll() || target.IsHasBuffState(ActorBuffState.eAllImmune) || immunities.Any(target.IsHasBuffState)) return true;
        root ??= SkillBase.MakeStatus<T>(Caster, attr!.round, affectVal);
        root.SetTarget(target);
        return true;
    }
}
