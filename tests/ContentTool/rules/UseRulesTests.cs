/*
 * Checks the rules that look for things no player can meet, conditions nobody sets and tasks that
 * outlast their floor. Two tests change the game's own rows and compare what is told before and
 * after. The others hand in small tables, texts or lists made up on the spot. The last one covers
 * Tell, which weighs what was found against a list of known reasons.
 */
using Gorvath.ContentTool;
using Gorvath.ContentTool.Rules;

namespace Gorvath.Tests;

/// <summary>Takes away the only place where a player meets something, and expects to be told.</summary>
public sealed class UseRulesTests
{
    /// <summary>
    /// Value is what the column holds, name is what the rule tells, and the two can differ:
    /// monster_id 60 is told as eMistDevil, and type eTemple as eLifeTemple.
    /// </summary>
    [Theory]
    [InlineData("monster_distribution_sub_templete", "monster_id", "60", "eMistDevil")]
    [InlineData("monster_affix", "affix_id", "32", "eAtkAuraEx")]
    [InlineData("monster_elite_affix_distribution_templete", "affix_id", "6", "eEliteCurer")]
    [InlineData("hero_skill", "skill_id", "6", "eSheep")]
    [InlineData("hero_passive_skill", "skill_id", "6", "eTrapMark")]
    [InlineData("npc_group_templete", "npc_type", "eTattooistNpc", "eTattooistNpc")]
    [InlineData("special_scene_group_templete", "special_scene_type", "eBomb", "eBomb")]
    [InlineData("interactive_sub_trap_pool_templete", "type", "eGhostTrap", "eGhostTrap")]
    [InlineData("interactive_sub_auxiliary_pool_templete", "type", "eTemple", "eLifeTemple")]
    public void What_lost_its_only_place_is_told(string table, string column, string value, string name)
    {
        var tables = ContentRows.Read();
        Assert.DoesNotContain(UseRules.Rows(tables), one => one.Name == name);
        // A family is an ending of the table's name. The rows must go from the tables of all
        // families, or the thing could still be met in another one.
        foreach (string family in TableQueries.Families)
        {
            // Not every family needs to have this table; a missing one is passed over.
            tables.GetValueOrDefault(table + family)?.Rows.RemoveAll(row => row[column] == value);
            // The plans name a trap and an auxiliary type themselves, which would be a second
            // place beside the pools.
            foreach (var plan in tables["interactive_templete" + family].Rows) plan["main_trap_type"] = plan["main_auxiliary_type"] = "";
        }
        // Arena monsters are a further place to meet a monster, outside the families.
        tables["arena_monster_templete"].Rows.Clear();
        Assert.Contains(UseRules.Rows(tables), one => one.Name == name);
    }

    /// <summary>
    /// Only setting to true counts, by a line in a conversation or by a call in code, even one
    /// spread over several lines or with named arguments. Setting to false, clearing, or a list
    /// that merely names the condition doesn't.
    /// </summary>
    [Theory]
    [InlineData("  set eHasChain", "", true)]
    [InlineData("", "SetCondState(QuestEventCondType.eHasChain, true);", true)]
    [InlineData("", "SetCondState(QuestEventCondType.eHasChain, false);", false)]
    [InlineData("", "SetCondState(\n    QuestEventCondType.eHasChain,\n    true);", true)]
    [InlineData("", "SetCondState(\n    type: QuestEventCondType.eHasChain,\n    state: false);", false)]
    [InlineData("", "[\n    QuestEventCondType.eKillOgre,\n    QuestEventCondType.eHasChain,\n]", false)]
    [InlineData("  clear eHasChain", "", false)]
    public void A_condition_that_is_asked_for_needs_somebody_who_sets_it(string talk, string code, bool isSet)
    {
        var tables = new Dictionary<string, Table> { ["event_cond_templete"] = new("event_cond_templete", new Place("rows.txt", 1)) };
        string[] askings =
        [
            "  choice a\n    if not eHasChain\n",
            "condsMap.GetValueOrDefault(QuestEventCondType.eHasChain)\n",
            "condsMap.GetValueOrDefault(\n    QuestEventCondType.eHasChain)\n",
        ];
        // The question stands in both texts, the code and the conversations, so each form of
        // asking is tried with each way of setting. The table of conditions has no rows that could
        // add anything.
        foreach (string asking in askings)
            Assert.Equal(isSet ? [] : ["eHasChain"], UseRules.Conditions(tables, asking + code, asking + talk).Select(static one => one.Name));
    }

    [Fact]
    public void A_task_ends_with_its_floor()
    {
        var tables = ContentRows.Read();
        Assert.Empty(UseRules.LateTasks(tables));
        tables["event_cond_templete"].Rows.Single(static row => row["id"] == "473")["cond"] = "1"; // the imp at the entry of a floor
        // Single also makes sure that the one changed row brings one late task and no more.
        Assert.Contains("eSubTaskOfDemonRage ended", Assert.Single(UseRules.LateTasks(tables)).What);
    }

    [Fact]
    public void A_known_reason_excuses_until_it_is_no_longer_needed()
    {
        var faults = new Faults();
        // eKnown is both found and excused, so nothing is told. eMet is excused but not found,
        // which is told at the list; eNew is found without an excuse, which is told at its own
        // row.
        var reasons = new Dictionary<string, string> { ["eKnown"] = "", ["eMet"] = "" };
        UseRules.Tell([("eKnown", new Place("rows.txt", 1), "…"), ("eNew", new Place("rows.txt", 2), "…")], reasons, new Place("list.cs", 1), faults);
        string[] told = ["list.cs(1): error CONTENT: eMet is met by now: take it off this list", "rows.txt(2): error CONTENT: nobody ever meets eNew: …"];
        Assert.Equal(told, faults.Lines);
    }
}
