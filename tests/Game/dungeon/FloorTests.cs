/*
 * Plays floors and boss fights with a seeded DungeonPlayer and checks that they come to an end.
 * Shorter tests look at a floor just entered: a newly unlocked hero, the look of the exit, the
 * word about missing stairs. The seeds drive the player as well as the choice of hero, mode and
 * floor, so a failing case can be repeated by its number. Every test goes through Dungeon.Enter
 * and then reads the static GameData, so flags that must act on the entry have to be set before
 * it.
 */
using System.Diagnostics;
using Gorvath.Engine;
using Xunit.Abstractions;

namespace Gorvath.Tests;

public sealed class FloorTests(ITestOutputHelper output) : DungeonTest
{
    /// <summary>More than a few are played when GORVATH_SEEDS says so.</summary>
    private static readonly int Seeds = int.TryParse(Environment.GetEnvironmentVariable("GORVATH_SEEDS"), out int seeds) ? seeds : 2;

    /// <summary>
    /// Counts from 1, so the default of 2 gives seeds 1 and 2. Text that is no number counts as not
    /// set.
    /// </summary>
    public static TheoryData<int> All => [.. Enumerable.Range(1, Seeds)];

    [Theory, MemberData(nameof(All))]
    public void Every_floor_can_be_played_to_its_end(int seed)
    {
        var player = new DungeonPlayer(seed) { IsImmortal = true };
        // The hero types run from 1 to 15: seed 1 gives 2, seed 14 gives 15, and seed 15 begins
        // again with 1.
        Dungeon.Enter(1, (HeroType)(1 + seed % 15), isTalkative: true);
        var watch = Stopwatch.StartNew();
        // A PlayFloor that returns false ends the loop early. The assertion below then fails and
        // shows the floor where he got stuck.
        while (GameData.GetCurrentLevel() < GameData.GetGameMaxFloor() && player.PlayFloor())
        {
            // By now the level is that of the next floor, so one less names the floor just played.
            output.WriteLine($"{GameData.GetCurrentLevel() - 1}: {player.Clicks} clicks, {watch.ElapsedMilliseconds} ms, {Clock.Time:0} s of play, " +
                $"level {Hero.GetCurHero()!.level}, {string.Join(' ', player.Sides)} {string.Join(' ', player.Talks)}");
        }
        Assert.Equal(GameData.GetGameMaxFloor(), GameData.GetCurrentLevel());
    }

    /// <summary>He has any prop that he likes, above all those that move monsters, charm them or put something on a cell.</summary>
    [Theory, MemberData(nameof(All))]
    public void Whatever_props_do_to_a_floor_it_can_be_left(int seed)
    {
        PropType[] favourites = [PropType.eTransfer, PropType.eTransferEx, PropType.ePetrochemical, PropType.eSleep, PropType.eUnblock];
        GameData.gameMode = (GameMode)(1 + seed % 3);
        var player = new DungeonPlayer(seed) { IsImmortal = true, HasWits = true };
        Dungeon.Enter(1 + seed % 18, (HeroType)(1 + seed % 15), isTalkative: true);
        int floor = GameData.GetCurrentLevel();
        // PlayFloor gets at most 4 clicks a round, hence the step of 4: up to 100 rounds, with the
        // slots filled anew in each.
        for (int clicks = 0; clicks < 400 && GameData.GetCurrentLevel() == floor; clicks += 4)
        {
            for (int slot = 0; slot < GameMacro.propSlotNum; slot++)
            {
                // The round shifts the choice by one and the slot by two. Slots 0, 1 and 2 get
                // favourites 0, 2 and 4 in the first round, then 1, 3 and 0.
                var prop = favourites[(clicks / 4 + slot * 2) % favourites.Length];
                PropUIManager.AddPropAtIndex(GameData.propMap![prop], slot, 1);
            }
            MagicBltUI.IncreaseVal(60);
            player.PlayFloor(most: 4);
        }
        // If he is still here after 400 clicks, he gets one more go without new props and without
        // the limit of four.
        if (GameData.GetCurrentLevel() == floor) player.PlayFloor();
        Assert.NotEqual(floor, GameData.GetCurrentLevel());
    }

