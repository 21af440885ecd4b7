using Gorvath.Engine;

namespace Gorvath.Tests;

using Key = global::Gorvath.Engine.Key;

/// <summary>A player who puts the mouse down for the gamepad, and back, in the middle of whatever is open.</summary>
public sealed class HandChangeTests : HudTest, IHintTarget
{
    private int answer = -1;

    private static CommonTooltip Dialogs => CommonTooltip.Instance!;

    void IHintTarget.OnHintButtonClick(int index) => answer = index;

    /// <summary>What the mouse was asked is not confirmed by the button that takes the pad up; and gold is always what the next press does.</summary>
    [Fact]
    public void A_question_is_asked_anew_for_another_hand()
    {
        Dialogs.Ask("Give up the run?", this, isLoss: true);
        World.Run(0.3f);
        var question = (CommonTooltipHint)CommonTooltipPanelBase.currentPanel!;
        Assert.Equal(question.cancelBtn, Golden());
        Hand.PressPad(JoyStickControl.A);
        Assert.Equal((-1, question.confirmBtn), (answer, Golden()));

        var place = question.confirmBtn.Owner.WorldPosition;
        Hand.Touch(place); // there lies the other answer for a finger
        Assert.Equal((-1, question.cancelBtn), (answer, Golden()));
        Assert.Equal(place, question.cancelBtn.Owner.WorldPosition);
        Hand.Touch(place);
        Assert.Equal(1, answer);

        Dialogs.Ask("Give up the run?", this, isLoss: true);
        Hand.PressPad(JoyStickControl.A);
        Hand.PressPad(JoyStickControl.A);
        Assert.Equal(0, answer);

        CommonTooltipButtons Golden() => question.confirmBtn.Owner.Need<UIButton>().NormalSprite == "frame_plate" ? question.confirmBtn : question.cancelBtn;
    }

    [Theory]
    [InlineData(-1, BonusType.eHp)]
    [InlineData(2, BonusType.eCoin)] // the mouse has chosen already
    public void The_pad_takes_a_reward_that_the_mouse_was_offered(int chosen, BonusType taken)
    {
        Me.LoseHp(5);
        Dialogs.ShowDungeonReward(true, [new() { type = BonusType.eHp, val = 3 }, new() { type = BonusType.eCoin, val = 12 }]);
        World.Run(0.3f);
        var panel = (CommonTooltipDungeonReward)CommonTooltipPanelBase.currentPanel!;
        if (chosen >= 0) Click(panel.buttons[chosen].Owner);
        int life = Me.Hp, purse = GameData.userProperty!.goldCoins;
        Hand.PressPad(JoyStickControl.A);
        Assert.Equal((taken, true), (panel.Select!.type, panel.Owner.IsShown));
        Hand.PressPad(JoyStickControl.A);
        Assert.Equal(taken == BonusType.eHp ? (life + 3, purse) : (life, purse + 12), (Me.Hp, GameData.userProperty.goldCoins));
        Assert.False(panel.Owner.IsShown);
    }

    [Fact]
    public void The_pad_spends_the_points_that_the_mouse_was_given()
    {
        Me.attrPoints = 2;
        var (strength, stamina) = (Me.baseAttr.strength, Me.baseAttr.stamina);
        Dialogs.ShowPointModify(true);
        World.Run(0.3f);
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
        Input.Feed(InputEvent.Move(bag));
        World.Run(0.1f);
        Assert.NotNull(Pointer.Hovered);
        TakePad();
        World.Run(0.1f);
        Input.Feed(InputEvent.Move(bag + new System.Numerics.Vector2(1, 1))); // somebody has knocked against the table
        World.Frame();
        Assert.Equal((null, false), (Pointer.Hovered, MouseCursor.IsVisible)); // a pointer that nobody sees lights nothing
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
        Press(Key.Escape);
        Assert.Equal((false, true), (setting.redeemKeyInputLabel.HasFocus, setting.Owner.IsShown));
        Press(Key.Escape);
        Assert.False(setting.Owner.IsShown);
    }

    private static void TakePad()
    {
        Hand.PressPad(JoyStickControl.LeftStickPress);
        Assert.False(MouseCursor.IsVisible);
    }
}
