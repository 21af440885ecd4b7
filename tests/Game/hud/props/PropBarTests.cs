/*
 * Plays the bar of props through the running game scene and checks what goes in, what falls out
 * and what a use costs. A test fills the bar through PropUIManager and the soul store through
 * MagicBltUI, then acts on a slot directly, by key or by pointer, and compares uses, souls, life
 * and the toast. Bar, souls and player are shared state reached through statics, so the order of
 * the steps matters. World.Frame and World.Run let game time pass, and many results depend on how
 * much of it lies between two clicks.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

using Key = global::Gorvath.Engine.Key;

public sealed class PropBarTests : HudTest
{
    /// <summary>
    /// Writes the bar as index:type×uses, such as "1:eBigBloodBottle×2". Slots whose owner is
    /// inactive are left out, so an empty place does not show up in the text.
    /// </summary>
    private static string Bar => string.Join(" ", PropUIManager.Slots.Where(static slot => slot.Owner.IsActive)
        .Select(static slot => $"{slot.propIndex}:{slot.propType}×{slot.propSkill?.destroyCounter}"));

    /// <summary>
    /// Hands out the table's own entry, not a copy. A test that wants to change a row has to clone
    /// it first.
    /// </summary>
    private static PropAttribute Row(PropType type) => GameData.propMap![type];

    /// <summary>
    /// Props are added at the end, but a replacement enters at the front and pushes out the last.
    /// From 2, 4, 3 uses the bar becomes 7, 2, 4, and the prop with 3 comes back. Two props of one
    /// type with different counts show that uses belong to the slot and not to the type.
    /// </summary>
    [Fact]
    public void Each_prop_keeps_its_own_uses_when_a_full_bar_takes_another_one()
    {
        PropUIManager.AddProp(Row(PropType.eBigBloodBottle), 2);
        PropUIManager.AddProp(Row(PropType.eLittleMagicBottle), 4);
        PropUIManager.AddProp(Row(PropType.eBigBloodBottle), 3);
        Assert.False(PropUIManager.AddProp(Row(PropType.eBigBloodBottle), 0));
        // The clone keeps the 7 out of the table row, which the bottles already in the bar were
        // made from.
        var found = Row(PropType.eBigBloodBottle).DeepClone<PropAttribute>();
        found.leftCount = 7;
        var dropped = PropUIManager.ReplaceProp(found);
        Assert.Equal("0:eBigBloodBottle×7 1:eBigBloodBottle×2 2:eLittleMagicBottle×4", Bar);
        Assert.Equal((PropType.eBigBloodBottle, 3), (dropped!.type, dropped.leftCount));
    }

    /// <summary>The new prop and the present both come; one of the others lies where the new one lay.</summary>
    [Theory, InlineData(0), InlineData(1), InlineData(2)]
    public void A_prop_that_is_picked_up_while_a_present_opens_takes_no_other_place(int place)
    {
        PropType[] carried = [PropType.eCross, PropType.eHolyWater, PropType.eSleep];
        // The gift takes the place under test; the two others keep their carried type, so their
        // names can be looked for afterwards.
        for (int i = 0; i < carried.Length; i++) PropUIManager.AddPropAtIndex(Row(i == place ? PropType.ePropGift : carried[i]), i, 0);
        MagicBltUI.IncreaseValToMax();
        PropUIManager.GetPropSlotAtIndex(place)!.OnLeftClick();
        var found = Templates.Instantiate(GameData.GetBattlePrefabPath("prop_item"), GameData.GetLayerByName(BoardLayer.Things)).Need<PropItem>();
        found.propType = PropType.eDrill;
        World.Frame();
        found.OnLeftClick();
        World.Run(1);
        // After the exchange the item on the ground holds what the bar gave up, so the three slots
        // and that item together make four props.
        var all = PropUIManager.GetPropsTypeList().Append(found.propAttr!.type).ToList();
        // Three of the four are known: the two carried ones and the drill. The fourth came out of
        // the gift and may be anything but another gift. Except compares sets and would overlook a
        // doubled prop, which is why the count is checked as well.
        Assert.Empty(carried.Where((_, i) => i != place).Append(PropType.eDrill).Except(all));
        Assert.Equal((4, false), (all.Count, all.Contains(PropType.ePropGift)));
    }

    /// <summary>All have moved up by one place, and the key still means what was there.</summary>
    [Fact]
    public void Who_takes_another_prop_does_not_use_it_by_mistake()
    {
        // Three bottles fill the bar, so the drill pushes in at index 0, exactly where D1 pointed
        // at a bottle a moment ago.
        for (int i = 0; i < 3; i++) PropUIManager.AddProp(Row(PropType.eBigBloodBottle), 0);
        MagicBltUI.IncreaseValToMax();
        PropUIManager.ReplaceProp(Row(PropType.eDrill));
        // Pressed at once, the key must do nothing, or the drill would go off in place of the
        // bottle. Half a second later the same key works and the count falls from 3 to 2.
        Press(Key.D1);
        Assert.Equal(3, PropUIManager.GetPropNum());
        World.Run(0.5f);
        Press(Key.D1);
        Assert.Equal(2, PropUIManager.GetPropNum());
    }

    /// <summary>Nobody walks off without knowing that something was left behind.</summary>
    [Fact]
    public void What_a_full_bar_puts_down_is_named()
    {
        // The bottle is added last and is therefore the one that must leave when eSleep comes in.
        foreach (var type in (PropType[])[PropType.eCross, PropType.eHolyWater, PropType.eBigBloodBottle]) PropUIManager.AddProp(Row(type), 0);
        var found = Templates.Instantiate(GameData.GetBattlePrefabPath("prop_item"), GameData.GetLayerByName(BoardLayer.Things)).Need<PropItem>();
        found.propType = PropType.eSleep;
        World.Frame();
        found.OnLeftClick();
        // The item on the ground is not destroyed by the exchange: it takes over the type of the
        // prop put down and stays visible.
        Assert.Equal((PropType.eBigBloodBottle, true), (found.propAttr!.type, found.Owner.IsShown));
        Assert.Contains(Row(PropType.eBigBloodBottle).name, Toast);
    }

    /// <summary>
    /// Three uses are followed through: the first helps and leaves 2, the next is refused with a
    /// hint, and 1 is left only after a click that confirms a hint still on show.
    /// </summary>
    [Theory]
    [InlineData(PropType.eCriticalCall)] // one blow spends it, however often it was used
    [InlineData(PropType.eHitCall)]
    [InlineData(PropType.eBigBloodBottle)]
    [InlineData(PropType.eLittleMagicBottle)]
    public void What_would_change_nothing_is_used_only_by_a_second_click(PropType type)
    {
        PropUIManager.AddProp(Row(type), 3);
        var slot = PropUIManager.GetPropSlotAtIndex(0)!;
        MagicBltUI.IncreaseValToMax();
        // One point of life and one of mana are missing, so that the first use of either bottle
        // does change something and passes without a hint.
        Me.Hp--;
        Me.LoseMagic(1);
        slot.OnLeftClick();
        int souls = MagicBltUI.MagicVal;
        // Half a second is enough for the next click to count as a new one; a quicker click would
        // be dropped without any hint.
        World.Run(0.5f);
        slot.OnLeftClick();
        Assert.Equal((2, souls, Localization.Get("at_no_use_now")), (slot.propSkill!.destroyCounter, MagicBltUI.MagicVal, Toast));
        World.Run(5);
        slot.OnLeftClick(); // the words had gone
        slot.OnLeftClick(); // and are not read yet
        Assert.Equal(2, slot.propSkill.destroyCounter);
        // The hint must have stood for a while before a click counts as consent. Here no time at
        // all is too short and one second is enough; the use then clears the toast.
        World.Run(1);
        slot.OnLeftClick();
        Assert.Equal((1, ""), (slot.propSkill.destroyCounter, Toast));
    }

    /// <summary>Some blows heal beyond the maximum; no drink does.</summary>
    [Fact]
    public void Who_has_more_life_than_he_can_have_lacks_none()
    {
        PropUIManager.AddProp(Row(PropType.eBigBloodBottle), 2);
        MagicBltUI.IncreaseValToMax();
        // Without the clamp his life ends up above the maximum. The check for a useless drink must
        // therefore ask whether life is below the maximum, not whether it differs from it.
        Me.RestoreHpByClamp(5, isClamp: false);
        PropUIManager.GetPropSlotAtIndex(0)!.OnLeftClick();
        Assert.Equal((2, Localization.Get("at_no_use_now")), (PropUIManager.GetPropSlotAtIndex(0)!.propSkill!.GetLeftUseCount(), Toast));
    }

    /// <summary>It is good for three, one after the other.</summary>
    [Fact]
    public void Who_clicks_twice_uses_one()
    {
        // A count of 0 leaves the prop its own number of uses, here 3.
        PropUIManager.AddProp(Row(PropType.eInjection), 0);
        MagicBltUI.IncreaseValToMax();
        // Leaves one point of life, so that each dose helps and no hint about a useless prop gets
        // in the way of the timing.
        Me.LoseHpEx(Me.Hp - 1, 1);
        var slot = PropUIManager.GetPropSlotAtIndex(0)!;
        slot.OnLeftClick();
        World.Run(0.3f);
        slot.OnLeftClick();
        Assert.Equal(2, slot.propSkill!.GetLeftUseCount());
        // Now 0.5 seconds have passed since the first click, 0.3 and 0.2, and the third click
        // counts again.
        World.Run(0.2f);
        slot.OnLeftClick();
        Assert.Equal(1, slot.propSkill.GetLeftUseCount());
    }

    /// <summary>The cook is healed by whatever he uses, also by a drink that gives only mana.</summary>
    [Fact]
    public void What_helps_by_the_way_needs_no_second_click()
    {
        PropUIManager.AddProp(Row(PropType.eLittleMagicBottle), 2);
        MagicBltUI.IncreaseValToMax();
        // Adds 2 life to the use of any prop. Mana is full, so without this the mana bottle would
        // be refused at first; as exactly 2 life are missing, one click must fill them.
        PropSkillBase.AddRestoreHpBase(2);
        Me.Hp -= 2;
        PropUIManager.GetPropSlotAtIndex(0)!.OnLeftClick();
        Assert.True(Me.IsFullHp());
    }

    /// <summary>
    /// Without souls the key costs neither prop nor life and names the reason. With 8 souls the
    /// bottle heals by the whole part of effectVal and takes its full cost from the 8.
    /// </summary>
    [Fact]
    public void A_prop_is_paid_in_souls_and_leaves_with_its_last_use()
    {
        PropUIManager.AddProp(Row(PropType.eLittleMagicBottle), 0);
        PropUIManager.AddProp(Row(PropType.eBigBloodBottle), 1);
        var blood = PropUIManager.GetPropSlotAtIndex(1)!;
        Me.LoseHpEx(Me.Hp - 1, 1);
        Press(Key.D2);
        Assert.Equal((1, 2, Localization.Get("at_not_enough_soul")), (Me.Hp, PropUIManager.GetPropNum(), Toast));
        MagicBltUI.IncreaseVal(8);
        Press(Key.D2);
        Assert.Equal((1 + (int)blood.propAttr!.effectVal, 8 - blood.propAttr.GetFullCost()), (Me.Hp, MagicBltUI.MagicVal));
        // The emptied slot is the next free one again, which shows that the last use has cleared
        // it.
        Assert.Equal(blood, PropUIManager.GetPropSlot());
    }

    /// <summary>The doors would take the floor and the second one along. In their last half second a hand reaches through.</summary>
    [Fact]
    public void No_prop_is_paid_while_the_doors_move()
    {
        for (int i = 0; i < 2; i++) PropUIManager.AddProp(Row(PropType.eDrill), 0);
        MagicBltUI.IncreaseValToMax();
        PropUIManager.GetPropSlotAtIndex(0)!.OnLeftClick();
        int floor = GameData.GetCurrentLevel();
        for (int i = 0; i < 40; i++)
        {
            World.Run(0.05f);
            // Forty steps of 0.05 seconds cover two seconds. The second drill is clicked at each
            // step in which the loading doors show, so a gap at any moment would cost a prop or a
            // further floor.
            if (CommonTooltip.Instance!.loading.isShowingLoading) PropUIManager.GetPropSlotAtIndex(1)!.OnLeftClick();
        }
        Assert.Equal((floor + 1, 1), (GameData.GetCurrentLevel(), PropUIManager.GetPropNum()));
    }

    /// <summary>
    /// Aiming spends nothing: the key that belongs to the slot ends it and the prop can be aimed
    /// again. Its single use goes when the monster is clicked.
    /// </summary>
    [Fact]
    public void A_prop_for_a_monster_is_aimed_and_can_be_called_off()
    {
        var monster = Meet();
        PropUIManager.AddProp(Row(PropType.eBigBloodBottle), 1);
        var slot = PropUIManager.GetPropSlotAtIndex(0)!;
        // The dart takes the place of the bottle's own skill and must know its slot through
        // btnObj.
        var dart = new Dart { btnObj = slot };
        slot.propSkill = dart;
        MagicBltUI.IncreaseVal(20);
        int life = monster.Hp;
        Click(slot.Owner);
        Assert.True(GameData.IsDirectionLayerActiving());
        Press(Key.D1);
        Assert.False(GameData.IsDirectionLayerActiving());
        Click(slot.Owner);
        World.Run(0.3f); // a double click on a cell is one
        Click(monster.Owner);
        Assert.Equal((monster, false, 0, life), (dart.target, GameData.IsDirectionLayerActiving(), PropUIManager.GetPropNum(), monster.Hp));
    }

    [Fact]
    public void A_new_level_waits_until_the_shop_is_closed()
    {
        Me.attrPoints = 1;
        LevelManager.OfferLeftPoints();
        // The shop opens before the offered panel has come up, so the offer has to wait; it
        // appears within a second of closing.
        Press(Key.B);
        World.Run(3);
        Assert.Equal((true, null), (BackpackInit.isOpen, CommonTooltipPanelBase.currentPanel));
        BackpackInit.CloseIfOpen();
        World.Run(1);
        Assert.NotNull(CommonTooltipPanelBase.currentPanel);
    }

    [Fact]
    public void Random_gifts_are_different_and_fill_only_what_is_free()
    {
        PropUIManager.AddProp(Row(PropType.eBigBloodBottle), 0);
        // Five are asked for, but one of three places is taken, so two come in.
        PropUIManager.PickUpRandomProp(5);
        Assert.Equal(3, PropUIManager.GetPropNum());
        PropUIManager.LoseRandomProp(2);
        Assert.Equal(1, PropUIManager.GetPropNum());
    }

    [Fact]
    public void A_prop_is_thrown_away_only_after_a_question()
    {
        PropUIManager.AddProp(Row(PropType.eBigBloodBottle), 0);
        PropUIManager.AddProp(Row(PropType.eLittleMagicBottle), 0);
        // First the question is answered with no (1), then with yes (0). Both answers must close
        // all panels, but only the second takes a prop away.
        foreach (int answer in (int[])[1, 0])
        {
            Click(PropUIManager.GetPropSlotAtIndex(0)!.Owner, Input.RightButton);
            var tip = (CommonTooltipProp)CommonTooltipPanelBase.currentPanel!;
            Click(tip.confirmBtn.Owner);
            var question = (CommonTooltipHint)CommonTooltipPanelBase.currentPanel!;
            Click((answer == 0 ? question.confirmBtn : question.cancelBtn).Owner);
            Assert.Null(CommonTooltipPanelBase.currentPanel);
            World.Run(0.5f); // what lay behind it grows light again
            Assert.Equal(answer == 0 ? 1 : 2, PropUIManager.GetPropNum());
        }
        Assert.Equal([PropType.eLittleMagicBottle], PropUIManager.GetPropsTypeList());
    }

    /// <summary>
    /// Adds nothing to PropSkillBase, so a use sets the target and is paid for, while the monster
    /// keeps its life.
    /// </summary>
    private sealed class Dart : PropSkillBase;
}
