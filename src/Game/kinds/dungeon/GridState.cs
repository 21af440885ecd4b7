/*
 * Names the states of a cell; the real ones are 1 to 4.
 */
namespace Gorvath;

public enum GridState
{
    eUnknow,
    eMask,
    eBlock,
    eUnblock,
    eFree,
    eMax,
}
