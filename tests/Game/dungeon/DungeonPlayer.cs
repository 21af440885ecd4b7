using System.Text;
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>
/// Plays floors by clicking what can be clicked: takes what lies about, fights what stands there, opens every cover, goes
/// through gates and back, and leaves only then. It complains when a turn does not end or a cover can't be opened.
/// </summary>
internal sealed partial class DungeonPlayer
{
    private const float TurnLimit = 12, FloorLimit = 40;

    /// <summary>A floor of 56 cells is long over by then.</summary>
    private const int MaxClicks = 2000, Patience = 300;

    private readonly Chance choice;

    public DungeonPlayer(int seed)
    {
        choice = new Chance(seed);
        (Chance.Rules, Chance.Looks) = (new Chance(seed), new Chance(seed));
    }

    /// <summary>So he sees every floor. Some monsters grow faster than he can strike, so he loses patience at last.</summary>
    public bool IsImmortal { get; init; }

    /// <summary>Listens whether his clicks are answered.</summary>
    public SoundWatch? Ears { get; init; }

    /// <summary>Clicks that were turns or tried to be one.</summary>
    public int Clicks { get; private set; }

    /// <summary>The side levels that he has played to their end.</summary>
    public List<SceneType> Sides { get; } = [];

    /// <summary>What the last click was on, for the report of a failure.</summary>
    private string last = "";

    private static Hero Me => Hero.GetCurHero()!;

    /// <summary>True when the next floor was reached, false when the hero died, or has clicked as often as he should.</summary>
    public bool PlayFloor(int most = MaxClicks + 1)
    {
        int floor = GameData.GetCurrentLevel();
        for (int clicks = 0; ; clicks++)
        {
            WaitForTurn();
            CheckBoard();
            AnswerDialogs();
            if (Talk() && World.RunUntil(() => GameData.GetCurrentLevel() != floor, 2)) return Arrive(); // somebody has shown him the way down
            if (Me.state == ActorState.eDied) return false;
            Me.isGodMode = IsImmortal;
            Me.isKillerMode = IsImmortal && clicks > Patience;
            if (clicks >= most) return false;
            if (clicks > MaxClicks) throw Stuck("goes on for ever");
            UseWits();
            if (Gate() is { } early && choice.Range(0, 4) == 0) GoAside(early); // also in the middle of a fight
            if (NextTarget() is { } target)
            {
                Click(target);
                continue;
            }
            if (GameData.maskList.Exists(static cover => cover.Owner.IsActive) && GameData.bossEntry.OrNone() is null)
            {
                World.Run(1); // whoever has just fled lets go of the covers a little later
                if (NextTarget() is null) throw Stuck("keeps covers that can't be opened");
                continue;
            }
            if (GameData.curSceneType != SceneType.eMain) GoBack();
            else if (Gate() is { } gate) GoAside(gate);
            else
            {
                World.Run(0.3f); // who has just bled to death may leave the key
                if (NextTarget() is null) return Leave();
            }
        }
    }

    /// <summary>The last floor: true when the boss is dead, false when the hero is.</summary>
    public bool FightBoss(int most = int.MaxValue)
    {
        for (int clicks = 0; !GameData.bossDied && clicks < most; clicks++)
        {
            WaitForTurn();
            AnswerDialogs();
            Talk();
            if (Me.state == ActorState.eDied) return false;
            Me.isGodMode = IsImmortal;
            Me.isKillerMode = IsImmortal && clicks > Patience;
            if (clicks > MaxClicks) throw Stuck("goes on for ever");
            var targets = GameData.GetAvailableMonsterList().FindAll(static one => one.state != ActorState.eDied);
            if (targets.Count == 0) throw Stuck("has nobody to strike");
            Click(choice.Pick(targets));
        }
        return true;
    }

    private GridBase? NextTarget()
    {
        var board = GameData.GetLayerByName(BoardLayer.Things)!;
        var things = board.All<GridBase>().Where(static one => one.Owner.IsShown && one.Enabled && !IsBelowTheHole(one)).ToList();
        var loot = things.Find(static one => one is Key or BloodItem or CarnivalCoinItem || one is TreasureBoxMainGame { attr: not null });
        if (loot != null) return things.Find(one => one.Owner == Top(loot.Owner)) ?? loot; // a key may lie on a box
        if (NextThing() is { } thing) return thing;
        List<GridBase> targets = [.. things.OfType<MonsterBase>()
            .Where(static one => one.state != ActorState.eDied && !one.IsHasDebuffState(ActorDebuffState.ePetrochemical))];
        if (targets.Count == 0 || choice.Range(0, 2) == 0)
        {
            List<GridBase> covers = [.. GameData.maskList
                .Where(static cover => cover.Owner.IsActive && cover.gridState == GridState.eUnblock && !IsBelowTheHole(cover))];
            if (covers.Count > 0) targets = covers;
        }
        return targets.Count == 0 ? null : choice.Pick(targets);
    }

