/*
 * Ends a run through the buttons a player would click: the constructor begins a game, enters floor
 * 2 and clears the panels, then one test dies and the other leaves by the settings.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>The ways out of a run, by clicks.</summary>
public sealed class EndOfRunTests : WholeGameTest
{
    public EndOfRunTests()
    {
        Begin(GameData.GetMainLevelName());
        Dungeon.Enter(2);
        World.Run(1);
        CommonTooltipPanelBase.ClearList();
    }

    [Fact]
    public void A_dead_hero_makes_room_for_the_next_who_is_richer()
    {
        int purse = GameData.userProperty!.goldCoins;
        DataStatistics.total.killNormalMonsterScores = 400;
        Hero.GetCurHero()!.ChangeState(ActorState.eDied, false);
        World.RunUntil(static () => GameOverUI.isEnd);
        Click("cm_next_run");
        Assert.True(Reaches(GameData.GetGorvathShopLevelName()));
        // The 400 points are halved to a score of 200, and 200 / 20 makes 10 coins.
        Assert.Equal((purse + 10, 1, false), (GameData.userProperty.goldCoins, Hero.GetCurHero()!.level, GameOverUI.isShowing));
        Assert.True(Hero.GetCurHero()!.Hp > 0);
    }

    [Fact]
    public void The_settings_lead_to_the_town_and_the_run_waits()
    {
        CommonTooltip.Instance!.ShowSetting(true, withButtons: true);
        World.Run(0.3f);
        Click("cm_main_menu");
        World.Run(0.3f);
        Click("cm_main_menu");
        Assert.True(Reaches(GameData.GetMainLevelName()));
        Assert.True(Sees("cm_continue_run"));
        // Opened without withButtons, the same dialog must not offer the way to the menu.
        CommonTooltip.Instance!.ShowSetting(true);
        World.Run(0.3f);
        Assert.False(Sees("cm_main_menu"));
    }
}
