namespace Gorvath;

/// <summary>Tells what it means to follow a god, once.</summary>
public class CommonTooltipFirstWorshipPanel : CommonTooltipPanelBase;
