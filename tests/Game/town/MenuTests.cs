/*
 * Plays the way from the main menu into a run and back by feeding clicks, keys and pad buttons to
 * the whole game. A test starts with Begin, or boots step by step where a saved run must be in
 * place before the menu loads. From there it takes turns between an input and World.Run or
 * Reaches, because scenes and windows need game time to change. Results are read from what is on
 * the screen and from static state such as GameData, Hero and Preferences, so the steps within a
 * test build on one another and can't be reordered.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

using Key = global::Gorvath.Engine.Key;

/// <summary>The menu, and the way from it into a run, by clicks.</summary>
public sealed class MenuTests : WholeGameTest
{
    /// <summary>
    /// The config map is made and given its address before Begin, so that the menu finds the entry
    /// when it comes up.
    /// </summary>
    [Theory]
    [InlineData("", false)]
    [InlineData("crypt@example.org", true)]
    public void Who_can_be_written_to_has_a_button(string address, bool isThere)
    {
        string opened = "";
        // The hook keeps the address it is asked to open, so a click can be checked without
        // starting a mail program.
        App.OpenAddress = asked => opened = asked;
        GameData.InitConfigMap();
        GameData.configMap!["support_mail"] = address;
        Begin(GameData.GetMainLevelName());
        var mail = World.Roots.SelectMany(static root => root.All<MainSceneMainPanel>()).Single().emailBtnObj;
        Assert.Equal(isThere, mail.Owner.IsShown);
        // Without an address the button is hidden, and there is nothing to click.
        if (!isThere) return;
        Click(mail.Owner.Need<Widget>().CanvasBounds.Center);
        Assert.Equal("mailto:crypt@example.org", opened);
    }

    [Fact]
    public void The_buttons_between_views_lead_there_with_their_music()
    {
        Begin(GameData.GetMainLevelName());
        string opened = "";
        App.OpenAddress = asked => opened = asked;
        // Hangs a static handler on a new button and clicks it, so the handler runs without its
        // view being on the screen. The 2.5 seconds let the change of view and music end before
        // anything is checked.
        void Use(Action act)
        {
            var button = new SceneObject("view").Add(new MainViewButton { clickMethod = _ => act() });
            button.OnClick();
            World.Run(2.5f);
        }
        string Music() => string.Join(' ', Volume("mainbg"), Volume("mainbg2"));
        // Rounding turns a volume into 0 or 1, so a track at 0.98 still counts as full. "0 1"
        // therefore means that mainbg is silent and mainbg2 plays.
        static int Volume(string track) => (int)MathF.Round(AudioManager.GetInstance()!.GetBgSourceByName(track)!.originVolume);
        Use(MainViewButton.OnToHeroSelectClick);
        Assert.Equal("0 1", Music());
        Use(MainViewButton.OnBacktoMainPanelClick);
        Assert.Equal("1 0", Music());
        Use(MainViewButton.OnFeedbackButtonClick);
        Assert.Equal("", opened); // there is no page
        GameData.configMap!["web_page"] = "https://example.org";
        Use(MainViewButton.OnFeedbackButtonClick);
        Assert.Equal("https://example.org", opened);
        // This comes last because it leaves the menu for another scene, where the music checked
        // above no longer matters.
        Use(MainViewButton.OnSwitchHeroClick);
        Assert.True(Reaches(HeroSelectScene.LevelName));
    }

    [Fact]
    public void A_new_player_clicks_his_way_to_the_first_floor()
    {
        Begin(GameData.GetMainLevelName());
        Assert.False(Sees("cm_continue_run"));
        Click("cm_start");
        Assert.True(Reaches(GameData.GetGorvathShopLevelName()));
        // The shop counts as floor 0; the number becomes 1 with the descent below.
        Assert.Equal(0, GameData.GetCurrentLevel());
        Click("cm_go_on");
        Assert.True(Reaches(GameData.GetGorvathGodLevelName()));
        // The mark has no text to click by, so it is found by its object name and clicked where it
        // lies. It is the second difficulty, which the game keeps as SceneMode.eNightmare, as the
        // check after the descent shows.
        Click(SceneObject.Find("level_mark_2")!.WorldPosition);
        Assert.True(Sees("cm_difficulty_level_noraml"));
        Click("cm_descend");
        Assert.True(Reaches(GameData.GetGorvathLevelName()));
        // Dispose would also fail on logged errors, but checking here shows their text before a
        // missing floor or hero hides the cause.
        Assert.True(Errors.Count == 0, string.Join("\n", Errors));
        Assert.Equal((1, GameMode.eNormal, SceneMode.eNightmare), (GameData.GetCurrentLevel(), GameData.gameMode, GameData.sceneMode));
        Assert.True(Hero.GetCurHero() is { isInit: true, Hp: > 0 }, string.Join("\n", Errors));
    }

    [Fact]
    public void A_gamepad_alone_gets_there_too()
    {
        Begin(GameData.GetMainLevelName());
        // The switch comes before the first pad press, and the short run gives the menu time to
        // take up the new control.
        GameData.ChangeUIControlType(UIControlType.eJoyStick);
        World.Run(0.1f);
        // One press of A has to be enough in each scene. Nothing moves the selection in between,
        // so a scene that comes up without its way onward selected fails here, and the message
        // names the scene that was not reached.
        foreach (string next in new[] { GameData.GetGorvathShopLevelName(), GameData.GetGorvathGodLevelName(), GameData.GetGorvathLevelName() })
        {
            PressPad(JoyStickControl.A);
            Assert.True(Reaches(next), next);
        }
    }

    [Theory]
    [InlineData("cm_credits")]
    [InlineData("cm_leaderboards")]
    public void Escape_leads_back_to_the_menu(string window)
    {
        Begin(GameData.GetMainLevelName());
        Click(window);
        World.Run(0.3f);
        Press(Key.Escape);
        World.Run(0.3f);
        Assert.True(Sees("cm_start"));
        // One Escape may close the window but must not go on to open a further one that offers
        // cm_stay.
        Assert.False(Sees("cm_stay"));
    }

    /// <summary>
    /// Both halves are needed: the first row has a saved floor without the pause flag, the second
    /// has the flag without a saved run, and just the third has both.
    /// </summary>
    [Theory]
    [InlineData(0, 3, false)]
    [InlineData(1, null, false)]
    [InlineData(1, 3, true)]
    public void A_run_goes_on_only_if_it_was_put_aside(int isPaused, int? floor, bool isOffered)
    {
        // Boots by hand instead of with Begin, because the flag and the saved run have to be
        // written after the boot is done and before the menu's level is loaded.
        GameStart.Begin();
        World.RunUntil(static () => SteamWork.GetInstance() is { isBooted: true });
        Preferences.SetInt("GamePause", isPaused);
        // The saved run is stored as encrypted text, so the test writes it in the same form. A
        // floor of 3 becomes a stash with curLvl 3, and null becomes an empty text, which means no
        // run.
        string run = floor is { } saved ? CommonUtils.EncryptData(new QVXStash { gameStash = new() { curLvl = saved } }.ChangeToString()) : "";
        Preferences.SetString("QVXStash", run);
        GameScenes.Load(GameData.GetMainLevelName());
        World.Run(0.1f);
        Assert.Equal(isOffered, Sees("cm_continue_run"));
        // With a run put aside, the start button asks first instead of starting, so the same
        // condition decides both the continue button and this question.
        Click("cm_start");
        World.Run(0.5f);
        Assert.Equal(isOffered, Sees("at_start_but_continue_exist"));
    }

    [Fact]
    public void A_run_that_was_left_is_continued_or_replaced()
    {
        Begin(GameData.GetMainLevelName());
        Click("cm_start");
        Assert.True(Reaches(GameData.GetGorvathShopLevelName()));
        // Jumps straight to floor 3, so that the floor found after continuing can't be mistaken
        // for a new run's first.
        GorvathScene.GotoLevel(3);
        Assert.True(Reaches(GameData.GetGorvathLevelName()));
        // The purse starts at 100, so the 150 expected after continuing shows that these 50 were
        // saved with the run.
        Hero.GetCurHero()!.PickUpCoin(50, false);
        Hero.ForceQuit(gotoMain: true, isSaveGame: true);
        Assert.True(Reaches(GameData.GetMainLevelName()));

        Click("cm_start");
        World.Run(0.5f);
        // Turning the question down must leave the saved run as it was, which the continue button
        // then proves.
        Click("cm_cancel");
        World.Run(0.5f);
        Click("cm_continue_run");
        Assert.True(Reaches(GameData.GetGorvathLevelName()));
        Assert.Equal((3, 150), (GameData.GetCurrentLevel(), GameData.userProperty!.goldCoins));
        // The run is saved a second time, so that the last part has one to replace.
        Hero.ForceQuit(gotoMain: true, isSaveGame: true);
        Assert.True(Reaches(GameData.GetMainLevelName()));

        Click("cm_start");
        World.Run(0.5f);
        // Agreeing gives up the saved run: the way leads to the shop at floor 0 and not back to
        // floor 3.
        Click("cm_confirm");
        Assert.True(Reaches(GameData.GetGorvathShopLevelName()));
        Assert.Equal(0, GameData.GetCurrentLevel());
    }

    [Fact]
    public void Whoever_has_died_is_soon_on_the_first_floor_again()
    {
        Begin(GameData.GetMainLevelName());
        Click("cm_start");
        Assert.True(Reaches(GameData.GetGorvathShopLevelName()));
        // The first round shows what a new hero is like, and the next two show that death brings
        // him back to just that. Death leads to the shop and not to the menu, so a round begins
        // with cm_go_on.
        for (int run = 0; run < 3; run++)
        {
            Click("cm_go_on");
            Assert.True(Reaches(GameData.GetGorvathGodLevelName()));
            Click("cm_descend");
            Assert.True(Reaches(GameData.GetGorvathLevelName()));
            Assert.Equal((1, 66, 1), (GameData.GetCurrentLevel(), Hero.GetCurHero()!.Hp, Hero.GetCurHero()!.level));
            // He gains a level before he dies, so that a level kept by mistake would break the
            // check for level 1 in the next round.
            Hero.GetCurHero()!.ForceLevelUpgrade();
            Hero.GetCurHero()!.LoseAllHp();
            World.Run(1);
            Hero.GetCurHero()!.DoHeroDied(null);
            Assert.True(Reaches(GameData.GetGorvathShopLevelName()));
        }
    }

    [Fact]
    public void The_best_runs_stand_in_their_order()
    {
        Begin(GameData.GetMainLevelName());
        // The scores go in unsorted, so that 900, 400, 200 can come only from the board's own
        // sorting.
        foreach (int scores in (int[])[200, 900, 400])
        {
            new BattleScoresAttribute
            {
                scores = scores, heroId = 5, level = scores / 100, conquerType = ConquerType.eMax,
                sceneMode = scores == 900 ? SceneMode.eHell : SceneMode.eUnknow,
            }.InsertDataToDb();
        }
        Click("cm_leaderboards");
        // Rows that are switched off are left out, since they show no run.
        var rows = SceneObject.Find("leaderboard_panel")!.All<LeaderBoardItem>().Where(static row => row.Owner.IsActive).ToList();
        // The rank has two digits. The run of 900 was played in eHell and gets the third mark,
        // while eUnknow falls back to the first.
        Assert.Equal(["01 900 level_mark_3", "02 400 level_mark_1", "03 200 level_mark_1"],
            rows.Select(static row => $"{row.rankingLabel.Text} {row.scoreLabel.Text} {row.hardLevelSprite.SpriteName}"));
        // The runs were stored with ConquerType.eMax, and for that no rune stone may be lit.
        Assert.All(rows.SelectMany(static row => row.runeSprite), static stone => Assert.False(stone.Owner.IsActive));
        Click("cm_back");
        Assert.True(Sees("cm_start"));
    }

    [Fact]
    public void The_credits_roll_by_themselves_to_their_end()
    {
        Begin(GameData.GetMainLevelName());
        Click("cm_credits");
        var slider = SceneObject.Find("about_panel")!.Need<MainSceneAboutUs>().slider;
        // The credits stand still at first, so after 2.5 seconds the slider must be at exactly 0.
        // Forty seconds later it must rest at exactly 1 and not run past its end.
        World.Run(2.5f);
        Assert.Equal(0, slider.Value);
        World.Run(40);
        Assert.Equal(1, slider.Value);
    }

    [Fact]
    public void A_chord_hides_the_version()
    {
        Begin(GameData.GetMainLevelName());
        string version = "version: " + DevelopmentInfo.GetInstance()!.displayVer;
        Assert.True(Sees(version));
        // Both keys are pressed and not let go, so they are still held at the second V, which
        // brings the version back.
        Input.Feed(InputEvent.KeyDown(Key.LeftControl));
        Input.Feed(InputEvent.KeyDown(Key.LeftAlt));
        Press(Key.V);
        Assert.False(Sees(version));
        Press(Key.V);
        Assert.True(Sees(version));
    }
}
