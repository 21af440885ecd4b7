/*
 * Sets the score factor by difficulty; a mode not listed keeps the present factor.
 */
namespace Gorvath;

public static partial class GameData
{
    public static void CheckScemeMode() => GameOverUI.sceneModeFactor = sceneMode switch
    {
        SceneMode.eNormal => 0.5f,
        SceneMode.eNightmare => 1,
        SceneMode.eHell => 2,
        _ => GameOverUI.sceneModeFactor,
    };
}
