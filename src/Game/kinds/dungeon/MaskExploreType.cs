/*
 * Tells how far a cover is explored; an unset value means eMasked.
 */
namespace Gorvath;

public enum MaskExploreType
{
    eMasked,
    eExplore,
    eOpened,
}
