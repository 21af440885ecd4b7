using Gorvath.Engine;

namespace Gorvath;

/// <summary>A prop that the hero uses on himself.</summary>
public abstract class HeroPropSkill : PropSkillBase
{
    protected HeroPropSkill() => isTargetSelf = true;

    protected int Amount => (int)attr!.effectVal;

    /// <summary>What would change nothing is kept for later.</summary>
    public override bool CheckIsTrigger(ref string tips)
    {
        if (!base.CheckIsTrigger(ref tips)) return false;
        if (owner.OrNone() is not Hero hero || IsOfUse(hero)) return true;
        tips = Localization.Get("at_no_use_now");
        return false;
    }

    public override bool DoWork()
    {
        if (target.OrNone() is not Hero { state: not ActorState.eDied } hero) return false;
        Work(hero);
        return true;
    }

    protected virtual bool IsOfUse(Hero hero) => true;

    protected abstract void Work(Hero hero);
}
