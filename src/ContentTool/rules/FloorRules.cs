/*
 * Checks the tables that fill a floor, family by family, and adds a fault for what is missing or
 * can't fit. Check calls a helper when the main table of that helper is there, and the helpers
 * count on it, since some of them index the dictionary directly. They ask whether each floor
 * number has a row, and whether the values in the rows can be met. Arenas and gates belong to no
 * family and are checked once, at the end.
 */
namespace Gorvath.ContentTool.Rules;

/// <summary>Every floor of the three game modes has all its rows, and what they promise fits on its board.</summary>
internal static class FloorRules
{
    /// <summary>Cells that a floor needs besides its monsters: entry and exit, and the four around the entry that stay free.</summary>
    private const int CellsWithoutMonsters = 7;

    public static void Check(Dictionary<string, Table> tables, Faults faults)
    {
        foreach (string family in TableQueries.Families)
        {
            if (tables.ContainsKey("scene_level" + family)) CheckBoards(tables, family, faults);
            if (tables.ContainsKey("monster_scene_templete" + family)) CheckStrength(tables, family, faults);
            if (tables.ContainsKey("interactive_templete" + family)) CheckPlans(tables, family, faults);
            if (tables.ContainsKey("monster_distribution_templete" + family)) CheckKinds(tables, family, faults);
        }
        if (tables.ContainsKey("arena_templete")) CheckArenas(tables, faults);
        foreach (var row in tables.Of("sub_scene_templete").Where(static row => row["main_type"] == nameof(SubSceneType.eTurnOver))
            .Concat(tables.Of("sub_scene_group_templete").Where(static row => row["sub_scene_type"] == nameof(SubSceneType.eTurnOver))))
            faults.Add(row.Place, "eTurnOver has no level behind its gate, which still costs a key");
    }

    private static void CheckBoards(Dictionary<string, Table> tables, string family, Faults faults)
    {
        string name = "scene_level" + family;
        var floors = tables.Of(name);
        foreach (string mode in TableQueries.Difficulties)
        {
            // The tables without a suffix end with the last floor of the difficulty; the other
            // families need 1 to 100 in each difficulty.
            int last = family == "" ? TableQueries.LastFloor(mode) : 100;
            foreach (int floor in Enumerable.Range(1, last).Where(floor => !floors.Exists(row => row["mode"] == mode && row.Int("floor_index") == floor)))
                faults.Add(tables.TopOf(name), $"floor {floor} of {mode} has no row: it would be empty");
        }
        foreach (var row in floors)
        {
            string floor = $"floor {row["floor_index"]} of {row["mode"]}";
            if (row.Number("elite_monster_rate") + row.Number("remote_monster_rate") > 1)
                faults.Add(row.Place, $"{floor}: elite_monster_rate and remote_monster_rate are more than 1 together");
            if (family == "" && row.Int("floor_index") == TableQueries.LastFloor(row["mode"]) && row["matrix_type"] != nameof(SceneGridsType.eR7C8))
                faults.Add(row.Place, $"{floor}: the boss and his guards need eR7C8");
            // Floor 100 uses the row of floor 99, the last one that CheckStrength asks for.
            // Without a row the count is 0, so the gap causes no second fault here.
            int monsters = tables.Of("monster_scene_templete" + family)
                .Find(strength => strength.Int("scene_floor") == Math.Min(99, row.Int("floor_index")))?.Int("appear_max") ?? 0;
            // Where several rows cover the floor, their leaders add up. This table has no family,
            // so the same leaders count in each one.
            int leaders = tables.Of("monster_elite_templete").Where(elite => elite.Covers(row.Int("floor_index"), "min_floor", "max_floor"))
                .Sum(static elite => elite.Int("appear_nums"));
            // On eR5C6, 30 - 7 = 23 cells are left: 20 monsters and 3 leaders fit, a fourth leader
            // doesn't. Since appear_max is used, the largest draw has to fit.
            if (monsters + leaders > Cells(row["matrix_type"]) - CellsWithoutMonsters)
                faults.Add(row.Place, $"{floor}: {monsters} monsters and {leaders} leaders have no room on {row["matrix_type"]}");
        }
    }