    /// <summary>The way to the boss lies above everything: what it hides stays behind.</summary>
    private static bool IsBelowTheHole(GridBase one) => GameData.bossEntry.OrNone() is { } hole && Top(one.Owner) == hole;

    private void Click(GridBase target)
    {
        Clicks++;
        last = target.Owner.ToString();
        Press(target.Owner);
        World.Run(0.3f); // a second click within this time counts as none
        if (CommonTooltipPanelBase.currentPanel is not CommonTooltipTreasureBox inside || target is not TreasureBoxMainGame box) return;
        Press(inside.takeAllButton.Owner, isAnswer: true);
        inside.UnShow();
        if (box.Exists()) box.Owner.SetActive(false); // his bag may be full
    }

    /// <summary>As with a mouse: whatever lies on top takes the click, so what should be reached must lie there a moment later at most.</summary>
    private void Press(SceneObject target, bool isAnswer = false)
    {
        last = target.ToString();
        World.Frame(); // what has just come is seen now
        World.RunUntil(() => !target.Exists() || !target.IsShown || !isAnswer && IsAsked || Top(target) == target && !Newcomer.Holds(target), 1);
        if (!target.Exists() || !target.IsShown || !isAnswer && IsAsked) return;
        if (!isAnswer && Top(target) is { } above && above != target && above.Get<GridBase>() is Key or BloodItem)
        {
            Press(above); // it has just come to lie there
            return;
        }
        if (!isAnswer && Top(target) is { } hole && hole != target && hole == GameData.bossEntry.OrNone()) return; // it has just opened there
        if (Top(target) != target) throw Stuck($"hides {target} below {Top(target)}");
        Ears?.Click(target);
        Pointer.Click(target);
    }

    private static SceneObject? Top(SceneObject target) => Pointer.At(target.WorldPosition);

    /// <summary>A gate for which he has a key.</summary>
    private static SubSceneEntry? Gate() => !GameData.isSubSceneLocked || GameData.userKeys <= 0 || GameData.curSceneType != SceneType.eMain ? null
        : GameData.GetLayerByName(BoardLayer.Things)!.All<SubSceneEntry>().FirstOrDefault(static gate => gate.Owner.IsShown);

    private void GoAside(SubSceneEntry gate)
    {
        Dungeon.KnowGates();
        Press(gate.Owner);
        int talks = Talks.Count, floor = GameData.GetCurrentLevel();
        bool isAsked = false;
        for (int seconds = 0; GameData.curSceneType == SceneType.eMain; seconds++)
        {
            World.Run(1);
            isAsked |= AnswerDialogs();
            if (Talk() && GameData.curSceneType == SceneType.eMain
                && Talks[talks..].Exists(static name => name.StartsWith("Arena", StringComparison.Ordinal))) return; // he has not paid
            if (Me.state == ActorState.eDied || GameData.GetCurrentLevel() != floor) return; // or somebody has led him on
            if (GameData.curSceneType == SceneType.eMain && GameData.isCarnivalSceneShowed) return; // it was over before he had done talking
            if (seconds <= 6) continue;
            if (isAsked || Talks.Count > talks) return; // he has said no, or something else has taken his click
            throw Stuck("has a gate that leads nowhere");
        }
        Sides.Add(GameData.curSceneType);
        World.Run(0.5f);
    }

    private void GoBack()
    {
        for (int tries = 0; tries < 3 && GameData.curSceneType != SceneType.eMain; tries++)
        {
            if (GameData.GetLayerByName(BoardLayer.Things)!.All<SubSceneGate>().FirstOrDefault() is { } gate)
            {
                World.Run(2); // it looks after the board now and then
                AnswerDialogs();
                Talk(); // somebody may have a story for him just now
                Press(gate.Owner);
            }
            World.RunUntil(static () => GameData.curSceneType == SceneType.eMain || EventDialogueUI.IsTalking, 12);
        }
        if (GameData.curSceneType != SceneType.eMain) throw Stuck("has a side level without a way back");
        World.Run(0.5f);
    }

