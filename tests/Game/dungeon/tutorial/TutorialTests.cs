using Gorvath.Engine;

namespace Gorvath.Tests;

using Key = global::Gorvath.Engine.Key;

/// <summary>The first minutes of every new player, who clicks what he is told to.</summary>
public sealed class TutorialTests : WholeGameTest
{
    private const int MostClicks = 300;

    private static TutorialTip Tip => TutorialTip.GetInstance()!;

    [Fact]
    public void A_new_player_learns_the_game_and_comes_to_the_first_floor()
    {
        GameData.hasTutorialForceShowed = false;
        Begin(GameData.GetMainLevelName());
        Click("cm_start");
        Assert.True(Reaches(GameData.GetGorvathTutorialLevelName()));
        Press(Key.B);
        Assert.False(BackpackInit.isOpen); // its button is grey, too
        PlayToEnd();
        Click(Tip.overBtn.Owner.WorldPosition);
        Assert.True(Reaches(GameData.GetGorvathLevelName()));
        Assert.True(GameData.hasTutorialForceShowed);
        Assert.Equal((1, SceneType.eMain, 1, 0, 0), (GameData.GetCurrentLevel(), GameData.curSceneType, Hero.GetCurHero()!.level, MagicBltUI.MagicVal, PropUIManager.GetPropNum()));
    }

    [Fact]
    public void Who_learns_it_again_comes_back_to_the_town_and_keeps_his_run()
    {
        Begin(GameData.GetMainLevelName());
        Preferences.SetString("QVXStash", "run");
        Preferences.SetInt("GamePause", 1);
        Click("cm_tutorial");
        Assert.True(Reaches(GameData.GetGorvathTutorialLevelName()));
        TutorialTip.TutorialStepIndex = 15;
        Click(Tip.overBtn.Owner.WorldPosition);
        Assert.True(Reaches(GameData.GetMainLevelName()));
        Assert.Equal(("run", 1), (Preferences.GetString("QVXStash"), Preferences.GetInt("GamePause")));
    }

    private static void PlayToEnd()
    {
        var seen = new SortedSet<int>();
        for (int clicks = 0; !(Tip.panel.IsActive && Tip.overBtn.Owner.IsActive); clicks++)
        {
            Assert.True(clicks < MostClicks, $"stuck at step {TutorialTip.TutorialStepIndex}, {GameData.userKeys} keys, hp {Hero.GetCurHero()!.Hp}");
            if (Tip.panel.IsActive) seen.Add(TutorialTip.TutorialStepIndex);
            Step();
            World.Run(0.4f);
            World.RunUntil(static () => Round.IsAtRest);
        }
        Assert.Equal(15, seen.Count); // all but the last, which ends it
    }

    private static void Step()
    {
        if (CommonTooltipPanelBase.currentPanel is { } dialog) dialog.OnEscapeClick();
        else if (Tip.panel.IsActive && Tip.nextBtn.Owner.IsActive) Click(Tip.nextBtn.Owner.WorldPosition);
        else if (Tip.panel.IsActive)
        {
            var at = Tip.spot.WorldPosition;
            int button = TutorialTip.TutorialStepIndex is 7 or 11 or 13 ? Input.RightButton : Input.LeftButton;
            Input.Feed(InputEvent.Move(at));
            Input.Feed(InputEvent.Press(at, button));
            Input.Feed(InputEvent.Release(at, button));
            World.Frame();
        }
        else if (Next() is { } target) Click(target.Owner.WorldPosition);
    }

    private static GridBase? Next()
    {
        var things = TutorialScene.GetInstance()!.GetLayer(BoardLayer.Things).All<GridBase>().Where(static one => one.Owner.IsShown).ToList();
        return things.Find(static one => one is BloodItem or Gorvath.Key) ?? things.Find(static one => one is MonsterBase { state: not ActorState.eDied } and Monster monster && !monster.IsStill())
            ?? GameData.maskList.Find(static cover => cover.Owner.IsActive && cover.gridState == GridState.eUnblock) ?? things.Find(static one => one is TutorialPortal);
    }
}