    /// <summary>eR5C6 has 30 cells; what names no size is a board of 5 x 8.</summary>
    private static int Cells(string board) => board is ['e', 'R', var rows, 'C', var columns] ? (rows - '0') * (columns - '0') : 40;

    private static void CheckStrength(Dictionary<string, Table> tables, string family, Faults faults)
    {
        string name = "monster_scene_templete" + family;
        var floors = tables.Of(name);
        foreach (int floor in Enumerable.Range(1, family == "" ? 25 : 99).Where(floor => !floors.Exists(row => row.Int("scene_floor") == floor)))
            faults.Add(tables.TopOf(name), $"floor {floor} has no row: it would have no monsters");
        var taught = tables.Of("monster_exp_templete").Select(static row => row.Int("level")).ToHashSet();
        foreach (var row in floors)
        {
            string floor = $"floor {row["scene_floor"]}";
            if (new[] { "hp", "damage", "armor" }.Any(factor => row.Int(factor) < 1))
                faults.Add(row.Place, $"{floor}: hp, damage and armor are whole factors, at least 1");
            if (row.Int("appear_min") < 2 || row.Int("appear_max") < row.Int("appear_min"))
                faults.Add(row.Place, $"{floor}: appear_min is at least 2, since two keys need two carriers, and appear_max no less");
            if (row.Int("lvl_max") < row.Int("lvl_min")) faults.Add(row.Place, $"{floor}: lvl_max is below lvl_min");
            // Levels 3 to 5 make 5 - 3 + 1 = 3. With swapped bounds, 5 to 3, the sum is -1, and
            // Enumerable.Range throws on a negative count; 0 gives an empty list instead, and the
            // line above has told the fault.
            int levels = Math.Max(0, row.Int("lvl_max") - row.Int("lvl_min") + 1);
            foreach (int level in Enumerable.Range(row.Int("lvl_min"), levels).Where(level => !taught.Contains(level)))
                faults.Add(row.Place, $"{floor}: monster_exp_templete has no level {level}");
        }
    }

    private static void CheckPlans(Dictionary<string, Table> tables, string family, Faults faults)
    {
        string name = "interactive_templete" + family;
        // The other families are looked up with an empty scene_mode, so one pass is enough for
        // them.
        foreach (string mode in family == "" ? TableQueries.Difficulties : [""])
        {
            foreach (int floor in Enumerable.Range(1, family == "" ? TableQueries.LastFloor(mode) : 100)
                .Where(floor => !tables.Of(name).Exists(row => row["scene_mode"] == mode && row.Covers(floor, "min_floor", "max_floor"))))
                faults.Add(tables.TopOf(name), $"floor {floor} {mode} has no plan of traps, devices and terrain");
        }
        foreach (string pool in new[] { "trap", "auxiliary", "terrain" })
        {
            // eTemple is accepted in all three pools, even without a row, so this set holds at
            // least one entry.
            var known = tables.Of(pool + "_templete").Select(static row => row["type"]).Append(nameof(AuxiliaryType.eTemple)).ToHashSet();
            var others = tables.Of($"interactive_sub_{pool}_pool_templete{family}");
            foreach (var row in others)
            {
                // Modes are compared where the row names one and its plan exists; a main_id
                // without a plan is passed over here.
                if (row["scene_mode"] != "" && tables[name].Find(row["main_id"]) is { } plan && plan["scene_mode"] != row["scene_mode"])
                    faults.Add(row.Place, $"the plan {row["main_id"]} is one of {plan["scene_mode"]}, not {row["scene_mode"]}");
            }
            // Nothing but eTemple is known, so the table of this pool offers no types to compare
            // with; going on would make a fault of each other type in use.
            if (known.Count == 1) continue;
            // Types are named in two places: in the rows of the pool, and in a column of the plan
            // itself, such as main_trap_type.
            var uses = others.Select(static row => (row.Place, Type: row["type"]))
                .Concat(tables.Of(name).Select(row => (row.Place, Type: row[$"main_{pool}_type"])));
            foreach (var (place, type) in uses.Where(use => !known.Contains(use.Type)))
                faults.Add(place, $"{pool}_templete has no {type}");
        }
    }

