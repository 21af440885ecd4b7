namespace Gorvath;

// A gate to one kind of side level. Who places it also sees to its lock and its key, as a floor does with its own gate.
public static partial class ElementsFactory
{
    public static void GenerateSubScene() => SubSceneManager.GenerateByType(SubSceneType.eCommon);

    public static void GenerateCarnivalScene(float rate)
    {
        if (!CommonUtils.CheckRate(rate)) return;
        DataStatistics.data.gameAppearCounts++;
        SubSceneManager.GenerateByType(SubSceneType.eCarnival);
    }

    /// <summary>The only gate that does not need the wall.</summary>
    public static void GenerateTurnOverScene(float rate)
    {
        if (!CommonUtils.CheckRate(rate)) return;
        DataStatistics.data.gameAppearCounts++;
        Place(FreeCells(), "turnover_scene_entry", MaskGridBindType.eSubSceneTurnOver);
    }
}
