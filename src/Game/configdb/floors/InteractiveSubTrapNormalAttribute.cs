namespace Gorvath;

public abstract class InteractiveSubTrapNormalAttribute : DbObjectBase<InteractiveSubTrapNormalAttr>
{
    public static List<TrapType>? GetTypeListByMainId(int mainId) =>
        GetDataFromDb([Where.Is("main_id", mainId), Where.Difficulty])?.ConvertAll(static row => row.type);
}
