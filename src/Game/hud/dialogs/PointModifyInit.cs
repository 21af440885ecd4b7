namespace Gorvath;

/// <summary>Spends the attribute points of a new level.</summary>
public class PointModifyInit : CommonTooltipPanelBase;
