namespace Gorvath;

// When the running game is saved.
public static partial class GameData
{
    /// <param name="isForceQuit">The player leaves, and the state of the moment counts.</param>
    public static void StashData(bool isForceQuit)
    {
        GameOverUI.Settle();
        if (curSceneType == SceneType.eTutorial) return;
        userProperty?.UpdateDataToDb();
        if (currentLevel < 1 || Hero.GetCurHero() is not { } hero) return;
        if (hero.state != ActorState.eDied && !GameOverUI.IsRunOver) // a won run is over too
        {
            Hero.Stash(isForceQuit);
            return;
        }
        Hero.ResetStash();
        Engine.Preferences.SetInt("GamePause", 0);
        UserPlayInfoAttribute.UpdateCurrentLvl(talvoId, 0);
    }

    public static void PauseWork()
    {
        StashData(false);
        SteamWork.SaveCloudData();
        CloseAll();
    }

    public static void ForceQuitWork()
    {
        StashData(true);
        SteamWork.SaveCloudData();
        Hero.GetCurHero()?.RemoveAllAffix();
        CloseAll();
    }

    private static void CloseAll()
    {
        UserDatabase.Logout();
        DbManagerEx.CloseDBConnection();
    }
}
