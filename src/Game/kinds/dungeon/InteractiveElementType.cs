/*
 * Groups the things on a board by effect, 1 to 4.
 */
namespace Gorvath;

public enum InteractiveElementType
{
    eUnknow,
    eHpRestore,
    eHpLose,
    eTerrain,
    eAuxiliary,
    eMax,
}
