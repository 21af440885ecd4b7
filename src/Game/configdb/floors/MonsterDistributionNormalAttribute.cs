/*
 * Draws the monster ids for a normal floor and loads them into the current monster map through
 * MonsterPool.
 */
namespace Gorvath;

public abstract class MonsterDistributionNormalAttribute : DbObjectBase<MonsterDistributionAttribute>
{
    public static void GetByLevel(int level) => MonsterPool.Fill(GenerateMonsterIdList(level));

    /// <summary>
    /// The lambda adds the current difficulty, which Draw itself does not know.
    /// </summary>
    public static List<int> GenerateMonsterIdList(int level) =>
        MonsterPool.Draw(GetDataFromDb(Where.Floor(level, "floor_min", "floor_max")), GetById,
            static id => MonsterDistributionSubNormalAttribute.GetMonsterIdList(id, GameData.sceneMode));

    public static MonsterDistributionAttribute? GetById(int id) => GetDataById(id);
}
