/*
 * Ranks monsters; eSubMonster follows eBoss in number, so greater doesn't mean stronger.
 */
namespace Gorvath;

public enum MonsterLevelType
{
    eUnknow,
    eNormal,
    eElite,
    eBoss,
    eSubMonster,
    eMax,
}
