/*
 * Brings the static game state back to its start. ClearByLevel empties the board and resets what
 * belongs to a floor; ResetAllData resets what belongs to a run and finishes with ClearByLevel. A
 * new static value therefore needs its reset in just one of the two, depending on whether it may
 * survive a change of floor.
 */
namespace Gorvath;

// The two resets: of a floor, and of a run.
public static partial class GameData
{
    /// <summary>A new floor is being built.</summary>
    public static void ClearByLevel()
    {
        curLvlKilledMonsterCount = curLvlMonsterCount = 0;
        ClearBoard();
        sceneInfoMap.Clear();
        SubScene.isCompleted = false;
        GridBase.InitGridUsedList();
        randomTaskList.Clear();
        InfoShowFactory.Clean();
        MaskGrid.isDestoryPalaceEnabled = false;
        isCarnivalSceneShowed = false;
        SkillUIBase.SetSkillEnable(true);
        CleanAutoWorkList();
        ResetEventWorkListByLevel();
        CleanEventWorkListByLevel();
        RandomTask.UpdateTips("");
        InteractivePool.ClearTrap();
        ResetSkull();
        ResetEventState();
        isBossBattle = bossDied = false;
        bossEntry?.Destroy();
        // The field is static and would otherwise keep pointing to the destroyed object.
        bossEntry = null;
        Hero.isRoundCompleted = MonsterBase.isRoundCompleted = true;
        Portal.isEnable = true;
        SkillUI.ClearSkillRound();
        TreasureManager.ClearDropedList();
        CommonTooltipPanelBase.ClearList();
        // Comes after the auto and event lists are cleaned, when carriers have taken back their
        // shares. The other way round, a late take-back would change a value that was just reset.
        ResetAffixesByLevel();
        MagicBltUI.isEnable = MagicBltUI.isRestoreEnable = true;
        BackpackEquipShopPanel.isInitialed = BackpackPropShopPanel.isInited = BackpackSkillShopPanel.isInited = BackpackTatooPanel.isInited = false;
        TreasureBoxMainGame.isOpeningBox = false;
        SetCondState(QuestEventCondType.eIsDisplayByEnter, true);
        SetCondState(QuestEventCondType.eSubTaskOfResetMan, false);
        GorvathScene.isCompleted = false;
        isDiedByDropMode = false;
        // Comes last, so that listeners find the floor's state already reset.
        onClearByLevel?.Invoke();
    }

    /// <summary>The run is over. Modes, perks and what was read from the database stay.</summary>
    public static void ResetAllData()
    {
        curSceneType = SceneType.eMain;
        battleScores = killedMonsterCount = userKeys = 0;
        BloodItem.Reset();
        necAppearFloor = 0;
        // A new list instead of Clear: whoever still holds the old one keeps its entries.
        banAutoAttacRemotekMonsterList = [];
        levelAutoWorkList.Clear();
        EventManager.Stop();
        EventDispatcher.ClearEventList();
        // Cleans the event list for the end of a run; a mere change of floor goes through the
        // ByLevel variants.
        CleanEventWorkList();
        InitCondMap();
        GodAttribute.curGod = null;
        GodAttribute.betrayalCounts = GodAttribute.totalTattooes = GodAttribute.satiCounts = 0;
        DMSystem.godPreAppearedFloor = 0;
        GameOverUI.Reset();
        ResetAffixesByRun();
        SubScene.generateCounts = SubScene.clearCounts = 0;
        SubSceneManager.UninitPreMap();
        SpecialSceneManager.UninitPreMap();
        NpcManager.UninitPreMap();
        TempleAuxiliaryBase.usedCounts = 0;
        AltarAuxiliary.Reset();
        ResetCurrentLevel();
        Hero.skillCostBuff = Hero.extraRestoreMagic = PropAttribute.extraSoulCost = 0;
        isBanCarryover = isBanAuxiliary = isBanGodRef = isBanMagicDrop = isAtkUpAndLifeDown = false;
        // Factors, so their neutral value is 1, while the added amounts above go back to 0.
        equipBonusFactor = morvaneExtraDropMulti = 1;
        selectedConquer = ConquerType.eUnknow;
        ConquerManager.isDroped = false;
        GameSaveManager.GetInstance().UnInit();
        // Also raises onClearByLevel, so its listeners run at the end of a run too, after the
        // run's values are reset.
        ClearByLevel();
    }

    private static void ClearBoard()
    {
        // The lists hold different types, and the cast to the non-generic IList lets one loop
        // clear them. They are emptied in place, so other holders of the same list see it empty as
        // well. None may be null here, and a new list of things on the board belongs in this row.
        foreach (var list in (System.Collections.IList[])[monsterList, remoteMonsterList, MonsterBase.remoteMonsterList, visiableMonsterList, usableGridList,
            unblockGridList, maskList, monsterAppearList, arenaMonsterList, openedGridList, puppetList, GridWork.remoteMonsterGridList, GridWork.trapClearGridList]) list.Clear();
    }
}
