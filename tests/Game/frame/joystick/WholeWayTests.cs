/*
 * Plays the game from the title to the scene after the first run, with the input device that the
 * theory names. Scene changes are tried a few times and then awaited, the tutorial has a loop of
 * its own, and in the dungeon one loop answers whatever is open or else acts on something on the
 * board. The names of answered windows and the objects already tried are kept for the whole test
 * and steer both when a loop ends and what is picked next. Both loops count their acts, so a game
 * that hangs fails with a message instead of running on.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>From the title through tutorial and dungeon to the page that ends the run, and into the next one, with one thing in the hand.</summary>
public sealed class WholeWayTests : WholeGameTest
{
    /// <summary>
    /// The dungeon is left once the level is above Floors, which means on reaching level 3.
    /// Patience limits the acts of one loop, not of the whole test.
    /// </summary>
    private const int Floors = 2, Patience = 400;

    /// <summary>
    /// Holds type names of windows, and the words talk and shop for the two things that are not
    /// tooltip panels.
    /// </summary>
    private readonly HashSet<string> met = [];
    /// <summary>
    /// An object goes in again whenever it is picked, so counting its entries tells how often it
    /// was tried.
    /// </summary>
    private readonly List<SceneObject> tried = [];
    /// <summary>
    /// The fixed seed makes the picks repeatable.
    /// </summary>
    private readonly Chance choice = new(1);
    private Device hand = null!;

    [Theory, InlineData("pad"), InlineData("finger"), InlineData("changing")]
    public void Every_hand_goes_the_whole_way(string device)
    {
        hand = device switch { "pad" => new PadDevice(1), "finger" => new PointerDevice(1, isFinger: true), _ => new ChangingDevice(1) };
        GameData.hasTutorialForceShowed = false;
        Begin(GameData.GetGameLogoLevelName());
        World.Run(1);
        GoTo(GameData.GetMainLevelName(), () =>
        {
            if (device == "pad") hand.GoOn("");
            else Hand.Touch(SceneObject.Find("enter_button")!.WorldPosition); // its word is a picture
        });
        GoTo(GameData.GetGorvathTutorialLevelName(), () => hand.GoOn("cm_start"));
        Learn();
        GoTo(GameData.GetGorvathLevelName(), () => hand.GoOn("cm_descend"));

        var hero = Hero.GetCurHero()!;
        // Opens nothing itself: turns are played until a monster's window has come up and is gone
        // again.
        Meet(nameof(CommonTooltipMonster), static () => { });
        Try("cast", () =>
        {
            hand.CastFirstSkill();
            World.Run(0.3f);
            // Some skills wait for a direction, and then a living foe has to be pointed at. Spent
            // mana is the proof that the skill was cast.
            if (GameData.IsDirectionLayerActiving()) hand.Use(Foe()!.Owner);
        }, () => hero.Mp < hero.MaxMp);
        (hero.isGodMode, hero.isKillerMode) = (true, true);
        Meet("shop", static () => BackpackInit.Show(BackpackType.eSkillShop));
        Meet(nameof(PointModifyInit), hero.ForceLevelUpgrade);
        Meet("talk", static () =>
        {
            var story = GameData.eventManagerList[0];
            story.condList?.Clear();
            EventDispatcher.AddEvent(story, 1);
        });
        Play(static () => GameData.GetCurrentLevel() > Floors);
        // Nothing above opens a reward on purpose; one must have come up while the floors were
        // played.
        Assert.Contains(nameof(CommonTooltipDungeonReward), met);

        Assert.True(Reaches(GameData.GetGorvathLevelName()));
        World.Run(1);
        // The level was awaited again, so the hero is fetched anew rather than taken from before.
        hero = Hero.GetCurHero()!;
        hero.isGodMode = false;
        hero.ChangeState(ActorState.eDied, false);
        Assert.True(World.RunUntil(static () => GameOverUI.isEnd), "the end is not told");
        GoTo(GameData.GetGorvathShopLevelName(), () => hand.GoOn("cm_next_run"));
        GoTo(GameData.GetGorvathGodLevelName(), () => hand.GoOn("cm_go_on"));
    }

    private static void GoTo(string scene, Action act)
    {
        // A closed curtain counts as success too. Otherwise the act would be repeated while the
        // change is already under way; the arrival itself is awaited below.
        Try(scene, act, () => GameScenes.IsLoaded(scene) || CommonTooltip.GetInstance() is { loading.isShowingLoading: true });
        Assert.True(Reaches(scene), scene);
        World.Run(1);
    }

    /// <summary>The first press may only have taken up the other thing.</summary>
    private static void Try(string what, Action act, Func<bool> isDone)
    {
        // isDone is asked before each act, so one that has worked is not repeated.
        for (int tries = 0; tries < 3 && !isDone(); tries++)
        {
            act();
            World.Run(1.1f);
        }
        Assert.True(isDone(), $"{what}; open is {CommonTooltipPanelBase.currentPanel}");
    }

    private void Learn()
    {
        var tip = TutorialTip.GetInstance()!;
        // Learned is when the tip shows its closing button. Until then an open window goes first,
        // then the tip, and the board only when neither asks for anything.
        for (int acts = 0; !(tip.panel.IsActive && tip.overBtn.Owner.IsActive); acts++)
        {
            Assert.True(acts < Patience, $"stuck at step {TutorialTip.TutorialStepIndex}");
            if (CommonTooltipPanelBase.currentPanel is { } window) hand.Answer(window.Owner);
            else if (tip.panel.IsActive) hand.Obey(tip, TutorialTip.TutorialStepIndex is 7 or 11 or 13);
            else if (Target() is { } target) hand.Use(target);
            World.Run(0.4f);
            World.RunUntil(static () => Round.IsAtRest, 10);
        }
    }

    /// <summary>Plays until it was open and is gone again.</summary>
    private void Meet(string what, Action open)
    {
        open();
        // met keeps its names between calls, so something seen earlier only has to be closed. The
        // other conditions make sure that nothing is left open for the next step.
        Play(() => met.Contains(what) && CommonTooltipPanelBase.currentPanel is null && !EventDialogueUI.IsTalking && !BackpackInit.isOpen);
    }

    /// <summary>Does whatever is asked of him, and else a turn.</summary>
    private void Play(Func<bool> isDone)
    {
        string last = "";
        for (int acts = 0; !isDone(); acts++)
        {
            Assert.True(acts < Patience, $"stuck on floor {GameData.GetCurrentLevel()} at {last}");
            // The order follows what blocks what: a window before a talk, a talk before the shop,
            // the board last. last is set inside the arguments so that the message above can name
            // where it got stuck.
            if (CommonTooltipPanelBase.currentPanel is { } window) Answer(last = window.GetType().Name, window.Owner);
            else if (EventDialogueUI.IsTalking) Answer(last = "talk", EventDispatcher.GetInstance()!.controller.Owner);
            else if (BackpackInit.isOpen) Answer(last = "shop", BackpackInit.Instance.Owner);
            else if (Target() is { } target)
            {
                last = $"{target}";
                hand.Use(target);
            }
            // Also reached when there was no target, so the world moves on and the next pass may
            // find one.
            World.Run(0.4f);
            World.RunUntil(static () => Round.IsAtRest && CommonTooltip.GetInstance() is not { loading.isShowingLoading: true }, 10);
        }
    }

    private void Answer(string what, SceneObject window)
    {
        met.Add(what);
        hand.Answer(window);
    }

    private static MonsterBase? Foe() => GameData.GetAvailableMonsterList().Find(static one => one.Owner.IsShown && one.state != ActorState.eDied);

    private SceneObject? Target()
    {
        var things = GameData.GetLayerByName(BoardLayer.Things)!.All<GridBase>().Where(static one => one.Owner.IsShown).ToList();
        var monsters = things.FindAll(static one =>
            one is MonsterBase { state: not ActorState.eDied } monster && !monster.IsHasDebuffState(ActorDebuffState.ePetrochemical));
        // Things to pick up come first, but after three tries one is passed over, so that a chest
        // that stays shut does not hold up the run; the limit covers the three kinds alike. Then
        // comes a monster at random, then an open cover, and the portal only when nothing else is
        // left, since using it ends the floor.
        var target = things.Find(one => one is BloodItem or Key or TreasureBoxMainGame && tried.Count(known => known == one.Owner) < 3)
            ?? (monsters.Count > 0 ? choice.Pick(monsters) : null) // some only seem dead
            ?? GameData.maskList.Find(static cover => cover.Owner.IsActive && cover.gridState == GridState.eUnblock)
            ?? things.Find(static one => one is Portal or TutorialPortal);
        if (target != null) tried.Add(target.Owner);
        return target?.Owner;
    }
}
