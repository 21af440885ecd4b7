namespace Gorvath;

/// <summary>Floors with a theme: all are ordinary yet.</summary>
public static class SpecialSceneManager
{
    public static SpecialSceneAttribute? curSpecialScene;

    /// <summary>The mode of the run, since its first floor.</summary>
    public static GameMode preGameMode;

    /// <summary>The themes that the run has had, by their distribution.</summary>
    public static Dictionary<int, bool>? preAppearMap = [];

    public static void PreGenerate(bool isForce) => preGameMode = GameData.gameMode;

    public static bool IsMonsterRoom() => false;
}
