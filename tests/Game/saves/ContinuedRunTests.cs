/*
 * Plays runs with a DungeonPlayer, puts them aside, continues them and compares what
 * GameMemory.WriteDown tells before and after. Three snapshots decide: played before the break,
 * town during it and continued after it. A path that differs between played and continued is a
 * failure if IsOfRun counts it to the run and no pattern in Allowed excuses it. The other two
 * tests use the same snapshots to compare a break in a side level with one on the floor, and the
 * town after several runs with the town after the first. WriteDown forgets the floor, so no floor
 * can be played on after it until a level is loaded again.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>
/// A run that was put aside is the same run when it goes on. What belongs to a run is found by itself: whatever the town has forgotten.
/// So a field that somebody adds and nobody saves fails here.
/// </summary>
public sealed partial class ContinuedRunTests : SavedGameTest
{
    /// <summary>Every hero once; more of them when GORVATH_RUNS says so.</summary>
    private static readonly int Runs = int.TryParse(Environment.GetEnvironmentVariable("GORVATH_RUNS"), CultureInfo.InvariantCulture, out int runs) ? runs : 15;

    /// <summary>What may differ, and why.</summary>
    private static readonly (Regex Path, string Reason)[] Allowed =
    [
        (Blow(), "the last blow and the last cast: the next one sets them anew"),
        (Clothes(), "who tries things on has until the next round to change his mind"),
        (Armor(), "armor is whole on a floor that begins"),
        (Floor(), "made anew with the floor"),
        (Story(), "stories that nobody has heard stand at the end of the list"),
        (Copies(), "copies of rows, windows, and what is counted since the program has started"),
        (Souls(), "a hero who can't die has a bottle that is always full"),
        (Gifts(), "stats have what was given, so that who gave it is not asked again"),
        (Order(), "items are put on again in the order of their places, and curses come back in theirs; how many there are must not change"),
    ];

    /// <summary>
    /// The number of a run decides hero, mode, way of leaving and length, so a failing case can be
    /// repeated by its number alone.
    /// </summary>
    public static TheoryData<int> All => [.. Enumerable.Range(0, Runs)];

    /// <summary>
    /// Plays some floors and then breaks off twice, so that a run which has already been continued
    /// once is put aside again.
    /// </summary>
    [Theory, MemberData(nameof(All))]
    public void Nothing_changes_while_a_run_waits(int run)
    {
        // The added run / 15 shifts the way for each further round of heroes. Runs 0, 15 and 30
        // have the same hero, and give 0, 16 % 3 = 1 and 32 % 3 = 2; with run % 3 alone he would
        // go to the town all three times.
        string way = ((string[])["to the town", "window closed", "program ended"])[(run + run / 15) % 3];
        Start();
        UserActiveHeroAttribute.UpdateUserActiveHero(GameData.talvoId, 1 + run % 15);
        UserStarsAttribute.ResetStars(9);
        GameData.userProperty!.goldCoins = 3000;
        (GameData.gameMode, GameData.sceneMode) = ((GameMode)(1 + run / 3 % 3), (SceneMode)(1 + run / 9 % 3));
        var player = new DungeonPlayer(run) { HasWits = true, IsImmortal = true };
        EnterDungeon(1);
        // Two to six floors: run 7 plays 2 + 7 % 5 = 4.
        for (int floor = 0; floor < 2 + run % 5; floor++) player.PlayFloor();
        for (int time = 1; time <= 2; time++)
        {
            player.PlayFloor(most: 25);
            // One of the two breaks comes in a side level: the second for an even run, the first
            // for an odd one.
            if ((run + time) % 2 == 0) GoAside(player);
            Provoke(Hero.GetCurHero()!, run);
            var played = Leave(way);
            // Taken between leaving and going on, as GoOn would fill again what the town has
            // forgotten.
            var town = GameMemory.WriteDown();
            GoOn();
            var continued = GameMemory.WriteDown();
            // The union also finds paths that just one side has. The missing side is null, which
            // differs from the written "none", so a field that vanishes is told as well.
            var lost = played.Keys.Union(continued.Keys)
                .Where(path => IsOfRun(path, town, played) && !IsSame(played.GetValueOrDefault(path), continued.GetValueOrDefault(path)))
                .Where(static path => !Allowed.Any(one => one.Path.IsMatch(path))).Order(StringComparer.Ordinal)
                .Select(path => $"{path}: {played.GetValueOrDefault(path)} became {continued.GetValueOrDefault(path)}").ToArray();
            Assert.True(lost.Length == 0, $"{way}, {Hero.GetCurHero()!.heroType}, {GameData.gameMode}, time {time}\n{string.Join('\n', lost.Take(40))}");
            GorvathScene.GotoLevel(GameData.GetCurrentLevel()); // the test has forgotten this floor
            World.Run(4);
        }
    }

    /// <summary>What the floor lends and takes waits aside with it: the run goes on as if he had come back first.</summary>
    [Theory, MemberData(nameof(All))]
    public void A_break_in_a_side_level_is_like_one_on_its_floor(int run)
    {
        // Play changes Storage.Folder, so the first folder is remembered and both plays get their
        // own below it.
        string home = Storage.Folder;
        var (here, there) = (Play(isAside: false), Play(isAside: true));
        // IsOfRun is not asked here: both sides are continued runs, so whatever differs counts
        // unless Counted matches it.
        var changed = here.Keys.Union(there.Keys).Where(path => !IsSame(here.GetValueOrDefault(path), there.GetValueOrDefault(path)))
            .Where(static path => !Counted().IsMatch(path))
            .Select(path => $"{path}: {here.GetValueOrDefault(path)} became {there.GetValueOrDefault(path)}").ToArray();
        Assert.True(changed.Length == 0, $"{Hero.GetCurHero()!.heroType}\n{string.Join('\n', changed.Take(40))}");

        // Plays the same run up to the side level and differs in one step: without isAside the
        // hero returns to his floor before he quits. Each play starts from a forgotten game and an
        // empty folder of its own. Chance is seeded anew before going on, so that the number of
        // draws made until then can't make the continued floors differ.
        Dictionary<string, string> Play(bool isAside)
        {
            FreshStart.Forget();
            Storage.Folder = Directory.CreateDirectory(Path.Combine(home, $"{isAside}")).FullName;
            Start();
            UserActiveHeroAttribute.UpdateUserActiveHero(GameData.talvoId, 1 + run % 15);
            var player = new DungeonPlayer(run) { HasWits = true, IsImmortal = true };
            EnterDungeon(3 + run % 5);
            World.Run(1);
            player.PlayFloor(most: 30);
            SideView.Enter(SceneType.eSubCommon, SubScene.Template);
            World.Run(1);
            // Both plays do this part in the side level, or they would have different deeds to
            // compare.
            player.PlayFloor(most: 8);
            Provoke(Hero.GetCurHero()!, run);
            if (!isAside) SideView.Leave();
            Hero.ForceQuit(gotoMain: true, isSaveGame: true);
            World.Run(2);
            Assert.True(Reaches(GameData.GetMainLevelName()));
            (Chance.Rules, Chance.Looks) = (new Chance(run), new Chance(run));
            GoOn();
            return GameMemory.WriteDown();
        }
    }

    /// <summary>A field of a run that nobody forgets would change the next one, and be lost with the program.</summary>
    [Fact]
    public void A_run_leaves_nothing_behind()
    {
        Start();
        Dictionary<string, string>? first = null;
        // The first run gives the town that the later ones are compared with; its own comparison
        // is with itself and finds nothing.
        for (int run = 1; run <= 4; run++)
        {
            var player = new DungeonPlayer(run) { HasWits = true, IsImmortal = true };
            GameData.gameMode = GameMode.eNormal;
            EnterDungeon(1);
            for (int floor = 0; floor < 3; floor++) player.PlayFloor();
            // The first run is spared, so that what Provoke leaves behind shows as a difference
            // and is not already part of the measure.
            if (run > 1) Provoke(Hero.GetCurHero()!, run);
            CommonTooltipPanelBase.ClearList();
            BackpackInit.CloseIfOpen();
            // Nothing is saved, so the run is over and not waiting, and the town has no reason to
            // know of it.
            Hero.ForceQuit(true, isSaveGame: false);
            World.Run(2);
            Assert.True(Reaches(GameData.GetMainLevelName()));
            var town = GameMemory.WriteDown();
            first ??= town;
            var changed = town.Keys.Union(first.Keys).Where(path => town.GetValueOrDefault(path) != first.GetValueOrDefault(path));
            string left = string.Join('\n', changed.Where(static path => !MadeAnew().IsMatch(path)).Take(20));
            Assert.True(left == "", left);
        }
    }

    /// <summary>Half of the breaks come in a side level: what works there as on the floor must be forgotten in both.</summary>
    private static void GoAside(DungeonPlayer player)
    {
        // Who is already in another kind of scene stays there, as a side level is entered from the
        // main one.
        if (GameData.curSceneType != SceneType.eMain) return;
        SideView.Enter(SceneType.eSubCommon, SubScene.Template);
        World.Run(1);
        // There is no SideView.Leave after this: the break has to find the hero still inside.
        player.PlayFloor(most: 12);
    }

    /// <summary>What a player meets too seldom for a few runs: one god's whole tattoo, an altar's promise, a prop that is nearly used up, danger.</summary>
    private static void Provoke(Hero hero, int run)
    {
        // The god changes with the run: with four gods, run 6 takes the one at index 2.
        var gods = GameData.godMap!.Values.ToArray();
        for (int step = 0; step < 4; step++) hero.Sati2God(gods[run % gods.Length], isInGame: true);
        (AltarAuxiliary.reliveLevel, AltarAuxiliary.reliveRate, Rebirth2Affix.mutiple, GameData.necAppearFloor) = (2, 0.6f, 4, 99);
        // The slots are emptied first, so that the prop with one use left gets index 1 whatever
        // the player has picked up.
        PropUIManager.LoseAllProp();
        PropUIManager.AddPropAtIndex(GameData.propMap![PropType.eInjection], 1, leftCount: 1);
        hero.SwitchEquipFromBackup(!hero.isUsingBackupEquip);
        // Four fifths of his present life are asked for: 80 of 100.
        hero.LoseHp(hero.Hp * 4 / 5);
        // The rounds come last, so that they work on the tattoo, the changed equipment and the low
        // life set above.
        for (int round = 0; round < 5; round++) hero.AutoWork();
    }

    /// <summary>
    /// Brings the game to rest, leaves it in the given way and returns what was known just before
    /// the hero was gone. In two of the ways the snapshot comes before the quitting call that
    /// saves. When the program ends, the save has to come first, as nothing is called at the end
    /// that could still write one.
    /// </summary>
    private static Dictionary<string, string> Leave(string way)
    {
        World.RunUntil(static () => Round.IsAtRest);
        World.Run(2); // what flies has landed
        World.RunUntil(static () => !LightPunishFx.isDue, 10); // and a tossed coin, too
        GameData.ClearDirectionLayer();
        BackpackInit.CloseIfOpen();
        CommonTooltipPanelBase.ClearList();
        // Both flags are cleared before the snapshot, so that played never has them set.
        Hero.GetCurHero()!.isGodMode = Hero.GetCurHero()!.isKillerMode = false;
        if (way == "program ended")
        {
            // The old stash is kept for comparison: the run is known to be saved when the text
            // under this key changes. Going to the next floor brings that about.
            string saved = Preferences.GetString("QVXStash");
            GorvathScene.GotoLevel(GameData.GetCurrentLevel() + 1);
            Assert.True(World.RunUntil(() => Preferences.GetString("QVXStash") != saved));
        }
        var played = GameMemory.WriteDown();
        if (way == "to the town")
        {
            Hero.ForceQuit(gotoMain: true, isSaveGame: true);
            World.Run(2);
            Assert.True(Reaches(GameData.GetMainLevelName()));
            return played;
        }
        // A program that ended gets no such call, so Restart finds just what the change of floors
        // has stashed.
        if (way == "window closed") GameData.ForceQuitWork();
        Restart();
        return played;
    }

    /// <summary>
    /// Needs the town on the screen: OfType drops the roots without a main panel, and First throws
    /// when none is left.
    /// </summary>
    private static void GoOn()
    {
        World.Roots.Select(static root => root.GetBelow<MainSceneMainPanel>()).OfType<MainSceneMainPanel>().First().OnContinueClick();
        World.Run(3);
        Assert.True(Reaches(GameData.GetGorvathLevelName()));
    }

    /// <summary>
    /// Hero, skills and props count in any case. Any other path counts if the town has a different
    /// value: 3 in play and 0 in town belongs to the run, 3 in both does not. Case matters, so the
    /// static fields of PropUIManager don't pass as "prop".
    /// </summary>
    private static bool IsOfRun(string path, Dictionary<string, string> town, Dictionary<string, string> played) =>
        path.StartsWith("hero", StringComparison.Ordinal) || path.StartsWith("skill", StringComparison.Ordinal)
        || path.StartsWith("prop", StringComparison.Ordinal) || town.GetValueOrDefault(path) != played.GetValueOrDefault(path);

    /// <summary>Rates are sums, and the order in which items are put on again moves their last digit.</summary>
    private static bool IsSame(string? one, string? other) => one == other
        || float.TryParse(one, CultureInfo.InvariantCulture, out float first) && float.TryParse(other, CultureInfo.InvariantCulture, out float second)
        && MathF.Abs(first - second) < 0.00001f;

    /// <summary>What the next floor or shop makes anew before anybody asks, what the player keeps, and casts that wait for their next target.</summary>
    [GeneratedRegex(@"^(MonsterFactory|InteractivePool|PropPool|DMSystem|TreasureManager|Round|DisappearinglScene|BeingRead|AwardNotice)\."
        + @"|^NpcManager\.generated|^Backpack\w+\.(goods|greeting)|Skill\.root|^MonsterSkillImpBase|CurNpcPos$|curSpecialScene"
        + @"|^GameData\.(curLvlMonsterBaseMap|entryVector|exitVector|isSubSceneLocked|mHeroDie|monsterId|monsterExtraAffix|trapId)"
        + @"|^GameData\.(userProperty|auxiliaryBaseMap|godMap)")]
    private static partial Regex MadeAnew();

    /// <summary>What is counted since the program has started, and names that are drawn for their looks.</summary>
    [GeneratedRegex(@"^Round\.|dbPath$|endTime$|\.(name|rareEquipNameId|rareAffixId)$")]
    private static partial Regex Counted();

    /// <summary>
    /// Names are tied to the end of the path, so the same field is excused on the hero, a skill or
    /// a prop. Those followed by .* take in the entries below them, too.
    /// </summary>
    [GeneratedRegex(@"(attackMode|beAttackState|magicType|rangeMode|realDmg|realTakeDmg|hasHit|hpRateByBlow|isBeHited|heroFrameCount|skillReleaseStateList.*|" +
        @"infoQueue.*|gridTarget|targetMap.*|target|owner|isUsed|carrier|maxRound)$|^hero.*\.root\b")]
    private static partial Regex Blow();

    /// <summary>
    /// The dot at the end excuses what lies inside the two fields. The line of the field itself is
    /// still compared, so one that turns into "none" is told.
    /// </summary>
    [GeneratedRegex(@"^hero\.cut(Hp|Magic)\.")]
    private static partial Regex Clothes();

    /// <summary>
    /// Tied at both ends: armor values deeper in the hero, as in his equipment, are still compared.
    /// </summary>
    [GeneratedRegex(@"^hero\.(cur|pre|max)Armor$")]
    private static partial Regex Armor();

    /// <summary>
    /// A class name with a dot excuses all static fields of that class. The names after GameData
    /// have no end mark and work as beginnings: curLvl also takes curLvlMonsterBaseMap. Keep that
    /// in mind when a new field there starts like one of them.
    /// </summary>
    [GeneratedRegex(@"^(Round|Portal|SubSceneEntry|BeingRead)\.|targetGrid$|^SubSceneManager\.(subScene|curScene)|^SpecialSceneManager\.savedType|" +
        @"^GameData\.(eventList|condsMap\[e(IsSatiGod|IsLevelCleared|KillAll|SubTask)|hasKillAll|curLvl|curScene|skullInfo)|" +
        @"^GameMacro\.(boardOffset|gridRows|gridCols)|^GridBase\.gridUsedList|^CarnivalScene\.coinsCount|curLvlKilled|" +
        @"^BallistaAuxiliary|\.curSkull$|^hero\.deeds")]
    private static partial Regex Floor();

    /// <summary>
    /// The bracket or the end after eventManagerList takes both the entries and the line with their
    /// number.
    /// </summary>
    [GeneratedRegex(@"eventManagerList(\[|$)|^EventDispatcher\.(eventList|curEvent)|isCheckEntryEvent$")]
    private static partial Regex Story();

    /// <summary>
    /// Most of these are tied to neither end and match anywhere in a path, with all that lies
    /// below.
    /// </summary>
    [GeneratedRegex(@"totalPrice$|equipAttr\b|mExistPanels|connection|AwardNotice|leftCount$|PropGiftSkill\.baseList|BackpackSlot|endTime$|usedPropBefore")]
    private static partial Regex Copies();

    [GeneratedRegex(@"getSoulPoints$")]
    private static partial Regex Souls();

    /// <summary>
    /// Without an end mark these take the number of entries as well as the entries.
    /// </summary>
    [GeneratedRegex(@"^hero\.(attrAffixList|autoworkList|godDebuffSkillList)")]
    private static partial Regex Gifts();

    /// <summary>
    /// The bracket excuses the entries alone. The line "hero.debuffStateList = 3 entries" has none,
    /// so a lost curse still fails.
    /// </summary>
    [GeneratedRegex(@"^(GameData\.levelAutoWorkList|hero\.debuffStateList)\[")]
    private static partial Regex Order();
}
