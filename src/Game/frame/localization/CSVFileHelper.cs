namespace Gorvath;

/// <summary>Reads the texts of the game's rows.</summary>
public static partial class CSVFileHelper
{
    /// <summary>The texts of all keys in one language, by its id.</summary>
    public static Dictionary<string, string> GetLanguage(string id) => CsvText.ReadPairs("Language/" + id, id);
}
