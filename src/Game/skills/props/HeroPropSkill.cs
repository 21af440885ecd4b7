/*
 * Runs Work on the target only if it is a hero who is not dead; otherwise DoWork returns false.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A prop that the hero uses on himself.</summary>
public abstract class HeroPropSkill : PropSkillBase
{
    protected HeroPropSkill() => isTargetSelf = true;

    /// <summary>
    /// Needs attr to be set, and drops any fraction: 2.9 gives 2.
    /// </summary>
    protected int Amount => (int)attr!.effectVal;

    public override bool DoWork()
    {
        if (target.OrNone() is not Hero { state: not ActorState.eDied } hero) return false;
        Work(hero);
        return true;
    }

    protected abstract void Work(Hero hero);
}
