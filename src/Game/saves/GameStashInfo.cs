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

    /// <summary>What is saved and restored as it stands.</summary>
    internal void Exchange(BothWays way)
    {
        GameData.userKeys = way.Of(GameData.userKeys, ref userKeys);
        GameData.condsMap = way.OfKept(GameData.condsMap, ref condsMap);
        GameData.banAutoAttacRemotekMonsterList = way.OfKept(GameData.banAutoAttacRemotekMonsterList, ref banAutoAttacRemotekMonsterList);
        SpecialSceneManager.preGameMode = way.Of(SpecialSceneManager.preGameMode, ref preGameMode);
        SpecialSceneManager.preAppearMap = way.Of(SpecialSceneManager.preAppearMap, ref preAppearMap);
        preAppearMap ??= []; // nothing would look like a damaged save
        TombStone.vampireFindWitchCount = way.Of(TombStone.vampireFindWitchCount, ref vampireFindWitchCount);
    }

    public bool CheckDataValid()
    {
        if (DbManager.CheckValidByAND(preAppearMap, eventIdList, condsMap, banAutoAttacRemotekMonsterList)) return true;
        Log.Info("GameStashInfo CheckDataValid false");
        return false;
    }
}
