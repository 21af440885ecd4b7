using Gorvath.Engine;

namespace Gorvath;

/// <summary>Changes somebody's rates for as long as it runs; a recast only makes it last longer.</summary>
public abstract class MRateSkillBase : SkillBase
{
    private readonly RateLoan loan = new();

    protected MRateSkillBase() => isTargetActive = true;

    protected abstract BaseExtAttribute Change { get; }

    protected virtual Actor? Bearer => target;

    /// <summary>Shown beside the hero's portrait.</summary>
    protected virtual ActorDebuffState Icon => ActorDebuffState.eUnknow;

    public override bool DoWork()
    {
        if (!base.DoWork()) return false;
        if (!loan.IsGiven && Bearer is { } bearer)
        {
            loan.Give(bearer, Change);
            Log.Info($"{GetType().Name} trigger!");
            Show(1);
        }
        return isUsed = true;
    }

    public override void EndWork()
    {
        if (!loan.IsGiven) return;
        loan.TakeBack();
        Show(0);
    }

    private void Show(int count)
    {
        if (Icon != ActorDebuffState.eUnknow) BuffManagerBase.GetInstance().setDeBuff(Icon, count);
    }
}
