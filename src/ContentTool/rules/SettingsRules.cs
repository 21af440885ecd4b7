namespace Gorvath.ContentTool.Rules;

/// <summary>The settings that ship with the game are all there, and its cipher can work with the key.</summary>
internal static class SettingsRules
{
    private const string Key = "encrypt_pwd";

    /// <summary>Returns the file's text and puts the settings in force, for the scrambling of the database.</summary>
    public static string Read(string file, Faults faults)
    {
        string text = File.ReadAllText(file);
        var place = new Place(file, 1);
        var settings = new Dictionary<string, string>();
        foreach (var row in CsvText.Read(text))
        {
            if (row.Count < 2) faults.Add(place, $"\"{row[0]}\" has no value: a setting is its name, a comma and a value");
            else if (!settings.TryAdd(row[0], row[1])) faults.Add(place, $"\"{row[0]}\" stands twice");
        }
        foreach (string name in new[] { Key, "db_pwd", "http_pwd" }.Where(name => !settings.ContainsKey(name)))
            faults.Add(place, $"the setting \"{name}\" is missing");
        if (settings.TryGetValue(Key, out string? key) && (key.Length != 8 || key.Any(static letter => letter is <= ' ' or > '~')))
            faults.Add(place, $"\"{Key}\" is 8 letters, figures or signs long, without spaces");
        GameData.configMap = settings;
        return text;
    }
}
