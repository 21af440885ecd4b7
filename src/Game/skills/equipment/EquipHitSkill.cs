namespace Gorvath;

/// <summary>The next blow can't miss; each round gives another.</summary>
public sealed class EquipHitSkill : SkillBase
{
    public EquipHitSkill() => isTargetSelf = isTargetActive = true;

    public override bool DoWork()
    {
        if (!base.DoWork()) return false;
        owner?.AddBuffState(ActorBuffState.eHitCall);
        return isUsed = true;
    }
}
