namespace Gorvath;

/// <summary>The ranges of floors of one game mode, with the chance of a theme on each.</summary>
public abstract class SpecialSceneDistributionRows<T> : DbObjectBase<T> where T : SpecialSceneDistributionAttribute, new()
{
    public static List<int> GetAllId() => GetAllDataFromDb()?.ConvertAll(static row => row.id) ?? [];

    /// <param name="scenes">Gives the themes of the range with that id.</param>
    protected static SpecialSceneDistributionAttribute? GetByFloor(int index, Func<int, List<SpecialSceneAttribute>> scenes)
    {
        var row = GetDataFromDb(Where.Floor(index))?[0];
        if (row != null) row.sceneList = scenes(row.id);
        return row;
    }
}
