namespace Gorvath;

public static partial class GameData
{
    /// <summary>The settings that ship with the game: the scrambling key, the web service's credentials.</summary>
    public static Dictionary<string, string>? configMap;

    public static void InitConfigMap() => configMap ??= ConfigHelper.GetConfigMap("config");
}
