using System.Text;

namespace Gorvath.Engine;

/// <summary>
/// The folder that is ours to write. Every file is written beside its old version, brought to the disk and then
/// put in its place, so that neither a crash nor a power cut leaves half a file.
/// </summary>
public static class Storage
{
    private static string? folder;

    /// <summary>GORVATH_HOME names another folder, for portable use and tests.</summary>
    public static string Folder
    {
        get => folder ??= Environment.GetEnvironmentVariable("GORVATH_HOME") is { Length: > 0 } chosen ? Path.GetFullPath(chosen) : Default;
        set
        {
            folder = Path.GetFullPath(value);
            Preferences.Forget();
        }
    }

    private static string Default =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Gorvath");

    /// <summary>A power cut can't take what was written. Simulated runs, which nobody wants back, do without.</summary>
    public static bool WaitsForDisk { get; set; } = true;

    public static string PathOf(string name) => Path.Combine(Folder, name);

    public static bool Exists(string name) => File.Exists(PathOf(name));

    public static string? ReadText(string name) => Exists(name) ? File.ReadAllText(PathOf(name)) : null;

    public static void WriteText(string name, string text) => WriteBytes(name, Encoding.UTF8.GetBytes(text));

    /// <summary>A failure leaves nothing behind: on a full disk half a file would take the room of the next one.</summary>
    /// <param name="lastName">Where the last version stays; null for one that nobody needs.</param>
    public static void WriteBytes(string name, ReadOnlySpan<byte> bytes, string? lastName = null)
    {
        string path = PathOf(name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        string fresh = path + ".new";
        bool isWritten = false;
        using var stream = new FileStream(fresh, FileMode.Create, FileAccess.Write, FileShare.Read, bufferSize: 0); // a buffer would try again while it closes
        try
        {
            stream.Write(bytes);
            stream.Flush(flushToDisk: WaitsForDisk);
            stream.Close();
            if (lastName != null && File.Exists(path)) Move(name, lastName);
            File.Move(fresh, path, overwrite: true);
            isWritten = true;
        }
        finally
        {
            stream.Close();
            if (!isWritten) File.Delete(fresh);
        }
    }

    /// <summary>Whether so much could be written now. Only trying tells: rights, quotas and disks that were pulled out count as well.</summary>
    public static bool HasRoom(ReadOnlySpan<byte> bytes)
    {
        const string trial = "room";
        try
        {
            WriteBytes(trial, bytes);
            Delete(trial);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Info($"No room: {e.Message}");
            return false;
        }
    }

    /// <summary>Gives a file another name; whatever had that name is gone.</summary>
    public static void Move(string name, string newName) => File.Move(PathOf(name), PathOf(newName), overwrite: true);

    public static void Delete(string name) => File.Delete(PathOf(name));
}
