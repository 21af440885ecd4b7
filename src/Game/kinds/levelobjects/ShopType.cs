/*
 * Names the shops; don't cast from NpcType, whose numbers stand for others.
 */
namespace Gorvath;

public enum ShopType
{
    eUnknow,
    ePropShop,
    eEquipShop,
    eMorvaneFurnace,
    eEquipFurnace,
    eSkillShop,
    eSkillTradeNpc,
    eMax,
}
