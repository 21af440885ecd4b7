/*
 * Plays several runs in one process and checks that none leaves a trace in the next. Each run goes
 * from the gatehouse through the temple to the first floor, where Describe writes down the hero; a
 * DungeonPlayer then plays until the game-over page shows. The description must equal the earlier
 * one of the same hero type. After the last run no sound may have been found silent, and memory
 * may have grown only a little.
 */
using Gorvath.Engine;
using Xunit.Abstractions;

namespace Gorvath.Tests;

/// <summary>One run after the other in the same program, from the town's gate to the page that ends it.</summary>
public sealed class RunTests(ITestOutputHelper output) : WholeGameTest
{
    /// <summary>Hundreds when GORVATH_RUNS says so.</summary>
    private static readonly int First = int.TryParse(Environment.GetEnvironmentVariable("GORVATH_FIRST"), out int first) ? first : 1;
    /// <summary>
    /// A missing or unreadable number falls back to 5, as First falls back to 1.
    /// </summary>
    private static readonly int Runs = int.TryParse(Environment.GetEnvironmentVariable("GORVATH_RUNS"), out int runs) ? runs : 5;

    /// <summary>What one run leaves behind must not change the next: the same hero always begins alike.</summary>
    [Fact]
    public void Every_run_begins_alike_however_the_last_one_ended()
    {
        Begin(GameData.GetMainLevelName());
        var begin = new Dictionary<HeroType, string>();
        long early = 0;
        Click("cm_start");
        var ears = new SceneObject("ears").Add<SoundWatch>();
        // The scenes change many times in a run, and the watch has to hear all of them.
        ears.Owner.KeepAcrossScenes();
        for (int run = First; run < First + Runs; run++)
        {
            // The run number feeds both the dice and the player below, so GORVATH_FIRST can begin
            // at a number taken from the output.
            Chance.Rules = new Chance(run);
            Assert.True(Reaches(GameData.GetGorvathShopLevelName()), "no gatehouse");
            // Runs 1 to 5 choose 2, 3, 4, 5 and 1; run 6 is the first to choose again what an
            // earlier run chose.
            UserActiveHeroAttribute.UpdateUserActiveHero(GameData.talvoId, 1 + run % 5);
            Loading.ResetScene(true, null);
            World.Run(3);
            Assert.True(Reaches(GameData.GetGorvathShopLevelName()));
            Click("cm_go_on");
            Assert.True(Reaches(GameData.GetGorvathGodLevelName()), "no temple");
            Click("cm_descend");
            Assert.True(Reaches(GameData.GetGorvathLevelName()), "no floor");
            World.Run(1);
            var hero = Hero.GetCurHero()!;
            string state = Describe(hero);
            // The first run of a hero type only stores its text; later ones are compared with it.
            if (!begin.TryAdd(hero.heroType, state)) Assert.Equal(begin[hero.heroType], state);

            var player = new DungeonPlayer(run) { HasWits = true, Ears = ears };
            while (!GameOverUI.isShowing)
            {
                if (GameData.GetCurrentLevel() >= GameData.GetGameMaxFloor()) hero.ChangeState(ActorState.eDied, false); // the boss is another test
                else if (player.PlayFloor()) continue;
                World.Run(3); // an altar or a god may bring him back
            }
            int floor = GameData.GetCurrentLevel();
            Assert.True(World.RunUntil(static () => GameOverUI.isEnd), "the end is not told");
            Lines.Clear(); // the test's own memory
            output.WriteLine($"{run}: {hero.heroType} level {hero.level} fell on floor {floor} by {GameData.GetHeroDieType()}, {player.Clicks} clicks, " +
                $"{GameData.userProperty!.goldCoins} gold, {GC.GetTotalMemory(true) / 1000} kB");
            // Measured once the first runs have filled what stays in memory: after the third of 5
            // runs, or the eleventh when there are hundreds.
            if (run == First + Math.Min(10, Runs / 2)) early = GC.GetTotalMemory(true);
            Click("cm_next_run");
            World.Run(2);
        }
        output.WriteLine($"{ears}");
        Assert.True(ears.Silent.Count == 0, string.Join('\n', ears.Silent));
        // A fifth more and 2 MB are allowed: 100 MB early on may become 122 MB.
        Assert.InRange(GC.GetTotalMemory(true), 0, early * 1.2 + 2_000_000);
    }

    /// <summary>
    /// One text for all values, so a failure shows which of them differs.
    /// </summary>
    private static string Describe(Hero hero) =>
        $"life {hero.Hp}/{hero.MaxHp}, mana {hero.Mp}/{hero.MaxMp}, armor {hero.curArmor}, level {hero.level}, " +
        $"attack {hero.CalculateAtk(EquipSlot.eMainHand, true, AttrOperateAction.eGetAll)}, " +
        $"souls {MagicBltUI.MagicVal}/{MagicBltUI.MaxMagicVal}, keys {GameData.userKeys}, vial {BloodItem.restoreBase} {BloodItem.restoreRate}, " +
        $"items {hero.itemList.Count(static item => item != null)}, states {string.Join(' ', hero.buffStateList)} {string.Join(' ', hero.behaviorList)}, " +
        $"pay {GameOverUI.coinBonus} {GameOverUI.conquerFactor} {GameOverUI.isCoinPunished}, dearer {Hero.skillCostBuff} {PropAttribute.extraSoulCost}";
}
