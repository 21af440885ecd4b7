using Gorvath.Engine;

namespace Gorvath;

public static partial class GameData
{
    /// <summary>The board that is shown.</summary>
    private static ILevelScene? LevelScene => curSceneType switch
    {
        SceneType.eMain => GorvathScene.GetInstance(),
        SceneType.eSubCommon => SubScene.GetInstance(),
        SceneType.eSubArena => ArenaScene.GetInstance(),
        SceneType.eSubCarnival => CarnivalScene.GetInstance(),
        SceneType.eTutorial => TutorialScene.GetInstance(),
        _ => null,
    };

    public static SceneObject? GetLayerByName(string fieldName) => LevelScene?.GetLayer(fieldName);

    public static DirectionalSkillLayer? GetDirectionalSkillLayer() => GetLayerByName("battleLayer21")?.Get<DirectionalSkillLayer>();

    /// <summary>The player is choosing a target.</summary>
    public static bool IsDirectionLayerActiving() => currentLevel > 0 && (GetDirectionalSkillLayer()?.IsSkillLayerActiving() ?? false);

    public static void ClearDirectionLayer()
    {
        var type = GetDirectionalSkillLayer()?.GetCurrentType();
        if (type == DirectionLayerSkillType.eProp) PropUI.ClearSelectProp();
        else if (type == DirectionLayerSkillType.eSkill) SkillUI.ClearSelectSkill();
    }
}
