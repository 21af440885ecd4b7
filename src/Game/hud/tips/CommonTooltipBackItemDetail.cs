namespace Gorvath;

/// <summary>Explains something of the backpack, with its price and what it costs to use.</summary>
public class CommonTooltipBackItemDetail : CommonTooltipPanelBase
{
    public string mIconName = "", mName = "", mDetail = "";
    public bool mHasPrice, mCostMagic;
    public int mPrice, mCost;
}
