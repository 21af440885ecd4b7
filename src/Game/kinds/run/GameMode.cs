/*
 * Names the ways to play a run, 1 to 3; 0 is eUnknow.
 */
namespace Gorvath;

public enum GameMode
{
    eUnknow,
    eNormal,
    eInfinite,
    eDownthrow,
    eMax,
}
