using Gorvath.Engine;

namespace Gorvath;

/// <summary>A floor of the dungeon. Every way to another floor leads through <see cref="GotoLevel"/>.</summary>
public sealed partial class GorvathScene : SceneBase<GorvathScene>, IHintTarget
{
    /// <summary>The floor before the boss is cleared.</summary>
    public static bool isCompleted;

    /// <summary>The floor has given what it begins with.</summary>
    public static bool hasBegun;

    /// <summary>The next floor is the first of a run.</summary>
    public static bool isFirstEnterScene = true;

    /// <summary>Conditions that hold on a range of floors; their names tell which.</summary>
    private static readonly Dictionary<QuestEventCondType, (int Min, int Max)> questCondMap = FloorConditions();

    public readonly MaskControl mask;

    private bool isBuilt;

    static GorvathScene()
    {
        GameData.onClearByLevel += static () => isCompleted = false;
        GameData.onResetAllData += static () => isFirstEnterScene = true;
    }

    /// <summary>The dead stay where they are, and so does whoever is on his way already.</summary>
    public static void GotoLevel(int level, OnChangeSceneBefore? before = null)
    {
        Hero.SettleDeath(); // it may send him back to an altar
        if (Hero.GetCurHero() is { state: ActorState.eDied } || CommonTooltip.Instance is not { loading.isShowingLoading: false } curtain) return;
        GameData.nextLevel = level;
        bool isBack = level < GameData.GetCurrentLevel();
        curtain.ShowLoading(GameData.GetGorvathLevelName(), before: () =>
        {
            SideView.Leave(); // what follows counts the monsters of the floor
            before?.Invoke();
            TombStone.LeaveBehind();
            GameData.SetCurrentLevel(level);
            if (isBack) CheckConds(); // those from far below don't live here
            RandomTask.SendLoadNewLevel();
            CalculateMonsterKill();
            foreach (var decoy in GameData.puppetList) decoy.OrNone()?.Owner.Destroy();
            BossEntry.currentBossEntry.OrNone()?.Owner.Destroy();
        });
    }

    /// <summary>The run's mark for killing everything goes with the first survivor.</summary>
    public static void CalculateMonsterKill() =>
        GameData.hasKillAllMonsterBeforeLevel &= GameData.monsterList.TrueForAll(static monster => monster.state == ActorState.eDied);

    public override bool AutoWork()
    {
        hasBegun = false;
        Run(DoLevelAutoWork());
        return true;
    }

    /// <summary>Builds the floor. The order is the design: each step sees what those before have left.</summary>
    public void GorvathInit()
    {
        HelpBehavior.InitSideBar();
        Round.Drop();
        CommonTooltip.Instance?.ClearAll();
        EventDispatcher.Awaken();
        EventManager.Start();
        if (GameData.GetCurrentLevel() > 1 && GameData.curLvlKilledMonsterCount == 0 && !isFirstEnterScene) SteamWork.UnlockAchievement(AchType.eACH57);
        RandomTask.SendLoadedNewLevel();
        GameData.ClearByLevel();
        InfoShowFactory.LoadResource();
        NewInfoManager.HideNewInfo();
        int level = EnterLevel();
        ReadRows(level);
        GameData.InitSkull();
        GameData.isBossBattle = GameData.gameMode == GameMode.eNormal && level == GameData.GetGameMaxFloor();
        mask.Owner.SetActive(!GameData.isBossBattle);
        if (GameData.isBossBattle) InitGridsForBoss();
        else
        {
            mask.Reset();
            InitGrids();
            GenerateTombStone();
        }
        DMSystem.DoWork();
        if (entryGrid != null) GridWork.CheckShowForRemoteMonster(entryGrid);
        if (isFirstEnterScene) GameData.FirstEnterScene();
        isFirstEnterScene = false;
        InitMap();
        TellFloor(level);
        HeroDatabase.UnlockCheck();
        Hero.GetCurHero()?.SetStatistics();
        DataStatistics.SubTotal();
        Hero.FlushArmor();
        InitSound(level);
        CheckConds();
        if (!GameData.isBossBattle) new KillAllMonsterTask().Begin();
        LevelManager.OfferLeftPoints();
        LevelManager.OfferLeftReward();
        AutoWork();
        if (GameData.isUsingTransfer) Run(ShowArrival());
        GameData.isUsingTransfer = false;
    }

