/*
 * Plays the way from the start of the game to the town and back out through the window's close
 * request. The tests drive the simulated world by time, clicks and keys, and wait for a scene by
 * its level name before they touch what is in it. Settings and the flag for the story are set up
 * front where a test depends on them.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>From the first logo to the town, and out again.</summary>
public sealed class FirstMinuteTests : WholeGameTest
{
    [Fact]
    public void A_new_player_sees_logos_story_title_and_town()
    {
        GameStart.Begin();
        Assert.True(Reaches(GameData.GetCartoonLevelName()));
        Assert.True(Reaches(GameData.GetGameLogoLevelName()));
        World.Run(0.1f);
        Click(SceneObject.Find("enter_button")!.WorldPosition);
        Assert.True(Reaches(GameData.GetMainLevelName()));
        Assert.True(AsyncLoader.isLoaded);
    }

    [Fact]
    public void Who_clicks_turns_the_pages_of_the_story()
    {
        GameStart.Begin();
        Assert.True(Reaches(GameData.GetCartoonLevelName()));
        int clicks = 0;
        // A click is followed by a second of play, so that the picture can change. The limit of 10
        // ends the loop if the story hangs.
        for (; !GameScenes.IsLoaded(GameData.GetGameLogoLevelName()); clicks++)
        {
            Assert.True(clicks < 10);
            Hand.Tap(default);
            World.Run(1);
        }
        Assert.InRange(clicks, 5, 9); // each picture was seen
    }

    [Fact]
    public void The_story_is_told_once()
    {
        GameData.hasCartoonShowed = true;
        GameStart.Begin();
        // Waits for whatever scene follows the start, so that a story shown again would be caught
        // by the next line.
        Assert.True(World.RunUntil(static () => !GameScenes.IsLoaded(StartScene.LevelName) && Scenes.Current != ""));
        Assert.True(GameScenes.IsLoaded(GameData.GetGameLogoLevelName()));
    }

    [Fact]
    public void A_chosen_language_is_spoken_at_once_and_at_the_next_start()
    {
        Begin(GameData.GetMainLevelName());
        Click("cm_setting");
        World.Run(0.5f);
        Click(SceneObject.Find("button_right")!.WorldPosition);
        // The first confirm accepts the setting, the second answers the question that follows;
        // then the main scene is loaded anew in the new language.
        Click("cm_confirm");
        World.Run(0.5f);
        Click("cm_confirm");
        Assert.True(Reaches(GameData.GetMainLevelName()));
        Assert.True(Sees("设置"));

        // World and loaded texts are dropped, so the language can only come from what was saved.
        World.Reset();
        Localization.Forget();
        Begin(GameData.GetMainLevelName());
        Assert.True(Sees("设置"));
    }

    [Fact]
    public void A_look_at_the_settings_changes_no_music()
    {
        Preferences.SetFloat("MusicVolume", 0.5f);
        Begin(GameData.GetGameLogoLevelName());
        CommonTooltip.Instance!.ShowSetting(true);
        World.Run(0.5f);
        Assert.Equal((0.5f, 0f), (GameData.GetMusicVolume(true), AudioManager.GetInstance()!.GetBgSourceByName("mainbg2")!.originVolume));
    }

    [Fact]
    public void The_window_closes_only_after_the_player_has_agreed()
    {
        Begin(GameData.GetMainLevelName());
        App.RequestClose();
        World.Run(0.5f);
        Assert.False(App.IsQuitting);
        Click("cm_stay");
        World.Run(0.5f);
        Assert.False(App.IsQuitting);
        // Escape leads to the same question as the close request did, this time answered with yes.
        Press(Gorvath.Engine.Key.Escape);
        World.Run(0.5f);
        Click("cm_quit");
        World.Run(0.1f);
        Assert.True(App.IsQuitting);
    }
}
