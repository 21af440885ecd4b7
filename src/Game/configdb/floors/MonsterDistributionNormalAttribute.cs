namespace Gorvath;

public abstract class MonsterDistributionNormalAttribute : DbObjectBase<MonsterDistributionAttribute>
{
    public static void GetByLevel(int level) => MonsterPool.Fill(GenerateMonsterIdList(level));

    public static List<int> GenerateMonsterIdList(int level) =>
        MonsterPool.Draw(GetDataFromDb([new TripleItem("floor_min", "<=", $"{level}"), new TripleItem("floor_max", ">=", $"{level}")]), GetById, static id => MonsterDistributionSubNormalAttribute.GetMonsterIdList(id, GameData.sceneMode));

    public static MonsterDistributionAttribute? GetById(int id) => GetDataById(id);
}
