namespace Gorvath;

/// <summary>Texts for the keys that rows hold.</summary>
public static class LanguageTable
{
    /// <summary>A missing key ends the load and is named, with the table that holds it.</summary>
    public static string Text(string key, string? table = null) =>
        GameData.localizationDBMap is { } map && map.TryGetValue(key, out string? text) ? text
        : throw new DbException($"{(table is null ? "" : $"table {table}: ")}the language table has no text for \"{key}\"");
}
