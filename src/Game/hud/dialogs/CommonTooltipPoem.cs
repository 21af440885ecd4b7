namespace Gorvath;

/// <summary>The verses at the end of the story.</summary>
public class CommonTooltipPoem : CommonTooltipPanelBase;
