/*
 * Names what can be carried over, 1 to 12; eTrapImmue is pinned to 10.
 */
namespace Gorvath;

public enum CarryOverType
{
    eUnknow = 0,
    eHp,
    eMp,
    eExp,
    ePrice,
    eSoulCost,
    eLucky,
    eCoin,
    eBlood,
    eSoul,
    eTrapImmue = 10,
    eMorvane,
    eMagic,
    eMax,
}
