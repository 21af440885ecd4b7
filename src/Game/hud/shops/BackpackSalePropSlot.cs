/*
 * Draws one prop on offer with its price and passes a left click on to the shop. The panel sets
 * propAttr and then calls FitByAttr; nothing here watches the prop, so each change of it or its
 * price needs that call again.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>An offer of the prop shop.</summary>
public sealed class BackpackSalePropSlot : Component, IPointerTarget
{
    public BackpackPropShopPanel shop = null!;
    public required Sprite goods, selected, ground;
    public required Label price;

    /// <summary>Null when it is sold.</summary>
    public PropAttribute? propAttr;

    public bool IsFull => propAttr is { type: not PropType.eUnknow };

    internal static BackpackSalePropSlot Build(SceneObject list, int index)
    {
        var place = ShopParts.AddOffer(list, index);
        return place.Add(new BackpackSalePropSlot
        {
            selected = ShopParts.AddMark(place),
            ground = ShopParts.AddGround(place),
            goods = place.AddSprite("none", 0, 1, 25, 25),
            price = ShopParts.AddPrice(place),
        });
    }

    public void FitByAttr()
    {
        goods.SpriteName = IsFull ? propAttr!.spriteName : "none";
        ground.SpriteName = IsFull ? "frame_normal" : "frame_empty";
        // Only puts the mark out; lighting it is left to the setter of SelectSale.
        if (!IsFull) selected.Owner.SetActive(false);
        price.ShowPrice(IsFull ? BackpackPropShopPanel.PriceOf(propAttr!) : 0, IsFull);
    }

    public void OnClick()
    {
        // Sold offers have to be stopped here, because SelectSale takes whatever slot it is given.
        if (IsFull) shop.SelectSale = this;
    }

    public void OnPointerClick(int button)
    {
        if (button == Input.LeftButton) OnClick();
    }
}
