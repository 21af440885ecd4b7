/*
 * Tells how many hands a weapon takes; the number equals the hands.
 */
namespace Gorvath;

public enum WeaponByHand
{
    eUnknow,
    eOneHanded,
    eTwoHanded,
    eMax,
}
