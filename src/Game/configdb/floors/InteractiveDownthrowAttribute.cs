/*
 * Finds the downthrow plan that covers a floor and fills its three sub-pools by the plan's id, or
 * gives null without a plan.
 */
namespace Gorvath;

public abstract class InteractiveDownthrowAttribute : DbObjectBase<InteractiveDownthrowAttr>
{
    public static InteractiveAttribute? GetTypeListByFloor(int index) => GetDataFromDb(Where.Floor(index))?[0].WithPools(
        InteractiveSubAuxiliaryDownthrowAttribute.GetTypeListByMainId,
        InteractiveSubTrapDownthrowAttribute.GetTypeListByMainId,
        InteractiveSubTerrainDownthrowAttribute.GetTypeListByMainId);
}
