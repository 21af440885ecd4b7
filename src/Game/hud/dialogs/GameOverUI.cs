namespace Gorvath;

/// <summary>Score and coins at the end of a run.</summary>
public class GameOverUI : CommonTooltipPanelBase
{
    /// <summary>The difficulty's share in the score.</summary>
    public static float sceneModeFactor = 0.5f;

    /// <summary>Added to the share of the run's coins that is paid.</summary>
    public static float coinBonus;

    /// <summary>A god takes all coins of the run.</summary>
    public static bool isCoinPunished;

    public bool isGameOver;

    /// <summary>A new run begins.</summary>
    public static void Reset() => (coinBonus, isCoinPunished) = (0, false);
}
