/*
 * Changes one value in the rows of the game and checks that the rules for monsters and floors tell
 * it. Each case reads the rows afresh, makes sure that the expected message is absent, changes the
 * value and looks for the message again. Told runs both sets of rules into one list, so a case
 * doesn't say which of them must answer.
 */
using Gorvath.ContentTool;
using Gorvath.ContentTool.Rules;

namespace Gorvath.Tests;

/// <summary>Breaks one value of the game's own rows and expects to be told.</summary>
public sealed class FloorAndMonsterRulesTests
{
    /// <summary>
    /// A case gives the table, the id of the row, the column, its new value and a part of the
    /// message. The message may speak of what the change leaves behind: with row 65 of scene_level
    /// moved to floor 26, it is floor 25 of eHell that has no row.
    /// </summary>
    [Theory]
    [InlineData("monster_templete", "12", "type", "eOrc", "must have the id 20")]
    [InlineData("monster_templete", "12", "hp", "4.5", "whole numbers")]
    [InlineData("monster_group_templete", "1", "scene_mode", "eHell", "has no stats of the kind")]
    [InlineData("monster_boss_templete", "4", "range_mode", "eClose", "must be eRemote")]
    [InlineData("monster_affix_templete", "85", "type", "eClone", "eCureBoss has no row")]
    [InlineData("monster_elite_affix_templete", "1", "type", "eEliteCurer", "must be eEliteGridLock")]
    [InlineData("monster_affix_templete", "40", "type", "eClone", "can't be killed by every hero")]
    [InlineData("monster_elite_templete", "2", "base_id", "38", "leads twice")]
    [InlineData("scene_level", "65", "floor_index", "26", "floor 25 of eHell has no row")]
    [InlineData("scene_level", "20", "matrix_type", "eR6C8", "need eR7C8")]
    [InlineData("scene_level", "12", "remote_monster_rate", "0.95", "more than 1 together")]
    [InlineData("scene_level_infinite", "50", "matrix_type", "eR4C5", "13 monsters and 1 leaders have no room")]
    [InlineData("monster_scene_templete", "3", "appear_min", "1", "two keys need two carriers")]
    [InlineData("monster_scene_templete_infinite", "99", "lvl_max", "51", "has no level 51")]
    [InlineData("interactive_templete", "8", "min_floor", "2", "floor 1 eNightmare has no plan")]
    [InlineData("interactive_sub_trap_pool_templete", "1", "scene_mode", "eHell", "is one of eNormal")]
    [InlineData("monster_distribution_templete_infinite", "2", "limit_num", "1", "without a close kind")]
    [InlineData("monster_distribution_templete_infinite", "2", "sub_templete", "2", "in a circle")]
    [InlineData("sub_scene_templete", "1", "main_type", "eTurnOver", "no level behind its gate")]
    [InlineData("arena_templete", "7", "floor_index", "9", "numbered 1 to 7")]
    public void A_broken_row_is_refused(string table, string id, string column, string value, string message)
    {
        var tables = ContentRows.Read();
        // Without this check a message that was there all along would pass for an answer to the
        // change.
        Assert.DoesNotContain(Told(tables), line => line.Contains(message));
        // Single throws if the id is missing or there twice, so a case can't quietly miss its row.
        tables[table].Rows.Single(row => row["id"] == id)[column] = value;
        Assert.Contains(Told(tables), line => line.Contains(message));
    }

    private static List<string> Told(Dictionary<string, Table> tables)
    {
        var faults = new Faults();
        MonsterRules.Check(tables, faults);
        FloorRules.Check(tables, faults);
        return [.. faults.Lines];
    }
}
