namespace Gorvath;

/// <summary>Values, states and skills of the hero.</summary>
public class CommonTooltipHeroStatus : CommonTooltipPanelBase;
