namespace Gorvath;

/// <summary>What lies in a chest.</summary>
public class CommonTooltipTreasureBox : CommonTooltipPanelBase
{
    public TreasureBoxMainGame? mTreasureBoxScript;
}
