namespace Gorvath.Engine;

/// <summary>The files that the build ships with the game, by name and without their ending: "Language/en", "config".</summary>
public static class Resources
{
    private const string TextEnding = ".txt";

    /// <summary>Another place to look in first: a test puts its own texts there.</summary>
    public static string? FirstFolder { get; set; }

    /// <summary>Null when there is no such text.</summary>
    public static string? ReadText(string name) => Find(name + TextEnding) is { } file ? File.ReadAllText(file) : null;

    /// <summary>The whole file name counts here; null when there is none.</summary>
    public static byte[]? ReadBytes(string file) => Find(file) is { } path ? File.ReadAllBytes(path) : null;

    /// <summary>The names of all texts in a folder, without it, in the order of the alphabet.</summary>
    public static IReadOnlyList<string> Texts(string folder) =>
        Folders.Select(place => Path.Combine(place, folder)).FirstOrDefault(Directory.Exists) is { } found
            ? [.. Directory.EnumerateFiles(found, "*" + TextEnding).Select(Path.GetFileNameWithoutExtension).Order(StringComparer.Ordinal)!]
            : [];

    public static string? Find(string file) =>
        Folders.Select(place => Path.Combine(place, file)).FirstOrDefault(File.Exists);

    /// <summary>Beside the program, or where the build puts them.</summary>
    private static IEnumerable<string> Folders
    {
        get
        {
            if (FirstFolder != null) yield return FirstFolder;
            yield return Path.Combine(AppContext.BaseDirectory, "data");
            for (var above = new DirectoryInfo(AppContext.BaseDirectory); above != null; above = above.Parent)
                yield return Path.Combine(above.FullName, "artifacts", "data");
        }
    }
}
