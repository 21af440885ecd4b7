namespace Gorvath;

/// <summary>Reads a shipped text of keys and values.</summary>
public static class ConfigHelper
{
    public static Dictionary<string, string> GetConfigMap(string filePath) => CsvText.ReadPairs(filePath, filePath);
}
