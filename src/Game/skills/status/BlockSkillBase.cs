namespace Gorvath;

/// <summary>Keeps blows of a kind off its bearer. Only rounds in which somebody tried are counted.</summary>
public abstract class BlockSkillBase : MultiTargetsSkillBase
{
    private readonly ActorBuffState state;

    protected BlockSkillBase(ActorBuffState state) => (this.state, isTargetSelf, isTargetActive, buffType) = (state, true, true, BuffType.eBuff);

    /// <summary>Somebody has tried such a blow in this round.</summary>
    protected abstract bool IsTried { get; }

    public override bool Init()
    {
        if (!base.Init()) return false;
        target.AddBuffState(state);
        if (!isUsed) DoWork();
        return true;
    }

    public override bool DoWork()
    {
        if (!base.DoWork()) return false;
        if (isUsed && !IsTried)
        {
            currentRound++;
            ShowCount();
        }
        return isUsed = true;
    }

    public override void EndWork() => target.RemoveBuffState(state);
}
