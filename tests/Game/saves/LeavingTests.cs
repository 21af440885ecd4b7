using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>Whoever closes the window is asked, and finds everything again.</summary>
public sealed class LeavingTests : SavedGameTest
{
    [Fact]
    public void Every_scene_asks_saves_and_lets_go()
    {
        Start();
        foreach (string scene in GameScenes.All.ToArray())
        {
            GameData.SetCurrentLevel(1);
            GameScenes.Load(scene);
            World.Run(0.5f);
            int gold = ++GameData.userProperty!.goldCoins;

            App.RequestClose();
            World.Run(0.5f);
            Assert.False(App.IsQuitting, scene);
            Assert.True(Sees(scene switch { "gorvath" => "at_exit_run", "gorvath_tutorial" => "at_exit_tutorial", _ => "at_exit_game" }), scene);
            Click("cm_quit");
            World.Run(0.1f);
            Assert.True(App.IsQuitting, scene);

            Restart();
            Assert.Equal((scene, gold), (scene, GameData.userProperty.goldCoins));
            if (scene == "gorvath") Assert.NotEqual("", Preferences.GetString("QVXStash"));
        }
    }

    /// <summary>The system ends the program without asking: what he has picked up is his, though it has not landed.</summary>
    [Fact]
    public void What_still_flies_to_him_arrives()
    {
        Start();
        var hero = EnterDungeon(2);
        World.Run(1);
        int gold = GameData.userProperty!.goldCoins, souls = MagicBltUI.MagicVal, keys = GameData.userKeys;
        hero.LoseHp(hero.MaxHp / 2);
        int life = hero.Hp;
        SkillFxManager.ShowMoneyFly(default, 30, false);
        SkillFxManager.ShowKeyFly(default, 1);
        SkillFxManager.SoulFly(default, GameMacro.HeroSPBarPosition, 2, restore: true);
        SkillFxManager.HpFly(default, GameMacro.HeroHPBarPosition, restore: true);
        World.Frame();
        QuitAppReceiver.GetInstance()!.DoBeforeQuit();
        Restart();
        hero = EnterDungeon(0, isNewGame: false);
        Assert.Equal((gold + 30, keys + 1, souls + 2, true), (GameData.userProperty!.goldCoins, GameData.userKeys, MagicBltUI.MagicVal, hero.Hp > life));
    }

    /// <summary>The desktop and the signal may both tell it. What he leaves with is saved once, before it is taken off him.</summary>
    [Fact]
    public void An_end_that_is_told_twice_saves_once()
    {
        Start();
        var hero = EnterDungeon(4);
        World.Run(1);
        hero.Sati2God(GameData.godMap!.Values.First(), isInGame: true);
        string before = $"{hero.MaxHp} {hero.MaxMp} {hero.attrAffixList.Count}";
        App.Terminate();
        string saved = Preferences.GetString("QVXStash");
        App.Terminate();
        Assert.Equal(saved, Preferences.GetString("QVXStash"));
        Restart();
        hero = EnterDungeon(0, isNewGame: false);
        Assert.Equal(before, $"{hero.MaxHp} {hero.MaxMp} {hero.attrAffixList.Count}");
    }

    /// <summary>A side level is cleared once, so its reward must not go with the window that offers it. Chosen, it is not offered again.</summary>
    [Fact]
    public void A_reward_waits_for_its_answer()
    {
        Start();
        EnterDungeon(2);
        World.Run(2);
        int gold = GameData.userProperty!.goldCoins;
        CommonTooltip.Instance!.ShowDungeonReward(true, [new() { type = BonusType.eCoin, val = 25 }, new() { type = BonusType.eMp, val = 3 }]);
        for (int time = 0; time < 2; time++)
        {
            CloseWindow();
            Restart();
            EnterDungeon(0, isNewGame: false);
            World.Run(3);
            var offer = Assert.IsType<CommonTooltipDungeonReward>(CommonTooltipPanelBase.currentPanel);
            Assert.Equal([BonusType.eMp, BonusType.eCoin], offer.buttons.Where(static one => one.Owner.IsActive).Select(static one => one.type).Order());
            if (time == 0) continue;
            offer.Select = offer.buttons.Find(static one => one.type == BonusType.eCoin);
            offer.OnConfirmBtnClick();
        }
        CloseWindow();
        Restart();
        EnterDungeon(0, isNewGame: false);
        World.Run(3);
        Assert.Equal((null, gold + 25), (CommonTooltipPanelBase.currentPanel, GameData.userProperty!.goldCoins));
    }

