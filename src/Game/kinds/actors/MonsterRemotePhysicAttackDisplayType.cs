/*
 * Picks what a remote attack shows; an unset value means eAxe.
 */
namespace Gorvath;

public enum MonsterRemotePhysicAttackDisplayType
{
    eAxe,
    eArrow,
    eMace,
}
