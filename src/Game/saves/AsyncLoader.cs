using Gorvath.Engine;

namespace Gorvath;

/// <summary>Reads the game's data, behind the closed doors and in one go.</summary>
public sealed class AsyncLoader : Singleton<AsyncLoader>
{
    /// <summary>The last load has succeeded.</summary>
    public static bool isLoaded;

    /// <summary>No curtain has fallen yet.</summary>
    public static bool isFirstEnter = true;

    /// <summary>A change of language asks for the load: the player's progress is in the data already.</summary>
    public static bool isChangeLanguageOp;

    /// <summary>The player's profile is still to be brought into the database.</summary>
    public static bool isUpdateWork;
    public static CloudData? cloudData;

    /// <summary>A load has succeeded since the start.</summary>
    public static bool hasPlayerData;

    /// <summary>The database holds what the player has, and not just what was shipped.</summary>
    public static bool IsProfileInPlay => hasPlayerData && !isUpdateWork;

    /// <summary>The folder of the database.</summary>
    public static string basePath = "";

    /// <summary>A failure is kept with <see cref="ExceptionManager"/>; the curtain then leads back to the title.</summary>
    public static void StartLoad(bool isChangeLanguage)
    {
        isLoaded = CommonTooltipLoading.hasNoData = DbManager.isInPlay = false;
        isChangeLanguageOp = isChangeLanguage;
        DbManagerEx.CloseDBConnection();
        basePath = Storage.Folder;
        try
        {
            LoadWork();
            isLoaded = hasPlayerData = DbManager.isInPlay = true;
            isChangeLanguageOp = false;
        }
        catch (Exception e)
        {
            CommonTooltipLoading.hasNoData = true;
            ExceptionManager.ErrorTigger(e);
        }
        finally
        {
            DbManagerEx.CloseDBConnection();
        }
    }

    private static void LoadWork()
    {
        DbManagerEx.SetDBPath(basePath + "/qvx.data");
        if (!isChangeLanguageOp && isUpdateWork && cloudData != null)
        {
            GameData.userProperty = null; // a purse of an earlier load must not be written over the profile's
            cloudData.UpdateDBDataFromCloud();
            isUpdateWork = false;
        }
        GameData.DBLoadWorkFirst(true);
        Hero.InitHero();
        GameData.DBLoadWorkLast(false);
    }

    /// <summary>Says why the title has come back.</summary>
    public static void TellFailure()
    {
        if (!CommonTooltipLoading.hasNoData) return;
        string failure = string.Format(Localization.Get("at_load_failed"), ExceptionManager.GetErrorMessage);
        CommonTooltip.Instance?.ShowHintTip(true, Localization.Get("cm_tip"), failure, Localization.Get("cm_confirm"));
    }
}
