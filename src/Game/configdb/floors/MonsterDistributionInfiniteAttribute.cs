namespace Gorvath;

public abstract class MonsterDistributionInfiniteAttribute : DbObjectBase<MonsterDistributionInfinite>
{
    public static void GetByLevel(int level) => MonsterPool.Fill(GenerateMonsterIdList(level));

    public static List<int> GenerateMonsterIdList(int level) =>
        MonsterPool.Draw(GetDataFromDb([new TripleItem("floor_min", "<=", $"{level}"), new TripleItem("floor_max", ">=", $"{level}")]), GetById, MonsterDistributionSubInfiniteAttribute.GetMonsterIdList);

    public static MonsterDistributionAttribute? GetById(int id) => GetDataById(id);
}
