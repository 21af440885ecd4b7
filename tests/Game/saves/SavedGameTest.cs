using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>Tests that end the program and start it again on the same files.</summary>
public abstract class SavedGameTest : WholeGameTest
{
    /// <summary>From the start to the town, with the player's data.</summary>
    protected static void Start() => Begin(GameData.GetMainLevelName());

    /// <summary>The program is gone, whatever it was doing.</summary>
    protected static void Restart()
    {
        FreshStart.Forget();
        Start();
    }

    /// <summary>As the town's door and its button for continuing do.</summary>
    protected static Hero EnterDungeon(int floor, bool isNewGame = true)
    {
        GameData.isNewGame = isNewGame;
        if (isNewGame) GameData.SetCurrentLevel(floor);
        GameScenes.Load(GameData.GetGorvathLevelName());
        World.Run(0.5f);
        return Hero.GetCurHero()!;
    }
}
