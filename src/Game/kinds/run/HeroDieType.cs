/*
 * Names what killed the hero; an unset value reads as eMonsterAttack.
 */
namespace Gorvath;

public enum HeroDieType
{
    eMonsterAttack,
    eTrap,
    eTrapSpike,
    eTrapVenom,
    eTrapBomb,
    eDropMode,
    eGod,
    eEvent,
    eLuckyCoin,
    eSelf,
}
