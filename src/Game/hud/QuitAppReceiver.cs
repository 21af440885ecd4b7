using Gorvath.Engine;

namespace Gorvath;

/// <summary>Nobody leaves the game by accident, and nobody without a save.</summary>
public sealed class QuitAppReceiver : Component
{
    private static QuitAppReceiver? mInstance;

    private bool mChooseClicked, mConfirmQuit, mIsForceQuit, mIsShowingHint;

    public static QuitAppReceiver? GetInstance() => mInstance.OrNone();

    /// <summary>Asks the player first.</summary>
    public void RequestQuit()
    {
        if (mIsForceQuit || mIsShowingHint) return;
        if (IsBehindDoors())
        {
            mIsShowingHint = true;
            Run(AskLater());
            return;
        }
        (mChooseClicked, mConfirmQuit) = (false, false);
        CommonTooltip.Instance?.ShowExitGameTip(true, this);
        mIsShowingHint = true;
        Run(DelayMethod());
    }

    /// <summary>The dialog's answer: 0 to quit.</summary>
    public void OnExitGame(int index)
    {
        if (index == 0)
        {
            SaveAnyway(DoBeforeQuit);
            mConfirmQuit = true;
        }
        mChooseClicked = true;
        mIsShowingHint = false;
    }

    /// <summary>Saves the run as it stands now, and the profile.</summary>
    public void DoBeforeQuit() => Save(GameData.ForceQuitWork);

    protected override void OnCreated()
    {
        mInstance.OrNone()?.Owner.Destroy();
        mInstance = this;
        Owner.KeepAcrossScenes();
        App.MayClose = MayClose;
        App.Terminating += OnTerminating;
        App.Paused += OnPaused;
    }

    protected override void OnDestroyed()
    {
        App.Terminating -= OnTerminating;
        App.Paused -= OnPaused;
        if (mInstance == this) mInstance = null;
    }

    private static bool IsBehindDoors() => CommonTooltip.GetInstance() is { loading.isShowingLoading: true };

    private IEnumerator<Wait> AskLater()
    {
        yield return Wait.Until(static () => !IsBehindDoors());
        mIsShowingHint = false;
        RequestQuit();
    }

    private bool MayClose()
    {
        RequestQuit();
        return mIsForceQuit;
    }

    /// <summary>Waits for the answer. A dialog that has vanished, behind the curtain for instance, has none: the player stays.</summary>
    private IEnumerator<Wait> DelayMethod()
    {
        yield return Wait.Until(() => mChooseClicked || !CommonTooltip.IsExitOpen);
        mIsShowingHint = false;
        if (!mConfirmQuit) yield break;
        mIsForceQuit = true;
        App.Quit();
    }

    private void OnTerminating() => SaveAnyway(DoBeforeQuit);

    private void OnPaused(bool isPaused)
    {
        Log.Info($"The program is {(isPaused ? "paused" : "back")}");
        if (isPaused && !GameOverUI.IsEndingTold) SaveAnyway(static () => Save(GameData.PauseWork)); // he may come back to hear it; the last save is whole
    }

    private static void Save(Action saveFloor)
    {
        if (GameScenes.IsLoaded(GameData.GetGorvathLevelName())) saveFloor();
        else
        {
            GameData.StashData(false); // a run that waits for its first floor; the player may come back to it
            SteamWork.SaveCloudData();
        }
        DbManagerEx.CloseDBConnection();
        Preferences.Save(isLast: true);
    }

    /// <summary>A save that fails must not hold the player back.</summary>
    private static void SaveAnyway(Action save)
    {
        try
        {
            save();
        }
        catch (Exception e)
        {
            Log.Error("The game can't be saved", e);
        }
    }
}
