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

    /// <summary>Whether a click uses a skill or a prop now. While the player is choosing a target it only ends that.</summary>
    public static bool CheckUseByClick()
    {
        if (!Round.IsAtRest || BackpackInit.isOpen || curSceneType != SceneType.eTutorial && currentLevel <= 0) return false;
        if (!IsDirectionLayerActiving()) return true;
        ClearDirectionLayer();
        return false;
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
