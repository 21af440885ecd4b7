namespace Gorvath;

public abstract class SpecialSceneDistributionNormalAttribute : DbObjectBase<SpecialSceneDistributionAttribute>
{
    public static List<int> GetAllId() => GetAllDataFromDb()?.ConvertAll(static row => row.id) ?? [];

    public static SpecialSceneDistributionAttribute? GetByFloor(int index)
    {
        var row = GetDataFromDb(Where.Floor(index))?[0];
        if (row != null) row.sceneList = SpecialSceneGroupNormalAttribute.GetSpecialSceneListByMainId(row.id);
        return row;
    }
}
