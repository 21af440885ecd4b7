/*
 * Shows one stack of stones as a backpack slot. FitByType looks up the player's record for type
 * and subType, sets the icon and takes over the count; from then on each write to DisplayRuneNum
 * redraws number and opacity. An empty stack stays visible but faint, without a number, and can't
 * be dragged.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>All stones of one grade and kind.</summary>
public sealed class MorvaneInBackpack : BackpackSlot
{
    private const float Missing = 0.2f;

    public SceneStarType type;
    public SceneStarSubType subType;
    public required Label numberLabel;
    public UserStarsAttribute? runeAttr;

    private int mRuneNum;

    /// <summary>What the player holds, less what lies in the furnace.</summary>
    public int DisplayRuneNum
    {
        get => mRuneNum;
        set
        {
            mRuneNum = value;
            RefreshDisplayRuneNum();
        }
    }

    public void FitByType()
    {
        runeAttr = UserStarsAttribute.GetStarAttrByType(GameData.starList, type, subType);
        icon.SpriteName = MorvaneMono.GetMorvaneSpriteName(type, subType, true);
        RefreshDisplayNumByAttr();
    }

    /// <summary>
    /// Without a record the present count is kept, and assigning it still redraws the slot.
    /// </summary>
    public void RefreshDisplayNumByAttr() => DisplayRuneNum = runeAttr?.starNums ?? mRuneNum;

    public void RefreshDisplayRuneNum()
    {
        numberLabel.Text = mRuneNum > 0 ? $"{mRuneNum}" : "";
        SetAlpha(mRuneNum > 0 ? 1 : Missing);
    }

    /// <summary>Stones stay where they are; only the furnace takes them.</summary>
    public override BackpackSlot? Replace(BackpackSlot? item) => item is null ? this : item == this ? null : item;

    public override bool DragAvailable() => mRuneNum > 0;

    public override void OnLeftButtonClick() { }

    public override void OnRightButtonClick() { }

    public override void RefreshSlotByEquipAttr(bool isOpacity) => RefreshDisplayRuneNum();
}
