/*
 * Plays the way from the town through gatehouse and temple to the first floor, leaves it at
 * different points, and checks that the preparations are still there. The tests mostly click the
 * real buttons and let the world run between the clicks, since scenes and panels need time to
 * open. Each takes a picture of what the player has, ends or leaves the game, enters again and
 * compares. Enter, Leave and State hold the steps and the picture that several of them need.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>What was paid for a run waits for it, however the player leaves before the first floor.</summary>
public sealed class PreparedRunTests : SavedGameTest
{
    /// <summary>
    /// The offers are read slot by slot, so their order counts too, and a slot without a prop
    /// counts as null.
    /// </summary>
    [Fact]
    public void Offers_stay_when_the_program_is_ended_and_nothing_was_bought()
    {
        Start();
        GameData.userProperty!.goldCoins = 0;
        var first = Offers();
        Restart();
        Assert.Equal(first, Offers());

        static List<PropType?> Offers()
        {
            Click("cm_start");
            Assert.True(Reaches(GameData.GetGorvathShopLevelName()));
            World.Run(0.5f);
            Click("cm_prop_shop");
            World.Run(0.5f);
            var shop = World.Roots.Select(static root => root.GetBelow<BackpackPropShopPanel>()).OfType<BackpackPropShopPanel>().First();
            return [.. shop.saleList.Select(static slot => slot.propAttr?.type)];
        }
    }

    /// <summary>
    /// The three ways differ in who gets to save: the way to the town and the closed window both
    /// pass through a question and its answer, while "killed" restarts with no word to the program.
    /// </summary>
    [Theory, InlineData("to the town"), InlineData("window closed"), InlineData("killed")]
    public void Goods_stone_and_god_wait_in_the_gatehouse(string way)
    {
        Start();
        UserStarsAttribute.ResetStars(5);
        GameData.userProperty!.goldCoins = 1000;
        Click("cm_start");
        Assert.True(Reaches(GameData.GetGorvathShopLevelName()));
        World.Run(0.5f);
        Click("cm_prop_shop");
        World.Run(0.5f);
        var shop = World.Roots.Select(static root => root.GetBelow<BackpackPropShopPanel>()).OfType<BackpackPropShopPanel>().First();
        shop.SelectSale = shop.saleList[0];
        var prop = shop.SelectSale!.propAttr!.type;
        Click("cm_bag_buy");
        BackpackInit.CloseIfOpen();
        Click("cm_rune_words");
        World.Run(0.5f);
        Click("cm_activate");
        World.Run(0.3f);
        Click("cm_confirm");
        World.Run(0.5f);
        Click("cm_go_on");
        Assert.True(Reaches(GameData.GetGorvathGodLevelName()));
        World.Run(0.3f);
        var temple = SceneObject.Find("god_scene")!.Need<GodSelectScene>();
        GameData.godMap![GodType.eGodOfRock].isUnlock = true;
        temple.OnGodClickByType(GodType.eGodOfRock);
        temple.OnGodBoxSelect();
        // This frame writes the choice of the god. Without it the killed case would restart from
        // an older save.
        World.Frame();
        var state = State();
        // Less than 1000 gold shows that something was really paid, and the word that the stone
        // was really used. Otherwise the comparisons below could agree on nothing.
        Assert.Equal((prop, GodType.eGodOfRock, true), (state.Prop, state.God, state.Gold < 1000 && state.Word != ConquerType.eUnknow));

        if (way == "to the town")
        {
            CommonTooltipPanelBase.ClearList(); // the first worship has an explanation
            CommonTooltip.Instance!.ShowSetting(true, withButtons: true);
            World.Run(0.5f);
            Click("cm_main_menu");
            World.Run(0.3f);
            // The first click asked for the town; this one answers the question, whose button has
            // the same label.
            Click("cm_main_menu");
            Assert.True(Reaches(GameData.GetMainLevelName()));
        }
        else
        {
            if (way == "window closed")
            {
                App.RequestClose();
                World.Run(0.5f);
                Click("cm_quit");
                World.Run(0.1f);
            }
            Restart();
        }
        Click("cm_start"); // nobody is down there, so nothing is asked or lost
        Assert.True(Reaches(GameData.GetGorvathGodLevelName()), "the god was paid there");
        World.Run(0.3f);
        Assert.Equal(state, State());
        // The scene was loaded anew, so the temple found before is no longer the one on the
        // screen.
        temple = SceneObject.Find("god_scene")!.Need<GodSelectScene>();
        temple.OnGodClickByType(GodType.eGodOfMagic);
        Assert.Null(CommonTooltipPanelBase.currentPanel); // one god a run
        Click("cm_descend");
        Assert.True(Reaches(GameData.GetGorvathLevelName()));
        World.Run(1);
        // The state is compared again after the descent, so neither the second god he clicked nor
        // the stairs may have changed prop, word, god, gold or stones.
        Assert.Equal((1, state), (GameData.GetCurrentLevel(), State()));
        Assert.Equal(Hero.GetCurHero()!.MaxHp, Hero.GetCurHero()!.Hp);
    }

    /// <summary>Perks for life or mana are his at once, and so is an empty bar.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void Who_waits_in_the_gatehouse_has_the_perks_that_were_bought_after_his_props(bool isKilled)
    {
        Start();
        Enter();
        PropUIManager.PickUpRandomProp(1);
        // The hero is put aside before the perk is bought, so what is stored of him knows the prop
        // but not the added life. Entering again has to bring the two together.
        GameData.StashData(false);
        GameData.userProperty!.goldCoins = 1000;
        Click("cm_carry_over");
        World.Run(0.5f);
        int before = Hero.GetCurHero()!.MaxHp;
        var perk = World.Roots.SelectMany(static root => root.All<CarryOverUIItem>()).First(static row => row.Attr!.type == CarryOverType.eHp);
        perk.OnUpgradBtnClick();
        World.Run(0.1f);
        int life = Hero.GetCurHero()!.MaxHp;
        Assert.True(life > before);
        Leave(isKilled);
        Enter();
        // The same maximum as before leaving means that the perk is neither missing nor counted
        // twice. The bar is full, and the prop is still there.
        Assert.Equal((life, life, 1), (Hero.GetCurHero()!.MaxHp, Hero.GetCurHero()!.Hp, PropUIManager.GetPropNum()));
    }

    /// <summary>
    /// One prop thrown away leaves none, so an empty list has to be saved as well; of two, one must
    /// stay. The shoe goes another way, through the backpack, and the prop beside it must survive.
    /// </summary>
    [Theory, InlineData("prop", 1, false), InlineData("prop", 1, true), InlineData("prop", 2, true), InlineData("shoe", 1, true)]
    public void What_is_thrown_away_in_the_gatehouse_does_not_come_back(string thing, int props, bool isKilled)
    {
        Start();
        Enter();
        PropUIManager.PickUpRandomProp(props);
        if (thing == "shoe") Hero.GetCurHero()!.PickUpEquip(new EquipAttribute { id = 99999, name = thing, slot = EquipSlot.eFeet });
        // The thing is stored before it is thrown, so that there is an older save from which it
        // could come back.
        GameData.StashData(false);
        World.Frame();
        if (thing == "prop")
        {
            CommonTooltip.Instance!.ShowPropTip(true, PropUIManager.GetPropList()[0], needDrop: true);
            World.Run(0.5f);
            Click("cm_hud_throw");
            World.Run(0.5f);
            Click("cm_confirm");
        }
        else
        {
            BackpackInit.Show(BackpackType.eBackpack);
            World.Run(0.5f);
            World.Roots.SelectMany(static root => root.All<BackpackItemSlot>()).First(slot => slot.attr?.name == thing).Throw();
        }
        // Counted right after the throw. The short run that follows gives the program time to save
        // before it may be killed.
        var left = Left();
        World.Run(0.1f);
        Leave(isKilled);
        Enter();
        Assert.Equal(left, Left());

        static (int Props, int Shoes) Left() => (PropUIManager.GetPropNum(), Hero.GetCurHero()!.itemList.Count(static item => item?.name == "shoe"));
    }

    /// <summary>What was played before is over: the ordinary stairs lead into an ordinary run, also for whoever has looked into the town once more.</summary>
    [Fact]
    public void The_mode_of_the_last_run_ends_with_it()
    {
        Start();
        UserStarsAttribute.ResetStars(5);
        GameData.gameMode = GameMode.eInfinite;
        EnterDungeon(3);
        // This run is given up unsaved. The later ForceQuit saves, so the menu offers to continue,
        // and that leads into the gatehouse because no floor was entered.
        Hero.ForceQuit(true, isSaveGame: false);
        Assert.True(Reaches(GameData.GetMainLevelName()));
        Click("cm_start");
        Assert.True(Reaches(GameData.GetGorvathShopLevelName()));
        World.Run(0.5f);
        PropUIManager.PickUpRandomProp(1);
        Hero.ForceQuit(true, isSaveGame: true);
        Assert.True(Reaches(GameData.GetMainLevelName()));
        Click("cm_continue_run");
        Assert.True(Reaches(GameData.GetGorvathShopLevelName()));
        World.Run(0.5f);
        Click("cm_go_on");
        Assert.True(Reaches(GameData.GetGorvathGodLevelName()));
        World.Run(0.3f);
        Click("cm_descend");
        Assert.True(Reaches(GameData.GetGorvathLevelName()));
        Assert.Equal((1, GameMode.eNormal, 1), (GameData.GetCurrentLevel(), GameData.gameMode, PropUIManager.GetPropNum()));
    }

    /// <summary>
    /// Expects the menu on the screen and no god paid yet, for with a god the same button leads to
    /// the temple. The half second lets the gatehouse settle before anything is clicked.
    /// </summary>
    private static void Enter()
    {
        Click("cm_start");
        Assert.True(Reaches(GameData.GetGorvathShopLevelName()));
        World.Run(0.5f);
    }

    /// <summary>
    /// A killed program is asked nothing, so only what earlier frames have saved remains. Let the
    /// world run between a change and this call.
    /// </summary>
    private static void Leave(bool isKilled)
    {
        if (!isKilled)
        {
            App.RequestClose();
            World.Run(0.5f);
            Click("cm_quit");
            World.Run(0.1f);
        }
        Restart();
    }

    /// <summary>
    /// Prop and god are null when there is none. As a tuple it compares by value, so one
    /// Assert.Equal covers all five, and it can be taken in gatehouse, temple and dungeon alike.
    /// </summary>
    private static (PropType? Prop, ConquerType Word, GodType? God, int Gold, int Stones) State() =>
        (PropUIManager.GetPropList().FirstOrDefault()?.type, GameData.selectedConquer, GodAttribute.curGod?.type,
            GameData.userProperty!.goldCoins, UserStarsAttribute.GetAllStarNums());
}
