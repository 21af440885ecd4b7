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
        Assert.Equal((leaves, leaves, leaves ? 1 : 0), (Preferences.GetString("QVXStash") == "", GameData.userProperty!.goldCoins >= gold + 100, Preferences.GetInt("WiKilledCounts")));
        Assert.Equal(leaves ? gift + 1 : gift, Gift());
    }

    /// <summary>What the witch's first ending adds to her for good.</summary>
    private static int Gift() => HeroAttrClonePlus.GetPlusByHeroType(HeroType.eWitch)!.magic;
}
