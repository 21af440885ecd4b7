/*
 * Names the conquer modes, bans and boosts, 1 to 11; an unset value means none of them.
 */
namespace Gorvath;

public enum ConquerType
{
    eUnknow = 0,
    eInfiniteMode,
    eDownthrowMode,
    eLucky,
    eBanCarryover,
    eBanAuxiliary,
    eBanGodRef,
    eFasterThanTime,
    eBanMagicDrop,
    eAtkUpAndLifeRefDown,
    eCoinBoost = 10,
    eMorvaneBoost,
    eMax,
}
