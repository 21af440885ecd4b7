/*
 * Builds and watches the covered side level. OnStarted sets up the board, draws the monsters,
 * clears the cells round the gate, and only then adds theme, god, events and the rest. From there
 * two checks run side by side: OnStep gives the reward once the kills match the monster count, and
 * the CheckCompleted coroutine sets isCompleted when all is opened and no available monster is
 * left. Both counts live in SubSceneManager.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The common side level: covered like a floor, and left by the gate at which the hero came in.</summary>
public sealed class SubScene : SideScene<SubScene>
{
    public const string Template = "sub_scene";

    /// <summary>Gates to such levels, in this run.</summary>
    public static readonly FloorMark<int> generateCounts = new(0);

    /// <summary>How many of these were cleared.</summary>
    public static int clearCounts;

    /// <summary>All is opened, and who is left is stone.</summary>
    public static bool isCompleted;

    /// <summary>Ends when the hero leaves.</summary>
    public static DisappearingSpecialScene? disappearingScene;

    /// <summary>The reward was given.</summary>
    private bool isUpdated;

    private SubScene(SceneObject root) : base(root, "room_side") { }

    static SubScene()
    {
        // isCompleted and the sinking are dropped with the level, while clearCounts lasts until
        // all data is reset.
        GameData.onClearByLevel += static () => (isCompleted, disappearingScene) = (false, null);
        GameData.onResetAllData += static () => clearCounts = 0;
    }

    public static SceneObject Build()
    {
        var root = new SceneObject(Template);
        root.Add(new SubScene(root));
        return root;
    }

    /// <summary>
    /// SideView.Enter makes the template only if the scene does not exist yet; otherwise it shows
    /// the old one again.
    /// </summary>
    public static bool GenerateSubScene() => SideView.Enter(SceneType.eSubCommon, Template);

    /// <summary>The draw for what lies behind the turn-over gate; there is nothing yet.</summary>
    public static bool TriggerTurnOverScene(float rate) => CommonUtils.CheckRate(rate);

    /// <summary>
    /// Stone does not count here. With 5 monsters, 3 killed and 2 turned to stone, IsCompleted gets
    /// 5 - 3 - 2 = 0 and holds, but 5 is not 3, so the reward waits.
    /// </summary>
    public static bool IsCleared() => SubSceneManager.subSceneMonsterCount == SubSceneManager.curSceneKilledMonsterCount;

    /// <summary>Stone counts as dead.</summary>
    public static bool IsCompleted() =>
        isCompleted || SubSceneManager.subSceneMonsterCount - SubSceneManager.curSceneKilledMonsterCount - GameData.GetPetrochemicalMonsterCount() <= 0;

    public static void UninitWork()
    {
        disappearingScene?.DoUnInit();
        disappearingScene = null;
    }

    protected override void OnStarted()
    {
        Begin("frame_board", hasFog: true);
        InitGrids();
        SubSceneManager.subSceneMonsterCount = MonsterFactory.GenerateSubSceneMonsters(false);
        // Must follow the line that sets subSceneMonsterCount, because it lowers that number.
        RemoveMonstersAroundEntry();
        // Comes after the monsters are drawn, so a theme does not change who they are. The result
        // is not read, since PreGenerate returns false for a side level even when it sets a theme.
        if (SpecialSceneManager.curSpecialScene is null) SpecialSceneManager.PreGenerate(true);
        ElementsFactory.GenerateGod(GameData.sceneAttr?.godProb ?? 0, true);
        ElementsFactory.GenerateRandomEvent(true);
        DMSystem.InteractivePreGenerate();
        if (entryGrid != null) GridWork.CheckShowForRemoteMonster(entryGrid);
        GameData.SetCondState(QuestEventCondType.eIsDisplayByEnter, true);
        EventManager.CheckEnterEventTrigger(true);
        GorvathScene.ShowTheme();
        AudioManager.GetInstance()?.PlaySubSceneBg();
        if (GameData.levelAutoWorkList.Exists(static affix => affix is TrapMarkAffix)) TrapMarkAffix.ShowTrap();
        Run(CheckCompleted());
    }

    protected override void OnStep()
    {
        base.OnStep();
        CheckIsCleared();
    }

    protected override void InitGrids()
    {
        var entry = GenerateEntryPos();
        InitGridList(entry, Vector2.Zero);
        GameData.maskList = [];
        foreach (var cell in AllCells())
        {
            GenerateGridBg(cell);
            var cover = GenerateCover(cell);
            if (cell != entry) continue;
            entryGrid = cover;
            ElementsFactory.GenerateGate(MaskGridBindType.eMainScene, cover.Owner.Position, SceneType.eSubCommon);
        }
        // Waits for the end of the loop, when entryGrid is set and the cells have their covers.
        OpenEntry();
    }

    /// <summary>Nobody waits right behind the gate, diagonals included. Who stood there does not count.</summary>
    private static void RemoveMonstersAroundEntry()
    {
        foreach (var cover in GridWork.Get8GridList(GameData.entryVector).Where(static cover => cover.bindType == MaskGridBindType.eMonster))
        {
            cover.RemoveBindObject();
            // Without this the kills could not reach the count: 6 drawn and 2 removed must leave 4
            // to kill.
            SubSceneManager.subSceneMonsterCount--;
            Log.Info("remove monster!!!!");
        }
    }

    private void CheckIsCleared()
    {
        // Asked at each step, so the flag has to stop a second reward. A dead hero gets none, even
        // if the last monster fell with him.
        if (isUpdated || !IsCleared() || Hero.GetCurHero() is not { state: not ActorState.eDied }) return;
        isUpdated = true;
        CommonTooltip.Instance?.ShowDungeonReward(true, GameData.GenerateBonusList());
        SteamWork.UnlockAchievement(AchType.eACH29);
        clearCounts++;
        if (GameData.condsMap.GetValueOrDefault(QuestEventCondType.eKillAllMonsterInSubSceneTask)) // the caretaker will ask
            GameData.SetCondState(QuestEventCondType.eIsSubSceneCleared, true);
    }

    private static IEnumerator<Wait> CheckCompleted()
    {
        while (!isCompleted)
        {
            // On a 5 by 5 board this holds at 25 opened cells. If somebody is still left after the
            // second's wait, the loop looks again half a second later.
            if (GameData.openedGridList.Count == GameMacro.gridRows * GameMacro.gridCols)
            {
                yield return Wait.Seconds(1);
                isCompleted = GameData.GetAvailableMonsterList().Count == 0;
            }
            yield return Wait.Seconds(0.5f);
        }
    }
}
