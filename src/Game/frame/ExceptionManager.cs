using Gorvath.Engine;

namespace Gorvath;

/// <summary>Keeps the last failure at the borders where data is loaded and saved.</summary>
public static class ExceptionManager
{
    public static string? GetErrorMessage { get; private set; }

    public static bool IsError => GetErrorMessage != null;

    /// <summary>The last save has failed.</summary>
    public static bool IsUnsaved { get; set; }

    public static void ErrorTigger(string message)
    {
        GetErrorMessage = message;
        Log.Error("Error occur => " + message);
    }

    /// <summary>Something could not be written. The player hears it once, until a save succeeds again.</summary>
    public static void TellUnsaved(Exception e)
    {
        Log.Error("Error occur => " + e.Message);
        if (!IsUnsaved) CommonTooltip.GetInstance()?.ShowToast(Localization.Get("at_save_failed"), 5, true);
        IsUnsaved = true;
    }
}
