/*
 * Directions for UIScrollViewButton, which turns eUp into (0, -1) and eDown into (0, 1).
 */
namespace Gorvath;

public enum UIScrollViewButtonType
{
    eUp,
    eDown,
    eLeft,
    eRight,
}
