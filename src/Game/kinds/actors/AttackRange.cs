/*
 * Parts close attacks from remote ones; eMax, 3, is only the bound.
 */
namespace Gorvath;

public enum AttackRange
{
    eUnknow,
    eClose,
    eRemote,
    eMax,
}
