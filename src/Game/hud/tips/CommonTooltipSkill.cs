namespace Gorvath;

/// <summary>Explains a skill.</summary>
public class CommonTooltipSkill : CommonTooltipPanelBase
{
    public string mSkillName = "", mDetail = "", mIconName = "";
    public bool mIsNew;
    public int mSlotIndex;
}
