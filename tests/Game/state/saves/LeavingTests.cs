/*
 * Checks that leaving the game, by closing the window or by a pause, keeps what was reached: each
 * test starts the game, gets into a scene, leaves, restarts and reads what was saved.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>Whoever closes the window is asked, and finds everything again.</summary>
public sealed class LeavingTests : SavedGameTest
{
    [Fact]
    public void Every_scene_asks_saves_and_lets_go()
    {
        Start();
        foreach (string scene in GameScenes.All.ToArray())
        {
            GameData.SetCurrentLevel(1);
            GameScenes.Load(scene);
            World.Run(0.5f);
            int gold = ++GameData.userProperty!.goldCoins;
            GameData.userProperty.UpdateDataToDb();

            // The request only brings up the question; quitting begins with the click on cm_quit.
            App.RequestClose();
            World.Run(0.5f);
            Assert.False(App.IsQuitting, scene);
            Assert.True(Sees("at_exit_game"), scene);
            Click("cm_quit");
            World.Run(0.1f);
            Assert.True(App.IsQuitting, scene);

            Restart();
            // The scene stands on both sides only to be named when the gold differs.
            Assert.Equal((scene, gold), (scene, GameData.userProperty.goldCoins));
            if (scene == "gorvath") Assert.NotEqual("", Preferences.GetString("QVXStash"));
        }
    }

    [Fact]
    public void A_minimised_dungeon_is_saved()
    {
        Start();
        EnterDungeon(2);
        App.Pause(true);
        Restart();
        Assert.Equal(2, GameSaveManager.GetInstance().GetGameStash()!.curLvl);
        Assert.False(GameSaveManager.GetInstance().GetGameStash()!.isSafeExit);
    }
}
