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

    public void RefreshDisplayNumByAttr() => DisplayRuneNum = runeAttr?.starNums ?? mRuneNum;

    public void RefreshDisplayRuneNum()
    {
        numberLabel.Text = mRuneNum > 0 ? $"{mRuneNum}" : "";
        SetAlpha(mRuneNum > 0 ? 1 : Missing);
    }

    /// <summary>One more can go into the furnace. Nothing is worth more than gold.</summary>
    public bool CanGive => mRuneNum > 0 && type != SceneStarType.eGold;

    /// <summary>Takes back what lies in the furnace; other things stay where they are.</summary>
    public override BackpackSlot? Replace(BackpackSlot? item)
    {
        if (item is null) return this;
        if (item is not BackpackFuranceMorvaneSlot place) return item == this ? null : item;
        if (place.RuneSlot != this) return item;
        place.TakeOut();
        return null;
    }

    public override bool DragAvailable() => mRuneNum > 0;

    /// <summary>Each click is one stone.</summary>
    public override void OnPointerClick(int button)
    {
        SetClickSlotNone();
        OnRightButtonClick();
    }

    public override void OnLeftButtonClick() => OnRightButtonClick();

    public override void OnRightButtonClick()
    {
        if (Backpack.type != BackpackType.eFurnaceMorvane) return;
        var free = QVXPanel.GetPanel<BackpackFuranceMorvanePanel>(BackpackInit.morvanePanel)?.morvanes.Find(static place => place.RuneSlot is null);
        if (free is null || !CanGive) AudioManager.GetInstance()?.PlayWrong();
        else free.Replace(this);
    }

    public override void RefreshSlotByEquipAttr(bool isOpacity) => RefreshDisplayRuneNum();
}
