/*
 * Walks through what the gatehouse offers before a run: rune words paid with stones, perks and
 * props paid with gold, and the doors that lead on. The constructor brings the hero there with a
 * known purse, so that costs can be checked as differences. Tests open a panel by its door, click
 * in it and compare the labels with the game data, in places also with the saved rows. Most waits
 * are there because panels and scenes move before they take the next click.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>What can be had before the descent: rune words, perks and props.</summary>
public sealed class GatehouseTests : WholeGameTest
{
    public GatehouseTests()
    {
        Begin(GameData.GetGorvathShopLevelName());
        World.Run(0.5f);
        UserStarsAttribute.ResetStars(2);
        GameData.userProperty!.goldCoins = 500;
    }

    /// <summary>
    /// Panels and rows are looked up at each use, so a test sees the current ones after a list was
    /// rebuilt.
    /// </summary>
    private static CommonTooltipRuneWordsPanel Words => QVXPanel.GetPanel<CommonTooltipRuneWordsPanel>(CommonTooltip.runeWordsPanel)!;
    private static CommonTooltipCarrayOverPanel Perks => QVXPanel.GetPanel<CommonTooltipCarrayOverPanel>(CommonTooltip.carryOverPanel)!;
    private static List<CarryOverUIItem> Rows => [.. Perks.Owner.All<CarryOverUIItem>()];

    [Fact]
    public void A_rune_word_is_spoken_only_after_a_yes_and_for_its_stones()
    {
        Open("cm_rune_words");
        // The count is taken before the first click, since a question that was cancelled must cost
        // nothing. After the yes the price is the number of entries in mvList.
        int stones = UserStarsAttribute.GetAllStarNums();
        var word = Words.Select!.Attr!;
        Click("cm_activate");
        Click("cm_cancel");
        Assert.Equal(stones, UserStarsAttribute.GetAllStarNums());
        Click("cm_activate");
        World.Run(0.3f);
        Click("cm_confirm");
        Assert.Equal((word.type, stones - word.mvList!.Count), (GameData.selectedConquer, UserStarsAttribute.GetAllStarNums()));
        Assert.True(ShopScene.GetInstance()!.runeWordsLight.IsActive && !Words.Owner.IsActive);
        // A second visit is answered with a message that names the word in use.
        Click("cm_rune_words");
        Assert.True(Sees(string.Format(Localization.Get("at_already_use_rune_word"), word.name)));
    }

    [Theory]
    [InlineData(LanguageType.eEn, "× 1.2")]
    [InlineData(LanguageType.eGer, "× 1,2")]
    [InlineData(LanguageType.eRus, "× 1,2")]
    [InlineData(LanguageType.eJap, "× 1.2")]
    public void A_rune_word_tells_its_worth_as_the_language_writes_numbers(LanguageType language, string worth)
    {
        MorvaneConfig.GetInstance().language = language;
        Open("cm_rune_words");
        Assert.Contains(worth, Words.Select!.scroeLabel.Text);
    }

    [Fact]
    public void Rune_words_turn_page_by_page_and_begin_anew()
    {
        // Leaves only the words with an id below 4 open, few enough for the test to reach the last
        // page.
        foreach (var word in GameData.conquerBaseMap!.Values) word.isUnlock = word.id < 4;
        Open("cm_rune_words");
        Assert.False(Words.carousel.btnLeft.IsUsable);
        var first = Words.Select!.Attr;
        // Four rounds are more than there are pages, so this also shows that the strip stops at
        // index 2, where the right arrow goes dead.
        for (int i = 0; i < 4; i++)
        {
            Click(Words.carousel.btnRight.Owner.WorldPosition);
            Click(Words.carousel.btnRight.Owner.WorldPosition); // one page at a time
            World.Run(0.4f);
        }
        Assert.Equal((2, false), (Words.Select!.index, Words.carousel.btnRight.IsUsable));
        Press(global::Gorvath.Engine.Key.Escape);
        Assert.False(Words.Owner.IsActive);
        Open("cm_rune_words");
        Assert.Equal(first, Words.Select!.Attr);
        Assert.Equal(0, Words.carousel.scroll.Offset.X, 0.01f);
    }

    [Fact]
    public void A_gift_code_brings_a_rune_word_to_the_open_altar()
    {
        var gift = GameData.conquerBaseMap!.Values.First(static word => !word.isUnlock);
        // The panel is opened and closed once before the gift, so that its list exists already;
        // the new word must appear in it all the same.
        Open("cm_rune_words");
        Press(global::Gorvath.Engine.Key.Escape);
        new RedeemPackage { conquer = [new RedeemConquer { clientId = gift.id }] }.Grant();
        Open("cm_rune_words");
        Assert.Contains(gift, Words.Owner.All<RuneWordUIItem>().Select(static row => row.Attr));
    }

    /// <summary>Three incomplete perks are open at a time; a complete one makes room for the next.</summary>
    [Fact]
    public void Perks_cost_gold_and_stay()
    {
        Open("cm_carry_over");
        var (row, perk) = (Rows[0], Rows[0].Attr!);
        int cost = perk.groupList![0].cost;
        Click(row.upgradeBtn.Owner.WorldPosition);
        // Tapped at once after the click, without time in between. If both counted, the level
        // would be 2 and the gold lower than 500 - cost.
        Hand.Tap(row.upgradeBtn.Owner.WorldPosition); // a double click buys one
        Assert.Equal((500 - cost, 1), (GameData.userProperty!.goldCoins, perk.curLevel));
        // The purse and the level are read from the database too, as a purchase must be saved at
        // once.
        Assert.Equal(500 - cost, UserPropertyAttribute.GetUserProperty(GameData.talvoId)!.goldCoins);
        Assert.Equal(1, CarryOverAttribute.GetCarryOverList()![0].curLevel);
        Assert.Equal(["point_02", "point_01"], row.upgradeLevels.Take(2).Select(static pip => pip.SpriteName));

        // One coin less than the second level costs. The gold is changed behind the panel's back,
        // so the list has to be refreshed to take notice.
        GameData.userProperty.goldCoins = perk.groupList[1].cost - 1;
        Perks.RefreshList();
        Click(row.upgradeBtn.Owner.WorldPosition);
        Assert.Equal(1, perk.curLevel);

        GameData.userProperty.goldCoins = 100_000;
        Perks.RefreshList();
        while (!perk.IsComplete()) Click(row.upgradeBtn.Owner.WorldPosition);
        Assert.Equal((false, "levelup_bar_02"), (row.upgradeBtn.Owner.IsActive, row.bgSprite.SpriteName));
        // Rows 0 to 2 are open at first. Completing row 0 leaves two incomplete ones, so row 3
        // comes in, while row 4 has to wait.
        Assert.True(World.RunUntil(static () => Rows[3].scaleTween.IsPlaying));
        Assert.False(Rows[4].scaleTween.IsPlaying);
    }

    [Fact]
    public void The_trader_sells_what_the_hero_takes_down()
    {
        Open("cm_prop_shop");
        var shop = QVXPanel.GetPanel<BackpackPropShopPanel>(BackpackInit.propShopPanel)!;
        // The cheapest prop is taken, as the hero has only the 500 coins from the constructor.
        var cheap = shop.saleList.MinBy(static slot => slot.propAttr!.price)!;
        var type = cheap.propAttr!.type;
        Click(cheap.Owner.WorldPosition);
        Click("cm_bag_buy");
        Press(global::Gorvath.Engine.Key.Escape);
        Click("cm_go_on");
        Assert.True(Reaches(GameData.GetGorvathGodLevelName()));
        Click("cm_descend");
        Assert.True(Reaches(GameData.GetGorvathLevelName()));
        // The list holds just the bought prop, so it has come through two changes of scene and
        // nothing was added on the way.
        Assert.Equal([type], PropUIManager.GetPropsTypeList());
    }

    /// <summary>The gap between them is wide enough for a click, and no scene can follow yet.</summary>
    [Fact]
    public void Whoever_goes_on_while_the_doors_still_open_goes_on()
    {
        var doors = CommonTooltip.Instance!.loading;
        Loading.GotoShopScene(null);
        // Stops at the moment when the loading screen is still shown but its hit box no longer
        // catches clicks, so the click below reaches the button behind it.
        Assert.True(World.RunUntil(() => doors.isShowingLoading && !doors.bgSprite.Owner.Need<HitBox>().Enabled));
        Click("cm_go_on");
        Assert.True(doors.isShowingLoading);
        Assert.True(Reaches(GameData.GetGorvathGodLevelName()));
    }

    /// <summary>
    /// The pause lets the panel finish opening; clicks before that might miss it.
    /// </summary>
    private static void Open(string door)
    {
        Click(door);
        World.Run(0.4f);
    }
}
