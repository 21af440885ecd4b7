namespace Gorvath.Engine;

/// <summary>All that ships in <c>data</c>, with a sum of each file: a half unpacked game is told at its start, not by whatever breaks first.</summary>
public static class ShippedFiles
{
    public const string ListName = "files.txt";

    /// <summary>The list itself begins with how many it names, so that a cut one is found, too.</summary>
    public static string List(string folder, IEnumerable<string> names)
    {
        string[] lines = [.. names.Select(static name => name.Replace('\\', '/')).Order(StringComparer.Ordinal).Select(name => $"{Sum(folder, name)} {name}")];
        return string.Join('\n', [$"{lines.Length}", .. lines]);
    }

    /// <summary>The first file that is missing or damaged; null when all are whole.</summary>
    public static string? FindDamaged(string folder)
    {
        string list = Path.Combine(folder, ListName);
        string[] lines = OrNone(() => File.ReadAllLines(list)) ?? [];
        if (lines.Length == 0 || lines[0] != $"{lines.Length - 1}") return list;
        return lines.Skip(1).Select(static line => line.Split(' ', 2)).Where(entry => entry.Length < 2 || Sum(folder, entry[1]) != entry[0])
            .Select(entry => Path.Combine(folder, entry[^1])).FirstOrDefault();
    }

    private static string? Sum(string folder, string name) => OrNone(() =>
    {
        using var content = File.OpenRead(Path.Combine(folder, name));
        return ContentSum.Of(content);
    });

    /// <summary>None of a file that can't be read.</summary>
    private static T? OrNone<T>(Func<T> read) where T : class
    {
        try
        {
            return read();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }
}
