using Gorvath.Engine;

namespace Gorvath;

/// <summary>Reads a shipped text of keys and values.</summary>
public static class ConfigHelper
{
    /// <summary>Lines that are too short are skipped, but for the first; a key that comes twice is an error.</summary>
    public static Dictionary<string, string> GetConfigMap(string filePath)
    {
        var map = new Dictionary<string, string>();
        var rows = CsvText.Read(Resources.ReadText(filePath) ?? "");
        if (rows.Count == 0 || rows[0].Count < 2) throw new InvalidDataException("csv format error => " + filePath);
        foreach (var row in rows)
        {
            if (row.Count >= 2) map.Add(row[0], row[1]);
            else Log.Error($"{filePath}: the line \"{string.Join(',', row)}\" has no value");
        }
        return map;
    }
}
