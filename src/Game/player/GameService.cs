using System.Text.Json;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Achievements and leaderboards. There is no service behind them: they live in a file of the player's.</summary>
public static class GameService
{
    private const int BoardSize = 10;

    private static readonly KeptFile File = new("awards.json");

    private static Awards? awards;
    private static bool isUnsaved;

    /// <summary>Of this player, on this machine.</summary>
    public static Awards Awards => awards ??= Read();

    public static string AchievementId(AchType type) => "QVX." + $"{type}"[1..];

    /// <summary>Null for what is no difficulty.</summary>
    public static string? BoardId(SceneMode sceneMode) =>
        sceneMode is SceneMode.eNormal or SceneMode.eNightmare or SceneMode.eHell ? $"{sceneMode}"[1..] : null;

    public static bool IsUnlocked(AchType type) => Awards.achievements.Contains(AchievementId(type));

    public static void Unlock(string achievement)
    {
        if (Awards.achievements.Contains(achievement)) return;
        Awards.achievements.Add(achievement);
        Save();
    }

    public static void Submit(string leaderboard, LeaderboardInfo entry)
    {
        if (!Awards.leaderboards.TryGetValue(leaderboard, out var board)) Awards.leaderboards[leaderboard] = board = [];
        int place = board.FindIndex(other => other.scores < entry.scores);
        board.Insert(place < 0 ? board.Count : place, entry);
        if (board.Count > BoardSize) board.RemoveAt(BoardSize);
        for (int i = 0; i < board.Count; i++) board[i].rankIndex = i + 1;
        Save();
    }

    /// <summary>Together with the profile: writes what could not be written, or was deleted while the game runs.</summary>
    public static void KeepFile()
    {
        if (isUnsaved || !File.Exists && awards is { achievements.Count: > 0 } or { leaderboards.Count: > 0 }) Save();
    }

    /// <summary>Reads them anew on the next use.</summary>
    public static void Forget() => (awards, isUnsaved) = (null, false);

    private static Awards Read()
    {
        Awards? found = null;
        try
        {
            if (File.Read(IsWhole) is null && File.Exists) File.PutAside();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error("The achievements can't be opened", e); // the file stays as it is
        }
        return found is { IsWhole: true } ? found : new Awards();

        bool IsWhole(string text)
        {
            try
            {
                found = SaveText.Read<Awards>(text);
            }
            catch (JsonException e)
            {
                Log.Error("The achievements can't be read", e);
            }
            return found?.IsWhole == true;
        }
    }

    private static void Save()
    {
        try
        {
            isUnsaved = true;
            File.Write(SaveText.Write(Awards));
            isUnsaved = false;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error("The achievements can't be saved", e); // the next one tries again
        }
    }
}
