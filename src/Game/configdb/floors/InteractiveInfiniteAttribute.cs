/*
 * Finds the plan for a floor in the infinite table and has WithPools complete it from three
 * sub-tables.
 */
namespace Gorvath;

public abstract class InteractiveInfiniteAttribute : DbObjectBase<InteractiveInfiniteAttr>
{
    /// <summary>
    /// Null when no row matches; otherwise the first row wins.
    /// </summary>
    public static InteractiveAttribute? GetTypeListByFloor(int index) => GetDataFromDb(Where.Floor(index))?[0].WithPools(
        InteractiveSubAuxiliaryInfiniteAttribute.GetTypeListByMainId,
        InteractiveSubTrapInfiniteAttribute.GetTypeListByMainId,
        InteractiveSubTerrainInfiniteAttribute.GetTypeListByMainId);
}
