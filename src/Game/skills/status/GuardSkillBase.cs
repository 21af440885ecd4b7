/*
 * Puts a guarding buff state on the target as soon as the skill starts and shows it through the
 * buff manager; EndWork undoes both. Subclasses choose the state through the constructor.
 */
namespace Gorvath;

/// <summary>A state that guards the hero, with its icon.</summary>
public abstract class GuardSkillBase : SkillBase
{
    private readonly ActorBuffState state;

    protected GuardSkillBase(ActorBuffState state) => (this.state, isTargetSelf, isTargetActive, buffType) = (state, true, true, BuffType.eBuff);

    public override bool Init()
    {
        if (!base.Init()) return false;
        target.AddBuffState(state);
        BuffManagerBase.GetInstance().setBuff(state, 1);
        // The guard works from here on, so the skill counts as used without waiting for a round.
        return isUsed = true;
    }

    public override void EndWork()
    {
        target.RemoveBuffState(state);
        BuffManagerBase.GetInstance().setBuff(state, 0);
    }
}
