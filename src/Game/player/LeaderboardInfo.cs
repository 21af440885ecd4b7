/*
 * Holds one leaderboard entry; GameService.Submit places it by scores and numbers rankIndex from
 * 1.
 */
namespace Gorvath;

public sealed class LeaderboardInfo
{
    public int rankIndex;
    public int scores;
    public string nickName = "";
    public HeroType heroType;
    public int reachedLevel;
    public ConquerType conquerType;
    public SceneMode sceneMode;
}
