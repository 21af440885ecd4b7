namespace Gorvath;

// Achievements and the profile: neither is kept yet.
public sealed partial class SteamWork
{
    public static void UnlockAchievement(AchType type) { }

    public static void SaveCloudData() { }

    public static void SmallSaveCloudData() { }
}
