/*
 * Names seven palaces, 1 to 7; eMax, 8, is only the bound.
 */
namespace Gorvath;

public enum ScenePalaceType
{
    eUnknow,
    eKillPalace,
    eTransferPalace,
    ePowerPalace,
    eRevengePalace,
    eDestroyPalace,
    eRockPalace,
    eSpacePalace,
    eMax,
}
