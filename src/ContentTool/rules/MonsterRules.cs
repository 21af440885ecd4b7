/*
 * Checks the kinds of monsters, the bosses, the affixes and the bases of elites. Check runs each
 * of the three larger parts only if its main table is there, and then looks for bases used twice.
 * Bosses divides the work: its types are left out of the rows that CheckKinds demands, and are the
 * only ones that CheckBosses accepts. Faults about a wrong row point to that row, and those about
 * a missing type, boss or floor to the top of the table.
 */
namespace Gorvath.ContentTool.Rules;

/// <summary>What the game takes for granted of monsters, bosses and what they can do.</summary>
internal static class MonsterRules
{
    private static readonly MonsterType[] Bosses = [MonsterType.eSpawnerBoss, MonsterType.eClonerBoss, MonsterType.eIronThroneBoss];

    /// <summary>The guards that the boss on the throne brings along.</summary>
    public static readonly MonsterType[] Guards =
        [MonsterType.eSubMonster1, MonsterType.eSubMonster2, MonsterType.eSubMonster3, MonsterType.eSubMonster4, MonsterType.eSubMonster5];

    /// <summary>Powers that elites, bosses and the throne give to others: they ask for the row of the type.</summary>
    public static readonly MonsterAffixType[] Given =
    [
        MonsterAffixType.eThornArmor, MonsterAffixType.eRebirth, MonsterAffixType.eExplode, MonsterAffixType.eSpecialAttack, MonsterAffixType.eSuckBlood,
        MonsterAffixType.eAtkAuraOfBoss, MonsterAffixType.eMgAuraOfBoss, MonsterAffixType.eCureBoss, MonsterAffixType.eMgAuraOfNormal,
    ];

    public static void Check(Dictionary<string, Table> tables, Faults faults)
    {
        if (tables.ContainsKey("monster_templete")) CheckKinds(tables, faults);
        if (tables.ContainsKey("monster_boss_templete")) CheckBosses(tables, faults);
        if (tables.ContainsKey("monster_affix_templete")) CheckAffixes(tables, faults);
        // One fault is added for each base_id used more than once, at its last row, however many
        // rows share it.
        foreach (var twins in tables.Of("monster_elite_templete").GroupBy(static row => row["base_id"]).Where(static group => group.Count() > 1))
            faults.Add(twins.Last().Place, $"the kind {twins.Key} leads twice: an elite needs a base of its own");
    }

    private static void CheckKinds(Dictionary<string, Table> tables, Faults faults)
    {
        var kinds = tables.Of("monster_templete");
        foreach (var row in kinds)
        {
            // A type that can't be parsed is passed over here. For the others the number of the
            // enum member must be the id, so renumbering MonsterType means changing the table as
            // well.
            if (Enum.TryParse(row["type"], out MonsterType type) && (int)type != row.Int("id"))
                faults.Add(row.Place, $"{type} must have the id {(int)type}: code and saves know the kind by it");
            if (row.Number("hp") % 1 != 0 || row.Number("damage") % 1 != 0) faults.Add(row.Place, "hp and damage of a kind are whole numbers");
        }
        // Every member needs a row except the bosses, which have their own table, and the two
        // markers eUnknow and eMax. The Guards aren't left out, so they need rows too.
        foreach (var type in Enum.GetValues<MonsterType>().Except(Bosses).Where(static type => type is not (MonsterType.eUnknow or MonsterType.eMax)))
        {
            if (!kinds.Exists(row => row["type"] == type.ToString())) faults.Add(tables.TopOf("monster_templete"), $"{type} has no row");
        }
        // The pairs of id and difficulty go into a set, so that each kind can be looked up for
        // each difficulty. Ids are compared as text.
        var stats = tables.Of("monster_group_templete").Select(static row => (row["main_id"], row["scene_mode"])).ToHashSet();
        foreach (var row in kinds)
        {
            foreach (string mode in TableQueries.Difficulties.Where(mode => !stats.Contains((row["id"], mode))))
                faults.Add(row.Place, $"monster_group_templete has no stats of the kind {row["id"]} for {mode}");
        }
    }

    private static void CheckBosses(Dictionary<string, Table> tables, Faults faults)
    {
        var bosses = tables.Of("monster_boss_templete");
        foreach (var row in bosses)
        {
            // This compares names, so a type that is misspelt fails in the same way as one that is
            // no boss.
            if (!Bosses.Any(type => row["type"] == type.ToString())) faults.Add(row.Place, $"{row["type"]} is no boss: {string.Join(", ", Bosses)}");
            if (row["type"] == nameof(MonsterType.eClonerBoss) && row["range_mode"] != nameof(AttackRange.eRemote))
                faults.Add(row.Place, "the boss that clones itself must be eRemote: its parts take turns in the volley");
        }
        foreach (string mode in TableQueries.Difficulties)
        {
            // Only the last floor of the difficulty must be covered; gaps on the floors before it
            // aren't reported here.
            int last = TableQueries.LastFloor(mode);
            if (!bosses.Exists(row => row["scene_mode"] == mode && row.Covers(last, "min_floor", "max_floor")))
                faults.Add(tables.TopOf("monster_boss_templete"), $"no boss waits on floor {last} of {mode}: it would have no way out");
            if (!bosses.Exists(row => row["scene_mode"] == mode && row["type"] == nameof(MonsterType.eClonerBoss)))
                faults.Add(tables.TopOf("monster_boss_templete"), $"eClonerBoss has no row for {mode}");
        }
    }

    private static void CheckAffixes(Dictionary<string, Table> tables, Faults faults)
    {
        var affixes = tables.Of("monster_affix_templete");
        foreach (var type in Given.Where(type => !affixes.Exists(row => row["type"] == type.ToString())))
            faults.Add(tables.TopOf("monster_affix_templete"), $"{type} has no row, but others give it to monsters");
        // A table without the row 1 passes. The id matters because CheckElites in
        // MonsterAffixRules leaves affix 1 out when it looks for what ranged elites can get.
        var first = tables.Of("monster_elite_affix_templete").Find(static row => row["id"] == "1");
        if (first != null && first["type"] != nameof(MonsterAffixType.eEliteGridLock))
            faults.Add(first.Place,
                "the elite affix 1 must be eEliteGridLock, the one that ranged elites never get: out of reach, they would shut the floor for good");

        // ToDictionary throws on a key that comes twice, so only the first row of each id is kept.
        var types = affixes.DistinctBy(static row => row["id"]).ToDictionary(static row => row["id"], static row => row["type"]);
        // Each pair of monster and level_type is judged alone: eDeathByGrid under one level_type
        // doesn't help a monster that is immune under another.
        foreach (var kind in tables.Of("monster_affix").GroupBy(static row => (row["monster_id"], row["level_type"])))
        {
            // An affix_id without a row becomes an empty name, which counts neither as an immunity
            // nor as eDeathByGrid.
            var own = kind.Select(row => types.GetValueOrDefault(row["affix_id"], "")).ToHashSet();
            bool isImmune = own.Contains(nameof(MonsterAffixType.ePhysicalImmune)) || own.Contains(nameof(MonsterAffixType.eMagicalImmune));
            if (isImmune && !own.Contains(nameof(MonsterAffixType.eDeathByGrid)))
                faults.Add(kind.Last().Place, $"the kind {kind.Key.Item1} can't be killed by every hero: an immune one needs eDeathByGrid");
        }
    }
}
