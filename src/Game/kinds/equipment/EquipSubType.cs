/*
 * Names the single kinds of equipment, weapons first; eImplement is pinned to 10, and eMax comes
 * to 20.
 */
namespace Gorvath;

public enum EquipSubType
{
    eUnknow = 0,
    eSword,
    eBow,
    eCbow,
    eAxe,
    eMace,
    eClaw,
    eDag,
    eRod,
    eWand,
    eImplement = 10,
    eHelmet,
    eCoat,
    eGlove,
    eShoe,
    eWaistBand,
    eShield,
    eRing,
    eNecklace,
    eAmulet,
    eMax,
}
