/*
 * Lights up the cover that hides the exit and hangs the light on the portal bound to that cover;
 * the cover is static, so all props of this kind share it.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Shows where the exit is.</summary>
public sealed class PortalEyeSkill : PropSkillBase
{
    /// <summary>The cover above the exit.</summary>
    public static MaskGrid? portal;

    public PortalEyeSkill() => isTargetSelf = true;

    private static bool IsUncovered => portal.Exists() && !portal.Owner.IsActive;

    public override bool CheckIsTrigger(ref string tips)
    {
        if (!base.CheckIsTrigger(ref tips)) return false;
        // The first reason that holds gives the tip. A cover that is not set is no reason: the use
        // then goes through, does nothing and still counts.
        string? refusal = GameData.isBossBattle ? "ppc_boss"
            : GameData.curSceneType != SceneType.eMain ? "ppc_only_effect_in_main_scene"
            : IsUncovered ? "ppc_portal_eye_opened" : null;
        if (refusal is null) return true;
        tips = Localization.Get(refusal);
        return false;
    }

    public override bool DoWork()
    {
        if (portal.OrNone() is not { Owner.IsActive: true } cover) return true;
        var light = SkillFxManager.ShowWhereIsTheExitFx(cover.Owner.Position);
        // IsOfUse looks for this light, so another use while it exists counts as changing nothing.
        if (cover.bindObject.OrNone()?.Get<Portal>() is { } exit) exit.fxObj = light;
        return true;
    }

    protected override bool IsOfUse(Hero hero) =>
        portal.OrNone() is { Owner.IsActive: true } cover && cover.bindObject.OrNone()?.Get<Portal>()?.fxObj.Exists() != true;
}
