namespace Gorvath;

/// <summary>Score and coins at the end of a run.</summary>
public class GameOverUI : CommonTooltipPanelBase
{
    /// <summary>The difficulty's share in the score.</summary>
    public static float sceneModeFactor = 0.5f;

    public bool isGameOver;

    /// <summary>A new run begins.</summary>
    public static void Reset() { }
}
