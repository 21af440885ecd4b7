/*
 * Parts the way in, 1, from the way out, 2.
 */
namespace Gorvath;

public enum DoorType
{
    eUnknow,
    eEntry,
    eExit,
    eMax,
}
