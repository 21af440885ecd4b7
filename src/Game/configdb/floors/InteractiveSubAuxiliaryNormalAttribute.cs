namespace Gorvath;

public abstract class InteractiveSubAuxiliaryNormalAttribute : DbObjectBase<InteractiveSubAuxiliaryNormalAttr>
{
    public static List<AuxiliaryType>? GetTypeListByMainId(int mainId) =>
        GetDataFromDb([new TripleItem("main_id", "=", $"{mainId}"), new TripleItem("scene_mode", "=", $"{GameData.sceneMode}")])?.ConvertAll(static row => row.type);
}
