/*
 * Runs a debuff that wounds round by round: Init sets the state, DoWork calls the subclass's Hit,
 * and EndWork clears the state.
 */
namespace Gorvath;

/// <summary>A state that hurts its bearer each round, from the second one on.</summary>
public abstract class WoundSkillBase : MultiTargetsSkillBase
{
    private readonly ActorDebuffState state;

    protected WoundSkillBase(ActorDebuffState state) => (this.state, isTargetActive, buffType) = (state, true, BuffType.eDebuff);

    /// <summary>
    /// The cast cuts off the fraction, so 2.9 hurts for 2 and anything below 1 for 0.
    /// </summary>
    protected int Damage => (int)attr.val;

    public override bool Init()
    {
        if (!base.Init()) return false;
        target.AddDebuffState(state, true);
        return true;
    }

    public override bool DoWork()
    {
        if (!base.DoWork()) return false;
        // The first call only marks the skill as used, so three calls give two hits; with
        // isOverlap set, the first one hits as well.
        if (isUsed || isOverlap) Hit();
        isUsed = true;
        return true;
    }

    public override void EndWork()
    {
        // Several wounds can share one state, so only the last of them may remove it. The
        // comparison of states keeps a bleeding wound from counting as a poisoned one.
        if (IsLast<WoundSkillBase>(other => other.state == state)) target.RemoveDebuffState(state);
    }

    protected abstract void Hit();
}
