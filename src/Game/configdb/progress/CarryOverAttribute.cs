/*
 * Loads the perks with their levels and tells the fully bought ones from the rest.
 * GetCarryOverList reads them in unlock order, attaches the levels and works out the highest one
 * bought; GetList filters the result.
 */
namespace Gorvath;

/// <summary>A perk that every later run starts with, bought level by level.</summary>
[DBTableAttr("carry_over_templete")]
public sealed partial class CarryOverAttribute : DbObjectBase<CarryOverAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("type")] public CarryOverType type;
    [DBFieldAttr("name")] public string name = "";
    [DBFieldAttr("detail")] public string detail = "";
    [DBFieldAttr("unlock_order")] public int unlockOrder;

    /// <summary>By level; null without any.</summary>
    public List<CarryOverGroupAttribute>? groupList;

    /// <summary>The highest one bought.</summary>
    public int curLevel;

    /// <summary>
    /// Runs one query for the perks and another for the levels of each.
    /// </summary>
    public static List<CarryOverAttribute>? GetCarryOverList()
    {
        var list = ExecuteQuery($"SELECT * FROM {GetTableName()} ORDER BY unlock_order ASC");
        foreach (var perk in list ?? [])
        {
            perk.name = Translate(perk.name);
            perk.detail = Translate(perk.detail);
            perk.groupList = CarryOverGroupAttribute.GetGroupListByMainId(perk.id);
            // Has to follow the line that fills groupList, because it reads the levels there.
            perk.CheckUnlockLvl();
        }
        return list;
    }

    /// <summary>
    /// Loads the perks only if IsListValid rejects the given list; otherwise the caller's own
    /// objects are filtered as they stand.
    /// </summary>
    public static List<CarryOverAttribute> GetList(List<CarryOverAttribute>? list, bool isComplete)
    {
        if (!CommonUtils.IsListValid(list)) list = GetCarryOverList();
        return [.. (list ?? []).Where(perk => perk.IsComplete() == isComplete)];
    }

    public static List<CarryOverAttribute> GetCompleteList(List<CarryOverAttribute>? list) => GetList(list, true);

    public static List<CarryOverAttribute> GetUncompleteList(List<CarryOverAttribute>? list) => GetList(list, false);

    /// <summary>
    /// With levels 1 and 2 bought and 3 not, curLevel becomes 2. It can only rise here, so locking
    /// levels again does not lower it on the same object.
    /// </summary>
    public void CheckUnlockLvl()
    {
        foreach (var row in groupList ?? [])
        {
            if (row.isUnlock) curLevel = Math.Max(curLevel, row.level);
        }
    }

    /// <summary>
    /// The first check matters because TrueForAll is true for an empty list; a perk without levels
    /// counts as incomplete.
    /// </summary>
    public bool IsComplete() => CommonUtils.IsListValid(groupList) && groupList.TrueForAll(static row => row.isUnlock);
}
