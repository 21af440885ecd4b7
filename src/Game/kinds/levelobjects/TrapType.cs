/*
 * Names the traps, 1 to 6; HeroDieType numbers them differently.
 */
namespace Gorvath;

public enum TrapType
{
    eUnknow,
    eSpikeTrap,
    eAcidTrap,
    eGhostTrap,
    eVenomTrap,
    eBombTrap,
    eRockTrap,
    eMax,
}
