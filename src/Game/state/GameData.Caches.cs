namespace Gorvath;

public static partial class GameData
{
    /// <summary>The language table: key to text. Rows hold keys; their loaders put the texts in their place.</summary>
    public static Dictionary<string, string>? localizationDBMap;
}
