/*
 * Names the people to deal with; their numbers differ from ShopType, where eSkillTradeNpc is 6,
 * not 7.
 */
namespace Gorvath;

public enum NpcType
{
    eUnknow,
    eEquipTradeNpc,
    ePropTradeNpc,
    eEquipFurnaceNpc,
    eRuneFurnceNpc,
    eTattooistNpc,
    eCleanerNpc,
    eSkillTradeNpc,
    eMax,
}
