using Gorvath.Engine;

namespace Gorvath;

/// <summary>What a saved run knows of the dungeon.</summary>
public sealed class GameStashInfo
{
    /// <summary>The player has left by himself: the bonuses of the moment count.</summary>
    public bool isSafeExit = true;
    public ConquerType conquerType;
    public SceneMode sceneMode;
    public int curLvl;
    public int userKeys;

    /// <summary>The floor's theme; 0 for none.</summary>
    public SpecialSceneType curSpecialSceneType;
    public GameMode preGameMode;

    /// <summary>Themes that the run has had, by their distribution.</summary>
    public Dictionary<int, bool>? preAppearMap = [];
    public List<int>? eventIdList = [];
    public Dictionary<QuestEventCondType, bool>? condsMap = [];
    public List<MonsterType>? banAutoAttacRemotekMonsterList = [];
    public int vampireFindWitchCount;

    public bool CheckDataValid()
    {
        if (DbManager.CheckValidByAND(preAppearMap, eventIdList, condsMap, banAutoAttacRemotekMonsterList)) return true;
        Log.Info("GameStashInfo CheckDataValid false");
        return false;
    }
}
