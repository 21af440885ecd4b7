/*
 * Names the states for which CustomCursor chooses a picture.
 */
namespace Gorvath;

public enum CustomCursorType
{
    eAttack,
    eAttacking,
    eNormal,
    eClick,
    eHammer,
    eTask,
    eShop,
    eMagicAttack,
}
