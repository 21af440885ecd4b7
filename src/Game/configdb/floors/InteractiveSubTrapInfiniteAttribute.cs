namespace Gorvath;

public abstract class InteractiveSubTrapInfiniteAttribute : DbObjectBase<InteractiveSubTrapInfiniteAttr>
{
    public static List<TrapType>? GetTypeListByMainId(int mainId) =>
        GetWhere("main_id", mainId)?.ConvertAll(static row => row.type);
}
