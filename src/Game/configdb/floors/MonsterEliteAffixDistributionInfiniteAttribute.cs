/*
 * Turns the infinite rows covering a floor into elite affixes, one per row; no rows give an empty
 * list.
 */
namespace Gorvath;

public abstract class MonsterEliteAffixDistributionInfiniteAttribute : DbObjectBase<MonsterEliteAffixDistributionInfiniteAttr>
{
    public static List<MonsterAffixAttribute> GetByFloor(int index) =>
        [.. (GetDataFromDb(Where.Floor(index, "floor_min", "floor_max")) ?? []).Select(static row => EliteMonsterAffixTemplete.GetAffixById(row.affixId))];
}
