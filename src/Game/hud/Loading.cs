using Gorvath.Engine;

namespace Gorvath;

/// <summary>The ways out of a run, all of them behind the curtain.</summary>
public sealed class Loading : Component
{
    public static void GotoMainScene(OnChangeSceneBefore? before) =>
        CommonTooltip.Instance?.ShowLoading(GameData.GetMainLevelName(), before: before);

    public static void GotoShopScene(OnChangeSceneBefore? before) =>
        CommonTooltip.Instance?.ShowLoading(GameData.GetGorvathShopLevelName(), before: before);

    /// <summary>Leaves the run. Called behind the curtain to the town.</summary>
    public static void QuitAll()
    {
        SceneObject.Find("Dialogue Manager")?.Destroy();
        bool isUnsaved = GameData.IsInitialLevel() && Preferences.GetString("QVXStash") == "";
        if (isUnsaved && GameData.curSceneType != SceneType.eTutorial) Preferences.SetInt("GamePause", 0);
        GameData.ResetAllData();
    }

    /// <summary>Ends the run and begins another in the shop level.</summary>
    /// <param name="isInShop">The player is there: what he has chosen for the run stays.</param>
    public static void ResetScene(bool isInShop, OnChangeSceneBefore? before) => GotoShopScene(() =>
    {
        before?.Invoke();
        if (isInShop) (GameData.conquerInShop, GameData.propListInShop) = (GameData.selectedConquer, PropUIManager.GetPropList());
        GameData.ResetAllData();
    });
}
