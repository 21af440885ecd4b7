/*
 * Draws the monster ids for a downthrow floor and loads them into the current monster map through
 * MonsterPool.
 */
namespace Gorvath;

public abstract class MonsterDistributionDownthrowAttribute : DbObjectBase<MonsterDistributionDownthrow>
{
    /// <summary>
    /// An empty draw leaves the map as it was.
    /// </summary>
    public static void GetByLevel(int level) => MonsterPool.Fill(GenerateMonsterIdList(level));

    public static List<int> GenerateMonsterIdList(int level) =>
        MonsterPool.Draw(GetDataFromDb(Where.Floor(level, "floor_min", "floor_max")), GetById, MonsterDistributionSubDownthrowAttribute.GetMonsterIdList);

    public static MonsterDistributionAttribute? GetById(int id) => GetDataById(id);
}
