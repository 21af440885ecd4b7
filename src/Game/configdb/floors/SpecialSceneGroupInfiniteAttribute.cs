namespace Gorvath;

public abstract class SpecialSceneGroupInfiniteAttribute : DbObjectBase<SpecialSceneGroupInfinite>
{
    public static List<SpecialSceneGroupInfinite>? GetListByMainId(int mainId) =>
        GetWhere("main_id", mainId);

    public static List<SpecialSceneAttribute> GetSpecialSceneListByMainId(int mainId) =>
        SpecialSceneAttribute.GetListByGroup(GetListByMainId(mainId));
}
