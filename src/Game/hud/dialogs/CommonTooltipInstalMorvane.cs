namespace Gorvath;

/// <summary>Asks for stones as an offering.</summary>
public class CommonTooltipInstalMorvane : CommonTooltipPanelBase
{
    public string mName = "", mDetail = "";
    public object? mTarget;
}
