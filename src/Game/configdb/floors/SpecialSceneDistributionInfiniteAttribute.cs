namespace Gorvath;

public abstract class SpecialSceneDistributionInfiniteAttribute : DbObjectBase<SpecialSceneDistributionInfinite>
{
    public static List<int> GetAllId() => GetAllDataFromDb()?.ConvertAll(static row => row.id) ?? [];

    public static SpecialSceneDistributionAttribute? GetByFloor(int index)
    {
        var row = GetDataFromDb(Where.Floor(index))?[0];
        if (row != null) row.sceneList = SpecialSceneGroupInfiniteAttribute.GetSpecialSceneListByMainId(row.id);
        return row;
    }
}
