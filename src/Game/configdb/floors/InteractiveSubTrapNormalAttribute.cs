namespace Gorvath;

public abstract class InteractiveSubTrapNormalAttribute : DbObjectBase<InteractiveSubTrapNormalAttr>
{
    public static List<TrapType>? GetTypeListByMainId(int mainId) =>
        GetDataFromDb([new TripleItem("main_id", "=", $"{mainId}"), new TripleItem("scene_mode", "=", $"{GameData.sceneMode}")])?.ConvertAll(static row => row.type);
}
