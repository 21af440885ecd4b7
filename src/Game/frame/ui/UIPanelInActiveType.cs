/*
 * Two values counted from 0, so an unset field means eDisappear.
 */
namespace Gorvath;

public enum UIPanelInActiveType
{
    eDisappear,
    eDestroy,
}
