/*
 * Names the places for equipment; eFeet is pinned to 10, where counting puts it.
 */
namespace Gorvath;

public enum EquipSlot
{
    eUnknow = 0,
    eHead,
    eHand,
    eChest,
    eRing,
    eDualWield,
    eMainHand,
    eWaist,
    eHelpHand,
    eRune,
    eFeet = 10,
    eNecklace,
    eMax,
}
