/*
 * Tells living actors from dead ones; an unset value is neither.
 */
namespace Gorvath;

public enum ActorState
{
    eUnknow,
    eAlive,
    eDied,
    eMax,
}
