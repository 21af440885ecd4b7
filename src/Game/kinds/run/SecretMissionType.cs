/*
 * Names seven secret missions, 1 to 7; an unset value is none.
 */
namespace Gorvath;

public enum SecretMissionType
{
    eUnknow,
    eGluttony,
    eGreedy,
    eLazy,
    eEnvy,
    eArrogant,
    eLust,
    eAngry,
    eMax,
}
