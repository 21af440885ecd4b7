/*
 * Numbers five treasure classes so that eTc1 is 1 and eTc5 is 5.
 */
namespace Gorvath;

public enum TreasureClassType
{
    eUnknow,
    eTc1,
    eTc2,
    eTc3,
    eTc4,
    eTc5,
    eMax,
}
