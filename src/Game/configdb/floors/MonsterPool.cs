using Gorvath.Engine;

namespace Gorvath;

/// <summary>Draws the kinds of monster of a floor; the same for all game modes.</summary>
internal static class MonsterPool
{
    /// <summary>Takes one of the rows, collects the lists of its chain and drops kinds at random until the limit holds.</summary>
    public static List<int> Draw(
        IReadOnlyList<MonsterDistributionAttribute>? rows, Func<int, MonsterDistributionAttribute?> getRow, Func<int, List<int>> getMonsters)
    {
        var ids = new List<int>();
        if (rows is null) return ids;
        var row = Chance.Rules.Pick(rows);
        int limit = Math.Max(row.limitNum, 0);
        var visited = new HashSet<int>();
        for (var next = row; next != null && visited.Add(next.id); next = next.subTemplete == 0 ? null : getRow(next.subTemplete))
        {
            CommonUtils.UniqueInsert(ids, getMonsters(next.id));
        }
        while (ids.Count > limit) ids.RemoveAt(Chance.Rules.Range(0, ids.Count));
        return ids;
    }

    /// <summary>Without monsters the last floor's stay.</summary>
    public static void Fill(List<int> ids)
    {
        if (ids.Count == 0) return;
        GameData.curLvlMonsterBaseMap.Clear();
        foreach (int id in ids) GameData.curLvlMonsterBaseMap[id] = MonsterAttrClone.GetMonsterById(id, true);
    }
}
