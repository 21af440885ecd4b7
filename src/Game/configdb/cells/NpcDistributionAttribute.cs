/*
 * Finds the distribution row that covers a floor and fills its traders from the group table,
 * joined by the row's id.
 */
namespace Gorvath;

/// <summary>Who may trade on a range of floors.</summary>
[DBTableAttr("npc_distribution_templete")]
public sealed class NpcDistributionAttribute : DbObjectBase<NpcDistributionAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("min_floor")] public int minFloor;
    [DBFieldAttr("max_floor")] public int maxFloor;
    [DBFieldAttr("appear_nums")] public int appearNums;

    /// <summary>
    /// Not a column: GetByFloor fills it, and a row read another way keeps it empty.
    /// </summary>
    public List<NpcAttribute> npcList = [];

    public static NpcDistributionAttribute? GetByFloor(int index)
    {
        var row = GetDataFromDb(Where.Floor(index))?[0];
        if (row != null) row.npcList = NpcGroupAttribute.GetNpcListByMainId(row.id);
        return row;
    }
}
