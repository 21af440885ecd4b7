using Gorvath.Engine;

namespace Gorvath;

/// <summary>Keeps the last failure at the borders where data is loaded and saved.</summary>
public static class ExceptionManager
{
    public static string? GetErrorMessage { get; private set; }

    public static void ErrorTigger(string message)
    {
        GetErrorMessage = message;
        Log.Error("Error occur => " + message);
    }
}
