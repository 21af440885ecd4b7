/*
 * Finds the normal range covering a floor and fills its sceneList from the normal groups.
 */
namespace Gorvath;

public abstract class SpecialSceneDistributionNormalAttribute : SpecialSceneDistributionRows<SpecialSceneDistributionAttribute>
{
    public static SpecialSceneDistributionAttribute? GetByFloor(int index) => GetByFloor(index, SpecialSceneGroupNormalAttribute.GetSpecialSceneListByMainId);
}