    private static void CheckKinds(Dictionary<string, Table> tables, string family, Faults faults)
    {
        string name = "monster_distribution_templete" + family;
        var ranges = tables.Of(name);
        foreach (int floor in Enumerable.Range(1, family == "" ? 24 : 48).Where(floor => !ranges.Exists(row => row.Covers(floor, "floor_min", "floor_max"))))
            faults.Add(tables.TopOf(name), $"floor {floor} has no kinds of monster");
        var lists = tables.Of("monster_distribution_sub_templete" + family).ToLookup(static row => row["main_id"]);
        foreach (var range in ranges)
        {
            var chain = new List<Row>();
            // Follows sub_templete from link to link, beginning with the range itself. It stops at
            // an id without a row or at a link it has already visited, so a circle can't hold it
            // for ever.
            for (var link = range; link != null && !chain.Contains(link); link = tables[name].Find(link["sub_templete"])) chain.Add(link);
            // A proper chain ends with 0 or an empty cell. If 1 names 2 and 2 names 1, the chain
            // is 1, 2, and its last link still names 1: a circle. An id without a row shows in the
            // same way.
            if (chain[^1]["sub_templete"] is not ("0" or "")) faults.Add(range.Place, $"sub_templete of {range["id"]} leads in a circle or nowhere");
            foreach (string mode in family == "" ? TableQueries.Difficulties : [""])
            {
                // A kind that several links list counts once, since limit_num is about different
                // kinds.
                var kinds = chain.SelectMany(link => lists[link["id"]]).Where(row => row["scene_mode"] == mode)
                    .Select(static row => row["monster_id"]).ToHashSet();
                int ranged = kinds.Count(kind => IsRanged(tables, kind));
                // With 3 kinds that shoot and a limit_num of 3, those that stay may all shoot;
                // with 4, at least one is close. The first half catches lists without a close
                // kind, empty ones too, where 0 equals 0.
                if (kinds.Count == ranged || range.Int("limit_num") <= ranged)
                    faults.Add(range.Place, $"the range {range["id"]} {mode} may be left without a close kind: "
                        + $"{ranged} of its {kinds.Count} kinds shoot, {range["limit_num"]} stay");
            }
        }
    }

    private static void CheckArenas(Dictionary<string, Table> tables, Faults faults)
    {
        var arenas = tables.Of("arena_templete");
        // Sorted and compared as a whole, so a gap, a double and an eighth arena all fail.
        if (!arenas.Select(static row => row.Int("floor_index")).Order().SequenceEqual(Enumerable.Range(1, 7)))
            faults.Add(tables.TopOf("arena_templete"), "the arenas are numbered 1 to 7, as their rewards are");
        foreach (var arena in arenas)
        {
            if (arena.Int("max_elite_monster") < 1) faults.Add(arena.Place, "an arena has an elite: max_elite_monster is at least 1");
            if (!tables.Of("arena_monster_templete").Exists(row => row["arena_id"] == arena["id"] && !IsRanged(tables, row["monster_id"])))
                faults.Add(arena.Place, $"the arena {arena["id"]} has no close kind");
        }
    }

    /// <summary>
    /// A kind without a row counts as close, and so does each kind while monster_templete is
    /// missing.
    /// </summary>
    private static bool IsRanged(Dictionary<string, Table> tables, string kind) =>
        tables.TryGetValue("monster_templete", out var table) && table.Find(kind)?["range_mode"] == nameof(AttackRange.eRemote);
}
