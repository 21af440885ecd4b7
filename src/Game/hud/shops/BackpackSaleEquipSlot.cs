/*
 * Shows one offer of the equipment shop and passes clicks on to it. The panel sets attr and calls
 * RefreshSlotByEquipAttr, which draws the piece with its price or an empty frame. A left click
 * makes it the shop's choice, and ShowTooltip(false) gives that up again.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>An offer of the equipment shop. Nothing can be dropped there.</summary>
public sealed class BackpackSaleEquipSlot : BackpackSlot
{
    public BackpackEquipShopPanel shop = null!;
    public required Sprite selected;
    public required Label price;

    internal static BackpackSaleEquipSlot Build(SceneObject list, int index)
    {
        var place = ShopParts.AddOffer(list, index);
        return place.Add(new BackpackSaleEquipSlot
        {
            selected = ShopParts.AddMark(place),
            background = ShopParts.AddGround(place),
            icon = place.AddSprite("", 0, 1, 25, 25),
            disableSprite = ShopParts.AddMark(place, "slot_refused", 34),
            price = ShopParts.AddPrice(place),
        });
    }

    public override BackpackSlot? Replace(BackpackSlot? item) => null;

    public override bool DragAvailable() => false;

    /// <summary>
    /// Needs no test for a sold piece, as the setter of Selected turns such a slot into null.
    /// </summary>
    public override void OnLeftButtonClick() => shop.Selected = this;

    public override void OnRightButtonClick() { }

    /// <summary>Something else was clicked.</summary>
    public override void ShowTooltip(bool show)
    {
        // The comparison keeps a late call for this offer from clearing the choice of another.
        if (!show && shop.Selected == this) shop.Selected = null;
    }

    public override void RefreshSlotByEquipAttr(bool isOpacity)
    {
        // Guards each use of attr below, which may be null in a sold place.
        bool isFull = IsEquipExist(attr);
        isInOpacity = isOpacity;
        icon.Owner.SetActive(isFull);
        if (isFull) icon.SpriteName = attr!.spriteName;
        background.SpriteName = isFull ? BackpackEquipSlot.GetBgSpriteName(attr!.quality) : "frame_empty";
        ShowUse(IsUsable);
        price.ShowPrice(isFull ? BackpackEquipShopPanel.PriceOf(attr!) : 0, isFull);
    }
}
