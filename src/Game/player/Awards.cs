namespace Gorvath;

/// <summary>What <see cref="GameService"/> keeps.</summary>
public sealed class Awards
{
    /// <summary>Ids, in the order in which they were earned.</summary>
    public List<string> achievements = [];

    /// <summary>By board, the best first.</summary>
    public Dictionary<string, List<LeaderboardInfo>> leaderboards = [];

    /// <summary>Somebody may have written the file by hand, and left something empty.</summary>
    public bool IsWhole => achievements?.Contains(null!) == false && leaderboards?.Values.All(static board => board?.Contains(null!) == false) == true;
}
