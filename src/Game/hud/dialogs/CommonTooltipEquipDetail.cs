namespace Gorvath;

/// <summary>Everything about one piece of equipment.</summary>
public class CommonTooltipEquipDetail : CommonTooltipPanelBase
{
    public EquipAttribute? equipAttr;
    public int displayPrice;
}
