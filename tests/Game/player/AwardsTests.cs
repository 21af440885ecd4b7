/*
 * Checks that achievements and scores survive restarts, damaged files and a deleted folder, and
 * that the notice of a new award finds a place where it covers no heading. The saving tests call
 * Start, change something through SteamWork, call Restart and then read GameService.Awards, so
 * what they see has gone through the files. The notice tests let the world run after the unlock,
 * because the notice needs some time to appear and to move, and then compare its ground with the
 * bounds of labels.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class AwardsTests : SavedGameTest
{
    [Theory]
    [InlineData("""{"achievements":null,"leaderboards":{}}""")]
    [InlineData("""{"achievements":[],"leaderboards":null}""")]
    [InlineData("""{"achievements":[],"leaderboards":{"Hell":null}}""")]
    [InlineData("""{"achievements":[],"leaderboards":{"Hell":[null]}}""")]
    public void A_file_that_lacks_something_does_not_stop_the_next_award(string text)
    {
        Start();
        // The file is replaced between two starts, so Restart has to cope with its null lists and
        // null entries.
        File.WriteAllText(Path.Combine(Storage.Folder, "awards.json"), text);
        Restart();
        SteamWork.UnlockAchievement(AchType.eACH33);
        SteamWork.UploadScores("QVX", 100, 2, HeroType.eSoldier, ConquerType.eUnknow, SceneMode.eHell);
        Restart();
        // Single also proves that the null entry in the list of Hell has not come along as a
        // second score.
        Assert.Equal(("QVX.ACH33", 100), (Assert.Single(GameService.Awards.achievements), Assert.Single(GameService.Awards.leaderboards["Hell"]).scores));
    }

    [Fact]
    public void Achievements_and_scores_are_kept_and_shown()
    {
        Start();
        SteamWork.UnlockAchievement(AchType.eACH33);
        World.Run(0.5f);
        string told = string.Format(Localization.Get("at_achievement"), Localization.Get("ach_33"));
        Assert.True(Sees(told));
        // The first notice must be gone by now, or the check after the second unlock would find
        // the old one.
        World.Run(5);
        SteamWork.UnlockAchievement(AchType.eACH33);
        World.Run(0.5f);
        Assert.False(Sees(told));
        // The scores go from 100 to 1200, more than the list has room for: 1200 must be shown and
        // 200, the second lowest, must not.
        for (int run = 1; run <= 12; run++) SteamWork.UploadScores("QVX", run * 100, run, HeroType.eSoldier, ConquerType.eUnknow, SceneMode.eHell);
        // An unknown mode makes no board, so Hell must be the sole key after the restart.
        SteamWork.UploadScores("QVX", 5, 1, HeroType.eSoldier, ConquerType.eUnknow, SceneMode.eUnknow);

        Restart();
        Assert.Equal(["QVX.ACH33"], GameService.Awards.achievements);
        Assert.Equal(["Hell"], GameService.Awards.leaderboards.Keys);
        CommonTooltip.Instance!.ShowAchievements(true);
        World.Run(0.5f);
        Assert.True(Sees("ach_33"));
        Assert.True(Sees("1 / 78"));
        CommonTooltip.Instance.ShowAchievements(false);
        SteamWork.GetLeaderboardData("QVX", LeaderboardType.eGlobal, 100);
        World.Run(0.5f);
        Assert.True(Sees("1200"));
        // This can hold beside the line above because Sees compares whole texts: "1200" contains
        // "200".
        Assert.False(Sees("200"));
    }

    /// <summary>Nor that of a window that opens below it.</summary>
    [Fact]
    public void An_award_hides_no_heading()
    {
        Start();
        GameScenes.Load(GameData.GetGorvathGodLevelName());
        World.Run(0.5f);
        SteamWork.UnlockAchievement(AchType.eACH33);
        // The first pass tests the notice against the scene and then opens a window; the second
        // tests it against that window as well.
        for (int time = 0; time < 2; time++)
        {
            World.Run(0.5f);
            var notice = World.Roots.SelectMany(static root => root.All<AwardNotice>()).Single();
            // The notice's own words lie on its ground and would always cut it, so its root is
            // left out.
            var words = World.Roots.Where(root => root != notice.Owner).SelectMany(static root => root.All<Label>()).Where(static label => label.IsOn);
            Assert.All(words, label => Assert.True(label.CanvasBounds.Cut(notice.ground.CanvasBounds).IsEmpty, label.Text));
            var window = UI.Window("high", 300, 380, "A heading in the middle of the edge"); // as that of a compared thing
            window.Layer = UI.BackpackLayer;
        }
    }

    /// <summary>For one that slides past with its page it would only jump aside and back.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void An_award_gives_way_to_a_heading_that_stays(bool isSliding)
    {
        Start();
        SteamWork.UnlockAchievement(AchType.eACH33);
        World.Run(0.5f);
        var notice = World.Roots.SelectMany(static root => root.All<AwardNotice>()).Single();
        // The place is taken before the window opens, as the notice has to be judged by whether it
        // moves from here.
        var place = notice.Owner.Position;
        var window = UI.Window("high", 300, 380, "A heading in the middle of the edge");
        window.Layer = UI.BackpackLayer;
        if (isSliding) window.Add(new PositionTween { PlaysAtOnce = true });
        World.Run(0.9f);
        // With a heading that stays the place must have changed; with a sliding one it must be the
        // same.
        Assert.Equal(!isSliding, notice.Owner.Position != place);
    }

    /// <summary>Nothing is free beside the heading of a compared item, but there it is only the purse behind the bag.</summary>
    [Fact]
    public void An_award_rather_hides_what_lies_behind_a_window()
    {
        Start();
        var behind = new SceneObject("behind");
        behind.Add<Panel>();
        // The two titles stand at -190 and 190, on both sides of the window's heading and at its
        // height, so that the notice has to cover something.
        foreach (int side in (int[])[-1, 1]) behind.AddText("A wide text at the edge", TextKind.Title, side * 190, 180);
        var window = new SceneObject("window") { Layer = UI.BackpackLayer };
        window.Add<Panel>();
        window.AddMask();
        var heading = window.AddText("Equipped", TextKind.Heading, 0, 180);
        World.Run(0.1f);
        SteamWork.UnlockAchievement(AchType.eACH33);
        World.Run(0.5f);
        var notice = World.Roots.SelectMany(static root => root.All<AwardNotice>()).Single();
        Assert.True(heading.CanvasBounds.Cut(notice.ground.CanvasBounds).IsEmpty);
        // The notice must really lie on a label behind the window. Without this, one that is
        // somewhere else altogether would pass.
        Assert.Contains(behind.All<Label>(), label => !label.CanvasBounds.Cut(notice.ground.CanvasBounds).IsEmpty);
    }

    /// <summary>What has no file any more is written again with the next save, not with the next achievement.</summary>
    [Fact]
    public void Awards_outlive_a_folder_that_was_deleted_in_play()
    {
        Start();
        SteamWork.UnlockAchievement(AchType.eACH33);
        SteamWork.UploadScores("QVX", 100, 1, HeroType.eSoldier, ConquerType.eUnknow, SceneMode.eHell);
        // This value is changed in memory alone, and the save after the deletion has to bring it
        // to the disk.
        GameData.userProperty!.goldCoins = 777;
        // That one is held open.
        var others = Directory.GetFiles(Storage.Folder).Where(static file => !file.EndsWith("qvx.data", StringComparison.Ordinal));
        foreach (string file in others) File.Delete(file);
        // Nothing is unlocked or uploaded after the deletion, so this one call must write the
        // awards again.
        SteamWork.SaveCloudData();
        Restart();
        Assert.Equal(777, GameData.userProperty.goldCoins);
        Assert.Equal((1, 1), (GameService.Awards.achievements.Count, GameService.Awards.leaderboards.Count));
    }
}
