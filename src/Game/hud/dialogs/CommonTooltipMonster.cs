namespace Gorvath;

/// <summary>Everything about one monster.</summary>
public class CommonTooltipMonster : CommonTooltipPanelBase
{
    public Monster? mMonsterAttr;
    public bool mIsNew;
}
