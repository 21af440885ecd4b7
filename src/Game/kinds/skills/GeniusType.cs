/*
 * Numbers the four kinds 1 to 4, between eUnknow and eMax.
 */
namespace Gorvath;

public enum GeniusType
{
    eUnknow,
    eAttack,
    eSurvival,
    eMagic,
    eAdventure,
    eMax,
}
