namespace Gorvath;

// When the running game is saved.
public static partial class GameData
{
    /// <param name="isForceQuit">The player leaves, and the state of the moment counts.</param>
    public static void StashData(bool isForceQuit)
    {
        if (isForceQuit) SkillFxManager.Land();
        Hero.SettleDeath();
        GameOverUI.Settle();
        if (curSceneType == SceneType.eTutorial) return;
        userProperty?.UpdateDataToDb();
        if (currentLevel < 1 && !IsPreparing || Hero.GetCurHero() is not { isInit: true }) return;
        bool isEmpty = IsPreparing && !IsPrepared; // the only prop was thrown away again
        if (!GameOverUI.IsRunOver && !isEmpty)
        {
            Hero.Stash(isForceQuit);
            return;
        }
        Hero.ResetStash();
        Engine.Preferences.SetInt("GamePause", 0);
        UserPlayInfoAttribute.UpdateCurrentLvl(talvoId, 0);
    }

    /// <summary>
    /// The run was saved when its floor began. That save stays: in the middle of a fight the hero carries what monsters and
    /// skills only lend or take for a while, and it would be his for good. Only a run's first floor has no save yet.
    /// </summary>
    public static void PauseWork()
    {
        Hero.SettleDeath();
        bool isSaved = Engine.Preferences.GetString("QVXStash") != "";
        if (!isSaved || GameOverUI.IsRunOver)
        {
            StashData(false);
            SteamWork.SaveCloudData();
        }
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
