/*
 * Lists the monster ids linked to one distribution row at exactly the given difficulty, or an
 * empty list.
 */
namespace Gorvath;

public abstract class MonsterDistributionSubNormalAttribute : DbObjectBase<MonsterDistributionSubNormalAttr>
{
    public static List<int> GetMonsterIdList(int mainId, SceneMode sceneMode) =>
        GetDataFromDb([Where.Is("main_id", mainId), Where.Is("scene_mode", sceneMode)])?.ConvertAll(static row => row.monsterId) ?? [];
}
