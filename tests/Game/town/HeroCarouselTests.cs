/*
 * Tests the strip of hero cards in the gatehouse: how it moves, what a card tells, and how a hero
 * is chosen or bought. A typical test enters the shop, opens the panel, brings a card into sight
 * and clicks it, then compares the labels with the game data or with the hero who stands there
 * after the scene was loaded again. Choosing another hero reloads the shop, so such tests wait for
 * the loading screen first and for the scene after it. Positions in the strip are counted in
 * cards, through Place.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>Choosing and buying heroes in the gatehouse.</summary>
public sealed class HeroCarouselTests : WholeGameTest
{
    /// <summary>
    /// Asked from the scene at each use, because the shop is loaded anew after a choice and the old
    /// panel is gone with it.
    /// </summary>
    private static MainSceneSelectHeroPanel Panel => ShopScene.GetInstance()!.selectHeroPanel;

    /// <summary>
    /// The number of cards that have left the view on the left. A card is 90 wide and the offset
    /// falls as the strip moves on, so an offset of -180 gives 2.
    /// </summary>
    private static float Place => -Panel.carousel.scroll.Offset.X / 90;

    [Fact]
    public void Another_hero_goes_down_with_the_props_and_rules_of_the_run()
    {
        Open();
        Click("Mage");
        Click("cm_choose");
        // The shop is the current scene already, so waiting for its name alone would succeed at
        // once. The loading screen shows that the change has begun.
        Assert.True(World.RunUntil(static () => CommonTooltip.Instance!.loading.isShowingLoading));
        Assert.True(Reaches(GameData.GetGorvathShopLevelName()));
        World.Run(0.2f);
        Assert.Equal(HeroType.eMage, Hero.GetCurHero()!.heroType);
        Click("cm_heroes");
        World.Run(0.3f);
        Assert.Equal("Mage", Panel.Select!.nameLabel.Text);
        var hero = Hero.GetCurHero()!;
        Assert.Equal(
            (hero.attackLabel.Text, $"{hero.MaxHp}", $"{hero.MaxMp}", hero.skillList[0].skillName),
            (Panel.damageLabel.Text, Panel.lifeLabel.Text, Panel.manaLabel.Text, Panel.skillLabel.Text));
        // Choosing the same hero again only closes the panel; no scene is loaded.
        Click("cm_choose"); // he is chosen already
        Assert.False(Panel.Owner.IsActive || CommonTooltip.Instance!.loading.isShowingLoading);
    }

    /// <summary>Also who has a second weapon in the bag or in hand, or strikes harder than others, and under the rune word that halves his life.</summary>
    [Theory]
    [InlineData(HeroType.eAdventurer), InlineData(HeroType.eThief), InlineData(HeroType.eMorte), InlineData(HeroType.eMage, ConquerType.eAtkUpAndLifeRefDown)]
    public void A_card_promises_what_he_will_have(HeroType type, ConquerType word = ConquerType.eUnknow)
    {
        Begin(GameData.GetMainLevelName());
        HeroDatabase.UnlockHero((int)type, true);
        Enter();
        // The panel is closed and opened again around the rune word, so that the card is reckoned
        // with the word in force.
        Panel.OnCloseBtnClick();
        ConquerFactory.InitByType(word);
        Click("cm_heroes");
        // Set directly instead of by a click, since the card may lie outside the visible part of
        // the strip.
        Panel.Select = Panel.Owner.All<MainSceneHeroButton>().First(card => card.heroAttr!.heroType == type);
        // Kept as texts before the choice, because the panel doesn't outlive the change of scene.
        var promised = (Panel.damageLabel.Text, Panel.lifeLabel.Text, Panel.hitLabel.Text);
        World.Run(0.3f);
        Click("cm_choose");
        Assert.True(World.RunUntil(static () => CommonTooltip.Instance!.loading.isShowingLoading));
        Assert.True(Reaches(GameData.GetGorvathShopLevelName()));
        World.Run(0.2f);
        var hero = Hero.GetCurHero()!;
        CommonTooltip.Instance!.ShowHeroStatus(true);
        string hits = QVXPanel.GetPanel<CommonTooltipHeroStatus>(CommonTooltip.heroStatusPanel)!.hitLabel.Text;
        Assert.Equal((type, promised), (hero.heroType, (hero.attackLabel.Text, $"{hero.MaxHp}", hits)));
    }

    /// <summary>Who is chosen already can be seen, wherever he stands in the strip.</summary>
    [Theory, InlineData(HeroType.eSoldier, 0), InlineData(HeroType.eMonk, 3), InlineData(HeroType.eWitch, 8)]
    public void It_opens_where_the_chosen_one_stands(HeroType hero, int place)
    {
        Begin(GameData.GetMainLevelName());
        // Saved before the shop is loaded, so that the scene starts with this hero.
        UserActiveHeroAttribute.UpdateUserActiveHero(GameData.talvoId, (int)hero);
        GameScenes.Load(GameData.GetGorvathShopLevelName());
        World.Run(0.3f);
        Click("cm_heroes");
        World.Run(0.3f);
        Assert.Equal((hero, place), (Panel.Select!.heroAttr!.heroType, (int)MathF.Round(Place)));
        // Five cards are in sight at a time, so the chosen one must be at most four places after
        // the first.
        Assert.InRange(Panel.Select.index, place, place + 4);
    }

    [Theory]
    [InlineData(5999, false)]
    [InlineData(6000, true)]
    public void A_hero_for_sale_costs_6000(int gold, bool isEnough)
    {
        Open();
        GameData.userProperty!.goldCoins = gold;
        Panel.carousel.GoToIndex(3, false);
        World.Run(0.5f);
        Click("Monk");
        // A hero who isn't owned hides his values behind a question mark and can't be chosen.
        Assert.Equal("?", Panel.strengthLabel.Text);
        Assert.False(Panel.startButton.Owner.IsActive);
        Click("cm_buy_hero");
        if (isEnough)
        {
            World.Run(0.5f);
            Assert.Equal(gold, GameData.userProperty.goldCoins); // he is asked first
            Click("cm_confirm");
        }
        Assert.Equal((isEnough ? 0 : gold, isEnough), (GameData.userProperty.goldCoins, Panel.startButton.Owner.IsActive));
        Assert.Equal(isEnough, HeroAttrClone.GetHeroById((int)HeroType.eMonk).isUnlock);
        Assert.Equal(isEnough ? "2" : "?", Panel.strengthLabel.Text);
    }

    /// <summary>Whatever was bought before or after him, and however often the panel was open.</summary>
    [Fact]
    public void A_hired_hero_stays()
    {
        Open();
        Panel.OnCloseBtnClick();
        // A perk is raised between two openings of the panel, so the purchase must hold although
        // other data was changed before it.
        CarryOverFactory.UpdateCarryOver(CarryOverType.eHp, 10);
        GameData.userProperty!.goldCoins = 6000;
        Click("cm_heroes");
        Panel.carousel.GoToIndex(3, false);
        World.Run(0.5f);
        Click("Monk");
        Click("cm_buy_hero");
        World.Run(0.5f);
        Click("cm_confirm");
        World.Run(0.3f);
        Click("cm_choose");
        Assert.True(World.RunUntil(static () => CommonTooltip.Instance!.loading.isShowingLoading));
        Assert.True(Reaches(GameData.GetGorvathShopLevelName()));
        Click("cm_heroes");
        World.Run(0.3f);
        // Read after a full reload of the shop, so the card must get its unlocked state from what
        // was kept, not from the old panel.
        Assert.Equal(("Monk", false, true), (Panel.Select!.nameLabel.Text, Panel.Select.isLock, Panel.startButton.Owner.IsActive));
    }

    /// <summary>The panel was open before, and tells the change at once.</summary>
    [Theory, InlineData("perk", 10), InlineData("story", 3), InlineData("rune word without perks", -20), InlineData("won under it", 3)]
    public void A_card_tells_the_life_that_the_hero_will_have(string change, int difference)
    {
        Begin(GameData.GetMainLevelName());
        CarryOverFactory.UpdateCarryOver(CarryOverType.eHp, 20);
        Enter();
        int before = Life();
        Panel.OnCloseBtnClick();
        if (change == "perk") CarryOverFactory.UpdateCarryOver(CarryOverType.eHp, 10);
        // The ban takes away the 20 life of the perk that was given at the start, hence the -20.
        if (change is "rune word without perks" or "won under it") ConquerFactory.InitByType(ConquerType.eBanCarryover);
        if (change is "story" or "won under it") EventResultFactory.PlusHeroAttr(HeroType.eSoldier, "eHp", 3);
        if (change == "won under it")
        {
            // The end of the run lifts the ban: the 20 count again and the 3 from the story are
            // added, so the difference is 3 and not -17.
            GameData.ResetAllData();
            Enter();
        }
        else
        {
            Click("cm_heroes");
            World.Run(0.3f);
        }
        Assert.Equal(before + difference, Life());

        static int Life() => int.Parse(Panel.lifeLabel.Text, null);
    }

    /// <summary>It was bought a moment ago, and a rune word may forbid it.</summary>
    [Theory, InlineData(ConquerType.eUnknow, 10), InlineData(ConquerType.eBanCarryover, 0)]
    public void His_card_and_his_bag_tell_the_luck_of_a_perk(ConquerType word, int more)
    {
        // Luck() expects an open hero panel and leaves one open, so it can be called twice in a
        // row.
        Open();
        var (card, bag) = Luck();
        ConquerFactory.InitByType(word);
        CarryOverFactory.UpdateCarryOver(CarryOverType.eLucky, 10);
        // Card and bag are compared with their own earlier values, as the two need not show the
        // same number. Under the ban neither may grow.
        Assert.Equal((card + more, bag + more), Luck());

        static (int Card, int Bag) Luck()
        {
            Panel.OnCloseBtnClick();
            BackpackInit.Show(BackpackType.eBackpack);
            string bag = BackpackInit.Instance.Owner.All<BackpackAttrbuite>().First(static one => one.type == BackpackAttrType.eLuck).label.Text;
            BackpackInit.Close(false);
            Click("cm_heroes");
            World.Run(0.3f);
            return (int.Parse(Panel.luckLabel.Text, null), int.Parse(bag, null));
        }
    }

    [Fact]
    public void A_hero_who_must_be_earned_is_not_for_sale()
    {
        Open();
        // More than the 6000 that a hero for sale costs, so a missing button can't be blamed on
        // the purse.
        GameData.userProperty!.goldCoins = 9999;
        // Asks for a place beyond the last one. The strip stops at its end, which is why the right
        // arrow is dead below.
        Panel.carousel.GoToIndex(10, false);
        World.Run(0.5f);
        Click("Witch");
        Assert.False(Sees("cm_buy_hero"));
        Assert.Contains("Nightmare", Panel.unlockLabel.Text);
        Assert.False(Panel.carousel.btnRight.IsUsable);
    }

    /// <summary>The arrows move his card out of sight, and leave the choice.</summary>
    [Theory, InlineData("Thief", 0), InlineData("Witch", 10)]
    public void What_is_told_of_a_hero_begins_with_his_name(string hero, int place)
    {
        Open();
        Panel.carousel.GoToIndex(place, false);
        World.Run(0.5f);
        Click(hero);
        // An owned or buyable hero may show his description and a locked one his condition, so the
        // label that is visible is the one to read.
        Assert.Contains(hero, Panel.descriptionLabel.Owner.IsShown ? Panel.descriptionLabel.Text : Panel.unlockLabel.Text);
    }

    [Fact]
    public void The_strip_rests_on_whole_places()
    {
        Open();
        Assert.False(Panel.carousel.btnLeft.IsUsable);
        Click(SceneObject.Find("button_right")!.WorldPosition);
        Click(SceneObject.Find("button_right")!.WorldPosition); // still moving: ignored
        World.Run(0.5f);
        Assert.Equal(1, Place, 3);
        // From place 1 a pull of 130 leads to 1 + 130 / 90 = 2.4, and the strip then settles on
        // the nearest whole place, 2.
        Drag(-130); // to 2.4
        World.Run(0.5f);
        Assert.Equal(2, Place, 3);
        // A pull of 500 is worth more than five cards and goes past the beginning. The strip gets
        // more time here to come back to 0.
        Drag(500);
        World.Run(1.5f);
        Assert.Equal(0, Place, 3);
        Assert.False(Panel.carousel.btnLeft.IsUsable);
    }

    /// <summary>However fast the stick is pushed, and wherever the strip was moved before.</summary>
    [Theory, InlineData(8, 0), InlineData(3, 8)]
    public void The_chosen_hero_stays_in_sight(int pushes, int place)
    {
        Open();
        PressPad(JoyStickControl.LeftStickPress);
        // Moves only the strip and not the choice, so in the second case the first push starts
        // from a card out of sight.
        Panel.carousel.GoToIndex(place, false);
        World.Run(0.3f);
        for (int i = 0; i < pushes; i++)
        {
            Hand.Push(JoyStickControl.LeftStickX, 1);
            // Shorter than the time a move of the strip is given elsewhere, so pushes arrive while
            // it is still moving.
            World.Run(0.1f);
        }
        World.Run(0.3f);
        // The choice must lie among the five visible cards; the 0.01 allows for rounding of the
        // offset.
        Assert.InRange(Panel.Select!.index - Place, 0, 4.01f);
    }

    [Fact]
    public void Closing_it_in_the_middle_of_a_move_leaves_the_arrows_alive()
    {
        Open();
        Panel.carousel.GoToIndex(1, false);
        // A single frame, so the move has begun but is far from done when the panel closes.
        World.Frame();
        Panel.OnCloseBtnClick();
        World.Frame();
        Click("cm_heroes");
        World.Run(0.3f);
        // If the broken move still counted as running, this one would be ignored and the strip
        // would not get to 1.
        Panel.carousel.GoToIndex(1, false);
        World.Run(0.5f);
        Assert.Equal(1, Place, 3);
    }

    private static void Open()
    {
        Begin(GameData.GetMainLevelName());
        Enter();
    }

    /// <summary>
    /// Apart from Open, so that a test can change heroes, perks or data between the main scene and
    /// the shop.
    /// </summary>
    private static void Enter()
    {
        GameScenes.Load(GameData.GetGorvathShopLevelName());
        World.Run(0.3f);
        Click("cm_heroes");
        World.Run(0.3f);
    }

    /// <summary>
    /// Holds the pointer down and moves it in ten equal steps, one per frame, as a hand would. A
    /// negative distance pulls the strip to the left, towards later heroes.
    /// </summary>
    private static void Drag(float by)
    {
        var from = new Vector2(0, 90);
        Input.Feed(InputEvent.Press(from));
        World.Frame();
        for (int step = 1; step <= 10; step++)
        {
            Input.Feed(InputEvent.Move(from + new Vector2(by * step / 10, 0)));
            World.Frame();
        }
        Input.Feed(InputEvent.Release(from + new Vector2(by, 0)));
        World.Frame();
    }
}
