/*
 * Sorts equipment by purpose, 1 to 4; eMax is 5.
 */
namespace Gorvath;

public enum EquipType
{
    eUnknow,
    eOffensive,
    eDefensive,
    eDecorative,
    eHelpHandEquip,
    eMax,
}
