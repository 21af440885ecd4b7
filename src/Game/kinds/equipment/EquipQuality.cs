/*
 * Ranks equipment from eNormal, 1, up to eUnique, 4.
 */
namespace Gorvath;

public enum EquipQuality
{
    eUnknow,
    eNormal,
    eMagic,
    eRare,
    eUnique,
    eMax,
}
