/*
 * Names the hero's values that a BackpackAttrbuite can show; its FitByType switches on them.
 */
namespace Gorvath;

public enum BackpackAttrType
{
    eUnknow = 0,
    eStrength,
    eStamia,
    eDex,
    eIntelligence,
    eResist,
    eAttackOneHand,
    eAttackTwoHand,
    eArmor,
    eDodge,
    eBlock = 10,
    eCritical,
    eHit,
    eLuck,
    eLv,
    eNextLv,
    eName,
    eMax,
}
