/*
 * Tells HeadUI which window to close before another opens.
 */
namespace Gorvath;

public enum HotKeyUI
{
    eUnknow,
    eBag,
    eGenius,
    eMenu,
}
