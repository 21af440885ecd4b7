using Gorvath.Engine;

namespace Gorvath;

/// <summary>A monster that dies as soon as no cover is left beside it.</summary>
public sealed class DeathByGridAffix : EventAffixBase
{
    public DeathByGridAffix() => isTargetSelf = true;

    public override void SetTarget(Actor actor)
    {
        base.SetTarget(actor);
        AutoWork();
    }

    public override bool AutoWork()
    {
        if (!base.AutoWork()) return false;
        if (isSuspend || GridWork.Get4GridList(owner.matrixPos).Count > 0) return true;
        Log.Info("DeathByGridAffix trigger!");
        owner.LoseAllHp();
        if (owner is MonsterBase monster) monster.isHasSoul = false;
        return true;
    }
}
