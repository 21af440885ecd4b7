namespace Gorvath;

public abstract class MonsterDistributionSubNormalAttribute : DbObjectBase<MonsterDistributionSubNormalAttr>
{
    public static List<int> GetMonsterIdList(int mainId, SceneMode sceneMode) =>
        GetDataFromDb([new TripleItem("main_id", "=", $"{mainId}"), new TripleItem("scene_mode", "=", $"{sceneMode}")])?.ConvertAll(static row => row.monsterId) ?? [];
}
