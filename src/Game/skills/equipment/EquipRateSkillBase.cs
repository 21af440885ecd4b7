namespace Gorvath;

/// <summary>Changes the target's rates for as long as it runs; a recast only makes it last longer.</summary>
public abstract class EquipRateSkillBase : MultiTargetsSkillBase
{
    private readonly RateLoan loan = new();

    protected EquipRateSkillBase() => isTargetSelf = isTargetActive = true;

    protected abstract BaseExtAttribute Change { get; }

    public override bool DoWork()
    {
        if (!base.DoWork()) return false;
        loan.Give(target, Change);
        return isUsed = true;
    }

    public override void EndWork() => loan.TakeBack();
}
