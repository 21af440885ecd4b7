/*
 * Gathers the distinct kinds of monsters, powers, traps, gods and other things met on generated
 * floors, and prints how many each descent and band of floors has. Run goes down from the town in
 * rotating modes and difficulties, visits the floors in order and then lets the hero die, because
 * the next run starts from the end of the last. Visit fills one shared set. Print reads it after
 * the world has been reset and the profile deleted.
 */
using Gorvath.Engine;

namespace Gorvath.Benchmark;

/// <summary>What there is to meet: the kinds of every thing on two thousand floors, by descent and depth, and what the first descent lacks.</summary>
internal static class FloorsBenchmark
{
    /// <summary>
    /// Floors is a lower bound: a run once begun is visited to its last floor, so the total may
    /// pass it.
    /// </summary>
    private const int Floors = 2000, Band = 8;
    /// <summary>
    /// Five ways against three difficulties share no factor, so fifteen runs meet every pair. The
    /// normal way stands here three times because only it is split by difficulty in the table.
    /// </summary>
    private static readonly GameMode[] ways = [GameMode.eNormal, GameMode.eNormal, GameMode.eNormal, GameMode.eInfinite, GameMode.eDownthrow];
    private static readonly SceneMode[] difficulties = [SceneMode.eNormal, SceneMode.eNightmare, SceneMode.eHell];

    /// <summary>
    /// The order matters: the normal mode takes its name by difficulty, the other modes take the
    /// last one, and the first is what the others are compared with.
    /// </summary>
    private static readonly string[] descents = ["normal", "nightmare", "hell", "endless"];

    /// <summary>Each kind once for every descent and band of floors.</summary>
    private static readonly HashSet<(string Topic, string Descent, int Band, string Name)> seen = [];

    public static void Run()
    {
        string folder = Directory.CreateTempSubdirectory("gorvath").FullName;
        try
        {
            var hand = new Hand();
            // The career serves only to start the game on a fresh profile. A mode other than the
            // normal one makes it unlock the other ways down, which the rotation needs.
            new Career(new Options { Mode = GameMode.eInfinite }).Begin(folder);
            for (int made = 0, run = 0; made < Floors; run++)
            {
                var town = new Town(hand, new Chance(run));
                // Only the first run comes from the main menu; later ones are already in the shop,
                // where the end of the run before has led.
                if (run == 0) town.Go("cm_start", GameData.GetGorvathShopLevelName());
                town.Descend(ways[run % ways.Length], difficulties[run % 3]);
                int last = GameData.sceneMode == SceneMode.eHell ? 24 : 19; // the boss waits below
                for (int floor = 1; floor <= last; floor++, made++) Visit(floor);
                Enter(1); // a quiet place to die
                World.Run(1);
                Sight.Me.ChangeState(ActorState.eDied, false);
                // A run whose end never shows stops the whole benchmark: the folder is still
                // cleaned up, but no table is printed.
                if (!World.RunUntil(static () => GameOverUI.isEnd, 60)) throw new StuckException("the end is not told");
                World.Run(0.3f);
                town.Go("cm_next_run", GameData.GetGorvathShopLevelName());
            }
        }
        finally
        {
            World.Reset();
            DbManagerEx.CloseDBConnection();
            Directory.Delete(folder, recursive: true);
        }
        Print();
    }

    private static void Enter(int floor)
    {
        GameData.SetCurrentLevel(floor);
        GameScenes.Load(GameData.GetGorvathLevelName());
        World.Frame(); // the last floor goes
        World.Frame(); // the new one is filled
    }

