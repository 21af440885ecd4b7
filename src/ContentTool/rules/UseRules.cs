/*
 * Finds what is written but can't be met: rows that nothing places, conditions that nothing sets,
 * sounds that no code calls, and tasks that end before they are asked for. Check joins the game's
 * sources and the dialogues into two long strings, which regular expressions search as plain text,
 * so the way a call is written decides whether it counts. Rows, Conditions and Cues hand their
 * finds to Tell, which weighs them against NotYet.Reasons. LateTasks goes straight to the faults,
 * so no reason excuses its finds.
 */
using System.Text.RegularExpressions;

namespace Gorvath.ContentTool.Rules;

/// <summary>Does anybody ever meet it? Each thing that is written has a place where a player finds it, and each condition somebody who fulfils it.</summary>
internal static partial class UseRules
{
    public static void Check(string root, Dictionary<string, Table> tables, Faults faults)
    {
        string code = string.Join('\n', Sources(root).Select(File.ReadAllText));
        string talk = string.Join('\n', Directory.EnumerateFiles(Path.Combine(root, "content", "dialogues"), "*.txt").Select(File.ReadAllText));
        var list = new Place(Path.Combine(root, "src", "ContentTool", "rules", "NotYet.cs"), 1);
        // Tell needs the three lists in one call: with the rows alone, it would take each reason
        // for a silent sound as no longer needed.
        Tell([.. Rows(tables), .. Conditions(tables, code, talk), .. Cues(root, code)], NotYet.Reasons, list, faults);
        foreach (var (place, what) in LateTasks(tables)) faults.Add(place, what);
    }

    /// <summary>What nobody meets is a fault, unless its reason is known; a reason that is no longer needed is one, too.</summary>
    public static void Tell(List<(string Name, Place Place, string What)> unmet, Dictionary<string, string> reasons, Place list, Faults faults)
    {
        // Only the name is compared, so one reason excuses that name in whichever table it stands.
        foreach (var (name, place, what) in unmet.Where(one => !reasons.ContainsKey(one.Name))) faults.Add(place, $"nobody ever meets {name}: {what}");
        foreach (string name in reasons.Keys.Except(unmet.Select(static one => one.Name))) faults.Add(list, $"{name} is met by now: take it off this list");
    }

