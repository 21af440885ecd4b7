/*
 * Sells up to six props out of a static list, which the next window shows again. Stock fills it
 * once until onClearByLevel fires, from the types kept in the preferences, which count only in
 * town, or by a new draw. ShowGoods hands the props to the slots by index, and a click there sets
 * SelectSale, which fills the detail. OnBuyPropClick puts the prop into the prop bar, empties its
 * place in the list and takes the gold. While the window is enabled, the prop bar lies one layer
 * above the backpack.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The shop for props. What is bought goes straight to the prop bar, and costs more from then on.</summary>
public sealed class BackpackPropShopPanel : StockedShopPanel
{
    private const int Offers = 6;
    private const string RefreshKey = "prop_shop_prop_refresh", OfferKey = "prop_shop_prop_";

    /// <summary>The goods of this place are known.</summary>
    public static bool isInited;

    /// <summary>They outlive the window, which goes with every scene. What is sold is null.</summary>
    private static List<PropAttribute?> goods = [];

    public required BackpackSalePropSlot[] saleList;
    public required SceneObject itemListObj;
    public required ShopDetail detailObj;

    /// <summary>Stands where the detail will be.</summary>
    public required SceneObject invitation;

    private BackpackSalePropSlot? mSaleSelect;

    /// <summary>
    /// Belongs to the type and not to a window, so clearing a level is noticed with the shop closed
    /// too.
    /// </summary>
    static BackpackPropShopPanel() => GameData.onClearByLevel += static () => isInited = false;

    public BackpackSalePropSlot? SelectSale
    {
        get => mSaleSelect;
        // Does not ask whether the offer is sold; the slot's OnClick lets only full ones through.
        // The detail and the invitation are switched by the same test, so one of them is shown and
        // the other hidden.
        set
        {
            mSaleSelect?.selected.Owner.SetActive(false);
            mSaleSelect = value;
            mSaleSelect?.selected.Owner.SetActive(true);
            if (value is { propAttr: { } prop })
            {
                BackpackSlot.SetClickSlotNone();
                detailObj.Show(prop.spriteName, prop.name, prop.GetDisplayDetailWithCount(), PriceOf(prop), prop.GetFullCost());
            }
            detailObj.Owner.SetActive(value != null);
            invitation.SetActive(value is null);
            CheckRefreshCoinEnough();
        }
    }

    /// <summary>The prop bar is in reach beside it.</summary>
    public static bool IsOpen { get; private set; }

    public static SceneObject Build()
    {
        // Still null while the handlers are made; they read it when they are clicked, and by then
        // it holds the panel.
        BackpackPropShopPanel shop = null!;
        var window = ShopParts.Window("item_change_panel", "cm_shop_prop");
        var (refresh, cost) = window.AddRefresh(() => shop.OnRefreshClick());
        var list = window.AddOffers("itemList");
        window.AddBagNotes();
        var invitation = window.AddNode("invitation");
        invitation.AddOwner("npc_001_mini", -104).Localize("at_shop_choose_prop");
        shop = window.Add(new BackpackPropShopPanel
        {
            purse = window.AddPurse(),
            refreshBtn = refresh,
            refreshMoneyLabel = cost,
            itemListObj = list,
            saleList = [.. Enumerable.Range(0, Offers).Select(index => BackpackSalePropSlot.Build(list, index))],
            detailObj = ShopDetail.Build(window, -96, "soul_icon_small", "cm_bag_buy",
                static () => PropUIManager.GetPropSlot() != null, () => shop.OnBuyPropClick(), () => shop.OnDetailClick()),
            invitation = invitation,
        });
        foreach (var slot in shop.saleList) slot.shop = shop;
        return window;
    }

    internal static IEnumerable<string> Keys => [RefreshKey, .. Enumerable.Range(0, Offers).Select(static i => OfferKey + i)];

    /// <param name="refresh">1 lets the town have new goods next time.</param>
    public static void SetRefresh(int refresh) => Preferences.SetInt(RefreshKey, refresh);

    public static bool ShouldRefresh() => Preferences.GetInt(RefreshKey, 1) == 1;

    /// <summary>
    /// Worked out anew at each call and stored nowhere, so after UpdatePrice the offers have to be
    /// redrawn to show the right number.
    /// </summary>
    public static int PriceOf(PropAttribute prop) => GameData.GetOffPrice(prop.GetSalePrice());

    /// <param name="type">eUnknow for what is sold.</param>
    public static void SavePropTypeToLocal(int i, PropType type) => Preferences.SetString(OfferKey + i, $"{type}");

    /// <summary>What the cheapest of its goods costs; null when nothing is left.</summary>
    public static int? Cheapest()
    {
        Stock();
        // Vain props are left out because ShowGoods shows them as sold. With nothing left, the
        // nullable Min gives null instead of throwing.
        return goods.OfType<PropAttribute>().Where(static prop => !prop.IsVain).Min(static prop => (int?)PriceOf(prop));
    }

    public override void Init()
    {
        base.Init();
        // ShowGoods only reads the list, so it has to be filled first. When the goods are known
        // already, this returns at once.
        Stock();
        ShowGoods();
        ShopParts.PlaceOffers(itemListObj, new Vector2(0, IsTown ? 0 : 20), -125, !IsTown);
    }

    public void RefreshList()
    {
        goods = GetPropFromLocal();
        ShowGoods();
    }

    /// <summary>What the town kept, or new goods.</summary>
    public static List<PropAttribute?> GetPropFromLocal()
    {
        if (IsTown && !ShouldRefresh() && Preferences.Has(OfferKey + 0)) return [.. Enumerable.Range(0, Offers).Select(Stored)];
        // A propMap that is null counts as an empty one, so Draw gets a list without candidates.
        var candidates = (GameData.propMap ?? []).Values.Where(static prop => prop.canSell).ToList();
        // Lowers the flag, so that the next call in town takes the kept types instead of drawing
        // again.
        SetRefresh(0);
        return Draw(candidates, Offers, static (i, prop) => SavePropTypeToLocal(i, prop.type));
    }

    public void OnBuyPropClick()
    {
        if (SelectSale is not { propAttr: { } prop } slot)
        {
            Refuse();
            return;
        }
        // Held before UpdatePrice, so this purchase is paid at the price shown and only later ones
        // cost more.
        int cost = PriceOf(prop);
        // AddProp is both the test for room and the handing over, so the gold is checked before
        // it; the other way round, a player without the money would keep the prop.
        if (Gold < cost) Refuse("at_no_enough_money");
        else if (!PropUIManager.AddProp(prop, 0)) Refuse("at_prop_full");
        else
        {
            int index = Array.IndexOf(saleList, slot);
            // Stored in place of the prop's type, so that the offer stays sold when the town's
            // goods are read back.
            if (IsTown) SavePropTypeToLocal(index, PropType.eUnknow);
            goods[index] = null;
            prop.UpdatePrice();
            Pay(cost);
            // Clears the choice as well, which closes the detail and brings the invitation back.
            ShowGoods();
        }
    }

    /// <summary>Sells one and keeps the offer, at the same price. No button of the shop is that generous yet.</summary>
    public void OnSwitchClick()
    {
        // The tests run from left to right and stop at the first that fails, so AddProp hands
        // nothing over unless the gold is there. Neither goods nor the prop's price is touched.
        if (SelectSale is { propAttr: { } prop } && Gold >= PriceOf(prop) && PropUIManager.AddProp(prop, 0)) Pay(PriceOf(prop));
        else Refuse();
    }

    public void OnDetailClick()
    {
        if (SelectSale is not { propAttr: { } prop }) return;
        CommonTooltip.Instance?.ShowBackpackItemDetail(
            true, prop.spriteName, prop.name, prop.GetDisplayDetailWithCount(), hasPrice: true, PriceOf(prop), costMagic: false, prop.GetFullCost());
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        IsOpen = true;
        // OnDisabled has to undo this, or the bar would stay on the upper layer after the window
        // has gone.
        PropUIManager.SetLayer(UI.BackpackLayer + 1);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        IsOpen = false;
        PropUIManager.SetLayer(UI.PageLayer);
    }

    protected override void Renew()
    {
        // Has to come first; with the flag down, the town would get its kept props back.
        SetRefresh(1);
        RefreshList();
    }

    protected override void OnGoldChanged()
    {
        CheckRefreshCoinEnough();
        foreach (var slot in saleList) slot.FitByAttr();
        // The open detail keeps a price of its own, so it is told separately from the offers.
        if (SelectSale is { propAttr: { } prop }) detailObj.ShowPrice(PriceOf(prop));
    }

    private static void Stock()
    {
        if (isInited) return;
        isInited = true;
        goods = GetPropFromLocal();
    }

    /// <summary>A name that no prop has any more is an empty place.</summary>
    private static PropAttribute? Stored(int i) =>
        Enum.TryParse(Preferences.GetString(OfferKey + i), out PropType type) ? GameData.propMap?.GetValueOrDefault(type) : null;

    private void ShowGoods()
    {
        SelectSale = null;
        for (int i = 0; i < saleList.Length; i++)
        {
            // Places past the end of the list vanish, but a sold one stays as an empty frame: with
            // four goods and the second sold, four places are shown and one of them is empty.
            saleList[i].Owner.SetActive(i < goods.Count);
            // A vain prop only looks sold. It stays in goods and is shown again by the next call
            // that finds IsVain false.
            saleList[i].propAttr = goods.ElementAtOrDefault(i) is { IsVain: false } prop ? prop : null; // the word was spoken after he had stocked up
            saleList[i].FitByAttr();
        }
    }
}