    /// <summary>Who repeats his first steps while a run waits, and dies of them, has lost nothing but the lesson.</summary>
    [Fact]
    public void A_death_in_the_tutorial_ends_no_other_run()
    {
        Start();
        GameData.hasTutorialForceShowed = true;
        EnterDungeon(5).SaveDieGift();
        World.Run(1);
        Hero.ForceQuit(gotoMain: true, isSaveGame: true);
        Assert.True(Reaches(GameData.GetMainLevelName()));
        string[] kept = ["QVXStash", "HeroGift", "diedLevel", .. StockedShopPanel.TownKeys];
        var before = Kept();
        Click("cm_tutorial");
        Assert.True(Reaches(GameData.GetGorvathTutorialLevelName()));
        World.Run(1);
        Hero.GetCurHero()!.LoseHp(9999);
        Assert.True(World.RunUntil(static () => GameOverUI.isEnd, 30));
        Assert.True(Sees("cm_main_menu"));
        World.Roots.Select(static root => root.GetBelow<GameOverUI>()).OfType<GameOverUI>().First().OnGameOverBtnClick();
        Assert.True(Reaches(GameData.GetMainLevelName()));
        Assert.Equal(before, Kept());
        Click("cm_continue_run");
        Assert.True(Reaches(GameData.GetGorvathLevelName()));
        World.Run(1);
        Assert.Equal((5, SceneType.eMain), (GameData.GetCurrentLevel(), GameData.curSceneType));

        string[] Kept() => [.. kept.Select(static key => Preferences.Has(key) ? Preferences.GetString(key) + Preferences.GetInt(key) : "")];
    }

    /// <summary>He repeats them until he has seen the door, and his runs can be continued. An older version let him in without.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void Who_dies_of_his_first_steps_can_continue_his_runs(bool isOlder)
    {
        Start();
        GameData.hasTutorialForceShowed = false;
        if (isOlder) EnterDungeon(1);
        else
        {
            Click("cm_start");
            Assert.True(Reaches(GameData.GetGorvathTutorialLevelName()));
            Hero.GetCurHero()!.LoseHp(9999);
            Assert.True(World.RunUntil(static () => GameOverUI.isEnd, 30));
            Click("cm_main_menu");
            Assert.True(Reaches(GameData.GetMainLevelName()));
            Click("cm_start");
            Assert.True(Reaches(GameData.GetGorvathTutorialLevelName()));
            World.Roots.Select(static root => root.GetBelow<TutorialTip>()).OfType<TutorialTip>().First().OnTutorialOverBtnClick();
            Assert.True(Reaches(GameData.GetGorvathLevelName()));
        }
        World.Run(1);
        Restart();
        Click("cm_continue_run");
        Assert.True(Reaches(GameData.GetGorvathLevelName()));
    }

