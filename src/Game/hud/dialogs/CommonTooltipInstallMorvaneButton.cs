using Gorvath.Engine;

namespace Gorvath;

/// <summary>One kind of stone, and how many of it the player holds.</summary>
public sealed class CommonTooltipInstallMorvaneButton : BackpackSlot
{
    private int mRuneNum;

    public required CommonTooltipInstalMorvane panel;
    public SceneStarType type;
    public SceneStarSubType subType;
    public required Label numberLabel;

    /// <summary>Null when the player has never had a place for this kind.</summary>
    public UserStarsAttribute? runeAttr;

    public int DisplayRuneNum
    {
        get => mRuneNum;
        set
        {
            mRuneNum = value;
            numberLabel.Text = $"{value}";
            icon.Alpha = value > 0 ? 1 : 0.35f;
        }
    }

    public void FitByType()
    {
        runeAttr = UserStarsAttribute.GetStarAttrByType(GameData.starList, type, subType);
        icon.SpriteName = MorvaneMono.GetMorvaneSpriteName(type, subType, false);
        RefreshDisplayNumByAttr();
    }

    public void RefreshDisplayNumByAttr() => DisplayRuneNum = runeAttr?.starNums ?? 0;

    public override void OnLeftButtonClick()
    {
        if (panel.Select != this && DisplayRuneNum > 0) panel.Select = this;
    }

    public override void OnRightButtonClick() => OnLeftButtonClick();

    /// <summary>Whatever is dropped here goes back to where it came from.</summary>
    public override BackpackSlot? Replace(BackpackSlot? item)
    {
        if (item is null) return this;
        panel.Select = null;
        return null;
    }

    public override void RefreshSlotByEquipAttr(bool isOpacity) { }
}
