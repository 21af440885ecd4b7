namespace Gorvath;

public static partial class GameData
{
    /// <summary>Something was chosen for a run that has not begun yet. It waits as a run does, before the first floor.</summary>
    public static bool IsPrepared => IsPreparing
        && (selectedConquer != ConquerType.eUnknow || GodAttribute.curGod != null || PropUIManager.GetPropList().Count > 0);

    /// <summary>The player is in the gatehouse or in the temple.</summary>
    private static bool IsPreparing => currentLevel < 1 && curSceneType == SceneType.eMain
        && (GameScenes.IsLoaded(GetGorvathShopLevelName()) || GameScenes.IsLoaded(GetGorvathGodLevelName()));
}
