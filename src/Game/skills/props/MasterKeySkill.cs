/*
 * Looks up the exit and the gate afresh at each read, refuses when neither can be opened, and
 * otherwise goes for one of them.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Opens the exit or the gate aside without a key; where both are shut, one of them.</summary>
public sealed class MasterKeySkill : PropSkillBase
{
    public MasterKeySkill() => isTargetAll = true;

    private static Portal? Exit => Portal.curPortal.OrNone() is { isLocked: true, Owner.IsShown: true } exit ? exit : null;
    private static SubSceneEntry? Shut => SubSceneEntry.curEntry.OrNone() is { isCanOpened: true, Owner.IsShown: true } gate ? gate : null;
    private static SubSceneEntry? Gate => Shut is { IsTooDear: false } gate ? gate : null;

    public override bool CheckIsTrigger(ref string tips)
    {
        if (!base.CheckIsTrigger(ref tips)) return false;
        if (Exit != null || Gate != null) return true;
        // A gate that is there but too dear gets its own tip with the deposit, which is why Shut
        // is kept apart from Gate.
        tips = Shut is null ? Localization.Get("at_no_available_door")
            : string.Format(Localization.Get("at_arena_wants_coins"), SubSceneManager.arenaAttr?.deposit);
        return false;
    }

    public override bool DoWork()
    {
        // With both at hand the draw decides, below 0.5 the gate and otherwise the exit; with only
        // one there is no draw.
        if (Gate is { } gate && (Exit is null || Chance.Rules.Fraction() < 0.5f)) gate.GoIn(isForceOpen: true);
        else if (Exit is { } exit) Hero.GetCurHero()?.Undertake(exit.DelayOpen(true));
        return true;
    }
}
