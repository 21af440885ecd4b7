/*
 * Finds content/rows by walking up from the program's own folder and reads it anew at each call,
 * so a test may change what it gets.
 */
using Gorvath.ContentTool;

namespace Gorvath.Tests;

/// <summary>The game's own rows, to break one of them.</summary>
internal static class ContentRows
{
    public static Dictionary<string, Table> Read()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!Directory.Exists(Path.Combine(folder.FullName, "content", "rows"))) folder = folder.Parent!;
        return new TableReader(Path.Combine(folder.FullName, "content", "rows"), new Faults()).ReadAll();
    }
}
