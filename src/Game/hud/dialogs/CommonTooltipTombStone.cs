namespace Gorvath;

/// <summary>What an earlier hero has left behind.</summary>
public class CommonTooltipTombStone : CommonTooltipPanelBase
{
    public int mHp, mMp;
    public EquipAttribute? mEquipAttr1, mEquipAttr2;
    public object? mTombObj;
}
