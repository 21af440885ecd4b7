namespace Gorvath;

public abstract class InteractiveSubTerrainInfiniteAttribute : DbObjectBase<InteractiveSubTerrainInfiniteAttr>
{
    public static List<TerrainType>? GetTypeListByMainId(int mainId) =>
        GetWhere("main_id", mainId)?.ConvertAll(static row => row.type);
}
