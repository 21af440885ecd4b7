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

    public static bool HasRoom() => File.HasRoom();

    /// <summary>The newest version that can be used; null when there is none.</summary>
    public static string? LoadLocalFile(Func<string, bool>? isWhole = null) => File.Read(isWhole);

    /// <summary>None can be used: all are kept under other names.</summary>
    public static void PutAside() => File.PutAside();
}
