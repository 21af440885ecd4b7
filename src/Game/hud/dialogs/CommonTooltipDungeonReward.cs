namespace Gorvath;

/// <summary>Offers the rewards for a cleared floor.</summary>
public class CommonTooltipDungeonReward : CommonTooltipPanelBase
{
    public List<BonusAttribute>? attributes;
}
