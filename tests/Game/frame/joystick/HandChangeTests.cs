/*
 * Opens windows with one device in charge and then answers them with another, going from mouse to
 * gamepad and back in the middle. Most tests show a window through the shared tooltip, send pad
 * presses or raw pointer events, and compare what was answered, taken or closed. Answers come back
 * through the test object, which is itself the hint target, and a small god box target writes into
 * the same field. Where the first press must already act on the window, the pad is taken up
 * beforehand; elsewhere that first press is the very thing under test.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

using Key = global::Gorvath.Engine.Key;

/// <summary>A player who puts the mouse down for the gamepad, and back, in the middle of whatever is open.</summary>
public sealed class HandChangeTests : HudTest, IHintTarget
{
    /// <summary>
    /// The buttons report 0 and 1, so -1 still means that nobody has answered.
    /// </summary>
    private int answer = -1;

    private static CommonTooltip Dialogs => CommonTooltip.Instance!;

    void IHintTarget.OnHintButtonClick(int index) => answer = index;

    /// <summary>Whoever takes up the pad, and whoever presses it twice, gives nothing up. What he gives up he has chosen.</summary>
    [Fact]
    public void No_quick_press_answers_that_something_is_given_up()
    {
        Dialogs.Ask("Give up the run?", this, isLoss: true);
        World.Run(1);
        var question = (CommonTooltipHint)CommonTooltipPanelBase.currentPanel!;
        var place = question.cancelBtn.Owner.WorldPosition;
        // The mouse was in charge until here, so this press only brings the pad in: no answer
        // arrives and the button stays where it was. The next press takes the plate, which is on
        // cancel, and reports 1.
        Hand.PressPad(JoyStickControl.A);
        Assert.Equal((-1, place), (answer, question.cancelBtn.Owner.WorldPosition)); // for a finger, too
        Assert.True(question.cancelBtn.Owner.Need<UIButton>().IsPlate());
        Hand.PressPad(JoyStickControl.A);
        Assert.Equal(1, answer);

        Dialogs.Ask("Give up the run?", this, isLoss: true);
        // The pad is in charge by now and no press is swallowed. One push to the right leads from
        // cancel to the other button, which reports 0; answer still held 1, so the 0 can only come
        // from this press.
        Hand.Push(JoyStickControl.LeftStickX, 1);
        Hand.PressPad(JoyStickControl.A);
        Assert.Equal(0, answer);
    }

    /// <summary>Betrayal is punished.</summary>
    [Fact]
    public void No_quick_press_leaves_a_god()
    {
        GodAttribute.curGod = GameData.godMap!.Values.First();
        TakePad();
        foreach (bool isChosen in (bool[])[false, true])
        {
            // Round one presses A at once and the target must hear nothing, so answer stays -1.
            // Round two pushes to the right first and gets 0. The order matters, since answer is
            // not reset in between.
            Dialogs.ShowGodBox(true, target: new Statue(this));
            if (isChosen) Hand.Push(JoyStickControl.LeftStickX, 1);
            Hand.PressPad(JoyStickControl.A);
            Assert.Equal(isChosen ? 0 : -1, answer);
        }
    }

    [Theory]
    [InlineData(-1, BonusType.eHp)]
    [InlineData(2, BonusType.eCoin)] // the mouse has chosen already
    public void The_pad_takes_a_reward_that_the_mouse_was_offered(int chosen, BonusType taken)
    {
        // Life has to be missing, or the heal of 3 would have no room and would not be the reward
        // that the pad begins with.
        Me.LoseHp(5);
        Dialogs.ShowDungeonReward(true, [new() { type = BonusType.eHp, val = 3 }, new() { type = BonusType.eCoin, val = 12 }]);
        World.Run(0.3f);
        var panel = (CommonTooltipDungeonReward)CommonTooltipPanelBase.currentPanel!;
        // Button 2 holds the coins although they come second in the list of two, so the index is a
        // place on the panel and not in the list. With -1 nothing is clicked.
        if (chosen >= 0) Click(panel.buttons[chosen].Owner);
        int life = Me.Hp, purse = GameData.userProperty!.goldCoins;
        // This press selects, or keeps what the mouse has selected, and leaves the panel open.
        // Only the second one pays out and closes it, so the coins end at purse + 12 with life
        // unchanged.
        Hand.PressPad(JoyStickControl.A);
        Assert.Equal((taken, true), (panel.Select!.type, panel.Owner.IsShown));
        Hand.PressPad(JoyStickControl.A);
        Assert.Equal(taken == BonusType.eHp ? (life + 3, purse) : (life, purse + 12), (Me.Hp, GameData.userProperty.goldCoins));
        Assert.False(panel.Owner.IsShown);
    }

    /// <summary>At full life the first one would heal nobody.</summary>
    [Fact]
    public void The_pad_begins_with_a_reward_that_is_of_use()
    {
        TakePad();
        // The pad is in charge before the panel opens, so a reward must be selected without any
        // press.
        Dialogs.ShowDungeonReward(true, [new() { type = BonusType.eHp, val = 3 }, new() { type = BonusType.eCoin, val = 12 }]);
        World.Run(0.3f);
        Assert.Equal(BonusType.eCoin, ((CommonTooltipDungeonReward)CommonTooltipPanelBase.currentPanel!).Select?.type);
    }

    /// <summary>The first card that has just one button comes in the tutorial.</summary>
    [Fact]
    public void The_pad_presses_the_golden_button_of_a_card()
    {
        TakePad();
        // Meet() runs as an argument, so the tips that turning over its cover may open are closed
        // before the card is shown. One A has to close each card, because the next round opens
        // another.
        foreach (var show in (Action[])[() => Dialogs.ShowMonsterTip(true, Meet()), static () => Dialogs.ShowBattleItem(true, "a thing"),
            static () => Dialogs.ShowSkillTip(true, "a skill"), static () => Dialogs.ShowTombStoneTip(true)])
        {
            show();
            Assert.True(Dialogs.IsAlertViewOpen());
            Hand.PressPad(JoyStickControl.A);
            Assert.False(Dialogs.IsAlertViewOpen());
        }
    }

    [Fact]
    public void The_pad_spends_the_points_that_the_mouse_was_given()
    {
        Me.attrPoints = 2;
        var (strength, stamina) = (Me.baseAttr.strength, Me.baseAttr.stamina);
        Dialogs.ShowPointModify(true);
        World.Run(0.3f);
        // X only takes up the pad and spends nothing. A then raises strength, the push leads to
        // stamina and the second A raises that; with 2 - 1 - 1 = 0 points left the window is gone.
        Hand.PressPad(JoyStickControl.X);
        Hand.PressPad(JoyStickControl.A);
        Hand.Push(JoyStickControl.LeftStickX, 1);
        Hand.PressPad(JoyStickControl.A);
        Assert.Equal((strength + 1, stamina + 1, 0), (Me.baseAttr.strength, Me.baseAttr.stamina, Me.attrPoints));
        Assert.False(Dialogs.IsAlertViewOpen());
    }

    /// <summary>Also after the pad was pulled out: nothing has to be moved first.</summary>
    [Fact]
    public void Keys_and_buttons_of_the_mouse_act_at_once_after_the_pad()
    {
        TakePad();
        Press(Key.B);
        Assert.True(BackpackInit.isOpen);
        Press(Key.B);
        Assert.False(BackpackInit.isOpen);

        var bag = Me.bagBtn.Owner.WorldPosition;
        // Something must be hovered first, or the null further down would prove nothing.
        Input.Feed(InputEvent.Move(bag));
        World.Run(0.1f);
        Assert.NotNull(Pointer.Hovered);
        TakePad();
        World.Run(0.1f);
        // A shift by (1, 1) is too small to bring the mouse back, though the pointer still lies
        // over the bag's button.
        Input.Feed(InputEvent.Move(bag + new System.Numerics.Vector2(1, 1))); // somebody has knocked against the table
        World.Frame();
        Assert.Equal((null, false), (Pointer.Hovered, MouseCursor.IsVisible)); // a pointer that nobody sees lights nothing
        // Press and release arrive within one frame. They must wake the mouse and open the bag
        // together, with no click lost on the change.
        Input.Feed(InputEvent.Press(bag));
        Input.Feed(InputEvent.Release(bag));
        World.Frame();
        Assert.True(BackpackInit.isOpen && MouseCursor.IsVisible);
        TakePad();
        Input.Feed(InputEvent.Wheel(bag, 1));
        World.Frame();
        Assert.True(MouseCursor.IsVisible);
    }

    [Fact]
    public void Escape_leaves_a_field_and_not_the_window_around_it()
    {
        Dialogs.ShowSetting(true);
        var setting = (CommonTooltipSetting)CommonTooltipPanelBase.currentPanel!;
        setting.redeemKeyInputLabel.Focus();
        // The field with the focus takes the first Escape for itself; only the second one reaches
        // the window.
        Press(Key.Escape);
        Assert.Equal((false, true), (setting.redeemKeyInputLabel.HasFocus, setting.Owner.IsShown));
        Press(Key.Escape);
        Assert.False(setting.Owner.IsShown);
    }

    [Fact]
    public void Escape_leaves_what_lies_in_a_chest()
    {
        Dialogs.ShowTreasureBox(true, new SceneObject("box").Add(new TreasureBoxMainGame { boxSprite = new Sprite() }));
        Press(Key.Escape);
        Assert.False(Dialogs.IsAlertViewOpen());
    }

    private sealed class Statue(HandChangeTests test) : IGodBoxTarget
    {
        public GodAttribute? Offered => null;

        /// <summary>
        /// Reports the same 0 as a hint button that gives something up, so the god box can be
        /// checked through the same field.
        /// </summary>
        public void OnGodBoxSelect() => test.answer = 0;
    }

    private static void TakePad()
    {
        // The hidden cursor is the proof that the pad is in charge, which the callers build on.
        Hand.PressPad(JoyStickControl.LeftStickPress);
        Assert.False(MouseCursor.IsVisible);
    }
}
