namespace Gorvath;

public abstract class InteractiveSubAuxiliaryNormalAttribute : DbObjectBase<InteractiveSubAuxiliaryNormalAttr>
{
    public static List<AuxiliaryType>? GetTypeListByMainId(int mainId) =>
        GetDataFromDb([Where.Is("main_id", mainId), Where.Difficulty])?.ConvertAll(static row => row.type);
}
