/*
 * Sizes monsters in rising order; an unset value means eNormal.
 */
namespace Gorvath;

public enum MonsterSizeType
{
    eNormal,
    eMedium,
    eLarge,
}
