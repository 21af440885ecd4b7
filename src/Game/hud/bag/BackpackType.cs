/*
 * Sets the bag's mode, by which slots and tips choose their actions.
 */
namespace Gorvath;

public enum BackpackType
{
    eUnknow,
    eBackpack,
    eFurnaceMorvane,
    eEquipShop,
    ePropShop,
    eTatoo,
    eSkillShop,
    eMax,
}
