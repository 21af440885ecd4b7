namespace Gorvath;

public abstract class InteractiveSubTerrainNormalAttribute : DbObjectBase<InteractiveSubTerrainAttribute>
{
    public static List<TerrainType>? GetTypeListByMainId(int mainId) =>
        GetWhere("main_id", mainId)?.ConvertAll(static row => row.type);
}