    /// <summary>
    /// First gathers the ids and types that something places, then returns the rows that are in
    /// none of these sets. Both sides are compared as text, so "07" would not meet "7".
    /// </summary>
    public static IEnumerable<(string Name, Place Place, string What)> Rows(Dictionary<string, Table> tables)
    {
        var floors = All("monster_distribution_sub_templete", "monster_id")
            .Concat(Named("arena_monster_templete", "monster_id")).Concat(Named("monster_elite_templete", "base_id")).ToHashSet();
        var powers = Named("monster_affix", "affix_id").ToHashSet();
        var elites = All("monster_elite_affix_distribution_templete", "affix_id").ToHashSet();
        var heroes = Named("hero_skill", "skill_id").ToHashSet();
        var passive = Named("hero_passive_skill", "skill_id").ToHashSet();
        var people = Named("npc_group_templete", "npc_type").ToHashSet();
        var themes = All("special_scene_group_templete", "special_scene_type").ToHashSet();
        return Without("monster_templete", row => floors.Contains(row["id"]) || Is(row, MonsterRules.Guards),
                "it is on no floor, in no arena, and leads nobody")
            .Concat(Without("monster_affix_templete", row => powers.Contains(row["id"]) || Is(row, MonsterRules.Given),
                "no monster has this power (_powers in monster_templete)"))
            .Concat(Without("monster_elite_affix_templete", row => elites.Contains(row["id"]), "no elite gets it (monster_elite_affix_distribution_templete)"))
            .Concat(Without("skill_templete", row => heroes.Contains(row["id"]) || row.Int("learn_cost") > 0,
                "no hero starts with it, and nobody teaches it without a price"))
            .Concat(Without("passive_skill_templete", row => passive.Contains(row["id"]), "no hero has it"))
            .Concat(Without("npc_templete", row => people.Contains(row["type"]), "he stands on no floor (npc_group_templete)"))
            .Concat(Without("special_scene_templete", row => themes.Contains(row["type"]), "no floor has this theme"))
            .Concat(new[] { "trap", "auxiliary", "terrain" }.SelectMany(Planned));

        // For "trap" it takes the types in interactive_sub_trap_pool_templete and the
        // main_trap_type of interactive_templete, each in all three families, and judges the rows
        // of trap_templete by them.
        IEnumerable<(string, Place, string)> Planned(string kind)
        {
            var plans = All($"interactive_sub_{kind}_pool_templete", "type").Concat(All("interactive_templete", $"main_{kind}_type")).ToHashSet();
            bool hasTemples = plans.Contains(nameof(AuxiliaryType.eTemple)); // it becomes any one of them
            return Without(kind + "_templete",
                row => plans.Contains(row["type"]) || hasTemples && row["type"].EndsWith("Temple", StringComparison.Ordinal),
                "it is in no plan and in no pool");
        }

        // Hands on the type as the name, even where the test went by id, because the reasons in
        // NotYet are kept by type.
        IEnumerable<(string, Place, string)> Without(string table, Func<Row, bool> isMet, string what) =>
            tables.Of(table).Where(row => !isMet(row)).Select(row => (row["type"], row.Place, what));
        IEnumerable<string> Named(string table, string column) => tables.Of(table).Select(row => row[column]);
        // Reads the table under each ending, such as special_scene_group_templete, then the same
        // with _infinite and _downthrow; one place in any of them is enough.
        IEnumerable<string> All(string table, string column) => TableQueries.Families.SelectMany(family => Named(table + family, column));
        static bool Is<T>(Row row, T[] types) where T : struct, Enum => types.Any(type => row["type"] == $"{type}");
    }

    /// <summary>Asked for by a row, a conversation or the code, and fulfilled by none of them.</summary>
    public static IEnumerable<(string Name, Place Place, string What)> Conditions(Dictionary<string, Table> tables, string code, string talk)
    {
        // In code, "(QuestEventCondType.eAbc, true" sets eAbc, while the same with false does not,
        // nor does a member followed by another in a list.
        var set = SetInCode().Matches(code).Concat(SetInTalk().Matches(talk)).Select(static match => match.Groups[1].Value).ToHashSet();
        // Names from code and talk have no row, so they carry an empty place, which is replaced by
        // the top of the table below.
        var asked = AskedInCode().Matches(code).Select(static match => match.Groups[1].Value)
            .Concat(AskedInTalk().Matches(talk).SelectMany(static line => Word().Matches(line.Value)).Select(static word => word.Value))
            .Select(static name => (Name: name, Place: default(Place)));
        var rows = tables.Of("event_cond_templete").Select(static row => (Name: row["type"], row.Place));
        // The rows come first because DistinctBy keeps the first of each name: a condition asked
        // for by a row and by code is reported at its row. TryParse drops words from the talk that
        // only look like members.
        return from one in rows.Concat(asked).DistinctBy(static one => one.Name)
               where Enum.TryParse(one.Name, out QuestEventCondType type) && type != QuestEventCondType.eUnknow
                   && type is < QuestEventCondType.eLvl_Min or > QuestEventCondType.eLvl_Max
               where !set.Contains(one.Name)
               let place = one.Place.File is null ? tables.TopOf("event_cond_templete") : one.Place
               select (one.Name, place, "it is asked for, and no conversation and no code sets it");
    }