    private bool Leave()
    {
        int floor = GameData.GetCurrentLevel();
        for (int tries = 0; tries < 8 && GameData.GetCurrentLevel() == floor; tries++)
        {
            AnswerDialogs();
            if (Talk()) continue;
            if (GameData.curSceneType != SceneType.eMain) return PlayFloor(); // a prop has opened a gate, and that takes a moment
            var way = GameData.bossEntry.OrNone() ?? GameData.exitPortal.OrNone()?.Owner;
            if (way is not { IsShown: true }) World.Run(3);
            else
            {
                Press(way);
                World.RunUntil(() => GameData.GetCurrentLevel() != floor, 5);
            }
        }
        if (GameData.GetCurrentLevel() == floor) throw Stuck("has no way out");
        return Arrive();
    }

    private bool Arrive()
    {
        if (!World.RunUntil(static () => CommonTooltip.Instance is { loading.isShowingLoading: false }, FloorLimit)) throw Stuck("never opens");
        return true;
    }

    private void WaitForTurn()
    {
        int forced = Round.Forced;
        if (!World.RunUntil(static () => Round.IsOver, TurnLimit) || Round.Forced != forced) throw Stuck("has a turn that does not end");
        World.Frame(); // who died in the last moment of the round holds covers until now
    }

    /// <summary>Whoever holds a cover shut stands beside it, and nothing is put where something lies.</summary>
    private void CheckBoard()
    {
        if (GameData.isBossBattle || GameData.curSceneType is not (SceneType.eMain or SceneType.eSubCommon)) return;
        if (!World.RunUntil(static () => HeldByNobody is null, 1)) throw Stuck($"has a cover that nobody holds shut: {HeldByNobody!.Owner}");
        if (GameData.usableGridList.Select(ThingOn).FirstOrDefault(static thing => thing != null) is { } thing)
            throw Stuck($"has a cell that counts as free below {thing}");
    }

    private static MaskGrid? HeldByNobody => AllGridBlockAffix.isEnable ? null : GameData.maskList.Find(static cover =>
        cover.Owner.IsActive && cover.gridState == GridState.eBlock && !GridWork.CheckMonstersAround(cover.Row, cover.Col));

    private static SceneObject? ThingOn(System.Numerics.Vector2 cell)
    {
        var (row, col) = ((int)cell.X, (int)cell.Y);
        string[] names =
        [
            ElementsFactory.GetElementObjName(row, col), Key.GetKeyObjName(row, col), PropItem.GetPropObjName(row, col),
            PropMark.GetMarkObjName(row, col), TreasureBoxMainGame.GetTreasureObjName(row, col), Portal.GetPortalObjName(row, col),
            MonsterBase.GetMonsterObjName(row, col), TerrainItem.GetTerrainObjName(row, col), AuxiliaryBase.GetAuxiliaryObjName(row, col),
            BloodItem.GetBloodObjName(row, col),
        ];
        return names.Select(SceneObject.Find).FirstOrDefault(static thing => thing?.Get<GridBase>() is { Enabled: true });
    }

    private InvalidOperationException Stuck(string what)
    {
        var story = new StringBuilder($"Floor {GameData.GetCurrentLevel()} {what}; {Me.heroType}, last click on {last}, talks {string.Join(' ', Talks)}.\n");
        string exit = GameData.exitPortal.OrNone() is not { } door ? "none" : door.isLocked ? "locked" : Portal.isEnable ? "open" : "closed by guards";
        var bearers = GameData.monsterList.Where(static one => one.Exists() && one.isHasKey);
        story.AppendLine($"Exit {exit}, keys {GameData.userKeys}, " +
            $"carried by {string.Join(' ', bearers.Select(static one => $"{one.Owner.Name} {one.state} {one.Owner.IsActive}"))}");
        story.AppendLine($"Hero's half {Hero.isRoundCompleted}, to strike {Me.attackActorCount}; " +
            $"monsters' half {MonsterBase.isRoundCompleted}, to strike {MonsterBase.curMonsterCount}");
        foreach (var one in GameData.visiableMonsterList)
        {
            story.AppendLine($"{one.Owner.Name} {one.monsterType} {one.rangeMode} {one.actionSeq} {one.state}, {one.Hp} hp, " +
                $"flags {one.isRoundEnd} {one.isAtkRoundEnd} {one.isBeAtkRoundEnd}, {string.Join(' ', one.affixList.Select(static affix => affix.type))}");
        }
        foreach (var cover in GameData.maskList.Where(static cover => cover.Owner.IsActive))
            story.AppendLine($"{cover.Owner.Name} {cover.gridState} {cover.bindType}");
        return new InvalidOperationException(story.Append(DMSystem.debugStr).ToString());
    }
}
