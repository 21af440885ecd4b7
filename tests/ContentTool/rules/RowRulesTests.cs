/*
 * Gives the rules tiny tables written out in the test and checks what they tell. Most cases build
 * one table from a line of text and run AllRules.All over it, with no other table present, so a
 * rule has to cope with missing tables and columns. The last test calls LootRules alone, because
 * it needs two tables that refer to each other.
 */
using Gorvath.ContentTool;
using Gorvath.ContentTool.Rules;

namespace Gorvath.Tests;

/// <summary>One broken row for each kind of rule, and what its author is told.</summary>
public sealed class RowRulesTests
{
    /// <summary>
    /// Rows are parted by " | ", columns by a space, and name and value by "=", so a value can hold
    /// none of these. Some cases need two rows, since the fault lies between them: in hero_level
    /// the levels 1 and 2 are in order, but the second begins at 21 after the first has ended at
    /// 20, and id 2 is told.
    /// </summary>
    [Theory]
    [InlineData("hero_templete", "id=5 type=eMonk", "saves know a hero by the number of his type")]
    [InlineData("hero_templete", "id=5 type=eSoldier", "eArcher has no row")]
    [InlineData("hero_templete", "id=5 type=eSoldier | id=6 type=eSoldier", "id 6, type: eSoldier has a row already")]
    [InlineData("hero_templete", "id=2 unlock_level=5 is_unlock=1", "id 2, is_unlock: 1, but those with unlock_level 1")]
    [InlineData("hero_level", "id=1 level=1 min_exp=0 max_exp=20 | id=2 level=2 min_exp=21 max_exp=40", "id 2: levels count from 1, and each begins")]
    [InlineData("skill_templete", "id=2 type=eFireBall mp_cost=26", "nobody has more than 25 mana")]
    [InlineData("pr_templete", "id=6 type=eLittleBloodBottle", "this kind works by its value")]
    [InlineData("equip_templete", "id=1", "the id 43 is missing (a first item of the heroes")]
    [InlineData("equip_templete", "id=1 type=eOffensive weapon_by_hand=eUnknow", "weapon_by_hand: eUnknow, but a weapon needs it")]
    [InlineData("equip_templete", "id=1 strength=-2 req_strength=3", "an item can't lower what it asks for")]
    [InlineData("prefix_templete", "id=1 type=eHitRate min_val=0.5 max_val=2", "this kind gives a share, which stays below 1")]
    [InlineData("suffix_templete", "id=1 type=eArmor min_val=0.5 max_val=2", "this kind gives whole points")]
    [InlineData("prefix_templete", "id=1 type=eStunM min_val=1 max_val=1", "only kinds that work without a value have 0")]
    [InlineData("tc_templete", "id=1 picks=1 unique_base=1020", "above 1000 unique items would come")]
    [InlineData("tc_items", "id=1 type=eGold item_prob=3 equip_id=4", "its id is missing")]
    [InlineData("gold_bucket", "id=1 min_bucket=9 max_bucket=5", "max_bucket: 5, but a pile holds")]
    [InlineData("trap_templete", "id=3 type=eVenomTrap", "the venom trap has the id 4")]
    [InlineData("monster_affix_templete", "id=76 type=eCurse effect_val=1", "kinds that lower something are negative")]
    [InlineData("monster_affix_templete", "id=3 type=eIronSkin effect_val=25", "this kind is a share")]
    [InlineData("sub_scene_templete", "id=1 min_floor=1 max_floor=5 | id=2 min_floor=5 max_floor=9", "id 2: the floors 5 to 9 overlap those of id 1")]
    [InlineData("npc_distribution_templete", "id=1 min_floor=1 max_floor=24", "floor 25 needs exactly one row")]
    [InlineData("god_buff_templete", "id=1 god_id=1 level=0 | id=2 god_id=1 level=2", "1 is expected here")]
    [InlineData("god_buff_templete", "id=1 type=eBuffOfRockI effect_val=3", "a share between 0 and 1")]
    [InlineData("god_debuff_templete", "id=4 type=eDebuffOfMagic effect_val=2", "effect_val: 2, but this curse is added and must be negative")]
    [InlineData("conquer_templete", "id=1 type=eInfiniteMode scene_mode=eHell", "or the boss won't open it")]
    [InlineData("carry_over_group_templete", "id=1 main_id=1 level=1 effect_val=5", "saves count 10 hit points")]
    [InlineData("event_templete", "id=1 type=eEnd trigger_rate=0.5", "an ending always comes")]
    [InlineData("event_templete", "id=1 type=eResetMan2 trigger_rate=0.1", "needs a condition in event_cond_templete")]
    public void A_bad_row_is_refused(string table, string rows, string message)
    {
        var broken = new Table(table, new Place("rows.txt", 1));
        foreach (string row in rows.Split(" | "))
        {
            // ToDictionary throws if a row names the same column twice.
            var values = row.Split(' ').Select(static word => word.Split('=')).ToDictionary(static pair => pair[0], static pair => pair[1]);
            broken.Rows.Add(new Row(new Place("rows.txt", 1 + broken.Rows.Count), values));
        }
        var faults = new Faults();
        // All rules run, not just the one in question, and they may tell other faults about so
        // bare a table. That is why one fitting line is enough below.
        foreach (var rule in AllRules.All) rule(new() { [table] = broken }, faults);
        Assert.Contains(faults.Lines, line => line.Contains(message));
    }

    [Fact]
    public void A_treasure_class_inside_itself_is_found()
    {
        // The tables get no real place, as the test looks just at the ids in the messages.
        var tables = new Dictionary<string, Table> { ["tc_templete"] = new("tc_templete", default), ["tc_items"] = new("tc_items", default) };
        for (int id = 1; id <= 3; id++)
        {
            tables["tc_templete"].Rows.Add(new Row(default, new() { ["id"] = $"{id}" }));
            // Class 1 holds 2, 2 holds 3 and 3 holds 2 again. So 2 and 3 are inside themselves,
            // while 1 merely leads into the circle and must not be told.
            tables["tc_items"].Rows.Add(new Row(default, new() { ["tc_id"] = $"{id}", ["sub_tc_id"] = id == 3 ? "2" : $"{id + 1}" }));
        }
        var faults = new Faults();
        LootRules.Check(tables, faults);
        // Takes the first character after "id ", which is enough for ids of one digit. The order
        // counts too.
        Assert.Equal(["2", "3"], faults.Lines.Where(static line => line.Contains("holds itself")).Select(static line => line.Split("id ")[1][..1]));
    }
}
