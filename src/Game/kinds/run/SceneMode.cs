/*
 * Orders the difficulties from eNormal, 1, to eHell, 3.
 */
namespace Gorvath;

public enum SceneMode
{
    eUnknow,
    eNormal,
    eNightmare,
    eHell,
    eMax,
}
