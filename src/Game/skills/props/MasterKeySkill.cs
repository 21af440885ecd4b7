using Gorvath.Engine;

namespace Gorvath;

/// <summary>Opens the exit or the gate aside without a key; where both are shut, one of them.</summary>
public sealed class MasterKeySkill : PropSkillBase
{
    public MasterKeySkill() => isTargetAll = true;

    private static Portal? Exit => Portal.curPortal.OrNone() is { isLocked: true, Owner.IsShown: true } exit ? exit : null;
    private static SubSceneEntry? Gate => SubSceneEntry.curEntry.OrNone() is { isCanOpened: true, Owner.IsShown: true } gate ? gate : null;

    public override bool CheckIsTrigger(ref string tips)
    {
        if (!base.CheckIsTrigger(ref tips)) return false;
        if (Exit != null || Gate != null) return true;
        tips = Localization.Get("at_no_available_door");
        return false;
    }

    public override bool DoWork()
    {
        if (Gate is { } gate && (Exit is null || Chance.Rules.Fraction() < 0.5f)) gate.GoIn(isForceOpen: true);
        else if (Exit is { } exit) exit.Run(exit.DelayOpen(true));
        return true;
    }
}
