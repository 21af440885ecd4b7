/*
 * Checks what a prayer costs and what it leads to. The table test calls the god directly: Try lets
 * a ledger note what the hero has, prays, and turns the difference into text for comparison with
 * the row. Other tests go the player's way, from the pray button through the tooltip's confirm
 * button to the next floor, and run the world in between, because the descent takes time. The
 * chosen god is static state in GodAttribute.curGod, so the tests that set it directly put it back
 * to null.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>What gods ask for a way down.</summary>
public sealed class PrayerTests : BoardTest
{
    private const int Price = 10;

    /// <summary>What the hero lacks, and what he pays; nothing, when the god turns him down. He has two stones of each kind.</summary>
    private static readonly ((GodType God, string Lack) Prayer, string Told)[] Prayers =
    [
        ((GodType.eGodOfRock, ""), "life -10, most life -10"),
        ((GodType.eGodOfContract, ""), "life -10, most life -10, mana -1, most mana -1, bottle -5"),
        ((GodType.eGodOfRevenge, ""), "life -64, most life -105"),
        ((GodType.eGodOfMagic, ""), "life -10, most life -10, mana -1, most mana -1"),
        ((GodType.eGodOfGoblin, ""), "life -10, most life -10, gold -100"),
        ((GodType.eGodOfCure, ""), "life -10, most life -10, bottle -5"),
        ((GodType.eGodOfCombat, ""), "life -10, most life -10, blow -1"),
        ((GodType.eGodOfDesolation, ""), "life -10, most life -10, stones 5/5/5"),
        ((GodType.eGodOfEvil, "life"), "-"),
        ((GodType.eGodOfRock, "life"), "refused"),
        ((GodType.eGodOfContract, "mana"), "refused"),
        ((GodType.eGodOfContract, "bottle"), "refused"),
        ((GodType.eGodOfMagic, "mana"), "refused"),
        ((GodType.eGodOfCure, "bottle"), "refused"),
        ((GodType.eGodOfDesolation, "stones"), "refused"),
    ];

    [Fact]
    public void Each_god_has_a_price_and_takes_all_of_it_or_nothing() => Ledger.Compare(Prayers, Try);

    /// <summary>
    /// The price belongs to the number of prayers already made in this run, so the four rounds must
    /// share one hero and one dungeon.
    /// </summary>
    [Fact]
    public void Each_prayer_of_a_run_leads_down_and_costs_more()
    {
        GameData.godMap![GodType.eGodOfRock].Sati(true);
        foreach (int price in (int[])[10, 20, 30, 50])
        {
            Dungeon.CloseTips();
            Me.AttrMaxEnhance(new BaseAttribute { hp = 100 }, true); // he can pay
            // Read after the gift of 100, so that the difference below is the price alone.
            var (floor, life) = (GameData.GetCurrentLevel(), Me.MaxHp);
            Hand.Click(Me.prayBtn.Owner);
            World.Run(0.5f);
            Hand.Click(Assert.IsType<CommonTooltipHint>(CommonTooltipPanelBase.currentPanel).confirmBtn.Owner);
            // The price is gone as soon as he confirms; the floor changes only during the two
            // seconds that follow.
            Assert.Equal(life - price, Me.MaxHp);
            World.Run(2);
            Assert.Equal(floor + 1, GameData.GetCurrentLevel());
        }
    }

    /// <summary>A way down that is not opened costs nothing.</summary>
    [Fact]
    public void Who_is_on_his_way_already_pays_no_god()
    {
        GameData.godMap![GodType.eGodOfRock].Sati(true);
        int life = Me.MaxHp;
        GorvathScene.GotoLevel(GameData.GetCurrentLevel() + 1);
        // Calls the handler directly while the descent to the next floor is under way. Neither the
        // most life nor the count of prayers may move.
        Me.OnHintButtonClick(0);
        Assert.Equal((life, 0), (Me.MaxHp, Me.PrayCounts));
    }

    /// <summary>Some let him go without a curse.</summary>
    [Fact]
    public void Who_comes_back_to_his_god_is_blessed_again()
    {
        var god = GameData.godMap![GodType.eGodOfRock];
        Me.Sati2God(god, isInGame: true);
        Assert.Single(Me.godBuffSkillList);
        god.BetrayalByNoDebuff();
        Assert.Empty(Me.godBuffSkillList);
        Me.Sati2God(god, isInGame: true);
        Assert.Single(Me.godBuffSkillList);
    }

    /// <summary>Below the last boss is nothing, but the endless ways go on. Beside the floor nobody hears him, and he learns why.</summary>
    [Theory]
    [InlineData(GameMode.eInfinite, 20, false, "")]
    [InlineData(GameMode.eDownthrow, 27, false, "")]
    [InlineData(GameMode.eNormal, 20, false, "at_already_max_floor")]
    [InlineData(GameMode.eNormal, 5, true, "at_pray_not_here")]
    public void A_prayer_is_heard_wherever_a_floor_follows(GameMode mode, int floor, bool isAside, string refusal)
    {
        GameData.gameMode = mode;
        Dungeon.Enter(floor);
        Dungeon.CloseTips();
        GameData.godMap![GodType.eGodOfRock].Sati(true);
        if (isAside) SubScene.GenerateSubScene();
        World.Run(1);
        Dungeon.CloseTips();
        Hand.Click(Me.prayBtn.Owner);
        World.Run(0.3f);
        // A heard prayer opens the tooltip that asks for confirmation; a refused one shows the
        // localized reason as a toast.
        if (refusal == "") Assert.IsType<CommonTooltipHint>(CommonTooltipPanelBase.currentPanel);
        else Assert.Equal(Localization.Get(refusal), CommonTooltip.Instance!.toast.label.Text);
    }

    /// <summary>The next run may begin with him, unless the hero has left him or died.</summary>
    [Fact]
    public void The_god_of_a_run_is_remembered()
    {
        var (rock, magic) = (GameData.godMap![GodType.eGodOfRock], GameData.godMap[GodType.eGodOfMagic]);
        // Select is lazy, so each step runs just before its answer is read, and builds on the
        // state the steps before it left. The fourth sets the god again after the betrayal and
        // stashes the hero, which brings magic back; the reset then clears it.
        Assert.Equal([GodType.eGodOfRock, GodType.eGodOfMagic, GodType.eUnkonw, GodType.eGodOfMagic, GodType.eUnkonw], ((Action[])
        [
            () => Me.Sati2God(rock, isInGame: true), () => Me.Sati2God(magic, isInGame: true), () => magic.BetrayalByNoDebuff(),
            () => { GodAttribute.curGod = magic; Hero.Stash(isForceQuit: false); }, Hero.ResetStash,
        ]).Select(static act =>
        {
            act();
            return GameData.GetInitialGodType();
        }));
        GodAttribute.curGod = null;
    }

    private string Try((GodType God, string Lack) prayer)
    {
        var ledger = SetUp();
        foreach (var stone in GameData.starList!) stone.starNums = prayer.Lack == "stones" && stone.mainType == SceneStarType.eSilver ? 0 : 2;
        // Leaves 1 as most mana. The price is 1 too, and the rows expect a refusal: he may not
        // give his last point.
        if (prayer.Lack == "mana") Me.AttrMaxEnhance(new BaseAttribute { magic = 1 - Me.maxAttr.magic }, true);
        if (prayer.Lack == "bottle") MagicBltUI.IncMaxLvl(5 - MagicBltUI.MaxMagicVal);
        GodAttribute.curGod = GameData.godMap![prayer.God];
        World.Frame();
        // The result is dropped on purpose: this takes the preparations out of the account, so
        // that the next Tell names only what the prayer took.
        ledger.Tell();
        string stones = Stones();
        bool isHeard = GodAttribute.curGod.Pray(prayer.Lack == "life" ? Me.MaxHp : Price);
        World.Frame();
        string told = ledger.Tell() + (Stones() == stones ? "" : $", stones {Stones()}");
        GodAttribute.curGod = null;
        // A god who refuses but has taken something gives "refused, ..." which no row expects, so
        // a half-paid price fails the test.
        return isHeard ? told : told == "-" ? "refused" : $"refused, {told}";
    }

    /// <summary>
    /// Sums per main type, in the order in which the types first appear. The 5/5/5 in the table is
    /// thus what remains, not what was paid.
    /// </summary>
    private static string Stones() =>
        string.Join('/', GameData.starList!.GroupBy(static one => one.mainType).Select(static kind => kind.Sum(static one => one.starNums)));
}
