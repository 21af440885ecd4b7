/*
 * Finds the infinite range covering a floor and fills its sceneList from the infinite groups.
 */
namespace Gorvath;

public abstract class SpecialSceneDistributionInfiniteAttribute : SpecialSceneDistributionRows<SpecialSceneDistributionInfinite>
{
    public static SpecialSceneDistributionAttribute? GetByFloor(int index) => GetByFloor(index, SpecialSceneGroupInfiniteAttribute.GetSpecialSceneListByMainId);
}
