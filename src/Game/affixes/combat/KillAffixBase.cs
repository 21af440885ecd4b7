namespace Gorvath;

/// <summary>A reward for each kill. Who is about to get up again has not been killed.</summary>
public abstract class KillAffixBase : CombatAttackAffixBase
{
    /// <summary>Only for monsters that leave a soul.</summary>
    protected virtual bool NeedsSoul => false;

    public override bool AutoWork()
    {
        if (target is null) return false;
        if (target is { state: ActorState.eDied, Rebirth: null } && (!NeedsSoul || target is MonsterBase { isHasSoul: true })) Reward();
        return true;
    }

    protected abstract void Reward();
}
