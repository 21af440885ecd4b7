/*
 * Names the board layouts; eDefault is 1, so an unset value differs from it.
 */
namespace Gorvath;

public enum SceneGridsType
{
    eUnknow = 0,
    eDefault,
    eR4C5,
    eR4C6,
    eR4C7,
    eR5C5,
    eR5C6,
    eR5C7,
    eR5C8,
    eR6C8,
    eR7C8 = 10,
    eMax,
}
