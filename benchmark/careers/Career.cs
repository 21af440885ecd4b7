/*
 * Plays the runs of one profile and makes a report of each. Begin starts the game and has to come
 * before PlayRun, which shops in the town, descends, lets a Delver play, reads the result off the
 * end screen and goes back to the shop for the next run. The log sink set by Begin collects errors
 * and payments in fields that PlayRun reads and resets. When a run throws, that is noted and the
 * hero is killed, so that the way to the next run stays the same.
 */
using System.Text.Json;
using Gorvath.Engine;

namespace Gorvath.Benchmark;

/// <summary>One player's runs, one after the other in this process, on a profile of their own. Each is printed as a line.</summary>
internal sealed class Career(Options options)
{
    // The soak goes through all of them.
    private static readonly GameMode[] modes = [GameMode.eNormal, GameMode.eInfinite, GameMode.eDownthrow];
    /// <summary>
    /// The soak changes the mode with every run and the difficulty after every three, so nine runs
    /// meet all pairs: run 4 is eInfinite on eNightmare.
    /// </summary>
    private static readonly SceneMode[] difficulties = [SceneMode.eNormal, SceneMode.eNightmare, SceneMode.eHell];

    /// <summary>
    /// It lives as long as the career and its clicks add up, so a run's clicks are a difference.
    /// </summary>
    private readonly Hand hand = new();
    /// <summary>
    /// Filled by the log sink and by Note, emptied once a report is made. An error logged on the
    /// way back to the shop therefore shows in the report of the run that follows.
    /// </summary>
    private readonly List<string> faults = [];

    /// <summary>How often this run was paid.</summary>
    private int settled;

