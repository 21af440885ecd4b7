/*
 * Gives the names of levels in the form for a wide or a narrow screen, asked anew at each call.
 */
namespace Gorvath;

public static partial class GameData
{
    private const string WideEnding = "_iPhone_UI";

    /// <summary>Wider than 1.7 to 1. It holds for as long as the present scene stands.</summary>
    public static bool IsIOS169 => GameScenes.IsWide;

    /// <summary>
    /// Has a shorter ending than the others and so cannot go through Shaped.
    /// </summary>
    public static string GetGameLogoLevelName() => IsIOS169 ? "game_logo_iPhone" : "game_logo";

    public static string GetCartoonLevelName() => Shaped("cartoon");

    public static string GetMainLevelName() => Shaped("main");

    public static string GetGorvathShopLevelName() => Shaped("gorvath_shop");

    public static string GetGorvathTutorialLevelName() => Shaped("gorvath_tutorial");

    public static string GetGorvathLevelName() => Shaped("gorvath");

    public static string GetGorvathGodLevelName() => Shaped("gorvath_god");

    /// <summary>
    /// "main" becomes "main_iPhone_UI" on a wide screen and stays "main" otherwise.
    /// </summary>
    private static string Shaped(string name) => IsIOS169 ? name + WideEnding : name;
}
