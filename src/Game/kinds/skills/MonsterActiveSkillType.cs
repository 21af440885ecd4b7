/*
 * Numbers monster skills without gaps from 1 to 17; eBleeding = 10 is what counting would give,
 * and eMax is 18.
 */
namespace Gorvath;

public enum MonsterActiveSkillType
{
    eUnknow = 0,
    eReduceHp,
    eReduceDef,
    eReduceResist,
    eHurtEnhance,
    eFireBall,
    eThunderBall,
    eIceBall,
    ePoisonBall,
    ePoison,
    eBleeding = 10,
    eBurning,
    eReduceHurt,
    eMagicBan,
    eReduceHit,
    eHide,
    eExplosive,
    eCurse,
    eMax,
}
