/*
 * Shows one place of the hero's itemList and carries out what the player does with its content:
 * move, put on, sell or throw away. Clicks and drags come in through BackpackSlot, which calls
 * Replace and the button methods here; PutOn and TakeOff of that base move items between bag and
 * body. Changes are written to the hero first, and Backpack.RefreshAll follows, as attr is only a
 * view of his list. A sale or throw can also start with a question, whose answer arrives in
 * OnHintButtonClick.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A place of the bag.</summary>
public sealed class BackpackItemSlot : BackpackSlot, IHintTarget
{
    public int itemPosition;
    public required Sprite selectedBg;

    /// <summary>
    /// Which question was asked last: Ask sets it, and OnHintButtonClick reads it to tell a throw
    /// from a sale.
    /// </summary>
    private bool isThrown;

    /// <summary>A weapon for either hand goes into the main hand.</summary>
    public static EquipSlot ChangeSlotType(EquipSlot type) => type == EquipSlot.eDualWield ? EquipSlot.eMainHand : type;

    public override BackpackSlot? Replace(BackpackSlot? item)
    {
        if (item is null && !IsEquipExist(attr)) return null;
        if (item is null || item == this)
        {
            // At the start of a drag the icon goes half transparent; dropped on itself it turns
            // opaque again and nothing moves.
            RefreshSlotByEquipAttr(item != null);
            return item is null ? this : null;
        }
        // Two places of the bag trade contents, so an item dragged from place 7 to an empty place
        // 3 leaves null in 7. A worn item comes here if the place is free, else TakeOff finds the
        // first free one.
        if (Hero.GetCurHero() is not { } hero) return item;
        if (item is BackpackItemSlot other)
            (hero.itemList[itemPosition], hero.itemList[other.itemPosition]) = (hero.itemList[other.itemPosition], hero.itemList[itemPosition]);
        else if (item is not BackpackEquipSlot worn || !TakeOff(hero, worn.slotType, itemPosition)) return item;
        Backpack.RefreshAll();
        return null;
    }

    public override void OnLeftButtonClick() => ShowTooltip(true);

    /// <summary>Wears the item, or sells it where there is a shop that buys.</summary>
    public override void OnRightButtonClick()
    {
        if (!IsEquipExist(attr) || Hero.GetCurHero() is not { } hero) return;
        if (Backpack.type is BackpackType.eEquipShop or BackpackType.ePropShop)
        {
            // The price is read and paid before GiveAway, whose refresh may change attr and whose
            // save should include the coins.
            hero.PickUpCoin(attr!.GetPrice(), false);
            GiveAway(hero);
            AudioManager.GetInstance()?.PlayMoneySold();
        }
        else if (Backpack.type == BackpackType.eBackpack)
        {
            if (!PutOn(hero, itemPosition, ChangeSlotType(attr!.slot))) AudioManager.GetInstance()?.PlayWrong();
            Backpack.RefreshAll();
        }
    }

    /// <summary>Asks first: what is sold can't be bought back.</summary>
    public void AskToSell() => Ask(false, string.Format(Localization.Get("at_sell_item"), attr?.name, attr?.GetPrice()));

    public void AskToThrow() => Ask(true, string.Format(Localization.Get("at_throw_item"), attr?.name));

    /// <summary>The answer: 0 is yes.</summary>
    public void OnHintButtonClick(int index)
    {
        if (index != 0) return;
        if (isThrown) Throw();
        else OnRightButtonClick();
    }

    public void Throw()
    {
        if (!IsEquipExist(attr) || Hero.GetCurHero() is not { } hero) return;
        GiveAway(hero);
        AudioManager.GetInstance()?.PlayThrowEquip();
    }

    public override void ShowTooltip(bool show)
    {
        bool isShown = show && IsEquipExist(attr);
        selectedBg.Owner.SetActive(isShown);
        // Only the plain bag compares; a weapon for either hand is set against the main hand,
        // where a right click would put it.
        var worn = isShown && Backpack.type == BackpackType.eBackpack ? Hero.GetCurHero()?.GetEquipBySlot(ChangeSlotType(attr!.slot)) : null;
        Backpack.ShowEquipTip(isShown, attr, worn);
    }

    public override void RefreshSlotByEquipAttr(bool isOpacity)
    {
        bool isFull = IsEquipExist(attr);
        icon.Owner.SetActive(isFull);
        background.SpriteName = isFull ? BackpackEquipSlot.GetBgSpriteName(attr!.quality) : "frame_empty";
        ShowUse(IsUsable);
        if (isFull) icon.SpriteName = attr!.spriteName;
        isInOpacity = isOpacity;
        SetAlpha(isOpacity ? 1 : 0.5f);
    }

    private void Ask(bool isThrowing, string question)
    {
        isThrown = isThrowing;
        if (IsEquipExist(attr)) CommonTooltip.Instance?.Ask(question, this, isLoss: true);
    }

    /// <summary>
    /// Callers must have checked that attr exists. The place is emptied before the save and the
    /// refresh, so that both find it without the item.
    /// </summary>
    private void GiveAway(Hero hero)
    {
        EquipDatabase.DeleteEquip(hero, attr!);
        hero.itemList[itemPosition] = null;
        if (GameData.IsInitialLevel()) GameData.StashData(false); // or a crash brings it back
        Backpack.RefreshAll();
    }
}
