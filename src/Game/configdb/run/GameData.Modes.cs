namespace Gorvath;

/// <summary>The state of the running game. It is split by topic; everything here belongs to the run or to the program.</summary>
public static partial class GameData
{
    public static GameMode gameMode = GameMode.eNormal;

    /// <summary>The conquest of the run.</summary>
    public static ConquerType selectedConquer;

    /// <summary>False while the floor being entered is the restored one of a continued run.</summary>
    public static bool isNewGame = true;

    /// <summary>The one local player.</summary>
    public static string talvoId = "talvo_001";
    public static SceneType curSceneType = SceneType.eMain;
    public static int currentLevel;

    private static SceneMode difficulty = SceneMode.eNormal;

    /// <summary>The difficulty. What the cached props and gods take from it follows at once.</summary>
    public static SceneMode sceneMode
    {
        get => difficulty;
        set
        {
            if (difficulty == value) return;
            difficulty = value;
            foreach (var prop in propMap?.Values ?? Enumerable.Empty<PropAttribute>()) prop.InitGroup();
            foreach (var god in godMap?.Values ?? Enumerable.Empty<GodAttribute>()) god.InitGroup();
        }
    }

    /// <summary>
    /// The floor to which the hero is on his way while the doors close behind him; 0 when he stays. What he leaves can't kill him any more.
    /// </summary>
    public static int nextLevel;

    public static int GetCurrentLevel() => currentLevel;

    /// <summary>The floor of an earlier meeting, or 0: whom he has met deeper down, before an altar brought him back, he has still to meet.</summary>
    public static int OnThisWay(int floor) => floor <= currentLevel ? floor : 0;

    public static void SetCurrentLevel(int lvl) => currentLevel = lvl;

    public static void ResetCurrentLevel() => currentLevel = 0;

    public static bool IsInitialLevel() => currentLevel == 0;
}
