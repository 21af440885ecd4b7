/*
 * Parts physical attacks from magical ones; the real modes are 1 and 2.
 */
namespace Gorvath;

public enum AttackMode
{
    eUnknow,
    ePhysicalAttack,
    eMagicAttack,
    eMax,
}
