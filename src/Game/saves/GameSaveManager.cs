using Gorvath.Engine;

namespace Gorvath;

/// <summary>Puts a saved run back into the game: first the dungeon's part, and the hero's when he starts.</summary>
public sealed partial class GameSaveManager : Singleton<GameSaveManager>
{
    /// <summary>Read on its first use, and kept until the run is over.</summary>
    public QVXStash? qvxStash;

    static GameSaveManager() => GameData.onResetAllData += static () => GetInstance().UnInit();

    public void Init()
    {
        if (qvxStash is null && Preferences.GetString("QVXStash") is { Length: > 0 } stored) qvxStash = QVXStash.ParseToObject(CommonUtils.DecryptData(stored));
    }

    public void UnInit() => qvxStash = null;

    /// <summary>Null when no run is saved.</summary>
    public GameStashInfo? GetGameStash()
    {
        Init();
        return qvxStash?.gameStash;
    }

    public HeroStashInfo? GetHeroStash()
    {
        Init();
        return qvxStash?.heroStash;
    }

    public void GameDataInit()
    {
        if (GetGameStash() is not { } stash) return;
        GameData.sceneMode = stash.sceneMode;
        GameData.gameMode = GameMode.eNormal;
        ConquerFactory.InitByType(stash.conquerType); // before the first floor it alone knows the way
        if (stash.preGameMode != GameMode.eUnknow) GameData.gameMode = stash.preGameMode;
        GameData.SetCurrentLevel(stash.curLvl);
        stash.Exchange(new BothWays(IsBack: true));
        SpecialSceneManager.savedType = stash.curSpecialSceneType;
        GameData.eventManagerList = EventAttribute.GetEventsListByIdList(stash.eventIdList ?? []);
        GameData.CheckScemeMode();
    }
}
