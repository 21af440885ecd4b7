using Gorvath.Engine;

namespace Gorvath;

/// <summary>The ways out of a run, all of them behind the curtain.</summary>
public sealed class Loading : Component
{
    public static void GotoMainScene(OnChangeSceneBefore? before) =>
        CommonTooltip.Instance?.ShowLoading(GameData.GetMainLevelName(), true, true, before);

    public static void GotoShopScene(OnChangeSceneBefore? before) =>
        CommonTooltip.Instance?.ShowLoading(GameData.GetGorvathShopLevelName(), true, true, before);

    /// <summary>Leaves the run. Called behind the curtain to the town.</summary>
    public static void QuitAll() => SceneObject.Find("Dialogue Manager")?.Destroy();
}
