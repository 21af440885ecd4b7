namespace Gorvath;

// What the tutorial waits for happens in the windows of the game.
public sealed partial class TutorialTip
{
    /// <summary>The next step; the tutorial fills it in.</summary>
    private static Action? goOn;

    /// <summary>Goes on once something has happened that a step has waited for.</summary>
    public static void GoOnAfter(ref bool isAwaited)
    {
        if (GameData.curSceneType != SceneType.eTutorial || !isAwaited) return;
        isAwaited = false;
        goOn?.Invoke();
    }
}
