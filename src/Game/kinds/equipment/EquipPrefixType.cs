/*
 * Names the extra effects of equipment, 1 to 16; eBrambles is pinned to 10, so members added
 * before it would collide with it.
 */
namespace Gorvath;

public enum EquipPrefixType
{
    eUnknow = 0,
    eTurnOverDmg,
    eStunM,
    ePoisonM,
    eFreezeM,
    eHitRate,
    eSputter,
    eRestoreHpByKill,
    eRestoreMpByKill,
    eRestoreHpByHit,
    eBrambles = 10,
    eStealHpByHit,
    eMultipleGrid,
    eRestoreMpByLevel,
    eRestoreHpByRound,
    eRestoreHpByGrid,
    eRestoreHpByLevel,
    eMax,
}
