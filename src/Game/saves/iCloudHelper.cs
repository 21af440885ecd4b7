using Gorvath.Engine;

namespace Gorvath;

/// <summary>The file with everything that the player has achieved.</summary>
public static class iCloudHelper
{
    public const string fileName = "qvx.sav";

    private static readonly KeptFile File = new(fileName);

    public static bool IsLocalFileExist() => File.Exists;

    /// <summary>The version before stays beside it.</summary>
    public static bool SaveLocalFile(string? contents)
    {
        if (string.IsNullOrEmpty(contents)) return false;
        File.Write(contents);
        return true;
    }

    /// <summary>The newest version that is left; null when there is none.</summary>
    public static string? LoadLocalFile() => File.Read();

    /// <summary>What was just loaded can't be read: it is kept under another name, and the version before is next.</summary>
    public static void PutAside() => File.PutAside();
}