    /// <summary>Who waits at the entry or on a cell comes with a new floor, and the tasks of the old one are gone by then.</summary>
    public static IEnumerable<(Place Place, string What)> LateTasks(Dictionary<string, Table> tables)
    {
        // A lookup gives an empty sequence for an event without conditions, where a dictionary
        // would throw.
        var conditions = tables.Of("event_cond_templete").ToLookup(static row => row["event_id"]);
        return from row in tables.Of("event_templete")
               where row["is_random"] == "1" || conditions[row["id"]].Any(EventRules.IsAtEntry)
               from condition in conditions[row["id"]]
               where condition["cond"] == "1" && QVXStash.OfFloor.Any(task => condition["type"] == $"{task}")
               select (condition.Place, $"{row["type"]} begins with a floor, and {condition["type"]} ended with the one before: it would never come");
    }

    private static IEnumerable<(string Name, Place Place, string What)> Cues(string root, string code)
    {
        // The declaration of a sound is part of the code, too, and counts as 1. A count of 1
        // therefore means that its name appears nowhere else; a single call makes it 2.
        var called = Call().Matches(code).Select(static match => match.Value).CountBy(static name => name).ToDictionary();
        foreach (string file in Sources(root).Where(static file => Path.GetFileName(file).StartsWith("AudioManager.", StringComparison.Ordinal)))
        {
            string[] lines = File.ReadAllLines(file);
            for (int i = 0; i < lines.Length; i++)
            {
                if (Cue().Match(lines[i]) is { Success: true } cue && called[cue.Groups[1].Value] == 1)
                    yield return (cue.Groups[1].Value, new Place(file, i + 1), "no code calls this sound");
            }
        }
    }

    /// <summary>
    /// Leaves out obj, where the build writes: generated code there could repeat a name and make it
    /// look used.
    /// </summary>
    private static IEnumerable<string> Sources(string root) => Directory.EnumerateFiles(Path.Combine(root, "src", "Game"), "*.cs", SearchOption.AllDirectories)
        .Where(static file => !file.Contains($"{Path.DirectorySeparatorChar}obj{Path.DirectorySeparatorChar}"));

    /// <summary>Handed on together with its new state, or with what it stands for, and not one of a list.</summary>
    [GeneratedRegex(@"[(,]\s*(?:type:\s*)?QuestEventCondType\.(\w+),(?!\s*(?:(?:state:\s*)?false|QuestEventCondType|[\]})]))")]
    private static partial Regex SetInCode();

    /// <summary>
    /// The equals sign may be the end of a comparison, so "== QuestEventCondType.eAbc" is found as
    /// well.
    /// </summary>
    [GeneratedRegex(@"(?:GetValueOrDefault\(|=)\s*QuestEventCondType\.(\w+)")]
    private static partial Regex AskedInCode();

    /// <summary>
    /// Multiline lets the pattern begin at each line of the joined text. The line must be indented
    /// by at least one space.
    /// </summary>
    [GeneratedRegex(@"^ +set (\w+)", RegexOptions.Multiline)]
    private static partial Regex SetInTalk();

    /// <summary>
    /// Takes the rest of the line, since the dot stops at its end; Word then picks each name out of
    /// it.
    /// </summary>
    [GeneratedRegex(@"\b(?:if|need) .*")]
    private static partial Regex AskedInTalk();

    /// <summary>
    /// The capital after the e keeps out ordinary words such as "every".
    /// </summary>
    [GeneratedRegex(@"\be[A-Z]\w+")]
    private static partial Regex Word();

    /// <summary>
    /// Used on one line at a time. The four spaces and the return types limit it to public methods
    /// at the class's own level.
    /// </summary>
    [GeneratedRegex(@"^    public (?:void|SoundSource\??) (Play\w+)\(")]
    private static partial Regex Cue();

    /// <summary>
    /// Takes the whole name, so a call of PlayBattleBg3 does not count for PlayBattleBg.
    /// </summary>
    [GeneratedRegex(@"\bPlay[A-Z]\w*")]
    private static partial Regex Call();
}
