/*
 * Lists the auxiliary kinds of one plan, filtering by main_id alone; null when GetWhere gives
 * null.
 */
namespace Gorvath;

public abstract class InteractiveSubAuxiliaryDownthrowAttribute : DbObjectBase<InteractiveSubAuxiliaryDownthrowAttr>
{
    public static List<AuxiliaryType>? GetTypeListByMainId(int mainId) =>
        GetWhere("main_id", mainId)?.ConvertAll(static row => row.type);
}
