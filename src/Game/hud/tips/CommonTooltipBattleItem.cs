namespace Gorvath;

/// <summary>Explains something that lies on a cell.</summary>
public class CommonTooltipBattleItem : CommonTooltipPanelBase
{
    public string mName = "", mDetail = "", mFirstSpriteName = "", mSecondSpriteName = "";
    public bool mIsNew;
}