    /// <summary>It neither waits nor would be lost, and its end is told before anybody leaves.</summary>
    [Theory]
    [InlineData("cm_main_menu", 4)]
    [InlineData("cm_main_menu", 20)]
    [InlineData("cm_restart", 20)]
    [InlineData("", 4)]
    [InlineData("", 20)]
    public void No_question_is_about_a_run_that_is_over(string wayOut, int floor)
    {
        string question = wayOut switch { "cm_main_menu" => "at_back_main_from_floor", "cm_restart" => "at_really_want_to_restart", _ => "at_exit_run" };
        Start();
        EnterDungeon(floor);
        World.Run(2);
        Dungeon.CloseTips();
        if (wayOut == "") App.RequestClose();
        else
        {
            CommonTooltip.Instance!.ShowSetting(true, withButtons: true);
            World.Run(0.6f);
            Click(wayOut);
        }
        World.Run(0.6f);
        Assert.True(Sees(question));
        CommonTooltip.Instance!.ShowHeroStatus(true); // waits behind it, and comes no more
        if (GameData.GetBossMonster() is { } boss) boss.ChangeState(ActorState.eDied, false);
        else Hero.GetCurHero()!.LoseAllHp();
        World.Run(0.1f);
        Assert.Equal((false, wayOut == "", null), (Sees(question), CommonTooltip.IsExitOpen, CommonTooltipPanelBase.currentPanel));
        CommonTooltip.Instance!.ShowSetting(true, withButtons: true);
        World.Run(0.4f);
        Assert.Equal((true, false), (Sees("cm_music"), Sees("cm_this_run")));
    }

    /// <summary>The end of a run opens below it while the player thinks about it. A new level waits for his answer.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void The_question_for_leaving_stays_above_all(bool dies)
    {
        Start();
        var hero = EnterDungeon(2);
        World.Run(2);
        Dungeon.CloseTips();
        if (dies) hero.LoseHp(9999);
        else hero.AddExp(100);
        World.Run(0.1f);
        App.RequestClose();
        World.Run(3);
        Assert.Equal(dies ? typeof(GameOverUI) : null, CommonTooltipPanelBase.currentPanel?.GetType());
        Assert.True(CommonTooltip.IsExitOpen);
        Assert.Equal(!dies, Sees("at_exit_run")); // a dead hero waits for nobody
        Click("cm_stay");
        World.Run(0.5f);
        Assert.False(CommonTooltip.IsExitOpen);
        Assert.Equal(dies ? typeof(GameOverUI) : typeof(PointModifyInit), CommonTooltipPanelBase.currentPanel?.GetType());
    }

    private static void CloseWindow()
    {
        App.RequestClose();
        World.Run(0.5f);
        Click("cm_quit");
        World.Run(0.1f);
    }

    /// <summary>He hears it and stays once, with all that the floor has given him. Then it is his choice; with room again he loses nothing.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void Whoever_cant_save_is_told_before_he_leaves(bool makesRoom)
    {
        Start();
        var hero = EnterDungeon(2);
        App.Pause(true); // saved as it began
        App.Pause(false);
        hero.AddBuffState(ActorBuffState.eDodgeCall);
        GameData.userProperty!.goldCoins = 777;
        string[] blocked = [Storage.PathOf("qvx.sav.new"), Storage.PathOf("room.new")];
        foreach (string place in blocked) Directory.CreateDirectory(place);

        App.RequestClose();
        World.Run(0.5f);
        Click("cm_quit");
        World.Run(1);
        Assert.Equal((false, true), (App.IsQuitting, Sees("at_exit_unsaved")));
        Assert.True(hero.IsHasBuffState(ActorBuffState.eDodgeCall));
        if (makesRoom) foreach (string place in blocked) Directory.Delete(place);
        Click("cm_quit");
        World.Run(0.1f);
        Assert.True(App.IsQuitting);
        Assert.Equal(makesRoom, Errors.Count == 0);
        Errors.Clear();
        if (!makesRoom) foreach (string place in blocked) Directory.Delete(place);
        Restart();
        Assert.Equal(makesRoom, GameData.userProperty!.goldCoins == 777);
    }

    /// <summary>The doors sweep every dialog away, so the question waits for them.</summary>
    [Fact]
    public void The_close_button_is_heard_behind_the_doors()
    {
        Start();
        CommonTooltip.Instance!.ShowLoading(GameData.GetGorvathShopLevelName());
        World.Run(0.5f);
        App.RequestClose();
        Assert.True(Reaches(GameData.GetGorvathShopLevelName()));
        World.Run(0.5f);
        Assert.True(Sees("at_exit_game"));
        Click("cm_quit");
        World.Run(0.1f);
        Assert.True(App.IsQuitting);
    }

