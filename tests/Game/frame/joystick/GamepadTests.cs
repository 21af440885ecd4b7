/*
 * Plays menus, windows and scenes with a simulated gamepad and checks how it shares them with the
 * mouse. Each test begins a level itself, sends input through PressPad, Hand or Input.Feed, and
 * steps World so that the game takes it in. Many begin with a press that only takes up the pad,
 * because the first press after the mouse chooses nothing yet. The last tests go below the screen
 * and check GameControl, which passes input to panels, and the button collection that keeps the
 * choice.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class GamepadTests : WholeGameTest
{
    [Fact]
    public void The_pad_plays_from_the_title_to_the_settings_and_back()
    {
        Begin(GameData.GetGameLogoLevelName());
        PressPad(JoyStickControl.Start);
        Assert.False(MouseCursor.IsVisible);
        Assert.True(CommonTooltip.Instance!.IsAlertViewOpen());
        PressPad(JoyStickControl.B);
        Assert.False(CommonTooltip.Instance.IsAlertViewOpen());
        PressPad(JoyStickControl.A);
        Assert.True(Reaches(GameData.GetMainLevelName()));
        // One movement of the mouse is enough to bring its cursor back in the next frame.
        Input.Feed(InputEvent.Move(new(5, 5)));
        World.Frame();
        Assert.True(MouseCursor.IsVisible);
    }

    /// <summary>Nothing was chosen before the pad was taken up.</summary>
    [Fact]
    public void The_first_press_in_a_menu_shows_what_the_next_one_does()
    {
        Begin(GameData.GetMainLevelName());
        // The first A only takes up the pad and shows the choice, so nothing loads yet. The second
        // one starts the game.
        PressPad(JoyStickControl.A);
        Assert.False(CommonTooltip.Instance!.loading.isShowingLoading);
        PressPad(JoyStickControl.A);
        Assert.True(CommonTooltip.Instance.loading.isShowingLoading);
    }

    /// <summary>The mouse lies where the gamepad begins, and goes on from there.</summary>
    [Fact]
    public void What_the_pad_has_chosen_stays_lit_below_a_resting_pointer()
    {
        Begin(GameData.GetMainLevelName());
        World.Run(1);
        var start = World.Roots.SelectMany(static root => root.All<UIButton>()).First(static one => one.Owner.GetBelow<Label>()?.Text == Localization.Get("cm_start"));
        // Four rounds with 0 to 3 additional frames, so that the pad is taken up at different
        // moments after the mouse came to rest.
        for (int frame = 0; frame < 4; frame++)
        {
            Input.Feed(InputEvent.Move(start.Owner.WorldPosition));
            World.Run(0.2f);
            for (int i = 0; i < frame; i++) World.Frame();
            PressPad(JoyStickControl.LeftStickPress);
            World.Run(0.2f);
            // The pointer lies on the same button, but the light must now come from the pad and
            // stay on.
            Assert.Equal(ButtonState.Hover, start.State);
            Input.Feed(InputEvent.Move(start.Owner.WorldPosition + new Vector2(5, 0)));
            World.Run(0.2f);
            Assert.Equal((UIControlType.eMouse, ButtonState.Hover), (GameData.GetUIControlType(), start.State)); // now it has the light of the mouse
            // Moves the pointer off the button, so that the next round begins with the mouse in
            // charge and the button unlit.
            Input.Feed(InputEvent.Move(new(5, 5)));
            World.Run(0.2f);
        }
    }

    /// <summary>The page has hidden the menu meanwhile.</summary>
    [Theory, InlineData("cm_leaderboards"), InlineData("cm_credits")]
    public void The_menu_still_shows_what_is_chosen_after_a_page(string entry)
    {
        Begin(GameData.GetMainLevelName());
        World.Run(1);
        PressPad(JoyStickControl.LeftStickPress);
        var button = World.Roots.SelectMany(static root => root.All<UIButton>()).First(one => one.Owner.GetBelow<Label>()?.Text == Localization.Get(entry));
        // Goes down the menu until the entry is lit. The limit of 8 ends the search if that never
        // happens.
        for (int i = 0; i < 8 && button.State != ButtonState.Hover; i++) Hand.Push(JoyStickControl.LeftStickY, -1);
        PressPad(JoyStickControl.A);
        Assert.False(button.Owner.IsShown);
        PressPad(JoyStickControl.A); // the page has one golden button
        Assert.Equal((true, ButtonState.Hover), (button.Owner.IsShown, button.State));
        // Fed by hand to have the button down for exactly one frame right after the page has
        // closed.
        Input.Feed(InputEvent.PadButton(JoyStickControl.A, true)); // one press too many opens it no second time
        World.Frame();
        Input.Feed(InputEvent.PadButton(JoyStickControl.A, false));
        World.Run(0.6f);
        Assert.True(button.Owner.IsShown);
        // Opens the page with the mouse this time, so the pad is no longer in use. The A that
        // follows may only take it up and must not close the page.
        Click(entry);
        World.Run(1);
        PressPad(JoyStickControl.A); // takes the pad up, as in any window
        Assert.False(button.Owner.IsShown);
    }

    /// <summary>The gamepad has chosen one of the ways out, which is framed.</summary>
    [Fact]
    public void Of_the_settings_in_a_run_only_one_thing_looks_chosen()
    {
        Begin(GameData.GetMainLevelName());
        GameData.SetCurrentLevel(3);
        GameScenes.Load(GameData.GetGorvathLevelName());
        World.Run(2);
        // Tips and events would otherwise take the presses meant for the settings.
        Dungeon.CloseTips();
        EventDispatcher.ClearEventList();
        PressPad(JoyStickControl.LeftStickPress);
        PressPad(JoyStickControl.Start);
        // While the pad has something framed, no gold plate may compete with it. As soon as the
        // mouse moves, the one plate is back.
        Assert.Equal(0, Plates());
        Input.Feed(InputEvent.Move(new(5, 5)));
        World.Frame();
        Assert.Equal(1, Plates());

        static int Plates() => CommonTooltipPanelBase.currentPanel!.Owner.All<UIButton>().Count(static one => one.IsOn && one.IsPlate());
    }

    /// <summary>From wherever a run can be put aside. The button of the window is framed, and the one of the pad does the same.</summary>
    [Theory]
    [InlineData("gorvath", JoyStickControl.A), InlineData("gorvath", JoyStickControl.Back)]
    [InlineData("gorvath_shop", JoyStickControl.A), InlineData("gorvath_god", JoyStickControl.A)]
    public void The_pad_puts_a_run_aside_and_takes_it_up(string scene, string way)
    {
        Begin(GameData.GetMainLevelName());
        GameData.isNewGame = true;
        // Only the dungeon needs a level of its own; the shop and the god are visited at level 0.
        GameData.SetCurrentLevel(scene == "gorvath" ? 3 : 0);
        GameScenes.Load(scene);
        World.Run(2);
        Dungeon.CloseTips();
        EventDispatcher.ClearEventList(); // somebody may have a story for him
        // One prop in the bag serves as the mark by which the run is known again at the end.
        PropUIManager.PickUpRandomProp(1);
        PressPad(JoyStickControl.LeftStickPress);
        // Start opens the window, the second button chooses to leave, and A agrees to the question
        // that follows. The pause lets each window come up before the next press.
        foreach (string button in (string[])[JoyStickControl.Start, way, JoyStickControl.A])
        {
            PressPad(button);
            World.Run(0.7f);
        }
        Assert.True(Reaches(GameData.GetMainLevelName()));
        World.Run(0.5f);
        // One press is enough here, since the pad has been in use all the time.
        PressPad(JoyStickControl.A);
        // A run left in the dungeon goes on there. One left in the shop or at the god goes on in
        // the shop.
        Assert.True(Reaches(scene == "gorvath" ? scene : GameData.GetGorvathShopLevelName()));
        World.Run(1);
        Assert.Equal(1, PropUIManager.GetPropNum());
    }

    [Fact]
    public void Every_place_of_the_gatehouse_opens_and_lets_go()
    {
        Begin(GameData.GetGorvathShopLevelName());
        World.Run(1);
        PressPad(JoyStickControl.LeftStickPress);
        // One push to the right leads from each place to the next, also after the window of the
        // last one was closed with B, so the choice must survive the closing.
        for (int place = 1; place <= 4; place++)
        {
            Hand.Push(JoyStickControl.LeftStickX, 1);
            PressPad(JoyStickControl.A);
            World.Run(1.1f);
            Assert.True(IsOpen(), $"{place}");
            PressPad(JoyStickControl.B);
            World.Run(1.1f);
            Assert.False(IsOpen(), $"{place}");
        }
        // The fifth place opens no window but leads to another scene, so it is checked apart from
        // the loop.
        Hand.Push(JoyStickControl.LeftStickX, 1);
        PressPad(JoyStickControl.A);
        Assert.True(Reaches(GameData.GetGorvathGodLevelName()));

        // The places open different kinds of windows, so all three kinds are asked. The loading
        // panel is left out because it is not a window of a place.
        static bool IsOpen() => BackpackInit.isOpen || SceneWindow.Top != null
            || World.Roots.Any(static root => root.All<QVXPanel>().Any(static panel => panel is { IsOn: true } and not CommonTooltipLoading));
    }

    [Theory]
    [InlineData(JoyStickControl.LeftStickY)]
    [InlineData(JoyStickControl.DPadY)]
    public void Stick_and_cross_wake_the_pad_and_a_held_one_leaves_the_mouse_alone(string axis)
    {
        Begin(GameData.GetMainLevelName());
        Assert.Equal(UIControlType.eMouse, GameData.GetUIControlType());
        // The axis is never fed back to zero, so the stick counts as held until the end of the
        // test.
        Input.Feed(InputEvent.PadAxis(axis, -0.9f));
        World.Frame();
        Assert.Equal(UIControlType.eJoyStick, GameData.GetUIControlType());
        Input.Feed(InputEvent.Move(new(5, 5)));
        World.Frame();
        // A second frame shows that the held stick does not take control back from the mouse.
        World.Frame();
        Assert.Equal(UIControlType.eMouse, GameData.GetUIControlType());
    }

    [Fact]
    public void Only_the_panel_on_top_is_asked()
    {
        Begin(GameData.GetMainLevelName());
        GameData.ChangeUIControlType(UIControlType.eJoyStick);
        var control = GameControl.GetInstance()!;
        var (scene, bag, dialog) = (new Listener(), new Listener(), new Listener());
        // The dialog is registered first and the scene after it, so the order of registration
        // cannot explain who is asked; the priority decides.
        control.RegistPanel(dialog, JoyStickPanelPriority.eToolTip);
        control.RegistPanel(scene, JoyStickPanelPriority.eScene);
        control.RegistPanel(bag, JoyStickPanelPriority.eBackpack);
        World.Frame();
        control.UnRegistPanel(dialog);
        World.Frame();
        World.Frame();
        // The dialog is asked in the first frame. Once it has gone, the bag gets the next two, and
        // the scene below gets none.
        Assert.Equal((0, 2, 1), (scene.Calls, bag.Calls, dialog.Calls));
    }

    [Fact]
    public void A_held_stick_reports_once_a_second()
    {
        Begin(GameData.GetMainLevelName());
        World.Run(1);
        GameData.ChangeUIControlType(UIControlType.eJoyStick);
        // Fed only once: the stick stays at this value through all 150 frames.
        Input.Feed(InputEvent.PadAxis(JoyStickControl.LeftStickY, -0.8f));
        int reports = 0;
        for (int frame = 0; frame < 150; frame++)
        {
            World.Frame();
            // The report carries the very value that was fed, so an exact comparison works; frames
            // without a report give another value.
            if (GameControl.GetInstance()!.GetButtonDown(JoyStickControl.LeftStickY) == -0.8f) reports++;
        }
        // One report comes at once and one after each full second. With sixty frames a second, 150
        // frames are 2.5 seconds, which makes three.
        Assert.Equal(3, reports);
    }

    [Fact]
    public void The_choice_skips_what_is_hidden_and_goes_round()
    {
        Begin(GameData.GetMainLevelName());
        GameData.ChangeUIControlType(UIControlType.eJoyStick);
        var root = new SceneObject("menu");
        var buttons = Enumerable.Range(0, 3).Select(i => root.AddButton($"{i}", 0, -30 * i)).ToArray();
        // The middle button is hidden before the collection is made but keeps its index 1.
        buttons[1].Owner.SetActive(false);
        var menu = root.Add(new JoyStickButtonCollection { objects = Array.ConvertAll(buttons, static button => button.Owner) });
        menu.Reset();
        Assert.Same(buttons[0], menu.Current);
        menu.SelectNext(true);
        // From index 0 the choice passes over the hidden 1 to 2, and from there round to 0. The
        // light goes with it.
        Assert.Same(buttons[2], menu.Current);
        Assert.Equal((ButtonState.Normal, ButtonState.Hover), (buttons[0].State, buttons[2].State));
        menu.SelectNext(true);
        Assert.Same(buttons[0], menu.Current);
        // Index 1 is hidden and 3 lies past the end. Both calls must leave the choice on the first
        // button.
        menu.Select(1);
        menu.Select(3);
        Assert.Same(buttons[0], menu.Current);
    }

    /// <summary>
    /// Counts how often it is asked, which is once for each frame in which it is the panel on top.
    /// </summary>
    private sealed class Listener : IJoyStickPanel
    {
        public int Calls { get; private set; }

        public void ProcessJoyStickInput() => Calls++;
    }
}
