using Gorvath.Engine;

namespace Gorvath;

// How his run is put aside, ended or begun anew.
public sealed partial class Hero
{
    /// <summary>Leaves the dead run, for a new one in the shop level. Who has only learned goes back to the town.</summary>
    public void DoHeroDied(OnChangeSceneBefore? before)
    {
        if (GameOverUI.IsLesson)
        {
            Loading.GotoMainScene(() =>
            {
                before?.Invoke();
                LeaveRun(isSaveGame: true);
            });
            return;
        }
        Loading.ResetScene(false, () =>
        {
            before?.Invoke();
            DataStatistics.data.levelInfo.Add(new LevelInfo { levelIndex = GameData.GetCurrentLevel(), heroLevel = level });
            BeginAnew();
        });
    }

    /// <summary>Saves the run, to go on with it later.</summary>
    public static void Stash(bool isForceQuit)
    {
        Preferences.SetInt("GamePause", 1);
        GameData.SetInitialGodType(GodAttribute.curGod?.type ?? GodType.eUnkonw);
        Preferences.SetString("QVXStash", CommonUtils.EncryptData(QVXStash.MakeStash(isForceQuit).ChangeToString()));
        SteamWork.SaveSoon(); // the next start takes the run from the profile
    }

    public static void ResetStash()
    {
        Preferences.SetString("QVXStash", "");
        GameData.SetInitialGodType(GodType.eUnkonw);
        SteamWork.SaveSoon(); // or a dead hero comes back to life
    }

    /// <summary>A new run from the shop level.</summary>
    /// <param name="isInShop">He is there now: what he has chosen for the run stays.</param>
    public static void Restart(bool isInShop, OnChangeSceneBefore? before) => Loading.ResetScene(isInShop, () =>
    {
        before?.Invoke();
        GetCurHero()?.BeginAnew();
    });

    /// <summary>To the town.</summary>
    public static void ForceQuit(bool gotoMain, bool isSaveGame)
    {
        if (gotoMain) Loading.GotoMainScene(() => LeaveRun(isSaveGame));
    }

    /// <summary>Behind the doors to the town.</summary>
    public static void LeaveRun(bool isSaveGame)
    {
        if (isSaveGame) GameData.StashData(true);
        else ResetStash();
        SteamWork.SaveCloudData();
        GetCurHero()?.ResetHeroData();
        GetCurHero()?.RemoveAllAffix();
        BackpackInit.CloseIfOpen();
        Loading.QuitAll();
    }

    private void BeginAnew()
    {
        GameOverUI.Settle(); // he may have won, and not waited for the page
        TombStone.LeaveBehind();
        ResetHeroData();
        ResetStash();
        RemoveAllAffix();
        SteamWork.SaveCloudData();
        InitHero();
    }
}
