/*
 * Plays the dialogs of CommonTooltip in a whole game: which of them waits, who gets the answer,
 * where toasts lie and which input gets through. The constructor begins the main level, and each
 * test then opens dialogs through the shared CommonTooltip.Instance. Input comes from the
 * inherited Click and Press, and World is stepped where a change needs time. Results are read from
 * the panels themselves or from the indices that Asker has collected.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class DialogTests : WholeGameTest
{
    /// <summary>
    /// The test framework makes a new instance for each test, so the answers start empty each time.
    /// </summary>
    private readonly Asker asker = new();

    public DialogTests() => Begin(GameData.GetMainLevelName());

    private static CommonTooltip Dialogs => CommonTooltip.Instance!;

    [Fact]
    public void Dialogs_wait_for_each_other_in_the_dark()
    {
        // The settings are asked for while the hint is open, so they have to wait until "ok" has
        // closed it.
        Dialogs.ShowHintTip(true, "first", "", "ok");
        Dialogs.ShowSetting(true);
        World.Run(0.3f);
        Assert.True(Sees("first") && !SettingIsOpen);
        Click("ok");
        World.Run(0.3f);
        Assert.True(SettingIsOpen && Dialogs.blackMaskTween.Owner.IsShown);
        Click("cm_cancel");
        // Closing the last dialog must take the dark mask along, and its tween needs time for
        // that.
        World.Run(0.6f);
        Assert.False(SettingIsOpen || Dialogs.blackMaskTween.Owner.IsShown || Dialogs.IsAlertViewOpen());
    }

    [Fact]
    public void A_hint_wants_an_answer_and_tells_it()
    {
        Ask("no way back");
        Click(new System.Numerics.Vector2(0, 180)); // beside it
        // Neither a click beside the window nor the Return key may count as an answer, so the list
        // is still empty.
        Press(Gorvath.Engine.Key.Return);
        Assert.Empty(asker.Answers);
        Click("no way back");
        // Without a cancel text, "go" is the way out. Its index is 0 and that of the cancel button
        // 1, hence [1, 0] in the order of the clicks.
        Ask(null);
        Click("go");
        Assert.Equal([1, 0], asker.Answers);
    }

    /// <summary>The window is one and the same.</summary>
    [Fact]
    public void Of_two_questions_in_a_row_each_is_asked_and_answered()
    {
        var other = new Asker();
        Ask("stay");
        // The second question comes with its own listener while the first is still open. "go" must
        // reach only the first listener as 0, and "down" only the second as 1, although both use
        // one window.
        Dialogs.ShowHintTip(true, "second", "", "up", "down", other);
        Click("go");
        Assert.True(Sees("second"));
        Click("down");
        Assert.Equal([0], asker.Answers);
        Assert.Equal([1], other.Answers);
        Assert.False(Dialogs.IsAlertViewOpen());
    }

    [Fact]
    public void What_lies_behind_a_dialog_feels_no_click()
    {
        Ask("stay");
        World.Run(0.3f);
        Click("cm_setting");
        Assert.False(SettingIsOpen);
    }

    /// <summary>Whichever of the two comes first.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void A_toast_never_lies_on_a_dialog(bool isFirst)
    {
        // In one case the toast is there before the window and has to give way; in the other it
        // must find a free place at once.
        if (isFirst) Dialogs.ShowToast("locked", 3, false);
        Dialogs.ShowSetting(true);
        World.Run(0.3f);
        if (!isFirst) Dialogs.ShowToast("locked", 3, false);
        World.Run(0.3f);
        var dialog = CommonTooltipPanelBase.currentPanel!.Owner.Need<Widget>().CanvasBounds;
        Assert.True(Dialogs.toast.back.CanvasBounds.Cut(dialog).IsEmpty);
        // The canvas has its origin in the middle, so half its height is the upper edge. A toast
        // pushed up by the window must not leave the screen.
        Assert.True(Dialogs.toast.back.CanvasBounds.Top <= Screen.CanvasHeight / 2);
    }

    /// <summary>An achievement takes the room above a window; without a window there is room for both.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void A_toast_and_an_achievement_are_both_read(bool hasWindow)
    {
        if (hasWindow) Dialogs.ShowSetting(true);
        Dialogs.ShowToast("locked", 3, false);
        World.Run(0.3f);
        // Remembered before the achievement comes. With a window the toast must have moved
        // afterwards, without one it must still be here.
        var place = Dialogs.toast.Owner.Position;
        AwardNotice.Tell(AchType.eACH56);
        World.Run(0.3f);
        var award = World.Roots.SelectMany(static root => root.All<AwardNotice>()).Single();
        Assert.True(Dialogs.toast.back.CanvasBounds.Cut(award.ground.CanvasBounds).IsEmpty);
        Assert.Equal(!hasWindow, Dialogs.toast.Owner.Position == place);
    }

    /// <summary>The gold plate never costs anything.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void Gold_is_the_answer_that_loses_nothing(bool isLoss)
    {
        Dialogs.Ask("sure?", asker, isLoss);
        World.Run(0.3f);
        // Single fails the test if no visible button, or more than one, wears the gold plate.
        var gold = CommonTooltipPanelBase.currentPanel!.Owner.All<UIButton>().Single(static one => one.IsOn && one.NormalSprite == "frame_plate");
        Click(gold.Owner.WorldPosition);
        // The answer 0 agrees and 1 declines. If agreeing loses something, gold must be on 1,
        // otherwise on 0.
        Assert.Equal([isLoss ? 1 : 0], asker.Answers);
    }

    [Fact]
    public void The_first_timer_hides_the_newest_toast()
    {
        // The timer of this toast runs out at 3 seconds. The next toast comes at 2 and also asks
        // for 3, yet it is still seen at 2.9 and gone at 3.1.
        Dialogs.ShowToast("one", 3, false);
        World.Run(2);
        Dialogs.ShowToast(string.Join(' ', Enumerable.Repeat("a long story", 20)), 3, false);
        Assert.Equal(316, Dialogs.toast.label.Width);
        World.Run(0.9f);
        Assert.True(Dialogs.toast.Owner.IsShown);
        World.Run(0.2f);
        Assert.False(Dialogs.toast.Owner.IsShown);
    }

    [Fact]
    public void The_end_of_a_run_sweeps_all_dialogs_away()
    {
        Ask("stay");
        // No time passes between the sweep and the settings, so they open only if nothing is left
        // open or waiting before them.
        CommonTooltipPanelBase.ClearList();
        Assert.False(Sees("stay") || Dialogs.IsAlertViewOpen());
        Dialogs.ShowSetting(true);
        Assert.True(SettingIsOpen);
    }

    [Fact]
    public void Typing_gives_no_commands()
    {
        Dialogs.ShowSetting(true);
        // The field gets one frame in the world before it is focused. B must leave the settings
        // open while the field has the focus, and close them after Blur.
        var field = new SceneObject("field") { Layer = 50 }.AddField(0, 0, 80);
        World.Frame();
        field.Focus();
        Press(Gorvath.Engine.Key.B);
        Assert.True(SettingIsOpen);
        field.Blur();
        Press(Gorvath.Engine.Key.B);
        Assert.False(SettingIsOpen);
    }

    [Fact]
    public void A_dialog_without_a_template_does_no_harm()
    {
        // A missing template gives null, and the failed attempt must not be counted as an open
        // dialog.
        Assert.Null(QVXPanel.AddPanelTo<CommonTooltipHint>("tooltips/normal/nothing", Dialogs.normalPanel));
        Assert.False(Dialogs.IsAlertViewOpen());
    }

    /// <summary>
    /// A settings panel that does not exist counts as closed.
    /// </summary>
    private static bool SettingIsOpen => QVXPanel.GetPanel<CommonTooltipSetting>(CommonTooltip.settingPanel)?.Owner.IsShown ?? false;

    /// <summary>
    /// Asks with the shared asker and steps one frame, so that the buttons can be clicked right
    /// after it. "go" answers 0, the cancel text 1; null leaves the cancel button out.
    /// </summary>
    private void Ask(string? cancel)
    {
        Dialogs.ShowHintTip(true, "a question", "Down or up?", "go", cancel, asker);
        World.Frame();
    }

    private sealed class Asker : IHintTarget
    {
        public List<int> Answers { get; } = [];

        public void OnHintButtonClick(int index) => Answers.Add(index);
    }
}
