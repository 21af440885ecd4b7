/*
 * Checks when and where messages appear on the play screen. Toasts answer at once, while news wait
 * in a queue until no window, bag or talk is in the way, and may then share one message. The tests
 * put something in the way with Open, let time pass, remove it with Close and compare the text in
 * Toast. The last test turns this round and checks that windows which open by themselves wait as
 * well. The times matter: they decide whether a message counts as read.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>What is told only once is read: not below a window, not over the fight, and not instead of something else.</summary>
public sealed class TidingsTests : HudTest
{
    /// <summary>
    /// Common wide screens, a narrower one, one that is higher than wide and a very wide one, since
    /// the room beside the board differs in each.
    /// </summary>
    private static readonly (int, int)[] Shapes = [(1366, 768), (1024, 768), (1920, 1080), (800, 1200), (2560, 1080)];

    /// <summary>
    /// Removes what the start of the game may have told, so that each test sees only its own
    /// messages.
    /// </summary>
    public TidingsTests() => Dialogs.ClearToast();

    private static CommonTooltip Dialogs => CommonTooltip.Instance!;

    /// <summary>On the largest board, and with four lines.</summary>
    [Fact]
    public void No_message_lies_on_a_cell()
    {
        // A short text, one with four lines and one long enough to be wrapped.
        string[] texts = ["locked", "won\n+ a sword\n+ another one\n− a dear old thing", string.Join(' ', Enumerable.Repeat("Nobody listens.", 20))];
        foreach (var (width, height) in Shapes)
        {
            Screen.Resize(width, height);
            foreach (string text in texts)
            {
                // The last text must not be on show or waiting when the next one is measured.
                Dialogs.ClearToast();
                Dialogs.ShowToast(text, 3, false);
                World.Run(0.3f);
                var place = Dialogs.toast.back.CanvasBounds;
                Assert.True(place.Cut(GameMacro.PagePlaceOfBoard).IsEmpty, $"{width} x {height}: {text}");
                // The lower edge must lie in the lower half of the canvas and not below the
                // screen.
                Assert.InRange(place.Bottom, -Screen.CanvasHeight / 2, 0);
            }
        }
    }

    [Fact]
    public void A_message_comes_back_when_the_window_closes()
    {
        // Five seconds outlast the three short runs below, so the toast is still there when its
        // place is compared at the end.
        Dialogs.ShowToast("locked", 5, false);
        World.Run(0.3f);
        var place = Dialogs.toast.Owner.Position;
        // The text is long to make the window so high that the toast cannot stay where it was.
        Dialogs.ShowHintTip(true, "", string.Join(' ', Enumerable.Repeat("A long story.", 90)), "ok");
        World.Run(0.3f);
        Assert.NotEqual(place, Dialogs.toast.Owner.Position);
        Dialogs.ShowHintTip(false);
        World.Run(0.3f);
        Assert.Equal(place, Dialogs.toast.Owner.Position);
    }

    /// <summary>A window, a shop, somebody who speaks, or closed doors: all of them pass.</summary>
    [Theory, InlineData("window"), InlineData("bag"), InlineData("talk")]
    public void News_wait_until_nothing_else_is_read(string what)
    {
        Open(what);
        Dialogs.ShowNews("the floor sinks", 3);
        // The wait is longer than the 3 seconds the news are to be shown. Time spent waiting must
        // not use them up.
        World.Run(5);
        Assert.Equal("", Toast);
        Close(what);
        World.Run(0.6f);
        Assert.Equal("the floor sinks", Toast);

        // The news were on show for at most 0.6 seconds, which is too short to count as read, so
        // they must come back after this second interruption.
        Open(what); // nobody has read them yet
        World.Run(5);
        Assert.Equal("", Toast);
        Close(what);
        // This time they stand for up to 2.5 of their 3 seconds before something opens. That
        // counts as read, and they don't return.
        World.Run(2.5f);
        Assert.Equal("the floor sinks", Toast);
        Open(what);
        World.Run(1);
        Close(what);
        World.Run(1);
        Assert.Equal("", Toast);
    }

    /// <summary>They don't flash up before it.</summary>
    [Fact]
    public void A_window_that_opens_in_the_same_frame_comes_before_the_news()
    {
        Dialogs.ShowNews("won", 3);
        // Gives the hero a point to spend before the window for spending points is asked for.
        Me.attrPoints = 1;
        Dialogs.ShowPointModify(true);
        // No frame has passed since ShowNews, so the news must not be on show yet. They appear in
        // the frame after the window has gone.
        Assert.Equal("", Toast);
        CommonTooltipPanelBase.currentPanel!.UnShow();
        World.Frame();
        Assert.Equal("won", Toast);
    }

    [Fact]
    public void An_answer_comes_at_once_and_no_news_are_lost_by_it()
    {
        Dialogs.ShowNews("won", 3);
        World.Run(1);
        // The toast takes the place of "won" for 2 seconds. At 1.9 it still stands; at 2.1 the
        // interrupted news return, joined by those that came meanwhile, one to a line.
        Dialogs.ShowToast("locked", 2, false);
        Dialogs.ShowNews("a new hero", 3);
        World.Run(1.9f);
        Assert.Equal("locked", Toast);
        World.Run(0.2f);
        Assert.Equal("won\na new hero", Toast);
        World.Run(5);
        Assert.Equal("", Toast);
    }

    /// <summary>Windows and answers follow each other quickly in a fight.</summary>
    [Fact]
    public void News_are_not_told_again_and_again()
    {
        // The news are seen twice for about 0.8 seconds, with a window between. Together that is
        // enough: when the toast interrupts them again, they must not come a third time.
        Dialogs.ShowNews("won", 3);
        World.Run(0.8f);
        Open("window");
        World.Run(1);
        Close("window");
        World.Run(0.8f);
        Assert.Equal("won", Toast);
        Dialogs.ShowToast("locked", 1, false);
        World.Run(1.2f);
        Assert.Equal("", Toast);
    }

    /// <summary>However many there are, each has its turn.</summary>
    [Fact]
    public void What_has_no_room_in_a_message_follows()
    {
        var told = Enumerable.Range(1, 9).Select(static i => $"news {i}").ToList();
        told.ForEach(static one => Dialogs.ShowNews(one, 3));
        // The limit of 3000 frames ends the test if some news never come; what is left in the list
        // then fails it.
        for (int frames = 0; frames < 3000 && told.Count > 0; frames++)
        {
            // Whole lines are compared, and the order in which the news appear does not matter.
            told.RemoveAll(Toast.Split('\n').Contains);
            World.Frame();
        }
        Assert.Empty(told);
    }

    [Fact]
    public void What_no_longer_matters_is_forgotten()
    {
        Open("window");
        // Reaching the maximum has news of its own. The value falls again before the window
        // closes, so the message expected below holds only the other two.
        MagicBltUI.IncreaseValToMax();
        Dialogs.ShowNews("won", 3);
        Dialogs.ShowNews("a new hero", 3, isLasting: true);
        MagicBltUI.DecreaseVal(5);
        Close("window");
        World.Run(0.2f);
        Assert.Equal("won\na new hero", Toast);
        // Clears the toast and lets time pass, so that the second half begins with nothing on
        // show.
        Dialogs.ClearToast();
        World.Run(5);
        MagicBltUI.IncreaseValToMax();
        World.Frame();
        MagicBltUI.DecreaseVal(5); // while it is told
        Dialogs.ShowNews("a new hero", 3, isLasting: true);
        World.Frame();
        Assert.Equal("a new hero", Toast);
        Open("window");
        World.Run(0.2f);
        // The news marked as lasting outlive the end of the run and are told once the window has
        // closed.
        Dialogs.tidings.ForgetRun();
        Close("window");
        World.Run(0.2f);
        Assert.Equal("a new hero", Toast);
    }

    /// <summary>All of it happens in the same frame.</summary>
    [Fact]
    public void An_arrival_tells_all_in_one_message()
    {
        // Leaves the witch as the one hero still locked, so that the arrival has an unlocking to
        // tell.
        foreach (var hero in GameData.heroBaseList!) hero.isUnlock = hero.heroType != HeroType.eWitch;
        (SpecialSceneManager.savedType, GameData.isNewGame) = (SpecialSceneType.eDisappearing, false);
        Dungeon.Enter(15, mode: SceneMode.eNightmare);
        Dungeon.CloseTips();
        // Both texts must be in the same toast. Only the first four characters of the hero text
        // are looked for, so the rest of it may read differently.
        Assert.All([DisappearinglScene.Rule, Localization.Get("at_hero_unlocked")[..4]], text => Assert.Contains(text, Toast));

        Dungeon.Enter(19, mode: SceneMode.eNightmare);
        new DisappearinglScene().Begin();
        var tips = World.Roots.SelectMany(static root => root.All<HoverTip>()).Where(static tip => tip.Owner.IsShown).Select(static tip => tip.Text()).ToList();
        // One and the same tip has to hold both the rule of the place and the word about the
        // stairs; two separate tips would fail.
        Assert.Contains(tips, static tip => tip.Contains(DisappearinglScene.Rule) && tip.Contains(Localization.Get("at_no_stairs")));
    }

    /// <summary>New levels, rewards and cards open by themselves, but into no conversation, over no shop and behind no question about leaving.</summary>
    [Theory, InlineData("bag"), InlineData("talk"), InlineData("exit")]
    public void What_opens_by_itself_waits(string what)
    {
        Open(what);
        Me.attrPoints = 1;
        Dialogs.ShowPointModify(true);
        // Both windows are asked for while the way is blocked, and neither may open during the
        // next two seconds.
        Dialogs.ShowDungeonReward(true, [new() { type = BonusType.eCoin, val = 5 }]);
        World.Run(2);
        Assert.Null(CommonTooltipPanelBase.currentPanel);
        Dialogs.ShowHintTip(true, "asked", "", "ok"); // what the player opens doesn't
        Assert.IsType<CommonTooltipHint>(CommonTooltipPanelBase.currentPanel);
        Dialogs.ShowHintTip(false);
        // Closing the player's own hint must not let the waiting windows in, because what was
        // opened first is still there.
        Assert.Null(CommonTooltipPanelBase.currentPanel);
        Close(what);
        World.Run(0.5f);
        // They come in the order in which they were asked for. Closing the points window brings
        // the reward up at once, without another frame.
        Assert.IsType<PointModifyInit>(CommonTooltipPanelBase.currentPanel).UnShow();
        Assert.IsType<CommonTooltipDungeonReward>(CommonTooltipPanelBase.currentPanel);
    }

    /// <summary>
    /// Puts something in the way by its name. Any other word than the three listed, here "talk",
    /// queues an event and runs the world until the conversation has begun.
    /// </summary>
    private static void Open(string what)
    {
        switch (what)
        {
            case "window": Dialogs.ShowHintTip(true, "a window", "", "ok"); break;
            case "bag": BackpackInit.Show(BackpackType.eBackpack); break;
            case "exit": Dialogs.ShowExitGameTip(true); break;
            default:
                EventDispatcher.AddPaidEvent(EventAttribute.GetEventsList()!.First());
                World.RunUntil(static () => EventDialogueUI.IsTalking, 3);
                break;
        }
    }

    /// <summary>
    /// Takes away what Open made and needs the same word. A talk ends by emptying the list of
    /// events.
    /// </summary>
    private static void Close(string what)
    {
        switch (what)
        {
            case "window": Dialogs.ShowHintTip(false); break;
            case "bag": BackpackInit.CloseIfOpen(); break;
            case "exit": Dialogs.ShowExitGameTip(false); break;
            default: EventDispatcher.ClearEventList(); break;
        }
    }
}
