namespace Gorvath;

/// <summary>Asks whether to follow a god.</summary>
public class CommonTooltipGodBox : CommonTooltipPanelBase
{
    public string mIconName = "", mDetail = "";
    public object? mTarget;
    public int costCoin;
}