    public static IEnumerable<object[]> AllModes =>
        from seed in Enumerable.Range(1, Seeds)
        from mode in (SceneMode[])[SceneMode.eNormal, SceneMode.eNightmare, SceneMode.eHell]
        select new object[] { seed, mode };

    [Theory, MemberData(nameof(AllModes))]
    public void Every_boss_can_be_beaten(int seed, SceneMode mode)
    {
        var player = new DungeonPlayer(seed) { IsImmortal = true };
        // In hell mode the boss is met on floor 25, in the other two on floor 20.
        Dungeon.Enter(mode == SceneMode.eHell ? 25 : 20, (HeroType)(1 + seed % 15), mode, isTalkative: true);
        World.Run(1);
        Hero.GetCurHero()!.dmgAllBuff = 13; // what he would have learned on the way
        var boss = GameData.GetBossMonster();
        Assert.NotNull(boss);
        Assert.True(player.FightBoss());
        output.WriteLine($"{boss.monsterType}: {player.Clicks} clicks, {Clock.Time:0} s of play");
        // The result is dropped on purpose, since either a talk or the poem may come first. Only
        // the poem is demanded, after the talk is done.
        World.RunUntil(static () => EventDialogueUI.IsTalking || CommonTooltipPanelBase.currentPanel is CommonTooltipPoem, 5);
        player.Talk(); // some heroes have a story that ends here
        Assert.True(World.RunUntil(static () => CommonTooltipPanelBase.currentPanel is CommonTooltipPoem, 5));
        Assert.DoesNotContain(GameData.visiableMonsterList, static one => one.state != ActorState.eDied && !one.IsStill());
    }

    /// <summary>
    /// The witch is tried one floor too early and then on her floor, so the pair 9 and 10 marks the
    /// exact border.
    /// </summary>
    [Theory, InlineData(HeroType.eWitch, 9, false), InlineData(HeroType.eWitch, 10, true), InlineData(HeroType.eVampire, 15, true)]
    public void Who_comes_far_enough_hears_of_a_new_hero(HeroType type, int floor, bool isFar)
    {
        var hero = GameData.heroBaseList!.Find(row => row.heroType == type)!;
        // With the others unlocked beforehand, the toast can speak of this hero alone.
        foreach (var other in GameData.heroBaseList!) other.isUnlock = other != hero;
        Dungeon.Enter(floor, mode: SceneMode.eNightmare);
        bool isTold = CommonTooltip.Instance!.toast!.label.Text.Contains(string.Format(Localization.Get("at_hero_unlocked"), hero.actorName));
        Assert.Equal((isFar, isFar), (hero.isUnlock, isTold));
    }

    /// <summary>
    /// Either a lock or a guard is enough to darken the doorway, but the door itself is drawn for
    /// the lock alone.
    /// </summary>
    [Theory, InlineData(false, true, "exit_way"), InlineData(true, true, "exit_way_dark"), InlineData(false, false, "exit_way_dark")]
    public void Light_comes_from_the_deep_where_the_way_down_is_open(bool isLocked, bool isUnguarded, string doorway)
    {
        Dungeon.Enter(5);
        var exit = GameData.exitPortal!;
        (exit.isLocked, Portal.isEnable) = (isLocked, isUnguarded);
        MaskGrid.GetMaskGrid(exit.Row, exit.Col)!.OnlyOpenGrid();
        World.Run(0.1f);
        Assert.Equal((doorway, isLocked), (exit.doorway.SpriteName, exit.normalDoorAni.IsShown));
    }

    /// <summary>
    /// The two floors lie on either side of the border: 18 has an exit and no word about it, 19 has
    /// the word and no exit.
    /// </summary>
    [Theory, InlineData(18, false), InlineData(19, true)]
    public void Where_no_stairs_are_the_way_down_is_told(int floor, bool isTold)
    {
        Dungeon.Enter(floor);
        Assert.Equal((isTold, !isTold), (CommonTooltip.Instance!.toast!.label.Text == Localization.Get("at_no_stairs"), GameData.exitPortal.Exists()));
    }
}
