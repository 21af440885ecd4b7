/*
 * Tells first from last; an unset value reads eUnknow, which is 0.
 */
namespace Gorvath;

public enum ActionSquence
{
    eUnknow,
    eFirst,
    eLast,
}
