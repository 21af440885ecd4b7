/*
 * Plays through the dialogs of a dungeon floor: points, rewards, tips, boxes, gifts, the hero's
 * sheet, worship, the poem and a change of language. A test prepares the hero or GameData, opens a
 * dialog with a Show method of CommonTooltip, fetches its panel by path and calls the button
 * handlers itself. It then compares labels and buttons with what the hero, the purse or the
 * preferences have become. Much of that state is static, so the constructor resets the game data
 * before it enters the floor. Panels that follow their subject while open need a World.Frame
 * before they are read.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>What the dialogs of a floor give and take.</summary>
public sealed class DungeonDialogTests : DungeonTest
{
    /// <summary>
    /// Runs before each test and each row of a theory, as xUnit makes a new instance for every one.
    /// The list is cleared last, since tips can still arrive during the two seconds, and some tests
    /// need to start with no panel open.
    /// </summary>
    public DungeonDialogTests()
    {
        GameData.ResetAllData();
        DataStatistics.Reset();
        Dungeon.Enter(3);
        World.Run(2);
        CommonTooltipPanelBase.ClearList(); // a monster may have introduced itself
    }

    private static Hero Hero => Hero.GetCurHero()!;

    private static CommonTooltip Dialogs => CommonTooltip.Instance!;

    /// <summary>
    /// Also finds a panel that has been closed, which is how a test can see that it is no longer
    /// shown.
    /// </summary>
    private static T Panel<T>(string path) where T : QVXPanel => QVXPanel.GetPanel<T>(path)!;

    [Fact]
    public void Points_are_spent_one_by_one_and_the_last_closes()
    {
        Hero.attrPoints = 2;
        Dialogs.ShowPointModify(true);
        var panel = Panel<PointModifyInit>(CommonTooltip.pointModify);
        // Escape must not shut the panel while points are left, and adding without a choice must
        // not cost one.
        panel.OnEscapeClick();
        panel.OnAddClick(); // nothing is chosen
        Assert.Equal((2, true), (Hero.attrPoints, panel.Owner.IsShown));

        // Stamina also raises what blood restores, by stamina2Hp for each point, so both are noted
        // before the first is spent.
        var (stamina, healing) = (Hero.baseAttr.stamina, BloodItem.restoreBase);
        panel.collection.objects[1].Need<ActorAttrManager>().OnClick();
        string before = panel.selectAttrLabel.Text;
        panel.OnAddClick();
        Assert.Equal((stamina + 1, healing + Hero.stamina2Hp, true), (Hero.baseAttr.stamina, BloodItem.restoreBase, panel.Owner.IsShown));
        Assert.NotEqual(before, panel.selectAttrLabel.Text);
        // The last point: at 0 the panel closes by itself, without a call to close it.
        panel.OnAddClick();
        Assert.Equal((stamina + 2, 0, false), (Hero.baseAttr.stamina, Hero.attrPoints, panel.Owner.IsShown));

        Dialogs.ShowPointModify(true); // asked for twice, spent at once
        Assert.False(panel.Owner.IsShown || Dialogs.IsAlertViewOpen());
    }

    [Fact]
    public void A_reward_for_the_healthy_says_so()
    {
        // Offers health alone and returns the colour of its stock label. Buttons that are not on
        // offer stay hidden, so the first one shown is the right one.
        Color Stock()
        {
            Dialogs.ShowDungeonReward(true, [new BonusAttribute { type = BonusType.eHp, val = 9 }]);
            return Panel<CommonTooltipDungeonReward>(CommonTooltip.dungeonRewardPanel).buttons.Find(static one => one.Owner.IsShown)!.stockLabel.Color;
        }
        Assert.Equal(UI.Worse, Stock());
        Dialogs.ShowDungeonReward(false);
        Hero.LoseHp(5);
        Assert.NotEqual(UI.Worse, Stock());
        // Healed while the dialog is open: the label has to follow within a frame, without being
        // opened again.
        Hero.RestoreHp(5); // by the blow that has opened it
        World.Frame();
        var offer = Panel<CommonTooltipDungeonReward>(CommonTooltip.dungeonRewardPanel).buttons.Find(static one => one.Owner.IsShown)!;
        Assert.Equal(UI.Worse, offer.stockLabel.Color);
    }

    /// <summary>The goods that it will open with decide, not the cheapest thing of the game.</summary>
    [Theory]
    [InlineData(BonusType.eEquipShop)]
    [InlineData(BonusType.ePropShop)]
    [InlineData(BonusType.eSkillShop)]
    [InlineData(BonusType.eMorvane)]
    public void A_shop_as_a_reward_says_when_nothing_in_it_can_be_paid(BonusType shop)
    {
        // One silver stone and none of the others for all looks, so that only the coins differ
        // between them.
        GameData.starList!.ForEach(static stone => stone.starNums = stone.mainType == SceneStarType.eSilver ? 1 : 0);
        (bool IsUseless, string Words) Look(int coins)
        {
            GameData.userProperty!.goldCoins = coins;
            Dialogs.ShowDungeonReward(true, [new BonusAttribute { type = shop }]);
            var panel = Panel<CommonTooltipDungeonReward>(CommonTooltip.dungeonRewardPanel);
            panel.Select = panel.buttons.Find(static one => one.Owner.IsShown)!;
            Dialogs.ShowDungeonReward(false);
            return (panel.Select.stockLabel.Color == UI.Worse, panel.tellLabel.Text);
        }
        Look(0);
        // Confirms the choice that Look has left behind, which opens the shop and lets its goods
        // be read.
        Panel<CommonTooltipDungeonReward>(CommonTooltip.dungeonRewardPanel).OnConfirmBtnClick();
        // The lowest price among the goods on sale. In the skill shop only what he can learn
        // counts, for a cheaper skill that is closed to him is no use. The furnace has no goods to
        // search; there 200 coins are the limit.
        int cheapest = shop switch
        {
            BonusType.eEquipShop =>
                Panel<BackpackEquipShopPanel>(BackpackInit.equipShopPanel).equipSlotList.Min(static slot => BackpackEquipShopPanel.PriceOf(slot.attr!)),
            BonusType.ePropShop =>
                Panel<BackpackPropShopPanel>(BackpackInit.propShopPanel).saleList.Min(static slot => BackpackPropShopPanel.PriceOf(slot.propAttr!)),
            BonusType.eSkillShop => Panel<BackpackSkillShopPanel>(BackpackInit.skillShop).saleList.Where(static one => one.Attr!.IsCanBeLearned())
                .Min(static one => BackpackSkillShopPanel.PriceOf(one.Attr!)),
            _ => 200,
        };
        BackpackInit.Close(false);
        // Exactly the price is enough, and one coin less is not: for the furnace 200 passes, while
        // 199 turns the label to UI.Worse and names the 200.
        Assert.Equal((false, Localization.Get(shop == BonusType.eMorvane ? "at_reward_furnace" : "at_reward_shop")), Look(cheapest));
        var (isUseless, words) = Look(cheapest - 1);
        Assert.True(isUseless);
        Assert.Contains($"{cheapest}", words);
    }

    /// <summary>The last monster's coins still fly when it opens.</summary>
    [Fact]
    public void A_shop_as_a_reward_counts_the_gold_that_lands()
    {
        GameData.userProperty!.goldCoins = 0;
        Dialogs.ShowDungeonReward(true, [new BonusAttribute { type = BonusType.eSkillShop }]);
        var panel = Panel<CommonTooltipDungeonReward>(CommonTooltip.dungeonRewardPanel);
        panel.Select = panel.buttons.Find(static one => one.Owner.IsShown)!;
        Assert.NotEqual(Localization.Get("at_reward_shop"), panel.tellLabel.Text);
        // The gold arrives with the dialog open and the offer already chosen. Both the purse on
        // the button and the advice below must change, though nobody clicks again.
        Hero.PickUpCoin(9999, false);
        World.Frame();
        Assert.Equal((string.Format(Localization.Get("at_reward_purse"), 9999), Localization.Get("at_reward_shop")),
            (panel.Select.stockLabel.Text, panel.tellLabel.Text));
    }

    /// <summary>A healthy hero has no use for what he is offered, when he has no gold, or a gamepad, which can only leave a shop.</summary>
    [Theory]
    [InlineData(0, UIControlType.eMouse, BonusType.eCoin)]
    [InlineData(9999, UIControlType.eMouse, BonusType.eSkillShop)]
    [InlineData(9999, UIControlType.eJoyStick, BonusType.eCoin)]
    public void Something_among_the_rewards_is_always_of_use(int gold, UIControlType hand, BonusType last)
    {
        GameData.userProperty!.goldCoins = gold;
        GameData.ChangeUIControlType(hand);
        // Three offers that may all be useless to him. When none helps, the skill shop, the last
        // of them, gives way to coins; with 9999 gold and a mouse it stays.
        Dialogs.ShowDungeonReward(true,
            [new() { type = BonusType.eHp, val = 9 }, new() { type = BonusType.eEquipShop }, new() { type = BonusType.eSkillShop }]);
        var offers = Panel<CommonTooltipDungeonReward>(CommonTooltip.dungeonRewardPanel).buttons.Where(static one => one.Owner.IsShown);
        // The panel has its own order of buttons. False sorts before true and OrderBy is stable,
        // so only the coins move to the end and the rest keep their places.
        Assert.Equal([BonusType.eHp, BonusType.eEquipShop, last], offers.Select(static one => one.type).OrderBy(static type => type == BonusType.eCoin));
    }

    [Fact]
    public void Each_tip_has_a_button_that_closes_it()
    {
        (Action Show, Action<CommonTooltipButtons> Close)[] tips =
        [
            (static () => Dialogs.ShowBattleItem(true, "vial"), static button => button.OnBattleItemCloseClick()),
            (static () => Dialogs.ShowPropTip(true, GameData.propMap![PropType.eCross]), static button => button.OnPropCloseBtnClick()),
            (static () => Dialogs.ShowSkillTip(true, "stun"), static button => button.OnSkillTipCloseBtnClick()),
            (static () => Dialogs.ShowMonsterTip(true, GameData.monsterList.OfType<Monster>().First()), static button => button.OnMonsterTipCloseClick()),
        ];
        foreach (var (show, close) in tips)
        {
            show();
            Assert.NotNull(CommonTooltipPanelBase.currentPanel);
            // The button needs no place in the scene, as OnClick only has to pass itself to
            // clickMethod. A tip left open would also spoil the next round, which expects its own
            // panel.
            new CommonTooltipButtons { clickMethod = close }.OnClick();
            Assert.Null(CommonTooltipPanelBase.currentPanel);
        }
    }

    [Fact]
    public void Only_what_is_offered_can_be_taken()
    {
        Dialogs.ShowDungeonReward(true, [new() { type = BonusType.eCoin, val = 12 }, new() { type = BonusType.eHp, val = 30 }]);
        var panel = Panel<CommonTooltipDungeonReward>(CommonTooltip.dungeonRewardPanel);
        Assert.Equal([BonusType.eHp, BonusType.eCoin], panel.buttons.Where(static one => one.Owner.IsShown).Select(static one => one.type));
        // Nothing is chosen yet, so there is nothing to confirm.
        Assert.False(panel.confirmButton.IsUsable);
        int purse = GameData.userProperty!.goldCoins;
        // Health stands before coins in the row, so of these two it can only be button 2 that has
        // the 12 coins. It is clicked last, and its choice is the one that is paid out.
        foreach (int choice in (int[])[0, 2]) panel.buttons[choice].OnClick();
        panel.OnConfirmBtnClick();
        Assert.Equal((purse + 12, false), (GameData.userProperty.goldCoins, panel.Owner.IsShown));
    }

    [Fact]
    public void A_box_keeps_what_does_not_fit()
    {
        var cell = GameData.maskList[0];
        var box = new SceneObject("box").Add(new TreasureBoxMainGame { boxSprite = new Sprite(), matrixPos = cell.matrixPos });
        // Two items and a heap of coins make three rows, while the bag has just one free place.
        box.attr.equipList.AddRange([Item(), Item()]);
        box.attr.coinNum = 30;
        while (Hero.GetEmptyItemCount() > 1) Hero.PickUpEquip(Item());
        Dialogs.ShowTreasureBox(true, box);
        var panel = Panel<CommonTooltipTreasureBox>(CommonTooltip.treasureBox);
        // Rows close up after a take, so the same number can mean another thing next time.
        void Take(int row) => panel.gridObj.Owner.Children[row].Need<TreasureBoxButtons>().OnClick();
        Take(0);
        Take(0); // no room
        Assert.Equal((1, 0, 2), (box.attr.equipList.Count, Hero.GetEmptyItemCount(), panel.gridObj.Owner.Children.Count));
        // Row 1 is the coins by now, which need no place in the bag. The box stays, because one
        // item is still in it.
        Take(1);
        Assert.Equal((0, true), (box.attr.coinNum, box.Exists()));
        // Makes room for the last item. With that the box is empty, and a frame later both it and
        // its panel are gone.
        Hero.itemList[3] = null;
        Take(0);
        World.Frame();
        Assert.False(box.Exists() || panel.Owner.IsShown);
    }

    [Fact]
    public void A_gift_is_taken_whole_or_not_at_all()
    {
        // Marks a gift as waiting; it may be wiped only when everything has been handed over.
        Preferences.SetString("HeroGift", "a gift");
        while (Hero.GetEmptyItemCount() > 1) Hero.PickUpEquip(Item());
        Hero.Hp = 1;
        void Take()
        {
            Dialogs.ShowTombStoneTip(true, 5, 0, Item(), Item());
            Panel<CommonTooltipTombStone>(CommonTooltip.tombStoneTip).OnConfirmClick();
        }
        // Two items and one free place: not even the 5 hit points are given, and the gift goes on
        // waiting.
        Take();
        Assert.Equal((1, 1, "a gift"), (Hero.Hp, Hero.GetEmptyItemCount(), Preferences.GetString("HeroGift", "")));
        Hero.itemList[3] = null;
        // Now both fit: life goes from 1 to 6, the bag is full and the mark is wiped.
        Take();
        Assert.Equal((6, 0, ""), (Hero.Hp, Hero.GetEmptyItemCount(), Preferences.GetString("HeroGift", "")));
    }

    [Fact]
    public void The_sheet_opens_at_the_clicked_state_and_forgets_it()
    {
        var states = BuffManagerBase.GetInstance();
        states.setDeBuff(ActorDebuffState.ePoison, 3);
        states.setDeBuff(ActorDebuffState.eBleed, 1);
        // Clicks the icon beside the hero, not one on the sheet, and the sheet must open with that
        // state chosen.
        Hero.debuffGrid.All<BuffDebuffIconMono>().First(static icon => icon.debuffType == ActorDebuffState.eBleed).OnClick();
        var sheet = Panel<CommonTooltipHeroStatus>(CommonTooltip.heroStatusPanel);
        // Two states are set, so the third icon has to stay hidden.
        Assert.Equal([true, true, false], sheet.debuffIcons.Take(3).Select(static one => one.Owner.IsShown));
        Assert.Contains(DebuffIcon.GetDeBuffDetail(ActorDebuffState.eBleed)!, sheet.detailLabel.Text);
        sheet.OnCloseBtnClick();
        // Closing has dropped the choice, so the sheet opens with its general text and not with
        // the bleeding.
        Dialogs.ShowHeroStatus(true);
        Assert.Equal((null, Localization.Get("at_hero_sheet")), (sheet.Select, sheet.detailLabel.Text));
    }

    /// <summary>What stands in brackets is the difference to what he has in all, also below nothing.</summary>
    [Fact]
    public void The_sheet_tells_what_states_take()
    {
        (Hero.baseAttr.extAttr.dodgeRate, Hero.baseAttr.extAttr.blkRate, Hero.baseAttr.strength, Hero.baseAttr.dex) = (0.11f, 0.05f, 10, 0);
        // Dodging loses 4 of its 11 %. Blocking would lose 20 % but has only 5, so the brackets
        // say -5 % and not -20 %. Half of 10 strength is 5, shown as a number because strength is
        // one.
        Hero.enhanceAttr = new BaseAttribute { extAttr = { dodgeRate = -0.04f, blkRate = -0.2f, strengthRate = -0.5f } };
        Dialogs.ShowHeroStatus(true);
        var sheet = Panel<CommonTooltipHeroStatus>(CommonTooltip.heroStatusPanel);
        Assert.Equal(("11%(-4%)", "5%(-5%)", "10(-5)"), (sheet.dodgeLabel.Text, sheet.blockLabel.Text, sheet.strengthLabel.Text));
    }

    /// <summary>His ring tells it, too, but not to who wears another one.</summary>
    [Fact]
    public void The_sheet_tells_what_his_god_gives_and_takes()
    {
        Dialogs.ShowHeroStatus(true);
        World.Run(0.3f);
        var name = Panel<CommonTooltipHeroStatus>(CommonTooltip.heroStatusPanel).godNameLabel.Owner;
        // Found by position, one unit to the left of the god's name, so whatever lies there must
        // carry the tip.
        var tip = Pointer.At(name.WorldPosition - Vector2.UnitX)!.Need<HoverTip>();
        Assert.Equal("", tip.Text());
        var god = GameData.godMap![GodType.eGodOfEvil];
        Hero.Sati2God(god, true);
        // The tip was fetched before he had this god. Its text is made when asked for, so the same
        // tip now tells of the new one.
        Assert.Contains(god.buffList[0].detail, tip.Text());
    }

    /// <summary>At his highest level, and with a god who lets nobody rise.</summary>
    [Theory, InlineData(9, true, true), InlineData(10, true, false), InlineData(9, false, false)]
    public void Nobody_is_promised_a_level_that_never_comes(int level, bool isCanUpgrade, bool isPromised)
    {
        Hero.isCanUpgrade = isCanUpgrade;
        // The least experience of the level, so the bar stands at 0 if another level can follow.
        // If none can, it is full and the label speaks of the highest level.
        Hero.exp = HeroLevelAttribute.GetMinExpByLevel(level);
        Hero.LevelCheck(level);
        Dialogs.ShowHeroStatus(true);
        var sheet = Panel<CommonTooltipHeroStatus>(CommonTooltip.heroStatusPanel);
        Assert.Equal((!isPromised, isPromised ? 0 : 1), (sheet.expLabel.Text == Localization.Get("cm_hud_highest_level"), sheet.expBar.Value));
        // Puts the sheet to the test: with more than enough experience he must rise exactly when
        // it was promised.
        Hero.AddExp(99_999);
        Assert.Equal(isPromised, Hero.level > level);
    }

    [Theory]
    [InlineData(EquipType.eOffensive, true, true)]
    [InlineData(EquipType.eOffensive, false, false)]
    [InlineData(EquipType.eDefensive, true, false)]
    public void Only_a_second_weapon_has_a_chance_to_hit(EquipType second, bool isUsable, bool isWeapon)
    {
        // With the main hand empty its number is 1(+0) in every row, and only the second hand
        // makes a difference.
        Hero.equipList[(int)EquipSlot.eMainHand] = null;
        Hero.equipList[(int)EquipSlot.eHelpHand] = new()
        {
            slot = EquipSlot.eHelpHand, type = second, attackMode = AttackMode.eMagicAttack, attackRange = AttackRange.eRemote, isValid = isUsable,
        };
        Dialogs.ShowHeroStatus(true);
        var sheet = Panel<CommonTooltipHeroStatus>(CommonTooltip.heroStatusPanel);
        // The slash parts the chances of two hands, so it appears only for an offensive item that
        // is valid. Otherwise the second hand shows the sprite of a plain close attack, though the
        // item itself is magic and remote.
        Assert.Equal(("1(+0)", isWeapon, isWeapon ? "attackTypeMagicRemote" : "attackTypePhysicClose"),
            (sheet.mainHandNumberLabel.Text, sheet.hitLabel.Text.Contains('/'), sheet.helpHandTypeSprite.SpriteName));
    }

    [Fact]
    public void The_first_worship_is_explained_once()
    {
        var altar = new Altar();
        // One whole visit: opens the god box for this altar and agrees to believe.
        void Kneel()
        {
            Dialogs.ShowGodBox(true, "god_rock", "", 0, altar);
            Panel<CommonTooltipGodBox>(CommonTooltip.selectBox).OnBelieveBtnClick();
        }
        // The altar has no god to give yet, so curGod becomes null and the explanation is kept for
        // a worship that succeeds.
        Kneel(); // the god wants more than he has
        Assert.False(Dialogs.IsAlertViewOpen());
        altar.god = new GodAttribute { name = "Rock" };
        Kneel();
        var prayer = Panel<CommonTooltipFirstWorshipPanel>(CommonTooltip.firstWorshipTipPanel);
        Assert.True(prayer.Owner.IsShown);
        prayer.OnConfirmBtnClick();
        // Gives the panel time to go, so that the next visit starts with nothing open.
        World.Run(2);
        Assert.False(Dialogs.IsAlertViewOpen());
        Kneel();
        // All three visits reached the altar, the refused one too, but the third brought no
        // explanation.
        Assert.Equal((3, false), (altar.Asked, Dialogs.IsAlertViewOpen()));
    }

    [Fact]
    public void After_the_verses_comes_the_pay()
    {
        Dialogs.ShowPoem(true);
        World.Run(6);
        var poem = Panel<CommonTooltipPoem>(CommonTooltip.poemPanel);
        // Summed over the lines, as the poem is typed across them: 24 to 27 letters in 4 seconds
        // are 6 to 6.75 a second.
        Assert.InRange(poem.labels.Sum(static line => line.ShownCount), 24, 27); // 4 seconds of typing
        poem.OnCloseClick();
        // The game over screen does not wait for another click; it has to be up within a second of
        // the closing.
        World.Run(1);
        Assert.Equal((false, true, true), (poem.Owner.IsShown, GameOverUI.isShowing, Panel<GameOverUI>(CommonTooltip.gameOver).isGameOver));
    }

    [Fact]
    public void Another_language_puts_the_run_aside()
    {
        (GameOverUI.isCoinPunished, GameOverUI.coinBonus) = (true, 2);
        GameData.ChangeLanguage(LanguageType.eEn);
        // The way back to the main level takes some frames, so the results are read only once it
        // is loaded.
        World.RunUntil(static () => GameScenes.IsLoaded(GameData.GetMainLevelName()));
        // Penalty and bonus are static and would pass into whatever is played next, so they must
        // be cleared. The run itself is kept: GamePause is set and QVXStash is written.
        Assert.Equal((false, 0f, 1), (GameOverUI.isCoinPunished, GameOverUI.coinBonus, Preferences.GetInt("GamePause", 0)));
        Assert.NotEqual("", Preferences.GetString("QVXStash", ""));
    }

    /// <summary>
    /// Plays the altar for the god box: counts the visits and hands out whatever god the test has
    /// put in.
    /// </summary>
    private sealed class Altar : IGodBoxTarget
    {
        public GodAttribute? god;

        public GodAttribute? Offered => god;

        public int Asked { get; private set; }

        /// <summary>
        /// Sets curGod even when god is null, which is how a refusal looks to the dialog.
        /// </summary>
        public void OnGodBoxSelect() => (Asked, GodAttribute.curGod) = (Asked + 1, god);
    }

    /// <summary>Needs more strength than anybody has, so that it goes into the bag.</summary>
    private static EquipAttribute Item() => new() { name = "anvil", slot = EquipSlot.eHead, requiredStrength = 999 };
}
