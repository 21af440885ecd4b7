namespace Gorvath;

public abstract class SpecialSceneGroupInfiniteAttribute : DbObjectBase<SpecialSceneGroupInfinite>
{
    public static List<SpecialSceneGroupInfinite>? GetListByMainId(int mainId) =>
        GetWhere("main_id", mainId);

    public static List<SpecialSceneAttribute> GetSpecialSceneListByMainId(int mainId) =>
        [.. (GetListByMainId(mainId) ?? []).Select(static row => SpecialSceneAttribute.GetByType(row.sceneType)).OfType<SpecialSceneAttribute>()];
}
