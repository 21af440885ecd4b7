namespace Gorvath;

/// <summary>Which monsters a range of floors draws from: its own list and those of the rows it leads to.</summary>
[DBTableAttr("monster_distribution_templete")]
public class MonsterDistributionAttribute : Clonable
{
    [DBFieldAttr("id")] public int id;

    /// <summary>The next row of the chain; 0 ends it.</summary>
    [DBFieldAttr("sub_templete")] public int subTemplete;
    [DBFieldAttr("floor_min")] public int floorMin;
    [DBFieldAttr("floor_max")] public float floorMax;
    [DBFieldAttr("limit_num")] public int limitNum;
}
