/*
 * Tells what a treasure entry yields: another class, equipment or gold.
 */
namespace Gorvath;

public enum TcItemType
{
    eUnknow,
    eSubTc,
    eEquip,
    eGold,
    eMax,
}
