using Gorvath.Engine;

namespace Gorvath;

/// <summary>Keeps the last failure at the borders where data is loaded and saved.</summary>
public static class ExceptionManager
{
    private static bool isErrorOccur;
    private static string? errorMessage;

    public static bool IsError => isErrorOccur;
    public static string? GetErrorMessage => errorMessage;

    public static void ErrorTigger(string message)
    {
        isErrorOccur = true;
        errorMessage = message;
        Log.Error("Error occur => " + message);
    }
}
