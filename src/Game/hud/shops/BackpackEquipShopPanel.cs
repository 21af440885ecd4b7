/*
 * Sells up to six pieces of equipment out of a static list, which the next window shows again.
 * Init calls Stock, which fills the list once until onClearByLevel fires, and ShowGoods then
 * copies it into the slots by index. A click on a slot sets Selected, and the mark and the tip
 * follow from there. Buy empties the place in the list, enters the piece in the database and takes
 * the gold. In town GetEquipFromLocal brings the kept offers back from the preferences until the
 * refresh flag is set.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The shop for equipment. The tip of the chosen offer has the button that buys it.</summary>
public sealed class BackpackEquipShopPanel : StockedShopPanel
{
    private const int Offers = 6, Candidates = 8, Greetings = 3;
    private const float RareRate = 0.12f;
    private const string RefreshKey = "equip_shop_equip_refresh", OfferKey = "equip_shop_equip_";

    /// <summary>The goods of this place are known.</summary>
    public static bool isInitialed;

    // They outlive the window, which goes with every scene. What is sold is null.
    private static List<EquipAttribute?> goods = [];
    private static string greeting = "";

    public required List<BackpackSaleEquipSlot> equipSlotList;
    public required Label sayLabel;
    public required SceneObject equipListObj;

    private BackpackSaleEquipSlot? mSelectedSlot;

    /// <summary>
    /// Subscribed once for the type and not by a window, so the goods are asked for again even if
    /// no shop was open when the level was cleared.
    /// </summary>
    static BackpackEquipShopPanel() => GameData.onClearByLevel += static () => isInitialed = false;

    public BackpackSaleEquipSlot? Selected
    {
        get => mSelectedSlot;
        // The old mark goes out before the field changes, since the old slot is forgotten
        // afterwards. A slot whose piece is sold counts as no choice at all, so the tip closes for
        // it as it does for null.
        set
        {
            mSelectedSlot?.selected.Owner.SetActive(false);
            mSelectedSlot = value is { attr: var item } && BackpackSlot.IsEquipExist(item) ? value : null;
            mSelectedSlot?.selected.Owner.SetActive(true);
            BackpackInit.Instance.ShowEquipTip(mSelectedSlot != null, null, mSelectedSlot?.attr);
            // The field is already null here, so a ShowTooltip(false) that reaches the old slot
            // finds no match with Selected and does not set it a second time.
            if (mSelectedSlot is null) BackpackSlot.SetClickSlotNone();
            CheckRefreshCoinEnough();
        }
    }

    public static SceneObject Build()
    {
        // The click handlers capture the variable and not its value, so they find the panel that
        // is assigned further down.
        BackpackEquipShopPanel shop = null!;
        var window = ShopParts.Window("equip_shop_panel", "cm_shop_equip");
        var (refresh, cost) = window.AddRefresh(() => shop.OnRefreshClick());
        var list = window.AddOffers("equipList");
        window.AddBagNotes();
        shop = window.Add(new BackpackEquipShopPanel
        {
            purse = window.AddPurse(),
            refreshBtn = refresh,
            refreshMoneyLabel = cost,
            equipListObj = list,
            equipSlotList = [.. Enumerable.Range(0, Offers).Select(index => BackpackSaleEquipSlot.Build(list, index))],
            sayLabel = window.AddOwner("npc_002_mini", -104, GameData.IsIOS169 ? 200 : 174), // as wide as the bag, which the cards leave free
        });
        // The slots are made before the panel exists and learn their shop only here; a click on a
        // slot needs it.
        foreach (var slot in shop.equipSlotList) slot.shop = shop;
        return window;
    }

    internal static IEnumerable<string> Keys => [RefreshKey, .. Enumerable.Range(0, Offers).Select(static i => OfferKey + i)];

    /// <param name="refresh">1 lets the town have new goods next time.</param>
    public static void SetRefresh(int refresh) => Preferences.SetInt(RefreshKey, refresh);

    /// <summary>
    /// A missing flag counts as 1, so the first visit draws goods instead of looking for kept ones.
    /// </summary>
    public static bool ShouldRefresh() => Preferences.GetInt(RefreshKey, 1) == 1;

    public static int PriceOf(EquipAttribute item) => GameData.GetOffPrice(item.GetSalePrice());

    /// <param name="attr">Null for what is sold.</param>
    public static void SaveEquipAttrToLocal(int i, EquipAttribute? attr) =>
        Preferences.SetString(OfferKey + i, attr is null ? "" : XmlWork.Convert2String(attr) ?? "");

    /// <summary>What the cheapest of its goods costs; null when nothing is left.</summary>
    public static int? Cheapest()
    {
        Stock();
        // OfType drops the sold places, and Min over a nullable int gives null for an empty list,
        // where a plain int would throw.
        return goods.OfType<EquipAttribute>().Min(static item => (int?)PriceOf(item));
    }

    public override void Init()
    {
        base.Init();
        // Has to come before the lines below, as it fills both the goods and the greeting.
        Stock();
        ShowGoods();
        sayLabel.Localize(greeting);
        ShopParts.PlaceOffers(equipListObj, new Vector2(-125, IsTown ? 76 : 96), 0, !IsTown);
    }

    public void RefreshList()
    {
        goods = GetEquipFromLocal();
        ShowGoods();
    }

    /// <summary>What the town kept, or new goods.</summary>
    public static List<EquipAttribute?> GetEquipFromLocal()
    {
        // Kept offers count only in town, with the flag lowered and the first place written. A
        // sold one comes back as null, so the others keep their index.
        if (IsTown && !ShouldRefresh() && Preferences.Has(OfferKey + 0)) return [.. Enumerable.Range(0, Offers).Select(Stored)];
        var candidates = TreasureManager.GetRandomEquipListByQuality(IsTown ? EquipQuality.eNormal : EquipQuality.eMagic, Candidates);
        if (!IsTown && Chance.Rules.Fraction() <= RareRate)
        {
            // About 12 times in 100 a rare piece takes the place of a candidate: of eight,
            // RemoveAt leaves seven, and the insertion makes eight again.
            var rare = TreasureManager.GetRandomEquipListByQuality(EquipQuality.eRare, 1);
            candidates.RemoveAt(0);
            candidates.InsertRange(Chance.Rules.Range(0, candidates.Count - 1), rare);
        }
        SetRefresh(0);
        return Draw(candidates, Offers, SaveEquipAttrToLocal);
    }

    /// <summary>Takes the chosen offer for its price, if there is room in the bag.</summary>
    public void Buy()
    {
        if (Selected is not { attr: { } item } slot || Hero.GetCurHero() is not { } hero)
        {
            Refuse();
            return;
        }
        // Taken before UpdatePriceById, so the hero pays the price he was shown, whatever that
        // call does to it.
        int cost = PriceOf(item);
        if (hero.GetEmptyItemCount() == 0) Refuse("at_not_enough_backpack_slot");
        else if (Gold < cost) Refuse("at_no_enough_money");
        else
        {
            int index = equipSlotList.IndexOf(slot);
            // Slot, list and preference share one index. In town the sale is written down too, or
            // the piece would be on offer again when the goods are read back.
            if (IsTown) SaveEquipAttrToLocal(index, null);
            goods[index] = null;
            // The piece gets its id and its owner first, so both are set when the hero picks it
            // up.
            item.userEquipId = EquipDatabase.AddEquip(hero.userHeroId, item);
            item.owner = hero;
            EquipBaseAttribute.UpdatePriceById(item.id);
            hero.PickUpEquip(item);
            Pay(cost);
            ShowGoods();
            BackpackInit.Instance.RefreshItemList();
            CommonTooltip.Instance?.ShowToast($"[8cec8a]+ {string.Format(Localization.Get("cm_tally_bagged"), item.name)}[-]", 3, false);
        }
    }

    protected override void Renew()
    {
        // Without the flag the town would be handed its kept goods again.
        SetRefresh(1);
        RefreshList();
    }

    protected override void OnGoldChanged()
    {
        CheckRefreshCoinEnough();
        foreach (var slot in equipSlotList) slot.RefreshSlotByEquipAttr(true);
    }

    private static void Stock()
    {
        if (isInitialed) return;
        isInitialed = true;
        // Outside the town the key ends in 4, from Greetings + 1; in town the number is drawn. A
        // refresh of the goods leaves the greeting as it is.
        greeting = "bp_equip_shop_say_" + (IsTown ? Chance.Looks.Range(1, Greetings + 1) : Greetings + 1);
        goods = GetEquipFromLocal();
    }

    private static EquipAttribute? Stored(int i)
    {
        string kept = Preferences.GetString(OfferKey + i);
        var item = kept == "" ? null : XmlWork.Convert2Obj<EquipAttribute>(kept);
        item?.InitEquipInfo();
        return item;
    }

    private void ShowGoods()
    {
        for (int i = 0; i < equipSlotList.Count; i++)
        {
            // The list may be shorter than the row of slots; places past its end get null and look
            // sold.
            equipSlotList[i].attr = goods.ElementAtOrDefault(i);
            equipSlotList[i].RefreshSlotByEquipAttr(true);
        }
        Selected = null;
    }
}
