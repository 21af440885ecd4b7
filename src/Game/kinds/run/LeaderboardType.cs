/*
 * Chooses whose scores are listed; an unset value means eGlobal.
 */
namespace Gorvath;

public enum LeaderboardType
{
    eGlobal,
    eFriend,
    eLocal,
}
