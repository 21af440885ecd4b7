/*
 * Buys, sells and refreshes in the three shops by clicks on their real buttons and checks gold,
 * bag, bar and the goods that stay on offer. Open shows one shop and waits for it; Visit first
 * throws the window and the panels' loaded state away, so that goods must come back from what was
 * stored. The panels are fetched anew at each use, while gold, player, prices and the flags of the
 * shops are static state shared by all steps. Gold set by hand is followed by a frame where a
 * refresh button is to be clicked next.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>The shops for equipment, props and skills, used with the pointer.</summary>
public sealed class ShopTests : HudTest
{
    /// <summary>
    /// Starting gold, and also the figure that the trading and teaching tests measure losses
    /// against.
    /// </summary>
    private const int Plenty = 100_000;

    /// <summary>
    /// The test framework builds a new instance for each case, so every case starts with the full
    /// sum.
    /// </summary>
    public ShopTests() => Gold = Plenty;

    private static int Gold { get => GameData.userProperty!.goldCoins; set => GameData.userProperty!.goldCoins = value; }

    private static BackpackInit Window => BackpackInit.Instance;
    /// <summary>
    /// Asked for at each use, because QVXPanel.ClearAll drops the panels and a kept reference would
    /// point to the old one.
    /// </summary>
    private static BackpackEquipShopPanel Armorer => QVXPanel.GetPanel<BackpackEquipShopPanel>(BackpackInit.equipShopPanel)!;
    private static BackpackPropShopPanel Trader => QVXPanel.GetPanel<BackpackPropShopPanel>(BackpackInit.propShopPanel)!;
    private static BackpackSkillShopPanel Teacher => QVXPanel.GetPanel<BackpackSkillShopPanel>(BackpackInit.skillShop)!;

    /// <summary>Nothing changes hands unless all is there: gold, and room.</summary>
    [Theory, InlineData(0, 1, true), InlineData(-1, 1, false), InlineData(0, 0, false)]
    public void Equipment_is_bought_for_exactly_its_price(int more, int room, bool isSold)
    {
        Open(BackpackType.eEquipShop);
        // Fills the bag until just the wanted room is left: with room 0 nothing fits, with room 1
        // the offer does.
        for (int i = Me.GetEmptyItemCount(); i > room; i--) Me.PickUpEquip(new EquipAttribute { slot = EquipSlot.eHead });
        var offer = Armorer.equipSlotList[2];
        // Kept before the sale, since the offer's attr is null afterwards.
        var item = offer.attr!;
        int price = BackpackEquipShopPanel.PriceOf(item);
        // A more of 0 pays exactly the price and leaves 0; -1 is one coin short and must leave
        // gold, bag and offer as they were.
        Gold = price + more;
        Click(offer.Owner);
        Click(Window.equipTip.buyBtn.Owner);
        Assert.Equal(isSold ? 0 : price + more, Gold);
        Assert.Equal(isSold, Me.itemList.Contains(item));
        Assert.Equal(isSold ? null : item, offer.attr);
        Assert.Equal(isSold, Window.itemSlotList.Exists(slot => slot.attr == item));
    }

    /// <summary>As in the backpack; only the offer can be bought, and nothing that he wears is sold by mistake.</summary>
    [Theory, InlineData(1366), InlineData(1024)]
    public void An_offer_stands_beside_what_he_wears_there(int width)
    {
        Resize(width);
        Open(BackpackType.eEquipShop);
        var offer = Armorer.equipSlotList[2];
        // The slot of an offer and the place where it is worn are counted differently, so
        // ChangeSlotType has to translate before equipList is indexed.
        var worn = new EquipAttribute { slot = BackpackItemSlot.ChangeSlotType(offer.attr!.slot), name = "worn", spriteName = offer.attr.spriteName };
        Me.equipList[(int)worn.slot] = worn;
        Click(offer.Owner);
        var tip = Window.equipTip;
        Assert.Equal((worn, offer.attr), (tip.first.item, tip.second.item));
        Assert.False(tip.sellBtn.Owner.IsShown || tip.equipBtn.Owner.IsShown || tip.dropBtn.Owner.IsShown);
        // Both columns must end in the left half of the canvas, and the bag and the greeting must
        // end before the offer's column begins. Checked for a wide and a narrow screen.
        Assert.All([tip.first, tip.second], static column => Assert.InRange(column.frame.CanvasBounds.Right, 0, Screen.CanvasWidth / 2));
        var greeting = Armorer.Owner.All<Sprite>().First(static one => one.SpriteName == "frame_sheet");
        Sprite[] seen = [greeting, .. Window.itemSlotList.Select(static slot => slot.background)];
        Assert.All(seen, one => Assert.True(one.CanvasBounds.Right < tip.second.frame.CanvasBounds.Left));
        Click(Armorer.equipSlotList[0].Owner); // the card hides no offer
        Assert.Equal(Armorer.equipSlotList[0].attr, tip.second.item);
    }

    /// <summary>However he trades, what he has is never worth more than before.</summary>
    [Theory, InlineData(1), InlineData(2)]
    public void Nobody_gets_rich_by_buying_and_selling(int seed)
    {
        GameData.extraPriceOffRate = 0.25f; // all that the perk gives
        // The same seeded source serves the rules and the test's own choices, so a failing seed
        // can be replayed step by step.
        var random = Chance.Rules = new Chance(seed);
        int worth = Plenty;
        for (int i = 0; i < 120; i++)
        {
            if (i % 20 == 0)
            {
                // Every 20 steps the stock is made anew, six times in 120 steps, so that there is
                // enough left to buy.
                BackpackEquipShopPanel.isInitialed = false;
                Open(BackpackType.eEquipShop);
            }
            if (random.Range(0, 3) == 0) Click(Window.itemSlotList[random.Range(0, 12)].Owner, Input.RightButton);
            else
            {
                Click(Armorer.equipSlotList[random.Range(0, Armorer.equipSlotList.Count)].Owner);
                // A place that has been sold out opens no card, and then there is nothing to
                // press.
                if (Window.equipTip.Owner.IsShown) Click(Window.equipTip.buyBtn.Owner);
            }
            // Worth is gold plus the price of all equipment in the bag. The limit follows it down
            // at each step, so a loss can't be won back later; equal is allowed, since a click may
            // trade nothing.
            int now = Gold + Me.itemList.OfType<EquipAttribute>().Sum(static item => item.GetPrice());
            Assert.InRange(now, 0, worth);
            worth = now;
        }
        // Guards against a run in which no trade took place at all.
        Assert.True(worth < Plenty);
    }

    [Fact]
    public void The_town_keeps_its_goods_until_it_is_told_otherwise()
    {
        GameData.SetCurrentLevel(0);
        // Level 0 is the town. Its goods are all of normal quality and must be the same at the
        // next visit, with a gap where something was sold.
        BackpackEquipShopPanel.SetRefresh(1);
        Visit(BackpackType.eEquipShop);
        var first = Names();
        Assert.All(Armorer.equipSlotList, static slot => Assert.Equal(EquipQuality.eNormal, slot.attr!.quality));
        Click(Armorer.equipSlotList[1].Owner);
        Click(Window.equipTip.buyBtn.Owner);
        // Names writes a sold place as an empty text, so the expected list gets the same gap.
        first[1] = "";
        Visit(BackpackType.eEquipShop);
        Assert.Equal(first, Names());

        // One coin less than the refresh costs: the click must take nothing, and the gap stays.
        Gold = 199;
        World.Frame();
        Click(Armorer.refreshBtn.Owner);
        Assert.Equal((199, ""), (Gold, Names()[1]));
        // Enough for two refreshes, so that 200 left proves that the quick second tap was not
        // paid.
        Gold = 400;
        World.Frame();
        Click(Armorer.refreshBtn.Owner);
        Hand.Tap(Armorer.refreshBtn.Owner.WorldPosition); // the hand has clicked twice, and has not seen them
        Assert.Equal(200, Gold);
        Assert.All(Names(), static name => Assert.NotEqual("", name));
    }

    /// <summary>Side levels and other scenes take the window down, not the goods.</summary>
    [Fact]
    public void A_floor_keeps_its_goods_when_the_window_is_made_anew()
    {
        Open(BackpackType.eEquipShop);
        Click(Armorer.equipSlotList[0].Owner);
        Click(Window.equipTip.buyBtn.Owner);
        var left = Names();
        // Unlike Visit, this leaves isInitialed alone. The flag tells the new panel that the floor
        // already has its goods, sold places included.
        BackpackInit.Close(false);
        QVXPanel.ClearAll();
        Open(BackpackType.eEquipShop);
        Assert.Equal(left, Names());
    }

    [Fact]
    public void Props_go_to_the_bar_and_become_dearer()
    {
        Open(BackpackType.ePropShop);
        for (int i = 0; i < GameMacro.propSlotNum; i++)
        {
            // Prop and price are read before the click, because the sale raises the price in the
            // table row that this prop belongs to.
            var prop = Trader.saleList[i].propAttr!;
            int price = BackpackPropShopPanel.PriceOf(prop), gold = Gold;
            Assert.Equal($"{price}", Trader.saleList[i].price.Text);
            Click(Trader.saleList[i].Owner);
            Click(Trader.detailObj.buyBtn.Owner);
            Assert.Equal((gold - price, prop.type), (Gold, PropUIManager.GetPropsTypeList()[i]));
            Assert.Equal(Rates.Up(price * 1.2f), PropAttribute.GetDataById(prop.id)!.price);
        }

        // The bar is full now, so the purchase is refused before anything changes: gold and offer
        // both remain.
        int before = Gold;
        Click(Trader.saleList[4].Owner);
        Click(Trader.detailObj.buyBtn.Owner);
        Assert.Equal(Localization.Get("at_prop_full"), Toast);
        Assert.True(Gold == before && Trader.saleList[4].IsFull);
    }

    [Fact]
    public void An_offer_that_stays_sells_until_the_gold_is_gone()
    {
        Open(BackpackType.ePropShop);
        Click(Trader.saleList[0].Owner);
        var prop = Trader.saleList[0].propAttr!;
        int price = BackpackPropShopPanel.PriceOf(prop);
        // Enough for two with one coin over. The third attempt fails, and neither the offer nor
        // its price has moved after the two sales.
        GameData.userProperty!.goldCoins = 2 * price + 1;
        for (int i = 0; i < 3; i++) Trader.OnSwitchClick();
        Assert.Equal((1, 2), (Gold, PropUIManager.GetPropsTypeList().Count(type => type == prop.type)));
        Assert.Equal((prop, price), (Trader.saleList[0].propAttr, BackpackPropShopPanel.PriceOf(prop)));
    }

    [Fact]
    public void What_the_town_has_sold_stays_sold()
    {
        GameData.SetCurrentLevel(0);
        Visit(BackpackType.ePropShop);
        Click(Trader.saleList[2].Owner);
        Click(Trader.detailObj.buyBtn.Owner);
        Visit(BackpackType.ePropShop);
        // Lists the indexes of empty places; only the one that was bought may be among them.
        Assert.Equal([2], Enumerable.Range(0, Trader.saleList.Length).Where(static i => !Trader.saleList[i].IsFull));
        // Place 3 is stored by name. A name that no prop type has must leave the place empty and
        // must not stop the shop from opening.
        Preferences.SetString("prop_shop_prop_3", "eNoSuchProp");
        Visit(BackpackType.ePropShop);
        Assert.False(Trader.saleList[3].IsFull);
        Gold = 200;
        World.Frame();
        Click(Trader.refreshBtn.Owner);
        Assert.Equal((0, true), (Gold, Array.TrueForAll(Trader.saleList, static slot => slot.IsFull)));
    }

    [Fact]
    public void Skills_are_taught_to_those_who_are_able()
    {
        while (SkillUI.GetUsableSlot() is null) Me.ForceLevelUpgrade();
        // The level-ups bring up a panel for the new points after a while; it has to be there
        // before it can be closed.
        World.Run(2);
        Dungeon.CloseTips(); // he has points to spend
        Me.AttrMaxEnhance(new BaseAttribute { strength = 20, dex = 20, intelligence = 20, stamina = 20 }, true);
        Open(BackpackType.eSkillShop);
        World.Frame();
        var button = Teacher.saleList[0];
        var skill = button.Attr!;
        // The offer's own row is changed, first beyond his 20 added points and then down to 0,
        // which opens the way again.
        skill.reqStrength = 500;
        Click(button.Owner);
        Assert.False(Teacher.detailObj.buyBtn.IsUsable);
        skill.reqStrength = 0;
        Me.AttrMaxEnhance(new BaseAttribute { strength = 1 }, true);
        World.Frame();
        Assert.Null(Teacher.SelectSale); // his stats have changed, and so may have what he can learn
        // The choice was lost with the change of stats, so the offer must be selected again before
        // it can be bought.
        Click(button.Owner);
        Click(Teacher.detailObj.buyBtn.Owner);
        Assert.False(button.Owner.IsActive);
        Assert.True(SkillUI.IsSkillLearned(skill.skillType));
        Assert.Equal(Plenty - BackpackSkillShopPanel.PriceOf(skill), Gold);
        // Offers are drawn at random, so a single list could miss a forbidden skill by luck;
        // twenty lists make that unlikely.
        for (int i = 0; i < 20; i++)
        {
            Teacher.RefreshList();
            Assert.DoesNotContain(Teacher.saleList, one =>
                one.Attr?.skillType == skill.skillType || one.Attr?.skillType == SkillType.eCoinAtk); // coins are for who worships gold
        }
    }

    /// <summary>A stranger may teach it between two visits.</summary>
    [Fact]
    public void Nobody_sells_him_what_he_knows()
    {
        Me.level = 10;
        SkillUI.UnLockSlotByHeroLevel();
        Open(BackpackType.eSkillShop);
        var skill = Teacher.saleList[0].Attr!;
        BackpackInit.CloseIfOpen();
        // Learned past the shop, so the list made earlier still holds the skill and has to be
        // checked again on opening.
        SkillUI.LearnSkill(skill, isForce: true);
        Open(BackpackType.eSkillShop);
        // A hidden button may still carry the skill; it is enough that none on show offers it.
        Assert.DoesNotContain(Teacher.saleList, one => one.Owner.IsActive && one.Attr?.skillType == skill.skillType);
    }

    private static void Open(BackpackType face)
    {
        BackpackInit.Show(face);
        World.Run(0.3f);
    }

    /// <summary>As somebody who comes back from a run.</summary>
    private static void Visit(BackpackType face)
    {
        BackpackInit.Close(false);
        QVXPanel.ClearAll();
        // The flags must fall before Open, because they decide there whether the panels load their
        // goods again.
        BackpackEquipShopPanel.isInitialed = BackpackPropShopPanel.isInited = false;
        Open(face);
    }

    private static List<string> Names() => Armorer.equipSlotList.ConvertAll(static slot => slot.attr?.GetMutiLanguageEquipName() ?? "");
}
