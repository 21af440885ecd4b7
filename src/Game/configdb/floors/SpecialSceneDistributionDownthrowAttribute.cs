/*
 * Finds the downthrow range covering a floor and fills its sceneList from the downthrow groups,
 * matched by range id.
 */
namespace Gorvath;

public abstract class SpecialSceneDistributionDownthrowAttribute : SpecialSceneDistributionRows<SpecialSceneDistributionDownthrow>
{
    public static SpecialSceneDistributionAttribute? GetByFloor(int index) =>
        GetByFloor(index, SpecialSceneGroupDownthrowAttribute.GetSpecialSceneListByMainId);
}
