using Gorvath.Engine;

namespace Gorvath;

/// <summary>Decides which floors and side levels have a theme. A range of floors gives one themed floor a run.</summary>
public static partial class SpecialSceneManager
{
    private const int LastInfiniteFloor = 44;

    /// <summary>The mode of the run, since its first floor.</summary>
    public static GameMode preGameMode;

    /// <summary>The ranges that have had their themed floor.</summary>
    public static Dictionary<int, bool>? preAppearMap;

    /// <summary>The theme of the floor on which a saved run goes on.</summary>
    public static SpecialSceneType savedType;

    /// <summary>A continued run has its floor back; from then on all is drawn.</summary>
    private static bool isContinueChecked;

    static SpecialSceneManager() => GameData.onResetAllData += static () =>
    {
        (preGameMode, savedType, isContinueChecked) = (GameMode.eUnknow, SpecialSceneType.eUnknow, false);
        preAppearMap = null;
    };

    /// <summary>The theme of the floor, also while the hero is beside it.</summary>
    public static SpecialSceneAttribute? FloorTheme =>
        GameData.curSceneType == SceneType.eMain ? curSpecialScene : GameData.FindScene(SceneType.eMain).stack.curSpecialScene;

    /// <summary>True when the floor has become a special one.</summary>
    public static bool PreGenerate(bool isSubScene)
    {
        curSpecialScene = null;
        InitPreMap();
        int floor = GameData.GetCurrentLevel();
        var row = GameData.gameMode switch
        {
            GameMode.eNormal => SpecialSceneDistributionNormalAttribute.GetByFloor(floor),
            GameMode.eInfinite => SpecialSceneDistributionInfiniteAttribute.GetByFloor(Math.Min(floor, LastInfiniteFloor)),
            GameMode.eDownthrow => SpecialSceneDistributionDownthrowAttribute.GetByFloor(floor),
            _ => null,
        };
        if (row is null) return false;
        if (!isContinueChecked && !GameData.isNewGame) return Restore(row, isSubScene);
        if (!CommonUtils.CheckRate(row.appearRate) || row.sceneList.Count == 0) return false;
        curSpecialScene = Chance.Rules.Pick(row.sceneList);
        return CheckAndGenerate(row, isSubScene, false);
    }

    /// <summary>One kind of monster fills the floor.</summary>
    public static bool IsMonsterRoom() => curSpecialScene is { } theme && Dwellers.ContainsKey(theme.type);

    public static void InitPreMap()
    {
        if (preAppearMap != null && GameData.gameMode == preGameMode) return;
        if (preGameMode != GameData.gameMode) Log.Info("change game mode");
        preGameMode = GameData.gameMode;
        var ranges = preGameMode switch
        {
            GameMode.eNormal => SpecialSceneDistributionNormalAttribute.GetAllId(),
            GameMode.eInfinite => SpecialSceneDistributionInfiniteAttribute.GetAllId(),
            GameMode.eDownthrow => SpecialSceneDistributionDownthrowAttribute.GetAllId(),
            _ => [],
        };
        preAppearMap = ranges.ToDictionary(static id => id, static _ => false);
    }

    private static bool Restore(SpecialSceneDistributionAttribute row, bool isSubScene)
    {
        Log.Info("Continue => special scene!!!!");
        isContinueChecked = true;
        if (savedType != SpecialSceneType.eUnknow) curSpecialScene = SpecialSceneAttribute.GetByType(savedType);
        Log.Info($"Continue => special scene:{(curSpecialScene is null ? "Normal scene!" : $"{savedType}")}");
        return curSpecialScene != null && CheckAndGenerate(row, isSubScene, true);
    }

    private static bool CheckAndGenerate(SpecialSceneDistributionAttribute distribution, bool isSubScene, bool isForce)
    {
        if (!isForce && preAppearMap!.GetValueOrDefault(distribution.id) || !GenerateWork(isSubScene))
        {
            curSpecialScene = null;
            return false;
        }
        DMSystem.debugStr += $"Special Scene {(isSubScene ? "for Sub " : "")}=>{curSpecialScene!.name}\n";
        if (isSubScene) return false;
        return preAppearMap![distribution.id] = true;
    }
}
