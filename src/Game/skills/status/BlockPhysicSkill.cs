namespace Gorvath;

/// <summary>No blow gets through that is not magic. Only rounds in which somebody tried are counted.</summary>
public sealed class BlockPhysicSkill : MultiTargetsSkillBase
{
    public BlockPhysicSkill() => (isTargetSelf, isTargetActive, buffType) = (true, true, BuffType.eBuff);

    public override bool Init()
    {
        if (!base.Init()) return false;
        target.AddBuffState(ActorBuffState.ePhysicalImmune);
        BuffManagerBase.GetInstance().setBuff(ActorBuffState.ePhysicalImmune, 1);
        if (!isUsed) DoWork();
        return true;
    }

    public override bool DoWork()
    {
        if (!base.DoWork()) return false;
        if (isUsed && target.attackActor is not { attackMode: not AttackMode.eMagicAttack })
        {
            currentRound++;
            ShowCount();
        }
        isUsed = true;
        return true;
    }

    public override void EndWork()
    {
        target.RemoveBuffState(ActorBuffState.ePhysicalImmune);
        BuffManagerBase.GetInstance().setBuff(ActorBuffState.ePhysicalImmune, 0);
    }
}
