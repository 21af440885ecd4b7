/*
 * Ranks stars downward: eGold is 1 and eCopper is 3.
 */
namespace Gorvath;

public enum SceneStarType
{
    eUnknow,
    eGold,
    eSilver,
    eCopper,
    eMax,
}
