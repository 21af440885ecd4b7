/*
 * Turns the downthrow rows covering a floor into elite affixes.
 */
namespace Gorvath;

public abstract class MonsterEliteAffixDistributionDownthrowAttribute : DbObjectBase<MonsterEliteAffixDistributionDownthrowAttr>
{
    /// <summary>
    /// Both bounds are inclusive: floor 5 matches a row of 5 to 9.
    /// </summary>
    public static List<MonsterAffixAttribute> GetByFloor(int index) =>
        [.. (GetDataFromDb([new TripleItem("floor_min", "<=", $"{index}"), new TripleItem("floor_max", ">=", $"{index}")]) ?? []).Select(static row => EliteMonsterAffixTemplete.GetAffixById(row.affixId))];
}
