namespace Gorvath;

/// <summary>Explains a prop.</summary>
public class CommonTooltipProp : CommonTooltipPanelBase
{
    public PropAttribute? attr;
    public int mIndex, propUseCount;
    public bool needDrop;
}
