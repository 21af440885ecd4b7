using Gorvath.Engine;

namespace Gorvath;

// Achievements and leaderboards.
public sealed partial class SteamWork
{
    /// <summary>Tells the player of an achievement that he didn't have.</summary>
    public static Action<AchType>? Earned { get; set; }

    public static void UnlockAchievement(AchType type)
    {
        string id = GameService.AchievementId(type);
        if (!GameService.IsUnlocked(type)) Earned?.Invoke(type);
        GameService.Unlock(id);
        Log.Info("Unlock Achievement: " + id);
    }

    /// <summary>Every difficulty has its own board.</summary>
    public static void UploadScores(string leaderboardName, int scores, int reachedLevel, HeroType heroType, ConquerType conquerType, SceneMode sceneMode)
    {
        if (GameService.BoardId(sceneMode) is not { } board) return;
        GameService.Submit(board, new LeaderboardInfo
        {
            scores = scores, reachedLevel = reachedLevel, heroType = heroType, conquerType = conquerType, sceneMode = sceneMode,
        });
    }
}
