/*
 * Names the special scenes, 1 to 11; an unset value means none of them.
 */
namespace Gorvath;

public enum SpecialSceneType
{
    eUnknow = 0,
    eAcid,
    eBomb,
    eWitch,
    eTomb,
    eVenom,
    eDisappearing,
    eSniper,
    eOgre,
    eSkeletonArcher,
    eScaryPumpkin = 10,
    ePlagueCannianthus,
    eMax,
}
