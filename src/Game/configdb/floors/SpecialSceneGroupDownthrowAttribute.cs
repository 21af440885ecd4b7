namespace Gorvath;

public abstract class SpecialSceneGroupDownthrowAttribute : DbObjectBase<SpecialSceneGroupDownthrow>
{
    public static List<SpecialSceneGroupDownthrow>? GetListByMainId(int mainId) =>
        GetWhere("main_id", mainId);

    public static List<SpecialSceneAttribute> GetSpecialSceneListByMainId(int mainId) =>
        SpecialSceneAttribute.GetListByGroup(GetListByMainId(mainId));
}
