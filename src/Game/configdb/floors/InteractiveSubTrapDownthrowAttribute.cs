namespace Gorvath;

public abstract class InteractiveSubTrapDownthrowAttribute : DbObjectBase<InteractiveSubTrapDownthrowAttr>
{
    public static List<TrapType>? GetTypeListByMainId(int mainId) =>
        GetWhere("main_id", mainId)?.ConvertAll(static row => row.type);
}
