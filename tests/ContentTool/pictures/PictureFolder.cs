/*
 * Gives picture tests a content folder of their own on disk. A test adds its files with Write,
 * then calls Build to get the faults, or Load to put the pictures into the static Pictures.
 * Dispose undoes both: it unloads the pictures and deletes the folder.
 */
using Gorvath.ContentTool;
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>A content folder with a few plain silhouettes: a full square, and a ring with a hole in the middle.</summary>
internal sealed class PictureFolder : IDisposable
{
    private readonly string root = Directory.CreateTempSubdirectory("pictures").FullName;

    public PictureFolder()
    {
        string modules = Path.Combine(root, "modules", "@iconify-json", "game-icons");
        Directory.CreateDirectory(modules);
        Directory.CreateDirectory(Path.Combine(root, "pictures"));
        Directory.CreateDirectory(Path.Combine(root, "rows"));
        // The inner square of bear-head runs the opposite way round to the outer one, which makes
        // it a hole under SVG's default nonzero fill rule. The other two are full squares.
        File.WriteAllText(Path.Combine(modules, "icons.json"), """
            {"icons": {
              "square": {"body": "<path fill=\"currentColor\" d=\"M0 0H512V512H0z\"/>"},
              "bear-head": {"body": "<path fill=\"currentColor\" d=\"M0 0H512V512H0zM128 128V384H384V128z\"/>"},
              "boar-head": {"body": "<path fill=\"currentColor\" d=\"M0 0H512V512H0z\"/>"}}}
            """);
        Write("palettes.txt", "red ff0000 800000\ngreen 00ff00 008000\nplain ffffff ffffff");
    }

    /// <summary>
    /// Writing the same name twice replaces the file. The folder must be one that the constructor
    /// made, "pictures" or "rows".
    /// </summary>
    public void Write(string file, string text, string folder = "pictures") => File.WriteAllText(Path.Combine(root, folder, file), text);

    public IReadOnlyList<string> Build() => Make().Faults;

    /// <summary>
    /// Sends the table through its file form, written and read back. A fault in the test's own
    /// files stops it first.
    /// </summary>
    public void Load()
    {
        var (table, _, faults) = Make();
        Assert.Empty(faults);
        using var file = new MemoryStream();
        table.Write(file);
        Pictures.Load(PictureFile.Read(file.ToArray()));
    }

    public void Dispose()
    {
        // Pictures is static, so what was loaded would otherwise reach the next test.
        Pictures.Unload();
        Directory.Delete(root, recursive: true);
    }

    /// <summary>
    /// Reads the files anew on each call, so whatever was written since the last one counts.
    /// </summary>
    private (PictureFile File, IReadOnlyDictionary<string, string> Places, IReadOnlyList<string> Faults) Make() =>
        PictureTable.Make(PictureTable.ReadTexts(root), PictureTable.ReadSilhouettes(Path.Combine(root, "modules")));
}
