/*
 * Lists the monster ids linked to one downthrow distribution row; a null result becomes an empty
 * list.
 */
namespace Gorvath;

public abstract class MonsterDistributionSubDownthrowAttribute : DbObjectBase<MonsterDistributionSubDownthrow>
{
    public static List<int> GetMonsterIdList(int mainId) =>
        GetWhere("main_id", mainId)?.ConvertAll(static row => row.monsterId) ?? [];
}
