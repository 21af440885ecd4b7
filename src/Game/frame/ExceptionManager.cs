using Gorvath.Engine;

namespace Gorvath;

/// <summary>Keeps the last failure at the borders where data is loaded and saved.</summary>
public static class ExceptionManager
{
    public static string? GetErrorMessage { get; private set; }

    public static bool IsError => GetErrorMessage != null;

    /// <summary>The last save has failed.</summary>
    public static bool IsUnsaved { get; set; }

    public static void ErrorTigger(Exception e)
    {
        GetErrorMessage = e.Message;
        Tell(e);
    }

    /// <summary>Something could not be written. The player hears it once, until a save succeeds again.</summary>
    public static void TellUnsaved(Exception e)
    {
        Tell(e);
        if (!IsUnsaved) CommonTooltip.GetInstance()?.ShowNews(Localization.Get("at_save_failed"), 5, isLasting: true);
        IsUnsaved = true;
    }

    /// <summary>The player has a sentence; whoever reads the log needs the place, too.</summary>
    private static void Tell(Exception e) => Log.Error($"Error occur => {e.Message}\n{e}");
}
