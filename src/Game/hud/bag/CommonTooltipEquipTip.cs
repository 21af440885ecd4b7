/*
 * Builds and fills two columns that set an item of the bag against the worn one, or, in the
 * equipment shop, the worn one against an offer. Build lays out columns and buttons and ties the
 * buttons to methods of CommonTooltipButtons. SetEquipAttribute then fills the columns, chooses
 * the buttons by the type of the bag and lets Place position the columns. It leaves its verdict in
 * whyNot, which the put-on button reads when it refuses a click.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The chosen item beside the one that it would replace, and what can be done with both.</summary>
public sealed class CommonTooltipEquipTip : Component
{
    /// <summary>
    /// From one column to the next: 110 + 5 = 115, which leaves a gap of 5.
    /// </summary>
    private const float Step = EquipTipColumn.Width + 5;

    public required EquipTipColumn first, second;
    public required UIButton equipBtn, sellBtn, throwBtn, dropBtn, buyBtn;

    /// <summary>Why the hero can't wear the chosen item.</summary>
    private string? whyNot;

    public static SceneObject Build()
    {
        const float y = -105;
        var root = new SceneObject("equip_tip");
        root.Add(new Panel { Depth = 1 });
        var first = EquipTipColumn.Build(root, "cm_bag_carried");
        var second = EquipTipColumn.Build(root, "cm_bag_worn");
        var toss = first.Owner.AddButton("", 36, y, width: 20);
        toss.Owner.AddSprite("throw_away", 0, 0, 12, 12);
        var buy = Bind(second.Owner.AddPlate("cm_bag_buy", 0, y, width: 92), static button => button.OnBuyEquipClick());
        buy.Refused = () => buy.Get<CommonTooltipButtons>()!.OnBuyEquipClick(); // which says why
        var equip = Bind(first.Owner.AddPlate("cm_bag_put_on", -12, y, width: 68), static button => button.OnEquipButtonClick());
        var tip = root.Add(new CommonTooltipEquipTip
        {
            first = first,
            second = second,
            equipBtn = equip,
            sellBtn = Bind(first.Owner.AddPlate("cm_bag_sell", 0, y, width: 92), static button => button.OnSellClick()),
            throwBtn = Bind(toss, static button => button.OnThrowEquipClick()),
            dropBtn = Bind(second.Owner.AddButton("cm_bag_take_off", 0, y, width: 92), static button => button.OnDropEquipClick()),
            buyBtn = buy,
        });
        // Set only now because it needs tip; whyNot is read at the click, so the reason fits the
        // item shown at that moment.
        equip.Refused = () =>
        {
            UI.Refuse(equip.Owner);
            CommonTooltip.Instance?.ShowToast(Localization.Get(tip.whyNot ?? ""), 3, false);
        };
        return root;
    }

    /// <summary>An item of the bag beside the worn one, or an offer beside what the hero wears there. False when there is nothing to show.</summary>
    public bool SetEquipAttribute(EquipAttribute? itemSlotAttr, EquipAttribute? equipSlotAttr)
    {
        var hero = Hero.GetCurHero();
        // An item whose slot is eUnknow counts as none, so the code below needs to test only for
        // null.
        var carried = BackpackSlot.IsEquipExist(itemSlotAttr) ? itemSlotAttr : null;
        var other = BackpackSlot.IsEquipExist(equipSlotAttr) ? equipSlotAttr : null;
        var face = BackpackInit.Instance.type;
        // A bag item clicked in the shop comes without a second item, so a second one there means
        // an offer. The first column then shows what the hero wears in the slot where the offer
        // would go.
        bool isOffer = face == BackpackType.eEquipShop && other != null;
        if (isOffer) carried = hero?.GetEquipBySlot(BackpackItemSlot.ChangeSlotType(other!.slot));
        int cost = other is null ? 0 : isOffer ? GameData.GetOffPrice(other.GetSalePrice()) : other.GetPrice();
        first.title.Localize(isOffer ? "cm_bag_worn" : "cm_bag_carried");
        second.title.Localize(isOffer ? "cm_bag_for_sale" : "cm_bag_worn");
        // Only the newcomer gets a rival, and with it a mark: the carried item in the bag, the
        // offer in the shop.
        first.Show(carried, carried?.GetPrice() ?? 0, isOffer ? null : other);
        second.Show(other, cost, isOffer ? carried : null);
        // Asked without a slot, WhyNot judges by the item's own: a weapon for either hand is not
        // refused because the help hand is forbidden.
        whyNot = hero is null || carried is null ? null : BackpackSlot.WhyNot(hero, carried);
        equipBtn.IsUsable = whyNot is null;
        equipBtn.Owner.SetActive(face == BackpackType.eBackpack);
        throwBtn.Owner.SetActive(face == BackpackType.eBackpack);
        // The "or" belongs to the pattern, so !isOffer applies to both shops.
        sellBtn.Owner.SetActive(!isOffer && face is BackpackType.eEquipShop or BackpackType.ePropShop);
        // Record sets curEquipedSlot to eUnknow when an item comes off, so this button needs an
        // item that is still worn.
        dropBtn.Owner.SetActive(face == BackpackType.eBackpack && other is { curEquipedSlot: not EquipSlot.eUnknow });
        buyBtn.Owner.SetActive(isOffer);
        // Without user data or hero the comparisons with null are false and the button is
        // unusable. Gold equal to the cost is enough.
        buyBtn.IsUsable = GameData.userProperty?.goldCoins >= cost && hero?.GetEmptyItemCount() > 0;
        Place(carried != null && other != null);
        return carried != null || other != null;
    }

    /// <summary>Beside a shop, and beside the window where the screen is wide enough, else above the bag.</summary>
    private void Place(bool isPair)
    {
        bool isShop = BackpackInit.Instance.type != BackpackType.eBackpack, isWide = GameData.IsIOS169;
        // On a narrow screen beside a shop a pair has its second column at 84 and its first at 84
        // + 115 = 199; a single column stands at 131.
        var place = isShop ? new Vector2(isWide ? 161 : isPair ? 84 : 131, 0) : isWide ? new Vector2(144.5f, -41.5f) : new Vector2(-144, 67);
        second.Owner.Position = place;
        first.Owner.Position = isPair ? place + new Vector2(Step, 0) : place;
    }

    /// <summary>
    /// The component stays on the button, where the refusal handler of the buy button finds it
    /// again.
    /// </summary>
    private static UIButton Bind(UIButton button, Action<CommonTooltipButtons> method)
    {
        button.Owner.Add(new CommonTooltipButtons { clickMethod = method });
        return button;
    }
}
