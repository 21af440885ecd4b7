/*
 * Offers up to six skills that the hero has not learned and teaches them for gold. The list is
 * static, so the next window shows it again; Stock draws it once until onClearByLevel fires, and
 * strikes out what has been learned since. ShowGoods hands the skills to the buttons by index, and
 * a click there sets SelectSale, which fills the detail. OnBuyPropClick checks, takes the gold,
 * teaches the skill and empties its place. Unlike the goods of a shop that writes to the
 * preferences, these live in memory only.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Teaches skills, for gold and to those who are able. It follows the hero's stats while it is open.</summary>
public sealed class BackpackSkillShopPanel : ShopPanel
{
    private const int Offers = 6, Greetings = 3;
    /// <summary>
    /// The distance between buttons, which Build spreads evenly about the middle: (index - 2.5) *
    /// 48 gives -120, -72, -24, 24, 72 and 120. The 2f there matters, as whole-number division
    /// would make it 2 and push the row 24 to the right.
    /// </summary>
    private const float Step = 48;

    /// <summary>The skills of this floor are known.</summary>
    public static bool isInited;

    // They outlive the window, which goes with every scene. What is learned is null.
    private static List<HeroSkillAttribute?> goods = [];
    private static string greeting = "";

    public required BackpackSkillButton[] saleList;
    public required Label sayLabel;
    public required ShopDetail detailObj;
    public required SceneObject invitation;

    private BackpackSkillButton? mSaleSelect;

    static BackpackSkillShopPanel() => GameData.onClearByLevel += static () => isInited = false;

    public BackpackSkillButton? SelectSale
    {
        get => mSaleSelect;
        // The detail is filled before it is shown. Its last argument says that the hero can't
        // learn the skill, which is found out at this moment and is not followed further by the
        // detail itself.
        set
        {
            mSaleSelect?.selectedSprite.Owner.SetActive(false);
            mSaleSelect = value;
            mSaleSelect?.selectedSprite.Owner.SetActive(true);
            if (value is { Attr: { } skill })
                detailObj.Show(skill.NormalSprite, skill.skillName, TextOf(skill), PriceOf(skill), skill.mpCost, !skill.IsCanBeLearned());
            detailObj.Owner.SetActive(value != null);
            invitation.SetActive(value is null);
        }
    }

    public static SceneObject Build()
    {
        BackpackSkillShopPanel shop = null!;
        var window = ShopParts.Window("skill_by_panel", "cm_shop_skill");
        var words = window.AddOwner("npc_005_mini", 80);
        var list = window.AddNode("skills", 0, 16);
        var invitation = window.AddNode("invitation", 0, -86);
        invitation.AddFrame("frame_sheet", 0, 0, 288, 92);
        invitation.AddText("at_shop_choose_skill", TextKind.Body);
        shop = window.Add(new BackpackSkillShopPanel
        {
            purse = window.AddPurse(),
            sayLabel = words,
            saleList = [.. Enumerable.Range(0, Offers).Select(index => BackpackSkillButton.Build(list, (index - (Offers - 1) / 2f) * Step))],
            detailObj = ShopDetail.Build(window, -86, "magic_icon_small", "cm_shop_learn",
                static () => SkillUI.GetUsableSlot() != null, () => shop.OnBuyPropClick(), () => shop.OnDetailClick()),
            invitation = invitation,
        });
        // The buttons are built before the panel and need it as soon as one is clicked.
        foreach (var button in shop.saleList) button.shop = shop;
        return window;
    }

    public static int PriceOf(HeroSkillAttribute skill) => GameData.GetOffPrice(skill.learnCost);

    /// <summary>What the cheapest costs of those that the hero is able to learn; null when there is none.</summary>
    public static int? Cheapest()
    {
        Stock();
        // The comparison with true also drops the learned places, which are null, so the price is
        // asked only of real skills.
        return goods.Where(static skill => skill?.IsCanBeLearned() == true).Min(static skill => (int?)PriceOf(skill!));
    }

    public override void Init()
    {
        Owner.SetActive(true);
        // Fills the goods and picks the greeting, so it has to come before both are shown.
        Stock();
        ShowGoods();
        sayLabel.Localize(greeting);
    }

    public void RefreshList()
    {
        goods = Choose();
        ShowGoods();
    }

    public void RefreshDisplay()
    {
        foreach (var button in saleList) button.RefreshDisplay();
    }

    /// <summary>The hero's stats have changed.</summary>
    public void RefreshSkillAvailableByHeroAttribute()
    {
        RefreshDisplay();
        // The open detail still holds the text of the old stats, so it is closed; the next click
        // fills it afresh.
        SelectSale = null;
    }

    public void OnBuyPropClick()
    {
        // The tests that change nothing come first and the payment last, so no gold is taken for a
        // skill that can't be learned or has no slot. Comparing with true refuses as well when
        // there is no hero.
        if (SelectSale is not { Attr: { } skill } button) Refuse();
        else if (!skill.IsCanBeLearned()) Refuse("at_can_not_learn");
        else if (SkillUI.GetUsableSlot() is null) Refuse("at_not_enough_skill_slot");
        else if (Hero.GetCurHero()?.PickUpCoin(-PriceOf(skill), true) != true) Refuse("at_no_enough_money");
        else
        {
            SkillUI.LearnSkill(skill, false);
            // Button and list share one index. The place is set to null and not removed, or the
            // later skills would move up under other buttons.
            goods[Array.IndexOf(saleList, button)] = null;
            ShowGoods();
        }
    }

    public void OnDetailClick()
    {
        if (SelectSale is { Attr: { } skill })
            CommonTooltip.Instance?.ShowBackpackItemDetail(
                true, skill.NormalSprite, skill.skillName, TextOf(skill), hasPrice: true, PriceOf(skill), costMagic: true, skill.mpCost);
    }

    protected override void OnGoldChanged()
    {
        RefreshDisplay();
        // The price and the mark for a skill out of reach are renewed, while the text stays as it
        // was when the offer was chosen.
        if (SelectSale is { Attr: { } skill }) detailObj.ShowPrice(PriceOf(skill), !skill.IsCanBeLearned());
    }

    private static string TextOf(HeroSkillAttribute skill) => UI.ShowLack(skill.GetDisplayDetail());

    private static void Stock()
    {
        // Stands before the test of isInited, so it runs at each visit and each call of Cheapest,
        // and not only when new goods are drawn.
        for (int i = 0; i < goods.Count; i++)
        {
            if (goods[i] is { } skill && SkillUI.IsSkillLearned(skill.skillType)) goods[i] = null; // somebody else has taught it
        }
        if (isInited) return;
        isInited = true;
        // Chosen only when the shop is stocked, so the words stay the same when the window is
        // opened again.
        greeting = $"bp_skill_shop_say_{Chance.Looks.Range(1, Greetings + 1)}";
        goods = Choose();
    }

    /// <summary>Skills that he has not learned yet. Coins are thrown only by those who worship gold.</summary>
    private static List<HeroSkillAttribute?> Choose()
    {
        var candidates = HeroSkillTemplete.GetLearnableSkillList();
        // The && binds tighter than the ||: a learned skill always goes, and eCoinAtk goes unless
        // the god is eGodOfGoblin. With no god the comparison is true, so it goes then too.
        candidates.RemoveAll(static skill =>
            SkillUI.IsSkillLearned(skill.skillType) || skill.skillType == SkillType.eCoinAtk && GodAttribute.curGod?.type != GodType.eGodOfGoblin);
        var offers = new List<HeroSkillAttribute?>();
        // Ends early when the candidates run out: with four of them the list has four skills, and
        // the last two buttons are hidden.
        while (offers.Count < Offers && candidates.Count > 0)
        {
            var one = Chance.Rules.Pick(candidates);
            // Taken out of the candidates once picked, so that the next turn draws from the rest.
            candidates.Remove(one);
            offers.Add(one);
        }
        return offers;
    }

    private void ShowGoods()
    {
        // Null, for a learned skill or a place past the end of the list, hides the button and
        // leaves a gap; the others do not move.
        for (int i = 0; i < saleList.Length; i++) saleList[i].Attr = goods.ElementAtOrDefault(i);
        SelectSale = null;
    }
}
