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
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "Gorvath");

    /// <summary>A power cut can't take what was written. Simulated runs, which nobody wants back, do without.</summary>
    public static bool WaitsForDisk { get; set; } = true;

    public static string PathOf(string name) => Path.Combine(Folder, name);

    public static bool Exists(string name) => File.Exists(PathOf(name));

    public static string? ReadText(string name) => Exists(name) ? File.ReadAllText(PathOf(name)) : null;

    public static void WriteText(string name, string text) => WriteBytes(name, Encoding.UTF8.GetBytes(text));

    /// <param name="lastName">Where the last version stays; null for one that nobody needs.</param>
    public static void WriteBytes(string name, ReadOnlySpan<byte> bytes, string? lastName = null)
    {
        string path = PathOf(name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        string fresh = path + ".new";
        using (var stream = new FileStream(fresh, FileMode.Create, FileAccess.Write))
        {
            stream.Write(bytes);
            stream.Flush(flushToDisk: WaitsForDisk);
        }
        if (lastName != null && File.Exists(path)) Move(name, lastName);
        File.Move(fresh, path, overwrite: true);
    }

    /// <summary>Gives a file another name; whatever had that name is gone.</summary>
    public static void Move(string name, string newName) => File.Move(PathOf(name), PathOf(newName), overwrite: true);

    public static void Delete(string name) => File.Delete(PathOf(name));
}
