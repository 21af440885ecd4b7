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

    /// <summary>The folder of the database.</summary>
    public static string basePath = "";

    /// <summary>Fills the caches. The database is closed before and after.</summary>
    public static Action LoadWork { get; set; } = static () => { };

    /// <summary>A load was tried, and the game can't go on without what it lacks.</summary>
    public static bool hasFailed { get; private set; }

    /// <summary>A failure is kept with <see cref="ExceptionManager"/>; the curtain then leads back to the title.</summary>
    public static void StartLoad(bool isChangeLanguage)
    {
        isLoaded = hasFailed = false;
        isChangeLanguageOp = isChangeLanguage;
        DbManagerEx.CloseDBConnection();
        basePath = Storage.Folder;
        try
        {
            LoadWork();
            isLoaded = true;
            isChangeLanguageOp = false;
        }
        catch (Exception e)
        {
            hasFailed = true;
            ExceptionManager.ErrorTigger(e.Message);
        }
        finally
        {
            DbManagerEx.CloseDBConnection();
        }
    }

    /// <summary>Says why the title has come back.</summary>
    public static void TellFailure() => CommonTooltip.Instance?.ShowHintTip(
        true, Localization.Get("cm_tip"), string.Format(Localization.Get("at_load_failed"), ExceptionManager.GetErrorMessage), Localization.Get("cm_confirm"));
}
