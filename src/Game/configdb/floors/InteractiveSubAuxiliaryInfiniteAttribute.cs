namespace Gorvath;

public abstract class InteractiveSubAuxiliaryInfiniteAttribute : DbObjectBase<InteractiveSubAuxiliaryInfiniteAttr>
{
    public static List<AuxiliaryType>? GetTypeListByMainId(int mainId) =>
        GetWhere("main_id", mainId)?.ConvertAll(static row => row.type);
}
