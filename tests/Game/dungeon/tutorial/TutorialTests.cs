/*
 * Plays the tutorial level inside the whole game. Each test begins in the main level, enters by a
 * button and waits until the tutorial is reached. One then goes through all the lessons with
 * Pupil, while the others set TutorialTip.TutorialStepIndex to jump straight to the lesson they
 * are about. Setting the index has effects of its own, such as a new cursor, new text or a refill,
 * and these are what is mostly checked.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests;

using Key = global::Gorvath.Engine.Key;

/// <summary>The first minutes of every new player, who clicks what he is told to.</summary>
public sealed class TutorialTests : WholeGameTest
{
    /// <summary>
    /// Looked up again at each use, so it does not hold on to a tip from an earlier scene.
    /// </summary>
    private static TutorialTip Tip => TutorialTip.GetInstance()!;

    [Fact]
    public void A_new_player_learns_the_game_and_comes_to_the_first_floor()
    {
        // While this is false, the start button leads to the tutorial and not to the first floor.
        // It has to be true once the first floor is reached.
        GameData.hasTutorialForceShowed = false;
        Begin(GameData.GetMainLevelName());
        Click("cm_start");
        Assert.True(Reaches(GameData.GetGorvathTutorialLevelName()));
        Press(Key.B);
        Assert.False(BackpackInit.isOpen); // its button is grey, too
        int read = 0;
        Pupil.Learn(_ => read++);
        Assert.Equal(15, read); // all but the last, which ends it
        Click("cm_descend");
        Assert.True(Reaches(GameData.GetGorvathLevelName()));
        Assert.True(GameData.hasTutorialForceShowed);
        // Nothing from the lessons may come along: the hero arrives at level 1, without magic and
        // without props.
        Assert.Equal((1, SceneType.eMain, 1), (GameData.GetCurrentLevel(), GameData.curSceneType, Hero.GetCurHero()!.level));
        Assert.Equal((0, 0), (MagicBltUI.MagicVal, PropUIManager.GetPropNum()));
        DataStatistics.SubTotal();
        var total = DataStatistics.total;
        Assert.Equal((0, 0, 0), (total.killNormalMonsterCounts, total.getSoulPoints, total.usedProps)); // the first run counts only itself
    }

    [Fact]
    public void The_lesson_about_blows_ends_with_a_kill_and_not_with_a_miss()
    {
        Begin(GameData.GetMainLevelName());
        Click("cm_tutorial");
        Assert.True(Reaches(GameData.GetGorvathTutorialLevelName()));
        TutorialTip.TutorialStepIndex = 6;
        Click(Tip.spot.WorldPosition);
        World.Run(0.5f);
        Assert.Equal(CustomCursor.Instance.attack, MouseCursor.Picture); // any other would hide the life
        TutorialTip.TutorialStepIndex = 8;
        Assert.Equal(CustomCursor.Instance.attack, MouseCursor.Picture); // with which he is told to reckon now
        var monster = Tip.firstMonster;
        // The first round gives the monster 1000 more than it had, so that twenty blows do not
        // kill it, and the step has to stay at 8 with the attack cursor. The second leaves it 1,
        // so it dies, and two seconds later the step is 9 with the normal cursor. The array is
        // built before the loop, so its first value comes from the untouched Hp.
        foreach (int hp in (int[])[monster.Hp + 1000, 1])
        {
            monster.Hp = hp;
            for (int blows = 0; blows < 20 && monster.state != ActorState.eDied; blows++) Click(Tip.spot.WorldPosition);
            Assert.Equal(8, TutorialTip.TutorialStepIndex); // first its death is seen
            World.Run(2);
            Assert.Equal(hp > 1 ? 8 : 9, TutorialTip.TutorialStepIndex);
            Assert.Equal(hp > 1 ? CustomCursor.Instance.attack : CustomCursor.Instance.normal, MouseCursor.Picture);
        }
        Assert.True(MonsterDatabase.CheckInMonsterBook(monster.id)); // it is not new any more
    }

    [Fact]
    public void Who_tries_skill_and_prop_before_their_lessons_has_them_again_there()
    {
        Begin(GameData.GetMainLevelName());
        Click("cm_tutorial");
        Assert.True(Reaches(GameData.GetGorvathTutorialLevelName()));
        // Props and magic are emptied as if the player had spent them early. Step 11 must then
        // bring enough magic for the first skill, and step 13 a prop in the first place.
        PropUIManager.LoseAllProp();
        var hero = Hero.GetCurHero()!;
        hero.LoseAllMagic();
        TutorialTip.TutorialStepIndex = 11;
        Assert.True(hero.Mp >= SkillUI.GetSkillAtIndex(0)!.skill!.attr!.FullCost);
        TutorialTip.TutorialStepIndex = 13;
        Assert.Equal(PropType.ePetrochemical, PropUIManager.GetUseablePropAtIndex(0)?.propAttr?.type);
    }

    /// <summary>There one button is enough. Later it has to know how, and which is the right click.</summary>
    [Fact]
    public void The_gamepad_is_told_how_to_use_skills_and_props()
    {
        Begin(GameData.GetMainLevelName());
        Click("cm_tutorial");
        Assert.True(Reaches(GameData.GetGorvathTutorialLevelName()));
        // The stick press turns the text to the gamepad, and the key at the end turns it back, so
        // each round begins with the keyboard's text. The spaces in " Y " keep it from matching a
        // word that begins with this letter.
        foreach (var (step, held) in (ReadOnlySpan<(int, string)>)[(7, " Y "), (12, "RB"), (14, "RT")])
        {
            TutorialTip.TutorialStepIndex = step;
            Assert.DoesNotContain(held, Tip.detailLabel.Text);
            PressPad(JoyStickControl.LeftStickPress);
            Assert.Contains(held, Tip.detailLabel.Text);
            Press(Key.Left);
        }
        TutorialTip.TutorialStepIndex = 11;
        PressPad(JoyStickControl.LeftStickPress);
        PressPad(JoyStickControl.Y);
        Assert.IsType<CommonTooltipSkill>(CommonTooltipPanelBase.currentPanel);
    }

    /// <summary>The shade leaves the bottle free, and no corners around it.</summary>
    [Fact]
    public void Light_on_the_soul_bottle_is_as_round_as_it_is()
    {
        Begin(GameData.GetMainLevelName());
        Click("cm_tutorial");
        Assert.True(Reaches(GameData.GetGorvathTutorialLevelName()));
        TutorialTip.TutorialStepIndex = 13;
        // Offsets from the middle of the bottle: the first is 20 away, the second about 35, in the
        // corner of a square around it. A round light reaches the first only.
        var places = new Vector2[] { new(0, 20), new(25, 25) };
        // ToArray measures at once. Left lazy, the places would be measured only after the panel
        // is hidden, and both would look alike.
        var shaded = places.Select(LightAt).ToArray();
        Tip.ShowPanel(false);
        // Equal brightness with and without the panel means that the shade does not cover the
        // place.
        Assert.Equal([true, false], places.Select((place, i) => LightAt(place) == shaded[i]));

        static int LightAt(Vector2 place)
        {
            World.Frame();
            using var canvas = new OffscreenCanvas();
            canvas.DrawAll();
            // World places count from the middle of the screen with Y upwards, pixels from the top
            // left with Y downwards, hence the half screen and the -1.
            var at = new Vector2(Screen.PixelWidth, Screen.PixelHeight) / 2 + (GameMacro.PageSouls + place) * new Vector2(1, -1) * Screen.PixelsPerUnit;
            var pixel = canvas[(int)at.X, (int)at.Y];
            return pixel.R + pixel.G + pixel.B;
        }
    }

    [Fact]
    public void The_column_can_be_asked()
    {
        Begin(GameData.GetMainLevelName());
        Click("cm_tutorial");
        Assert.True(Reaches(GameData.GetGorvathTutorialLevelName()));
        TutorialTip.TutorialStepIndex = 15;
        Tip.ShowPanel(false);
        // Single also demands that exactly one cover is bound to terrain here.
        var cover = GridWork.GetGridListByBindType(MaskGridBindType.eTerrain).Single();
        cover.ForceTurnOver(false);
        World.Run(1);
        Click(cover.Owner.WorldPosition);
        Assert.IsType<CommonTooltipHint>(CommonTooltipPanelBase.currentPanel);
        Assert.True(GameService.IsUnlocked(AchType.eACH93));
    }

    [Fact]
    public void Who_learns_it_again_comes_back_to_the_town_and_keeps_his_run()
    {
        Begin(GameData.GetMainLevelName());
        // Stands for a run saved earlier. Both values have to be the same after the lesson and the
        // way back.
        Preferences.SetString("QVXStash", "run");
        Preferences.SetInt("GamePause", 1);
        Click("cm_tutorial");
        Assert.True(Reaches(GameData.GetGorvathTutorialLevelName()));
        TutorialTip.TutorialStepIndex = 15;
        Click("cm_main_menu");
        Assert.True(Reaches(GameData.GetMainLevelName()));
        Assert.Equal(("run", 1), (Preferences.GetString("QVXStash"), Preferences.GetInt("GamePause")));
    }
}