    private static void Visit(int floor)
    {
        Enter(floor);
        // The copy keeps this loop valid even if turning a cover changes the list.
        foreach (var cover in GameData.maskList.Where(static cover => cover.Owner.IsActive).ToArray())
            cover.ForceTurnOver(false); // what lies below is drawn now
        World.Frame();
        // Floors 1 to 8 are band 0, floor 9 begins band 1 and floor 24 is the last of band 2.
        int band = (floor - 1) / Band;
        foreach (var one in GameData.monsterList)
        {
            Count("monsters", $"{one.monsterType}");
            // The prefix of the type's name alone decides which of the two topics a power belongs
            // to.
            foreach (var power in one.affixList)
                Count($"{power.type}".StartsWith("eElite", StringComparison.Ordinal) ? "elite powers" : "powers", $"{power.type}");
            foreach (var spell in one.skillList) Count("spells", $"{one.monsterType} {spell.GetType().Name}");
        }
        // Each thing counts once, under the first test that it passes. What passes none is left
        // out, such as a god's place that holds no god.
        foreach (var thing in Things<GridBase>())
        {
            if (thing is TrapBase trap) Count("traps", $"{trap.type}");
            else if (thing is AuxiliaryBase device) Count("devices", $"{device.type}");
            else if (thing is ShopGrid or Tattooist or CleanerNpc) Count("traders", thing is ShopGrid shop ? $"{shop.type}" : thing.GetType().Name);
            else if (thing is TerrainItem) Count("terrain", thing.GetType().Name);
            else if (thing is GodGrid { god: { } god }) Count("gods", $"{god.type}");
            else if (thing is PropItem prop) Count("props", $"{prop.propType}");
            else if (thing is EventNpc { eventAttr: { } talk }) Count("strangers", talk.conversationName);
        }
        foreach (var gate in Things<SubSceneEntry>()) Count("gates", $"{gate.type}");
        if (SpecialSceneManager.curSpecialScene is { } theme) Count("themes", $"{theme.type}");

        // The set swallows repeats, so ten equal monsters in one band of one descent are one
        // entry: the table tells kinds, not numbers.
        void Count(string topic, string name) => seen.Add((topic, Descent, band, name));
    }

    /// <summary>The other ways down are one: they ask little about the difficulty.</summary>
    private static string Descent => GameData.gameMode == GameMode.eNormal ? descents[(int)GameData.sceneMode - 1] : descents[^1];

    /// <summary>
    /// A layer that is missing gives no things instead of failing.
    /// </summary>
    private static IEnumerable<T> Things<T>() where T : Component =>
        new[] { BoardLayer.Covers, BoardLayer.Things }.SelectMany(static layer => GameData.GetLayerByName(layer)?.All<T>() ?? []);

    private static void Print()
    {
        // Four descents by three bands make twelve columns; the name of a descent stands only over
        // its first band.
        var columns = descents.SelectMany(static descent => Enumerable.Range(0, 3).Select(band => (Descent: descent, Band: band))).ToArray();
        Console.WriteLine($"{"",-14}{string.Concat(columns.Select(static column => $"{(column.Band == 0 ? column.Descent : ""),10}"))}{"all",6}");
        var floors = columns.Select(static column => $"{$"{column.Band * Band + 1}-{column.Band * Band + Band}",10}");
        // The row's title has 15 characters in a field of 14, so one blank is cut from the first
        // column to keep the others in line.
        Console.WriteLine($"{"kinds on floors",-14}{string.Concat(floors)[1..]}");
        var topics = seen.GroupBy(static key => key.Topic).ToArray();
        foreach (var topic in topics)
        {
            var counts = columns.Select(column => $"{topic.Count(key => key.Descent == column.Descent && key.Band == column.Band),10}");
            // The last figure counts each name once over all descents, so it can be smaller than
            // the sum of its row.
            Console.WriteLine($"{topic.Key,-14}{string.Concat(counts)}{topic.Select(static key => key.Name).Distinct().Count(),6}");
        }
        foreach (string descent in descents[1..])
        {
            foreach (var topic in topics)
            {
                // Bands are ignored here: a kind that merely comes at another depth in the first
                // descent is known. Except also drops repeats, so a name found in several bands is
                // printed once.
                var known = topic.Where(static key => key.Descent == descents[0]).Select(static key => key.Name);
                string[] strange = [.. topic.Where(key => key.Descent == descent).Select(static key => key.Name).Except(known).Order()];
                if (strange.Length > 0) Console.WriteLine($"{topic.Key} of {descent} that the first descent lacks: {string.Join(", ", strange)}");
            }
        }
    }
}
