/*
 * Names how an attack ended for its target; outcomes run from 1 to 6.
 */
namespace Gorvath;

public enum BeAttackStatusType
{
    eUnknow,
    ePhysicalHit,
    eMagicalHit,
    eArmor,
    eDodge,
    eBlock,
    eImmune,
    eMax,
}
