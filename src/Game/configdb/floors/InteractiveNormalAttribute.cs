/*
 * Finds the plan for a floor in normal runs and has WithPools complete it from three sub-tables.
 */
namespace Gorvath;

public abstract class InteractiveNormalAttribute : DbObjectBase<InteractiveNormalAttr>
{
    /// <summary>
    /// Where.Difficulty is appended to the floor conditions; no match gives null.
    /// </summary>
    public static InteractiveAttribute? GetTypeListByFloor(int index) => GetDataFromDb([.. Where.Floor(index), Where.Difficulty])?[0].WithPools(
        InteractiveSubAuxiliaryNormalAttribute.GetTypeListByMainId,
        InteractiveSubTrapNormalAttribute.GetTypeListByMainId,
        InteractiveSubTerrainNormalAttribute.GetTypeListByMainId);
}