    public void Play()
    {
        string folder = Directory.CreateTempSubdirectory("gorvath").FullName;
        try
        {
            Begin(folder);
            // Each report must stay on one line, because the parent process reads them line by
            // line.
            for (int run = 1; run <= options.Runs; run++) Console.WriteLine(JsonSerializer.Serialize(PlayRun(run)));
        }
        finally
        {
            World.Reset();
            // Closed before the folder is deleted, since an open file can prevent that on some
            // systems.
            DbManagerEx.CloseDBConnection();
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <summary>The game without a window, for somebody who knows the tutorial.</summary>
    public void Begin(string folder)
    {
        // Folder, log sink and chance are set before the game starts, so that its start already
        // uses them.
        Storage.Folder = folder;
        Storage.WaitsForDisk = false;
        // Payments are known only from the log: each line that begins with the settled note counts
        // as one.
        Log.Sink = (line, isError) =>
        {
            if (isError) faults.Add($"error in the log: {line}");
            if (line.StartsWith(GameOverUI.SettledNote, StringComparison.Ordinal)) settled++;
        };
        (Chance.Rules, Chance.Looks) = (new Chance(options.Seed), new Chance(options.Seed));
        Screen.Resize(1366, 768);
        Preferences.SetInt("IsDefalutLanuageChecked", 1);
        MorvaneConfig.DefaultLanguageType = LanguageType.eEn;
        GameData.hasTutorialForceShowed = true;
        GameStart.Begin();
        World.RunUntil(static () => SteamWork.GetInstance() is { isBooted: true });
        AsyncLoader.StartLoad(isChangeLanguage: false);
        AsyncLoader.isFirstEnter = false;
        GameScenes.Load(GameData.GetMainLevelName());
        World.Run(0.5f);
        Town.GivePerks(options.Perks);
        // The soak meets every mode with any hero, so it needs all of them unlocked whatever the
        // other options say.
        bool isSoak = options.Silly > 0;
        if (isSoak || options.Mode != GameMode.eNormal) OpenWays();
        if (isSoak || options.HasAllHeroes) GameData.heroBaseList!.ForEach(static hero => hero.Change2Unlock(true));
    }

    /// <summary>Those who have won find them open.</summary>
    private static void OpenWays()
    {
        foreach (var way in (ConquerType[])[ConquerType.eInfiniteMode, ConquerType.eDownthrowMode]) GameData.conquerBaseMap![way].Change2Unlock(true);
    }

    public RunReport PlayRun(int run)
    {
        // Career 7 has seed 7012 in run 12, so careers share no seeds while they stay below a
        // thousand runs. Rules, looks, town and delver each get a generator of their own: a number
        // drawn by one does not shift the others.
        int seed = options.Seed * 1000 + run;
        (Chance.Rules, Chance.Looks) = (new Chance(seed), new Chance(seed));
        var town = new Town(hand, new Chance(seed));
        if (GameScenes.IsLoaded(GameData.GetMainLevelName())) town.Go("cm_start", GameData.GetGorvathShopLevelName());
        // Taken before anything is bought, so that IsRicher can tell whether this visit added a
        // perk level or a hero.
        int owned = Town.PerkLevels + Town.FreeHeroes;
        bool isPrepared = town.Spend(options.Hero);
        if (options.Silly == 0) town.Descend(options.Mode, options.Difficulty);
        else town.Descend(modes[run % modes.Length], difficulties[run / modes.Length % difficulties.Length]);
        // Gold, stones, perks and heroes are read after the shopping and before the first move:
        // they are what the run begins with.
        var report = new RunReport
        {
            Seed = options.Seed, Run = run, Hero = Sight.Me.heroType, Mode = GameData.gameMode, Difficulty = GameData.sceneMode,
            IsPrepared = isPrepared, IsRicher = Town.PerkLevels + Town.FreeHeroes > owned,
            Gold = Sight.Gold, Stones = UserStarsAttribute.GetAllStarNums(), Perks = Town.PerkLevels, Heroes = Town.FreeHeroes,
        };
        settled = 0;
        int clicks = hand.Clicks;
        double began = Clock.Time;
        var delver = new Delver(hand, seed);
        try
        {
            if (options.Silly == 0) delver.Play();
            else Soak(run, seed);
        }
        catch (Exception e)
        {
            // A StuckException tells enough by its message; anything else is noted with its stack
            // trace. The death brings up the end screen that the steps below wait for.
            Note(e is StuckException ? e.Message : $"{e}", run);
            Sight.Me.ChangeState(ActorState.eDied, false);
        }
        if (!World.RunUntil(static () => GameOverUI.isEnd, 60)) Note("the end is not told", run);
        // Both no payment and a second one are faults.
        if (settled != 1) Note($"the run was paid {settled} times", run);
        (report.Floor, report.Level, report.Clicks, report.Minutes) = (Sight.Floor, Sight.Me.level, hand.Clicks - clicks, (float)(Clock.Time - began) / 60);
        (report.Purse, report.Spent, report.MagicFloor) = (Sight.Gold, DataStatistics.total.usedCoins, delver.MagicFloor);
        // The panel has to be read before the click that starts the next run leaves it.
        report.IsWon = QVXPanel.GetPanel<GameOverUI>(CommonTooltip.gameOver) is { isGameOver: true };
        report.Killer = report.IsWon ? ""
            : GameData.GetHeroDieType() == HeroDieType.eMonsterAttack ? GameData.GetHeroDieName()
            : $"{GameData.GetHeroDieType()}";
        // The killer is looked up by name among the monsters in view, so one that is not there
        // counts as not ranged.
        report.IsKillerRanged = GameData.visiableMonsterList.Find(one => one.actorName == report.Killer) is { rangeMode: AttackRange.eRemote };
        // The report takes a copy of the entries, so clearing the list afterwards does not empty
        // it.
        report.Faults.AddRange(faults);
        faults.Clear();
        World.Run(0.3f);
        town.Go("cm_next_run", GameData.GetGorvathShopLevelName());
        return report;
    }

    /// <summary>Every second hero is strong enough to see the deep floors, too.</summary>
    private void Soak(int run, int seed)
    {
        // The seed is part of the sum so that neighbouring careers differ: with seed 3, run 1 is
        // strong and run 2 is not; with seed 4 it is the other way round. Life is refilled last,
        // after the maximum has been raised.
        if ((options.Seed + run) % 2 == 0)
        {
            Sight.Me.AttrMaxEnhance(new BaseAttribute { hp = 600 }, true);
            Sight.Me.dmgAllBuff += 40;
            Sight.Me.RestoreAllHp();
        }
        new Delver(hand, seed) { Silliness = new Silliness(hand, new Chance(seed), options.Silly), LastFloor = 30 }.Play();
    }

    /// <summary>
    /// Has to be called while the trouble still stands on the board, because clicks, board and
    /// picture are taken at this moment. The picture is saved only if a folder for it is given.
    /// </summary>
    private void Note(string what, int run)
    {
        faults.Add($"{what}; last clicks: {string.Join(", ", hand.Last)}; {Board()}");
        if (options.Pictures != "") Renderer.Save(Path.Combine(options.Pictures, $"{options.Seed}-{run}.png"));
    }

    /// <summary>The ways out and keys, and what hides them, covers that still stand, and who is in sight.</summary>
    private static string Board() => string.Join(", ",
    [
        .. Sight.WaysOut.Concat(Sight.Things<Key>().Select(static key => key.Owner)).Where(static way => !Hand.Reaches(way))
            .Select(static way => $"{way.Name} lies {Below(way)}"),
        .. GameData.maskList.Where(static cover => cover.Exists() && cover.Owner.IsActive).Take(8)
            .Select(static cover => $"{cover.Owner.Name} {cover.gridState} before {cover.preState} over {cover.bindType}"),
        .. GameData.visiableMonsterList.Take(8).Select(Describe),
    ]);

    /// <summary>
    /// The place is named only when something covers the monster, so that a line without it means
    /// that a click would reach it.
    /// </summary>
    private static string Describe(MonsterBase one)
    {
        string below = Hand.Reaches(one.Owner) ? "" : Below(one.Owner) + " ";
        string powers = string.Join(' ', one.affixList.Select(static affix => affix.type));
        return $"{one.Owner.Name} {one.monsterType} {one.state} {below}with {one.Hp} life and {powers}";
    }

    /// <summary>
    /// If the pointer finds nothing there, the name stays blank.
    /// </summary>
    private static string Below(SceneObject hidden) => $"below {Pointer.At(hidden.WorldPosition)?.Name}";
}