    /// <summary>What a fight only lends the hero must not be his for good when the program ends while nobody looks.</summary>
    [Fact]
    public void A_minimised_dungeon_keeps_what_its_floor_began_with()
    {
        Start();
        EnterDungeon(2);
        App.Pause(true); // the first floor of a run is saved now
        App.Pause(false);
        string saved = Preferences.GetString("QVXStash");

        Hero.GetCurHero()!.finalAttr.strength += 100;
        Hero.GetCurHero()!.Hp -= 5;
        App.Pause(true);
        Assert.NotEqual("", saved);
        Assert.Equal(saved, Preferences.GetString("QVXStash"));
        Restart();
        Assert.Equal(2, GameSaveManager.GetInstance().GetGameStash()!.curLvl);
    }

    /// <summary>The king is dead, and talks. Who leaves now has won, with all that it brings; who only looks away and loses power fights him again.</summary>
    [Theory, InlineData(true, 3), InlineData(true, 0.5f), InlineData(false, 3), InlineData(false, 0.5f)]
    public void A_won_run_counts_once(bool leaves, float afterSeconds)
    {
        Start();
        UserActiveHeroAttribute.UpdateUserActiveHero(GameData.talvoId, (int)HeroType.eWitch);
        for (int seed = 1; GameData.GetBossMonster() is not IronThroneBossMonster; seed++)
        {
            Chance.Rules = new Chance(seed);
            EnterDungeon(20);
        }
        var (gold, gift) = (GameData.userProperty!.goldCoins, Gift());
        DataStatistics.total.killBossMonsterScores = 4000;
        Dungeon.CloseTips();
        GameData.GetBossMonster()!.ChangeState(ActorState.eDied, false);
        GameData.userProperty!.goldCoins += 5; // his
        World.Run(afterSeconds);
        Assert.Equal(afterSeconds > 1, EventDialogueUI.IsTalking);

        if (leaves)
        {
            App.RequestClose();
            World.Run(0.5f);
            Click("cm_quit");
            World.Run(0.1f);
        }
        else App.Pause(true);
        Restart();
        Assert.Equal((leaves, leaves, leaves ? 1 : 0),
            (Preferences.GetString("QVXStash") == "", GameData.userProperty!.goldCoins >= gold + 100, Preferences.GetInt("WiKilledCounts")));
        Assert.Equal(leaves ? gift + 1 : gift, Gift());
        if (!leaves) Assert.Equal(gold, GameData.userProperty!.goldCoins); // he will get it once more
    }

    /// <summary>From the first of the verses on, whatever becomes of the program.</summary>
    [Fact]
    public void A_power_cut_during_the_verses_takes_no_victory()
    {
        Start();
        EnterDungeon(20);
        World.Run(1);
        int gold = GameData.userProperty!.goldCoins;
        DataStatistics.total.killBossMonsterScores = 4000;
        Dungeon.CloseTips();
        GameData.GetBossMonster()!.ChangeState(ActorState.eDied, false);
        World.RunUntil(static () =>
        {
            if (EventDialogueUI.IsTalking) EventDispatcher.GetInstance()!.controller.AnswerToTheEnd();
            return CommonTooltipPoem.isShowing;
        }, 20);
        Assert.True(CommonTooltipPoem.isShowing);
        World.Run(0.1f);
        Restart();
        Assert.Equal((false, true), (Sees("cm_continue_run"), GameData.userProperty!.goldCoins > gold));
    }

    /// <summary>What the witch's first ending adds to her for good.</summary>
    private static int Gift() => HeroAttrClonePlus.GetPlusByHeroType(HeroType.eWitch)!.magic;
}
