namespace Gorvath;

public abstract class InteractiveSubTerrainDownthrowAttribute : DbObjectBase<InteractiveSubTerrainDownthrowAttr>
{
    public static List<TerrainType>? GetTypeListByMainId(int mainId) =>
        GetWhere("main_id", mainId)?.ConvertAll(static row => row.type);
}
