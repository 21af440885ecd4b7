namespace Gorvath;

/// <summary>Score and coins at the end of a run.</summary>
public class GameOverUI : CommonTooltipPanelBase
{
    public bool isGameOver;
}