    /// <summary>A question asked here ends the run, whatever the answer. Nobody asks one yet.</summary>
    public void OnHintButtonClick(int index) => CommonTooltip.Instance?.ShowGameOver(true);

    protected override void OnCreated() => SetIntance(this);

    /// <summary>Also when the hero comes back from a side level.</summary>
    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (isBuilt) Watch();
    }

    protected override void OnStarted()
    {
        GorvathInit();
        isBuilt = true;
        Watch();
    }

    private void Watch()
    {
        if (GameData.IsPreBossScene()) Run(CheckCompleted());
    }

    /// <summary>Level 0 asks for the floor on which a continued run was put aside.</summary>
    private static int EnterLevel()
    {
        if (GameData.GetCurrentLevel() == 0) GameData.SetCurrentLevel(UserPlayInfoAttribute.GetUserPlayInfoByUserId(GameData.talvoId)?.curLvl ?? 1);
        int level = GameData.GetCurrentLevel();
        UserPlayInfoAttribute.UpdateCurrentLvl(GameData.talvoId, level);
        GameData.MaxPastLevel = level;
        BackpackInit.Reset(true);
        return level;
    }

    private static void ReadRows(int level)
    {
        const int lastPlan = 100;
        GameData.sceneAttr = DataFactory.GetSceneAttrByLvlAndMode(level, GameData.sceneMode, GameData.gameMode);
        DataFactory.SetGrids();
        GameData.PlaceBoard();
        GameData.sceneMonsterAttr = MonsterDatabase.GetSceneMonsterAttrByLvel(level, GameData.gameMode);
        int plan = level <= lastPlan ? level : Chance.Rules.Range(1, lastPlan + 1);
        GameData.interactiveAttr = GameData.gameMode switch
        {
            GameMode.eDownthrow => InteractiveDownthrowAttribute.GetTypeListByFloor(plan),
            GameMode.eInfinite => InteractiveInfiniteAttribute.GetTypeListByFloor(plan),
            _ => InteractiveNormalAttribute.GetTypeListByFloor(level),
        };
    }

    /// <summary>No covers, no entry, no way out: only the boss in the middle.</summary>
    private void InitGridsForBoss()
    {
        Log.Info($"Cur level => {GameData.GetCurrentLevel()}");
        Log.Info("Init boss grids");
        InitGridList(null, null);
        var centre = new System.Numerics.Vector2(GameMacro.gridRows / 2, GameMacro.gridCols / 2);
        foreach (var cell in AllCells())
        {
            GenerateGridBg(cell);
            if (cell != centre) GameData.AddUsableGrid(cell);
        }
    }

    /// <summary>Where an earlier hero fell, a stone keeps what he left.</summary>
    private static void GenerateTombStone()
    {
        int died = Preferences.GetInt("diedLevel", 0);
        // The boss floor has no covers: that stone stands on the floor before.
        if (died == GameData.GetGameMaxFloor() && GameData.gameMode == GameMode.eNormal) died--;
        var cells = GridBase.GetUsableGridListForType(GridOccupancyType.eOccupancyAlone);
        if (died <= 0 || died != GameData.GetCurrentLevel() || cells.Count == 0 || Preferences.GetString("HeroGift", "") == "") return;
        if (HelpBehavior.GenerateThing(cells, "tomb_stone") is { } placed) placed.maskGrid.bindType = MaskGridBindType.eTombStone;
        TombStone.isPlaced = true;
    }

    /// <summary>What is different here. How fast floors sink changes every ten of them.</summary>
    private static void TellFloor(int level)
    {
        ShowTheme();
        bool isTold = SpecialSceneManager.curSpecialScene is { type: SpecialSceneType.eDisappearing };
        if (!isTold && DisappearinglScene.Pace > 0 && (level % 10 == 1 || !GameData.isNewGame)) ShowCaving();
        if (GameData.IsPreBossScene()) TellHere(Localization.Get("at_no_stairs"));
        bool isWordTold = DisappearinglScene.Pace > 0 && GameData.selectedConquer == ConquerType.eDownthrowMode;
        if (!GameData.isNewGame && !isWordTold) RemindOfRuneWord();
    }

    /// <summary>Whoever goes on with a run may have spoken it days ago.</summary>
    private static void RemindOfRuneWord()
    {
        if (GameData.conquerBaseMap?.GetValueOrDefault(GameData.selectedConquer) is { } word) TellHere($"{word.name}\n{word.detail}");
    }

    /// <summary>What kind of place this is, if it is a special one. A side level had its monsters before its theme, which brings no others.</summary>
    public static void ShowTheme()
    {
        if (SpecialSceneManager.curSpecialScene is not { } theme || GameData.curSceneType != SceneType.eMain && SpecialSceneManager.IsMonsterRoom()) return;
        if (theme.type == SpecialSceneType.eDisappearing) ShowCaving();
        else TellHere($"{theme.name}\n{SpecialSceneManager.Rule}");
    }

    public static void ShowCaving() => TellHere(DisappearinglScene.Rule);

    /// <summary>It is told when the doors are open and everybody has spoken, unless he is elsewhere by then.</summary>
    private static void TellHere(string rule)
    {
        var here = (GameData.GetCurrentLevel(), GameData.curSceneType);
        CommonTooltip.Instance?.ShowNews(() => here == (GameData.GetCurrentLevel(), GameData.curSceneType) ? rule : null, 5);
    }

    private static void Reward(int level)
    {
        if (level == 21 && GameData.gameMode == GameMode.eDownthrow) SteamWork.UnlockAchievement(AchType.eACH39);
        if (level == 30 && GameData.gameMode == GameMode.eInfinite) SteamWork.UnlockAchievement(AchType.eACH42);
        if (level == 20 && GodAttribute.satiCounts == 0) SteamWork.UnlockAchievement(AchType.eACH54);
    }

    /// <summary>The affixes that wait for a floor, and then the run's save, so that a restored floor has had them.</summary>
    private static IEnumerator<Wait> DoLevelAutoWork()
    {
        yield return Wait.Seconds(0.3f);
        hasBegun = true;
        CheckConds(); // who goes on has come back since, with his god
        foreach (var affix in GameData.levelAutoWorkList.Where(static one => GameData.isNewGame || one.IsForFloor).ToArray())
        {
            Log.Info($"{affix.GetType().Name} trigger!");
            affix.AutoWork();
        }
        if (GameData.isNewGame)
        {
            DataStatistics.data.curLvlKilledMonsters = 0;
            GameData.StashData(false);
            Reward(GameData.GetCurrentLevel());
        }
        GameData.isNewGame = true;
    }

    private static IEnumerator<Wait> ShowArrival()
    {
        yield return Wait.Seconds(0.6f); // the doors open
        SkillFxManager.TransferFx(GridBase.GetPositionInGameScene((int)GameData.entryVector.X, (int)GameData.entryVector.Y));
    }

    /// <summary>All is opened and nobody lives: the way to the boss opens too.</summary>
    private static IEnumerator<Wait> CheckCompleted()
    {
        while (!isCompleted)
        {
            if (GameData.openedGridList.Count == GameMacro.gridRows * GameMacro.gridCols)
            {
                yield return Wait.Seconds(1);
                if (GameData.GetAvailableMonsterList().Count == 0)
                {
                    isCompleted = true;
                    SkillFxManager.ShowBossEntry();
                }
            }
            yield return Wait.Seconds(0.5f);
        }
    }
}
