using Gorvath.Engine;

namespace Gorvath;

// The two resets: of a floor, and of a run. Each class forgets its own things; see onClearByLevel.
public static partial class GameData
{
    /// <summary>A new floor is being built.</summary>
    public static void ClearByLevel()
    {
        curLvlKilledMonsterCount = curLvlMonsterCount = 0;
        ClearBoard();
        GridBase.InitGridUsedList();
        randomTaskList.Clear();
        RandomTask.UpdateTips("");
        isCarnivalSceneShowed = false;
        CleanAutoWorkList();
        ResetEventWorkListByLevel();
        CleanEventWorkListByLevel();
        ResetSkull();
        ResetEventState();
        isBossBattle = bossDied = isDiedByDropMode = false;
        nextLevel = 0;
        bossEntry?.Destroy();
        bossEntry = null;
        holeVector = null;
        CommonTooltipPanelBase.ClearList();
        SetCondState(QuestEventCondType.eIsDisplayByEnter, true);
        SetCondState(QuestEventCondType.eSubTaskOfResetMan, false);
        onClearByLevel?.Invoke();
    }

    /// <summary>
    /// The one way out of a run, and the begin of each test: the next run knows nothing of this one. Modes, perks and what was read
    /// from the database stay.
    /// </summary>
    public static void ResetAllData()
    {
        curSceneType = SceneType.eMain;
        battleScores = killedMonsterCount = userKeys = 0;
        necAppearFloor = 0;
        banAutoAttacRemotekMonsterList = [];
        eventManagerList = [];
        levelAutoWorkList.Clear();
        EventManager.Stop();
        CleanEventWorkList();
        InitCondMap();
        ResetCurrentLevel();
        Hero.skillCostBuff = Hero.extraRestoreMagic = 0;
        isBanCarryover = isBanAuxiliary = isBanGodRef = isBanMagicDrop = isAtkUpAndLifeDown = false;
        equipBonusFactor = morvaneExtraDropMulti = 1;
        selectedConquer = ConquerType.eUnknow;
        hasKillAllMonsterBeforeLevel = isNewGame = true;
        usedPropBefore = false;
        onResetAllData?.Invoke();
        CommonTooltip.GetInstance()?.tidings.ForgetRun();
        currentBar.OrNone()?.Destroy();
        currentBar = null;
        ClearByLevel();
    }

    private static void ClearBoard()
    {
        System.Collections.IList[] lists =
        [
            monsterList, remoteMonsterList, Round.Shooters, visiableMonsterList, monsterAppearList, arenaMonsterList, puppetList,
            usableGridList, unblockGridList, maskList, gridList, openedGridList, GridWork.remoteMonsterGridList, GridWork.trapClearGridList,
        ];
        foreach (var list in lists) list.Clear();
    }
}
