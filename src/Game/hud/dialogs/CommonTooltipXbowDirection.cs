namespace Gorvath;

/// <summary>Chooses where a ballista shoots.</summary>
public class CommonTooltipXbowDirection : CommonTooltipPanelBase
{
    public BallistaAuxiliary? xBow;
}
