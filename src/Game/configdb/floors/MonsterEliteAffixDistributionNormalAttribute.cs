namespace Gorvath;

public abstract class MonsterEliteAffixDistributionNormalAttribute : DbObjectBase<MonsterEliteAffixDistributionNormalAttr>
{
    /// <summary>Difficulties are compared as texts: rows of eHell serve all, those of eNormal only normal runs.</summary>
    public static List<MonsterAffixAttribute> GetByFloor(int index)
    {
        var difficulty = new TripleItem("scene_mode", "<=", $"{GameData.sceneMode}");
        var rows = GetDataFromDb([.. Where.Floor(index, "floor_min", "floor_max"), difficulty]) ?? [];
        return [.. rows.Select(static row => EliteMonsterAffixTemplete.GetAffixById(row.affixId))];
    }
}
