/*
 * Holds the dungeon's side of a saved run and moves it to and from the game's static state.
 * Exchange serves both directions, which the BothWays argument decides, so a value and its field
 * are paired in one place. On loading, GameSaveManager.GameDataInit sets the conquer type, modes
 * and level itself, calls Exchange, and then restores the theme and the events.
 */
using System.Text.Json.Serialization;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>What a saved run knows of the dungeon.</summary>
public sealed class GameStashInfo
{
    /// <summary>
    /// Not part of Exchange: GameDataInit must apply it before it sets the level.
    /// </summary>
    public ConquerType conquerType;
    public SceneMode sceneMode;
    public int curLvl;

    /// <summary>His floor is still to give what it begins with: he was between the doors.</summary>
    public bool isArriving;
    public int userKeys;

    /// <summary>The floor's theme; 0 for none.</summary>
    public SpecialSceneType curSpecialSceneType;
    /// <summary>
    /// eUnknow means there is none: GameDataInit then leaves the game in eNormal.
    /// </summary>
    public GameMode preGameMode;

    /// <summary>Themes that the run has had, by their distribution.</summary>
    public Dictionary<int, bool>? preAppearMap = [];
    /// <summary>
    /// Only ids are kept. Loading fetches the events by them, and takes null as an empty list.
    /// </summary>
    public List<int>? eventIdList = [];
    [JsonConverter(typeof(KnownKeysConverter<QuestEventCondType, bool>))] public Dictionary<QuestEventCondType, bool>? condsMap = [];
    public List<MonsterType>? banAutoAttacRemotekMonsterList = [];
    /// <summary>
    /// Not nullable, so a save without it can't be told from one that holds 0.
    /// </summary>
    public int vampireFindWitchCount;

    // Older saves lack these: what the game has then stays.
    public int? necAppearFloor, killedMonsterCount;
    public int? reliveLevel;
    public float? reliveRate;
    public int? templeUsedCounts, altarCount;
    public bool? isConquerDroped;
    public int? subSceneGenerateCounts, subSceneClearCounts;
    public List<int>? subSceneIdList;
    [JsonConverter(typeof(KnownKeysConverter<NpcType, int>))] public Dictionary<NpcType, int>? npcAppearMap;

    /// <summary>What is saved and restored as it stands.</summary>
    internal void Exchange(BothWays way)
    {
        // The ref lets the call write the field, and its result is assigned to the game, so one
        // line does for saving and loading.
        GameData.userKeys = way.Of(GameData.userKeys, ref userKeys);
        GameData.condsMap = way.OfKept(GameData.condsMap, ref condsMap);
        GameData.banAutoAttacRemotekMonsterList = way.OfKept(GameData.banAutoAttacRemotekMonsterList, ref banAutoAttacRemotekMonsterList);
        SpecialSceneManager.preGameMode = way.Of(SpecialSceneManager.preGameMode, ref preGameMode);
        SpecialSceneManager.preAppearMap = way.Of(SpecialSceneManager.preAppearMap, ref preAppearMap);
        // Must come after the exchange above, which can set the field to null through its ref.
        preAppearMap ??= []; // nothing would look like a damaged save
        TombStone.vampireFindWitchCount = way.Of(TombStone.vampireFindWitchCount, ref vampireFindWitchCount);
        // From here down the fields are nullable and go through OfKept: if the save has null and
        // the game 12, the 12 remains. A value added later needs the same pair, or older saves
        // would overwrite it.
        GameData.necAppearFloor = way.OfKept(GameData.necAppearFloor, ref necAppearFloor);
        GameData.killedMonsterCount = way.OfKept(GameData.killedMonsterCount, ref killedMonsterCount);
        AltarAuxiliary.reliveLevel = way.OfKept(AltarAuxiliary.reliveLevel, ref reliveLevel);
        AltarAuxiliary.reliveRate = way.OfKept(AltarAuxiliary.reliveRate, ref reliveRate);
        TempleAuxiliaryBase.usedCounts = way.OfKept(TempleAuxiliaryBase.usedCounts, ref templeUsedCounts);
        InteractivePool.curAltarCount.Saved = way.OfKept(InteractivePool.curAltarCount.Saved, ref altarCount);
        ConquerManager.isDroped.Saved = way.OfKept(ConquerManager.isDroped.Saved, ref isConquerDroped);
        SubScene.generateCounts.Saved = way.OfKept(SubScene.generateCounts.Saved, ref subSceneGenerateCounts);
        SubScene.clearCounts = way.OfKept(SubScene.clearCounts, ref subSceneClearCounts);
        SubSceneManager.preAppearMap.Saved = way.OfKept(SubSceneManager.preAppearMap.Saved, ref subSceneIdList);
        NpcManager.preAppearMap.Saved = way.OfKept(NpcManager.preAppearMap.Saved, ref npcAppearMap);
    }

    /// <summary>
    /// Checks only the collections that start out empty. The nullable fields that older saves lack
    /// stay out of it, since null is allowed there.
    /// </summary>
    public bool CheckDataValid()
    {
        if (DbManager.CheckValidByAND(preAppearMap, eventIdList, condsMap, banAutoAttacRemotekMonsterList)) return true;
        Log.Info("GameStashInfo CheckDataValid false");
        return false;
    }
}
