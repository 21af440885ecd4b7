/*
 * Checks the temple scene before the first floor: paying for a god, the doors to other modes, and
 * the difficulty. Open walks there through the shop, and only then do the tests set gods, words or
 * wins, as these live in static state and Preferences and not in the scene. Where the scene
 * decides something as it loads, the test loads it again after the change.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>The gods and doors before the first floor.</summary>
public sealed class TempleTests : WholeGameTest
{
    /// <summary>
    /// Found anew at each use, because loading the scene again replaces the object.
    /// </summary>
    private static GodSelectScene Temple => SceneObject.Find("god_scene")!.Need<GodSelectScene>();

    [Fact]
    public void One_god_is_worshipped_and_paid_for()
    {
        Open();
        var rock = Add(GodType.eGodOfRock, 50);
        Add(GodType.eGodOfMagic, 5000);
        // With 100 coins the price of 5000 can't be paid, so god, purse and isUsed all stay as
        // they were.
        Temple.OnGodClickByType(GodType.eGodOfMagic);
        Temple.OnGodBoxSelect();
        Assert.Equal((null, 100, false), (GodAttribute.curGod, GameData.userProperty!.goldCoins, Temple.isUsed));
        Temple.OnGodClickByType(GodType.eGodOfRock);
        // That makes 100 - 50 - 10 = 40.
        Temple.OnGodBoxSelect(); // 50, and a tenth of the purse
        Assert.Equal((rock, 40), (GodAttribute.curGod, GameData.userProperty.goldCoins));
        // Now the purse would cover 5000 and a tenth, 999, so it is the earlier choice and not the
        // price that stands in the way.
        GameData.userProperty.goldCoins = 9999;
        Temple.OnGodClickByType(GodType.eGodOfMagic);
        Temple.OnGodBoxSelect();
        Assert.Equal((rock, 9999), (GodAttribute.curGod, GameData.userProperty.goldCoins));

        GameScenes.Load(GameData.GetGorvathGodLevelName()); // another visit
        World.Run(0.2f);
        // Loading the scene again must not give a second choice within the same run.
        Assert.Equal((rock, true), (GodAttribute.curGod, Temple.isUsed));

        // Without a saved run the god belongs to nobody, so the next visit has to drop him and set
        // the count of betrayals to zero.
        Preferences.SetString("QVXStash", ""); // he is left over from another run
        GameScenes.Load(GameData.GetGorvathGodLevelName());
        World.Run(0.2f);
        Assert.Null(GodAttribute.curGod);
        Assert.Equal(0, GodAttribute.betrayalCounts);
    }

    /// <summary>He chooses one of them next.</summary>
    [Theory, InlineData("heard"), InlineData("heard\nand paid")]
    public void No_message_lies_on_the_difficulties_or_the_ways_down(string words)
    {
        Open();
        CommonTooltip.Instance!.ShowToast(words, 3, false);
        World.Run(0.3f);
        var place = CommonTooltip.Instance.toast.back.CanvasBounds;
        var labels = Temple.Owner.All<Label>().Where(static label => label.IsOn).Select(static label => label.CanvasBounds);
        var buttons = Temple.hardSelectObj.All<UIButton>().Select(static one => one.Owner.Need<Widget>().CanvasBounds);
        // An empty cut means that two areas share nothing. Labels that are off are left out above,
        // as nobody can read them.
        Assert.All(labels.Concat(buttons), one => Assert.True(one.Cut(place).IsEmpty));
    }

    /// <summary>
    /// A win or the unlocked word is enough by itself; with neither, the mode stays normal.
    /// </summary>
    [Theory]
    [InlineData(false, false, GameMode.eNormal)]
    [InlineData(true, false, GameMode.eDownthrow)]
    [InlineData(false, true, GameMode.eDownthrow)]
    public void A_door_opens_to_who_has_won_or_knows_its_word(bool hasWon, bool knowsWord, GameMode entered)
    {
        Open();
        if (hasWon) Preferences.SetInt("WiKilledCounts", 1);
        if (knowsWord) GameData.conquerBaseMap![ConquerType.eDownthrowMode] = new ConquerAttribute { isUnlock = true };
        Click("cm_broken_mode");
        World.Run(0.3f);
        // A question can be cancelled, a refusal just confirmed, so cm_cancel tells whether the
        // door is open. The confirm click below therefore works in both cases, but starts loading
        // in one.
        Assert.Equal(entered != GameMode.eNormal, Sees("cm_cancel"));
        Click("cm_confirm");
        Assert.Equal(entered != GameMode.eNormal, CommonTooltip.Instance!.loading.isShowingLoading);
        Assert.Equal(entered, GameData.gameMode);
    }

    /// <summary>A run has one mode.</summary>
    [Theory, InlineData(ConquerType.eDownthrowMode, false), InlineData(ConquerType.eInfiniteMode, true), InlineData(ConquerType.eLucky, true)]
    public void A_rune_word_shuts_the_door_that_leads_elsewhere(ConquerType word, bool isOpen)
    {
        Open();
        // A win is noted first, so that a shut door can be blamed on the word alone.
        Preferences.SetInt("WiKilledCounts", 1);
        ConquerFactory.InitByType(word);
        Click("cm_endless_mode");
        World.Run(0.3f);
        Assert.Equal(isOpen, Sees("cm_cancel"));
        Click("cm_confirm");
        Assert.Equal(isOpen, GameData.gameMode == GameMode.eInfinite);
    }

    [Fact]
    public void Some_conquests_fix_the_difficulty()
    {
        Open();
        GameData.selectedConquer = ConquerType.eInfiniteMode;
        // The difficulty is settled while the scene loads, so the conquest is set first and the
        // scene loaded again. The choice is then gone, and eNightmare with a factor of 1 is fixed.
        GameScenes.Load(GameData.GetGorvathGodLevelName());
        World.Run(0.2f);
        Assert.False(Sees("cm_difficulty"));
        Assert.Equal((SceneMode.eNightmare, 1), (GameData.sceneMode, GameOverUI.sceneModeFactor));
    }

    private static void Open()
    {
        Begin(GameData.GetMainLevelName());
        GameScenes.Load(GameData.GetGorvathShopLevelName());
        World.Run(0.2f);
        GameScenes.Load(GameData.GetGorvathGodLevelName());
        World.Run(0.2f);
    }

    private static GodAttribute Add(GodType type, int price)
    {
        // Unlocked and with one buff, so that price and purse are left to decide. An entry of the
        // same type is replaced, which is why this must follow Open.
        var god = new GodAttribute { type = type, isUnlock = true, outSatiCost = price, buffList = [new GodBuffAttribute()] };
        (GameData.godMap ??= [])[type] = god;
        return god;
    }
}
