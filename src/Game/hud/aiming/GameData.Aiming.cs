namespace Gorvath;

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
}
