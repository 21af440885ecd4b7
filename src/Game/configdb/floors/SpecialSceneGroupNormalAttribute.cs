namespace Gorvath;

public abstract class SpecialSceneGroupNormalAttribute : DbObjectBase<SpecialSceneGroupNormalAttr>
{
    public static List<SpecialSceneGroupNormalAttr>? GetListByMainId(int mainId) =>
        GetDataFromDb([Where.Is("main_id", mainId), Where.Difficulty]);

    public static List<SpecialSceneAttribute> GetSpecialSceneListByMainId(int mainId) =>
        SpecialSceneAttribute.GetListByGroup(GetListByMainId(mainId));
}
