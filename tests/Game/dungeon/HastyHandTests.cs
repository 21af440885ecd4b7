/*
 * Feeds clicks and gamepad presses at about two a second and checks which of them the game refuses
 * because the thing below the pointer has just changed. Many tests compare Covers before and
 * after: an opened cell lowers it by one, a refused click leaves it. Those about stairs compare
 * the current level instead. Time passes in World.Run and World.Frame, so the pauses between two
 * inputs are part of what is tested and can't be changed freely. Where a window must lie above a
 * cell, the test moves it there, so that one place on the screen serves both.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>Two clicks a second, and no look at what has come meanwhile.</summary>
public sealed class HastyHandTests : HudTest
{
    /// <summary>
    /// Looked up anew at each use, so it names another cell once the first one is open. Tests that
    /// must hit the same place twice keep the value. At least one cover has to be open to clicks.
    /// </summary>
    private static Vector2 Free => GameData.maskList.Find(static cover => cover.Owner.IsActive && cover.gridState == GridState.eUnblock)!.Owner.WorldPosition;

    /// <summary>
    /// A cover that has been opened is no longer active, so each opened cell takes one away.
    /// </summary>
    private static int Covers => GameData.maskList.Count(static cover => cover.Owner.IsActive);

    /// <summary>
    /// Both taps go to the same place: the first takes the cover away, the second falls on the
    /// stairs below. Three seconds later a single tap there does lead down.
    /// </summary>
    [Fact]
    public void The_click_after_the_one_that_uncovers_the_stairs_does_not_take_them()
    {
        var cover = GameData.maskList.Find(static cover => cover.bindType == MaskGridBindType.eDoor)!;
        cover.Show(GridState.eUnblock);
        int floor = GameData.GetCurrentLevel();
        // Without a lock, haste is the one reason left for him to stay.
        GameData.exitPortal!.isLocked = false;
        Taps(cover.Owner.WorldPosition, 2);
        Assert.True(GameData.exitPortal.Owner.IsShown);
        World.Run(3);
        Assert.Equal(floor, GameData.GetCurrentLevel());
        Taps(cover.Owner.WorldPosition, 1);
        Assert.True(World.RunUntil(() => GameData.GetCurrentLevel() == floor + 1, 5));
    }

    [Fact]
    public void The_last_click_on_another_board_opens_no_cell_of_the_floor_that_comes_back()
    {
        SideView.Enter(SceneType.eSubCarnival, CarnivalScene.Template);
        World.Run(2);
        SideView.Leave();
        // Counted after the return, as maskList is that of the board now shown and the carnival
        // has its own.
        int covers = Covers;
        var cover = Pointer.At(Free)!;
        var place = cover.WorldPosition;
        Hand.Tap(place);
        Assert.NotEqual(place, cover.WorldPosition); // it shakes
        // Measured from the first tap, the next ones come after 0.46 s and 0.94 s. The former is
        // still refused, the latter opens a cell.
        World.Run(0.46f);
        Taps(Free, 1);
        Assert.Equal(covers, Covers);
        Taps(Free, 1);
        Assert.Equal(covers - 1, Covers);
    }

    /// <summary>And one click too many for it is no turn. Somewhere else it is meant.</summary>
    [Fact]
    public void A_window_that_opens_by_itself_is_not_clicked_away()
    {
        var monster = Meet();
        int covers = Covers;
        CommonTooltip.Instance!.ShowMonsterTip(true, monster, isNew: true);
        var (window, place) = (CommonTooltipPanelBase.currentPanel!.Owner, Free);
        // Shifts the window by the distance from its first plate button to the cell. The same tap
        // then hits the button while the window is there and the cell once it is gone.
        window.Position += place - window.All<UIButton>().First(static one => one.IsPlate()).Owner.WorldPosition;
        Taps(place, 2);
        Assert.NotNull(CommonTooltipPanelBase.currentPanel);
        // The window has refused both taps of the first 0.96 s. Of the next two, one closes it,
        // and the other must not open the cell behind it.
        World.Run(0.4f);
        Taps(place, 2);
        Assert.Equal((null, covers), (CommonTooltipPanelBase.currentPanel, Covers));

        CommonTooltip.Instance.ShowMonsterTip(true, monster);
        World.Run(1);
        // Here the window has been up for a second and is closed by a tap in another place. The
        // tap on the cell comes straight after, with no time between, and still counts.
        Hand.Tap(new Vector2(0, 185));
        Hand.Tap(place);
        World.Run(0.1f);
        Assert.Equal((null, covers - 1), (CommonTooltipPanelBase.currentPanel, Covers));
    }

    /// <summary>Whatever the click before was for.</summary>
    [Theory, InlineData("talk"), InlineData("bag"), InlineData("cross"), InlineData("shop"), InlineData("target"), InlineData("leaving")]
    public void One_click_too_many_is_no_turn(string before)
    {
        var monster = Meet();
        var (place, covers) = (Free, Covers);
        switch (before)
        {
            case "talk":
                var talk = new DialogueReader().Read("who imp\n\nstart\n  imp\n    en  Bye.\n");
                EventDispatcher.GetInstance()!.controller.Open(talk, new DialogueValues(), static _ => { }, "imp");
                break;
            case "bag":
                BackpackInit.Show(BackpackType.eBackpack);
                // With the panel moved away the tap closes the bag from beside it, while the next
                // case hits the cross.
                BackpackInit.Instance.personalPanel.Position += new Vector2(0, 400);
                break;
            case "cross" or "shop":
                BackpackInit.Show(before == "shop" ? BackpackType.ePropShop : BackpackType.eBackpack);
                World.Run(0.2f); // it grows at first
                var cross = BackpackInit.Instance.Owner.All<UIButton>().First(static one => one.IsOn && one.Owner.Name == "close").Owner;
                cross.Parent!.Position += place - cross.WorldPosition; // on the largest floors it lies above cells
                break;
            case "target": GameData.GetDirectionalSkillLayer()!.BeginDirection([monster], DirectionLayerSkillType.eProp); break;
            default:
                QuitAppReceiver.GetInstance()!.RequestQuit();
                var window = QVXPanel.GetPanel<CommonTooltipExitGamePanel>(CommonTooltip.exitGamePanel)!.Owner;
                // Lays the question's plate button over the cell, so the tap that answers it is
                // followed by taps on the floor.
                window.Position += place - window.All<UIButton>().First(static one => one.IsPlate()).Owner.WorldPosition;
                break;
        }
        World.Run(1);
        // The two checks around the tap prove that it was spent on closing what the switch has
        // opened, and that the floor lies free from then on.
        Assert.False(IsOnFloor());
        Hand.Tap(place);
        Assert.True(IsOnFloor());
        // Counted from the closing tap, one after 0.3 s is refused and one after 0.6 s opens the
        // cell.
        World.Run(0.3f);
        Hand.Tap(place);
        World.Run(0.3f);
        Assert.Equal(covers, Covers);
        Hand.Tap(place);
        World.Run(0.1f);
        Assert.Equal(covers - 1, Covers);

        // Covers what the cases can open: a talk, the bag or the shop, an aim, and the question
        // before quitting. A new case needs its own condition here, or the check before the tap
        // fails.
        static bool IsOnFloor() =>
            !EventDialogueUI.IsTalking && !BackpackInit.isOpen && !GameData.IsDirectionLayerActiving() && !CommonTooltip.IsExitOpen;
    }

    /// <summary>Who takes his aim back with the right button is free to open the cell there.</summary>
    [Fact]
    public void A_click_after_one_with_the_other_button_is_meant()
    {
        var monster = Meet();
        var (place, covers) = (Free, Covers);
        GameData.GetDirectionalSkillLayer()!.BeginDirection([monster], DirectionLayerSkillType.eProp);
        World.Run(0.1f);
        // Both taps come without a pause. After a left click that ended the aim the second would
        // be refused, so the button makes the difference.
        Hand.Tap(place, Input.RightButton);
        Assert.False(GameData.IsDirectionLayerActiving());
        Hand.Tap(place);
        World.Run(0.1f);
        Assert.Equal(covers - 1, Covers);
    }

    /// <summary>The same with the gamepad: two presses a second, until he moves the cursor or reaches for another button.</summary>
    [Theory, InlineData("window", ""), InlineData("window", "stick"), InlineData("window", "button"), InlineData("target", ""), InlineData("target", "stick")]
    public void One_press_too_many_is_no_turn(string before, string meanwhile)
    {
        var monster = Meet();
        // The cursor must stand on the cover before the window or the aim opens, since the presses
        // below don't move it.
        PointAtCover();
        if (before == "window") CommonTooltip.Instance!.ShowBattleItem(true, "a thing");
        else GameData.GetDirectionalSkillLayer()!.BeginDirection([monster], DirectionLayerSkillType.eProp);
        World.Run(1);
        int covers = Covers;
        // Press 0 closes the window or the aim. With nothing in between, press 1 is refused and
        // press 2 opens the cell. After a move or another button press 1 opens it already, and
        // press 2 finds nothing more to open.
        for (int press = 0; press < 3; press++)
        {
            Input.Feed(InputEvent.PadButton(JoyStickControl.A, true));
            // The button has to be down for a frame before it is let go, or the press could not be
            // seen as one.
            World.Frame();
            Input.Feed(InputEvent.PadButton(JoyStickControl.A, false));
            if (press == 0 && meanwhile == "button")
            {
                Input.Feed(InputEvent.PadButton(JoyStickControl.RightBumper, true));
                World.Frame();
                Input.Feed(InputEvent.PadButton(JoyStickControl.RightBumper, false));
            }
            else if (press == 0 && meanwhile != "")
            {
                // One step aside and one back: the cursor ends on the same cover, but he has moved
                // it.
                Hand.Push(JoyStickControl.LeftStickX, 1);
                Hand.Push(JoyStickControl.LeftStickX, -1);
            }
            World.Run(0.4f);
            // And binds closer than or: the count is untouched after press 0, and after press 1 if
            // nothing happened meanwhile. In the other cases one cover is gone.
            Assert.Equal((null, press == 0 || press == 1 && meanwhile == "" ? covers : covers - 1), (CommonTooltipPanelBase.currentPanel, Covers));
        }
    }

    /// <summary>He sees that it was heard.</summary>
    [Fact]
    public void A_press_that_comes_too_soon_for_a_board_shakes_the_cell()
    {
        // Chosen before he goes to the other board. The cursor is expected on this cover again
        // when he comes back.
        var cover = PointAtCover();
        SideView.Enter(SceneType.eSubCarnival, CarnivalScene.Template);
        World.Run(2);
        SideView.Leave();
        // Short enough for the press to count as too soon, and the place is noted before the cover
        // starts to shake.
        World.Run(0.1f);
        var (place, covers) = (cover.Owner.WorldPosition, Covers);
        Input.Feed(InputEvent.PadButton(JoyStickControl.A, true));
        World.Frame();
        Input.Feed(InputEvent.PadButton(JoyStickControl.A, false));
        World.Frame();
        Assert.NotEqual(place, cover.Owner.WorldPosition);
        World.Run(1);
        Assert.Equal(covers, Covers);
        // The shake has to end where it began, give or take a hundredth, or the cover would drift
        // with each refused press.
        Assert.Equal(0, Vector2.Distance(place, cover.Owner.WorldPosition), 0.01f);
    }

    /// <summary>The last monster has just fallen, and the stairs are open.</summary>
    [Fact]
    public void A_reward_follows_who_takes_the_stairs_too_soon()
    {
        int gold = GameData.userProperty!.goldCoins;
        CommonTooltip.Instance!.ShowDungeonReward(true, [new() { type = BonusType.eCoin, val = 25 }, new() { type = BonusType.eMp, val = 3 }]);
        // The offer is left unanswered when he goes to floor 4. Wherever it turns up again the
        // coins are taken, and the sum of exactly 25 at the end shows that it was paid once, not
        // on both floors.
        for (int floor = 4; floor <= 5; floor++)
        {
            GorvathScene.GotoLevel(floor);
            Assert.True(World.RunUntil(() => GameData.GetCurrentLevel() == floor && !CommonTooltip.Instance.loading.isShowingLoading, 5));
            // Waiting events and the monsters' cards are put out of the way first, since
            // currentPanel tells of one panel and the offer would not be seen behind them.
            EventDispatcher.ClearEventList();
            World.Run(3);
            while (CommonTooltipPanelBase.currentPanel is CommonTooltipMonster card) card.UnShow();
            if (CommonTooltipPanelBase.currentPanel is not CommonTooltipDungeonReward offer) continue;
            // Chosen by its type, so the order of the buttons doesn't matter.
            offer.Select = offer.buttons.Find(static one => one.type == BonusType.eCoin);
            offer.OnConfirmBtnClick();
        }
        Assert.Equal((null, gold + 25), (CommonTooltipPanelBase.currentPanel, GameData.userProperty.goldCoins));
    }

    [Fact]
    public void A_lock_waits_for_the_key_that_is_still_on_its_way()
    {
        var exit = GameData.exitPortal!;
        MaskGrid.GetMaskGrid(exit.Row, exit.Col)!.OnlyOpenGrid();
        (exit.isLocked, GameData.userKeys) = (true, 0);
        Click(exit.Owner);
        Assert.Equal(Localization.Get("at_not_enough_key"), Toast);
        World.Run(0.3f);
        int floor = GameData.GetCurrentLevel();
        // The key is on its way and not yet counted, so both taps below come while he has none.
        SkillFxManager.ShowKeyFly(default, 1);
        Taps(exit.Owner.WorldPosition, 2); // he can't wait, which is no wish to go down
        Assert.True(World.RunUntil(() => !exit.isLocked, 3));
        // The key was spent as soon as it came, and the complaint about the missing one is gone
        // from the screen.
        Assert.Equal((0, ""), (GameData.userKeys, Toast));
        // Two more seconds give a remembered tap the time to lead him down, which it must not do.
        World.Run(2);
        Assert.Equal(floor, GameData.GetCurrentLevel());
    }

    /// <summary>He wants them open, and has not looked around yet.</summary>
    [Theory, InlineData(0.3f), InlineData(0.48f)]
    public void A_double_click_on_locked_stairs_only_opens_them(float pause)
    {
        var exit = GameData.exitPortal!;
        MaskGrid.GetMaskGrid(exit.Row, exit.Col)!.OnlyOpenGrid();
        (exit.isLocked, GameData.userKeys) = (true, 1);
        World.Run(1.5f);
        int floor = GameData.GetCurrentLevel();
        // The first tap spends the key on the lock. The second comes 0.3 s or 0.48 s later and
        // must not be taken as a wish to go down.
        for (int tap = 0; tap < 2; tap++)
        {
            Hand.Tap(exit.Owner.WorldPosition);
            World.Run(pause);
        }
        World.Run(3);
        Assert.Equal((false, 0, floor), (exit.isLocked, GameData.userKeys, GameData.GetCurrentLevel()));
        // He has now had over three seconds to look, so one tap is enough.
        Hand.Tap(exit.Owner.WorldPosition);
        Assert.True(World.RunUntil(() => GameData.GetCurrentLevel() == floor + 1, 5));
    }

    /// <summary>He clicks twice a second on whatever he sees. What has come meanwhile, and asks something or leads away, takes none of it.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3)]
    public void Nothing_that_has_just_come_is_answered(int seed)
    {
        // The clicks have a source of their own, so picking one doesn't disturb the dice of the
        // game, which start from the same seed.
        var choice = new Chance(seed);
        (Chance.Rules, Chance.Looks) = (new Chance(seed), new Chance(seed));
        int held = 0;
        for (int clicks = 0; clicks < 1200; clicks++)
        {
            // Set again in every round, so that his death doesn't cut the 1200 clicks short.
            Me.isGodMode = true;
            // A box counts if the pointer hits it at its centre. What lies hidden below something
            // else is left out, as he could not see it.
            List<HitBox> seen = [.. World.Roots.SelectMany(static root => root.All<HitBox>())
                .Where(static box => box.IsOn && Pointer.At(box.CanvasBounds.Center) == box.Owner && IsLiked(box.Owner))];
            var at = seen.Count > 0 ? choice.Pick(seen).CanvasBounds.Center : default;
            var wanted = Pointer.At(at);
            // He aims first and clicks 0.3 s later. With the 0.17 s after the click a round takes
            // 0.47 s, about two clicks a second.
            Input.Feed(InputEvent.Move(at));
            World.Run(0.3f);
            var met = Pointer.At(at);
            bool isHeld = Newcomer.Holds(met);
            if (isHeld) held++;
            // Three outcomes are right: the thing he aimed at is still there, the new one is held
            // back as a newcomer, or it decides nothing.
            Assert.True(met == wanted || isHeld || !IsDecision(met), $"after {clicks} clicks {met} lies where {wanted} was");
            Hand.Tap(at);
            World.Run(0.17f);
        }
        // Without this the test would also pass if nothing had ever come between his aim and his
        // click.
        Assert.True(held > 10);
    }

    /// <summary>
    /// He likes usable buttons and things on the board, except tiles and covers that can't be
    /// opened. What is on the page layer is left alone.
    /// </summary>
    private static bool IsLiked(SceneObject one) => one.Layer != UI.PageLayer && one.Components.Any(static part =>
        part is GridBase and not TileGrid and not MaskGrid { gridState: not GridState.eUnblock } or Button { IsUsable: true });

    /// <summary>
    /// For windows and answers the parents are searched, so a label inside counts as well. Stairs,
    /// boss entry and gate must be on the object itself. Nothing below the pointer is no decision.
    /// </summary>
    private static bool IsDecision(SceneObject? one) => one?.GetAbove<CommonTooltipPanelBase>() != null
        || one?.GetAbove<EventDialogueAnswer>() != null || one?.Get<GridBase>() is Portal or BossEntry or SubSceneEntry;

    /// <summary>The gamepad's cursor goes to a cover that can be opened.</summary>
    private static MaskGrid PointAtCover()
    {
        var entry = GameData.entryVector;
        var cover = GridWork.Get4GridList(entry).First(static one => one.gridState == GridState.eUnblock);
        // The pushes below are counted from the entry cell, so the cursor has to be there after
        // this press.
        Hand.PressPad(JoyStickControl.LeftStickPress);
        // The vector holds the row in X and the column in Y. From entry (2, 3) a cover at row 3,
        // column 3 needs 0 sideways and -1 on the other axis, as rows grow downwards.
        Hand.Push(JoyStickControl.LeftStickX, cover.Col - entry.Y);
        Hand.Push(JoyStickControl.LeftStickY, entry.X - cover.Row);
        return cover;
    }

    /// <summary>
    /// The pause follows the last tap, too: two taps take 0.96 s, and whatever comes next is 0.48 s
    /// behind the second.
    /// </summary>
    private static void Taps(Vector2 at, int count)
    {
        for (int i = 0; i < count; i++)
        {
            Hand.Tap(at);
            World.Run(0.48f);
        }
    }
}
