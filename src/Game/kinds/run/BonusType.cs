/*
 * Names what a bonus grants; it has no eUnknow, so unset means eHp.
 */
namespace Gorvath;

public enum BonusType
{
    eHp,
    eMp,
    eCoin,
    eMorvane,
    eEquipShop,
    ePropShop,
    eSkillShop,
}
