namespace Gorvath;

public abstract class SpecialSceneGroupNormalAttribute : DbObjectBase<SpecialSceneGroupNormalAttr>
{
    public static List<SpecialSceneGroupNormalAttr>? GetListByMainId(int mainId) =>
        GetDataFromDb([new TripleItem("main_id", "=", $"{mainId}"), new TripleItem("scene_mode", "=", $"{GameData.sceneMode}")]);

    public static List<SpecialSceneAttribute> GetSpecialSceneListByMainId(int mainId) =>
        [.. (GetListByMainId(mainId) ?? []).Select(static row => SpecialSceneAttribute.GetByType(row.sceneType)).OfType<SpecialSceneAttribute>()];
}
