/*
 * Names three hero or monster states, 1 to 3, with eMax at 4.
 */
namespace Gorvath;

public enum StateType
{
    eUnknow,
    eLife,
    eCritical,
    eDodge,
    eMax,
}
