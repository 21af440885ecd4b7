/*
 * Draws the monster ids for an infinite floor and loads them into the current monster map through
 * MonsterPool.
 */
namespace Gorvath;

public abstract class MonsterDistributionInfiniteAttribute : DbObjectBase<MonsterDistributionInfinite>
{
    public static void GetByLevel(int level) => MonsterPool.Fill(GenerateMonsterIdList(level));

    /// <summary>
    /// GetById lets Draw follow subTemplete within this table.
    /// </summary>
    public static List<int> GenerateMonsterIdList(int level) =>
        MonsterPool.Draw(GetDataFromDb(Where.Floor(level, "floor_min", "floor_max")), GetById, MonsterDistributionSubInfiniteAttribute.GetMonsterIdList);

    public static MonsterDistributionAttribute? GetById(int id) => GetDataById(id);
}
