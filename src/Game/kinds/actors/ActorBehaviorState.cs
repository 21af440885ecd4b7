/*
 * Names what an actor can't do or suffer; eMax is 9, one past the last.
 */
namespace Gorvath;

public enum ActorBehaviorState
{
    eUnknow,
    eInActive,
    eCanNotHurt,
    eCanNotBeHurted,
    eHpCanNotBeRestored,
    eMpCanNotBeRestored,
    eAtkCanNotBeUp,
    eBanAttack,
    eUnblock,
    eMax,
}
