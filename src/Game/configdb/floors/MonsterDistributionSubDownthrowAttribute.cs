namespace Gorvath;

public abstract class MonsterDistributionSubDownthrowAttribute : DbObjectBase<MonsterDistributionSubDownthrow>
{
    public static List<int> GetMonsterIdList(int mainId) =>
        GetDataFromDb([new TripleItem("main_id", "=", $"{mainId}")])?.ConvertAll(static row => row.monsterId) ?? [];
}
