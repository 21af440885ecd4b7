/*
 * Lists the monster ids linked to one infinite distribution row; a null result becomes an empty
 * list.
 */
namespace Gorvath;

public abstract class MonsterDistributionSubInfiniteAttribute : DbObjectBase<MonsterDistributionSubInfinite>
{
    public static List<int> GetMonsterIdList(int mainId) =>
        GetWhere("main_id", mainId)?.ConvertAll(static row => row.monsterId) ?? [];
}
