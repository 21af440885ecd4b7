using Gorvath.Engine;

namespace Gorvath;

/// <summary>Opens the exit without a key.</summary>
public sealed class MasterKeySkill : PropSkillBase
{
    public MasterKeySkill() => isTargetAll = true;

    public override bool CheckIsTrigger(ref string tips)
    {
        if (!base.CheckIsTrigger(ref tips)) return false;
        if (Portal.curPortal.OrNone() is { isLocked: true }) return true;
        tips = Localization.Get("at_no_available_door");
        return false;
    }

    public override bool DoWork()
    {
        base.DoWork();
        if (Portal.curPortal.OrNone() is { isLocked: true } exit) exit.Run(exit.DelayOpen(true));
        return true;
    }
}
