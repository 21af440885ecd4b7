using Gorvath.Engine;

namespace Gorvath;

// What skills and props share: when they can be used, and how the player chooses on whom.
public static partial class GameData
{
    public static DirectionalSkillLayer? GetDirectionalSkillLayer() => GetLayerByName(BoardLayer.Choice)?.Get<DirectionalSkillLayer>();

    /// <summary>The player is choosing a target.</summary>
    public static bool IsDirectionLayerActiving() => currentLevel > 0 && (GetDirectionalSkillLayer()?.IsSkillLayerActiving() ?? false);

    public static void ClearDirectionLayer()
    {
        var type = GetDirectionalSkillLayer()?.GetCurrentType();
        if (type == DirectionLayerSkillType.eProp) PropUI.ClearSelectProp();
        else if (type == DirectionLayerSkillType.eSkill) SkillUI.ClearSelectSkill();
    }

    /// <summary>
    /// Whether a click, a key or a button uses the skill or prop of this place now. While the player is choosing a target it only ends
    /// that. Who clicks twice means it once, and what is paid while the doors move would be lost with the floor.
    /// </summary>
    /// <param name="usedAt">When it was used last, in real time.</param>
    public static bool CheckUseByClick(SceneObject place, double usedAt)
    {
        if (!Round.IsAtRest || BackpackInit.isOpen || curSceneType != SceneType.eTutorial && currentLevel <= 0) return false;
        if (Hero.GetCurHero() is { state: ActorState.eDied }) return false;
        if (IsDirectionLayerActiving())
        {
            ClearDirectionLayer();
            return false;
        }
        bool isTooSoon = Clock.RealTime - usedAt < Newcomer.AskedFor || CommonTooltip.GetInstance() is { loading.isShowingLoading: true };
        if (isTooSoon) UI.Refuse(place, isSilent: true);
        return !isTooSoon;
    }

    /// <summary>Lets the player choose one of the targets. Without any the place on the bar shakes, and the refusal tells why: then it is false.</summary>
    public static bool BeginAiming(SceneObject place, IReadOnlyCollection<GridBase> targets, DirectionLayerSkillType type, string refusal)
    {
        if (targets.Count > 0)
        {
            GetDirectionalSkillLayer()?.BeginDirection(targets, type);
            return true;
        }
        CommonTooltip.Instance?.ShowToast(Localization.Get(refusal), 3, false);
        UI.Refuse(place);
        return false;
    }
}
