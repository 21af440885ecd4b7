namespace Gorvath;

public sealed partial class SteamWork
{
    /// <summary>Shows all boards, whatever is asked for.</summary>
    public static void GetLeaderboardData(string leaderboardName, LeaderboardType type, int topLimit) => CommonTooltip.Instance?.ShowLeaderboards(true);
}
