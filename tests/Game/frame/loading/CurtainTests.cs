/*
 * Changes scenes behind the loading curtain and checks that the game can be used afterwards, even
 * if the change was asked for twice, failed, or swept away an open dialog. Each test begins in a
 * real scene, asks for the change and lets the world run before it looks at what is loaded. Tests
 * that provoke an error look at it or clear it, and then go on clicking to show that nothing is
 * stuck.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class CurtainTests : WholeGameTest
{
    private static CommonTooltip Dialogs => CommonTooltip.Instance!;

    [Fact]
    public void One_change_of_scene_at_a_time()
    {
        Begin(GameData.GetMainLevelName());
        int calls = 0;
        // The two callbacks add 1 and 10, so the sum tells which ran: 1 is the first alone, 11
        // would be both.
        Dialogs.ShowLoading(GameData.GetGameLogoLevelName(), before: () => calls++);
        Dialogs.ShowLoading(GameData.GetCartoonLevelName(), before: () => calls += 10);
        Assert.True(Reaches(GameData.GetGameLogoLevelName()));
        Assert.Equal(1, calls);
    }

    [Fact]
    public void The_doors_open_again_whatever_fails()
    {
        Begin(GameData.GetMainLevelName());
        // The callback throws and the scene does not exist, yet the curtain has to open and the
        // title's buttons must work.
        Dialogs.ShowLoading("nowhere", before: static () => throw new InvalidOperationException("stumbled"));
        World.Run(5);
        Assert.False(Dialogs.loading.isShowingLoading);
        Assert.Contains(Errors, static line => line.Contains("stumbled"));
        Errors.Clear();
        Click("cm_setting");
        Assert.True(Dialogs.IsAlertViewOpen());
    }

    [Fact]
    public void Without_data_the_title_comes_back_and_says_why()
    {
        Begin(GameData.GetGameLogoLevelName());
        // Overwrites the data with something unreadable, so the way to the main scene fails and
        // leads back to the title.
        Storage.WriteText("qvx.data", "a rat has eaten the maps");
        World.Run(0.1f);
        Click(SceneObject.Find("enter_button")!.WorldPosition);
        World.Run(5);
        // Puts good data back before the second try, which goes through the same button.
        PlatformWork.CreateFile();
        Errors.Clear();
        Assert.True(GameScenes.IsLoaded(GameData.GetGameLogoLevelName()));
        Assert.True(Sees(string.Format(Localization.Get("at_load_failed"), ExceptionManager.GetErrorMessage)));
        Click("cm_confirm");
        World.Run(0.3f);
        Click(SceneObject.Find("enter_button")!.WorldPosition);
        Assert.True(Reaches(GameData.GetMainLevelName()));
    }

    [Fact]
    public void A_dialog_swept_away_by_the_doors_holds_up_nobody()
    {
        Begin(GameData.GetMainLevelName());
        Dialogs.ShowSetting(true);
        App.RequestClose();
        World.Frame();
        Loading.GotoMainScene(null);
        Assert.True(Reaches(GameData.GetMainLevelName()));
        World.Run(2);
        // The first question went away unanswered with its scene. This request must ask again
        // instead of waiting for that answer.
        App.RequestClose();
        World.Run(0.3f);
        Click("cm_quit");
        World.Frame();
        Assert.True(App.IsQuitting);
    }

    [Fact]
    public void The_shape_of_a_scene_stays_while_the_window_changes()
    {
        Begin(GameData.GetMainLevelName());
        Assert.Equal("main_iPhone_UI", Scenes.Current);
        // 1024 to 768 is 4 to 3, no longer the wide shape. The loaded scene and its flag stay as
        // they are, and only the next load picks the other form.
        Screen.Resize(1024, 768);
        Assert.True(GameData.IsIOS169);
        Assert.True(GameScenes.IsLoaded(GameData.GetMainLevelName()));
        Loading.GotoMainScene(null);
        Assert.True(Reaches(GameData.GetMainLevelName()));
        Assert.Equal("main", Scenes.Current);
        Assert.False(GameData.IsIOS169);
    }
}
