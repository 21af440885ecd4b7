/*
 * Checks how the soul bottle fills, what a click on it gives, when it warns first and how small it
 * can get. The tests set the static MagicBltUI and the hero directly, click the bottle in the bar,
 * then read back souls, life, mana or the toast. A fresh bottle holds 60 souls, and the marks at
 * 20, 40 and 60 decide what a drink is worth. Toasts and warnings go by game time, so the World
 * calls between the steps matter.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class SoulBottleTests : HudTest
{
    /// <summary>
    /// Looked up at each use, so that it is the bottle of the bar that is current then.
    /// </summary>
    private static SceneObject Bottle => GameData.currentBar!.Below("souls")!.Children[1];

    /// <summary>The soldier has 66 hit points: a sip heals 15 % of them, a draught half, the whole bottle all.</summary>
    [Theory]
    [InlineData(19, 0, 0, 19)]
    [InlineData(20, 10, 2, 0)]
    [InlineData(39, 10 + 19, 2, 0)]
    [InlineData(40, 33, 4, 0)]
    [InlineData(75, 65, 6, 0)]
    public void A_click_drinks_the_souls(int souls, int healed, int mana, int left)
    {
        // Room for 80 souls, or the 75 of the last row would not fit. With 1 hit point left, 15 %
        // of 66 is 9.9, healed as 10. Souls above a mark heal one each: 39 gives 10 + 19. The 65
        // is all he lacks.
        MagicBltUI.IncMaxLvl(20);
        MagicBltUI.IncreaseVal(souls);
        Me.LoseHpEx(Me.Hp - 1, 1);
        Me.LoseMagic(Me.Mp);
        Click(Bottle);
        Assert.Equal((1 + healed, mana, left), (Me.Hp, Me.Mp, MagicBltUI.MagicVal));
    }

    /// <summary>Gods and prayers make it smaller, but never too small for a sip.</summary>
    [Theory, InlineData(60, 3), InlineData(50, 2), InlineData(30, 1), InlineData(15, 1)]
    public void It_promises_only_what_it_has_room_for(int room, int draughts)
    {
        // IncMaxLvl takes a difference, so this sets the room itself. At 50 the marks 20 and 40
        // fit; at 15 the room stays at 20, which leaves the sip.
        MagicBltUI.IncMaxLvl(room - MagicBltUI.MaxMagicVal);
        string told = GameData.currentBar!.Below("souls")!.All<HoverTip>().First().Text();
        string[] all = [.. new[] { (20, 0.15f, 2), (40, 0.5f, 4), (60, 1, 6) }
            .Select(static one => string.Format(Localization.Get("at_drink_some"), one.Item1, one.Item2, one.Item3))];
        Assert.Equal(all[..draughts], all.Where(told.Contains));
    }

    [Fact]
    public void A_full_bottle_says_once_that_more_is_lost()
    {
        MagicBltUI.IncreaseVal(59);
        Assert.NotEqual(Localization.Get("at_bottle_full"), Toast);
        MagicBltUI.IncreaseVal(1);
        World.Frame();
        Assert.Equal(Localization.Get("at_bottle_full"), Toast);
        // Time for the toast to go, so that a second one would be seen.
        World.Run(4);
        MagicBltUI.IncreaseVal(5);
        World.Frame();
        Assert.Equal("", Toast);
    }

    /// <summary>Two gods and a bargain could take it away altogether, and every prop with it.</summary>
    [Fact]
    public void Something_is_always_left_of_the_bottle()
    {
        MagicBltUI.IncMaxLvl(-90);
        Assert.Equal(20, MagicBltUI.MaxMagicVal);
        // The loss below 20 is not remembered: 60 - 90 counts as 20, and 10 more make 30.
        MagicBltUI.IncMaxLvl(10);
        Assert.Equal(30, MagicBltUI.MaxMagicVal);
        MagicBltUI.SetStashInfo(new MagicBltStashInfo { maxLv = -10 }); // an older run
        Assert.Equal(20, MagicBltUI.MaxMagicVal);
    }

    /// <summary>At full life 56 souls would go for two points of mana; the second half of a double click is no answer.</summary>
    [Fact]
    public void Who_would_waste_the_souls_is_warned_first()
    {
        MagicBltUI.IncreaseVal(56);
        Me.LoseMagic(2);
        Click(Bottle);
        // 0.4 seconds later a click still counts as part of the first; after another second it is
        // taken as a yes.
        World.Run(0.4f);
        Click(Bottle);
        Assert.Equal((56, string.Format(Localization.Get("at_bottle_wasted"), 56, 0, 2)), (MagicBltUI.MagicVal, Toast));
        World.Run(1);
        Click(Bottle);
        Assert.Equal(0, MagicBltUI.MagicVal);
    }

    /// <summary>The souls would be gone, and he as hurt as before.</summary>
    [Fact]
    public void Who_can_not_be_healed_is_warned_before_he_drinks()
    {
        MagicBltUI.IncreaseVal(60);
        Me.LoseHpEx(Me.Hp - 1, 1);
        Me.LoseMagic(Me.Mp);
        HpRestoreLockAffix.Lock(true);
        Click(Bottle);
        Assert.Equal((60, 1), (MagicBltUI.MagicVal, Me.Hp));
        Assert.Equal(string.Format(Localization.Get("at_bottle_wasted"), 60, 0, 6), Toast);
        HpRestoreLockAffix.Lock(false);
        // Nothing is wasted any more, so this click drinks without a wait.
        Click(Bottle);
        Assert.Equal((0, Me.MaxHp), (MagicBltUI.MagicVal, Me.Hp));
    }

    [Fact]
    public void A_locked_bottle_cannot_be_drunk_and_gains_nothing()
    {
        MagicBltUI.IncreaseVal(30);
        MagicBltUI.isEnable = MagicBltUI.isRestoreEnable = false;
        MagicBltUI.IncreaseVal(10);
        Click(Bottle);
        Assert.Equal((30, true), (MagicBltUI.MagicVal, Bottle.Below("mark_chain")!.IsShown));
        Assert.Equal(string.Format(Localization.Get("at_bottle_corked"), ""), Toast);
    }

    [Fact]
    public void The_level_rises_one_step_a_gain()
    {
        MagicBltUI.IncreaseValToMax();
        var levels = new List<int> { MagicBltUI.GetMbLevel() };
        for (int i = 0; i < 3; i++)
        {
            // The bottle is full already, so each soul lifts the level by one, up to 3.
            MagicBltUI.IncreaseVal(1);
            levels.Add(MagicBltUI.GetMbLevel());
        }
        Assert.Equal([1, 2, 3, 3], levels);
    }

    [Fact]
    public void Souls_heal_who_has_that_gift_until_the_bottle_is_full()
    {
        Me.AddBuffState(ActorBuffState.eRestoreHpBySoul);
        MagicBltUI.IncHpBase(1);
        Me.LoseHpEx(60, 1);
        MagicBltUI.IncreaseVal(55);
        int before = Me.Hp;
        Me.LoseHpEx(before - 1, 1);
        // Only 5 of these 10 souls fit, but all 10 heal, at 2 points each: the base of 1 and the 1
        // added above.
        MagicBltUI.IncreaseVal(10);
        MagicBltUI.IncreaseVal(10); // it is full
        Assert.Equal((1 + 20, 60), (Me.Hp, MagicBltUI.MagicVal));
    }

    [Fact]
    public void Nothing_of_a_run_reaches_the_next_one()
    {
        // No value here equals that of a fresh bottle, so any that survived would show.
        MagicBltUI.SetStashInfo(new MagicBltStashInfo { maxLv = 90, maxLvExtra = 30, magicVal = 50, magicLevel = 2, hpBase = 4, magicBase = 3 });
        Loading.QuitAll();
        Dungeon.Enter(1);
        var bottle = MagicBltUI.GetStashInfo();
        Assert.Equal((60, 0, 0, 0, 1, 0), (bottle.maxLv, bottle.maxLvExtra, bottle.magicVal, bottle.magicLevel, bottle.hpBase, bottle.magicBase));
    }
}
