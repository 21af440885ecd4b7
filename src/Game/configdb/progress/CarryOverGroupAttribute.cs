/*
 * Holds the price, effect and bought state of each perk level, which CarryOverAttribute reads as
 * its groupList.
 */
namespace Gorvath;

/// <summary>One level of a perk.</summary>
[DBTableAttr("carry_over_group_templete")]
public sealed class CarryOverGroupAttribute : DbObjectBase<CarryOverGroupAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("main_id")] public int mainId;
    [DBFieldAttr("level")] public int level;
    [DBFieldAttr("cost")] public int cost;
    [DBFieldAttr("effect_val")] public float effectVal;
    [DBFieldAttr("is_unlock")] public bool isUnlock;

    /// <summary>
    /// The sorting provides the order by level that groupList promises.
    /// </summary>
    public static List<CarryOverGroupAttribute>? GetGroupListByMainId(int mainId) =>
        ExecuteQuery($"SELECT * FROM {GetTableName()} WHERE main_id='{mainId}' ORDER BY level ASC");

    /// <summary>
    /// Changes rows that it reads itself, so levels loaded earlier keep their old isUnlock.
    /// </summary>
    public static void Reset() => GetAllDataFromDb()?.ForEach(static row => row.Change2Unlock(false));

    /// <summary>
    /// The field is set first because the saved value is taken from it.
    /// </summary>
    public void Change2Unlock(bool state)
    {
        isUnlock = state;
        UpdateDataToDb([GetCoupleItem(this, nameof(isUnlock))!]);
    }
}
