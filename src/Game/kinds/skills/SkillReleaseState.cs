/*
 * Separates idling, waiting for a target and releasing; eIdle is zero, the default.
 */
namespace Gorvath;

public enum SkillReleaseState
{
    eIdle,
    eWaitForSetTarget,
    eRelease,
}
