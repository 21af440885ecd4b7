/*
 * Checks what a finished run is worth: score, coins, the counts on the last page, records, and
 * that a run is paid once. The usual path enters a dungeon, sets DataStatistics.total or performs
 * a deed, kills the hero and runs the world until GameOverUI.isEnd; then Page and Purse are
 * compared. Do and Kill perform the deeds that the tests name by strings. Statistics and modifiers
 * are static, so a test sets those it depends on, and it reads the purse before the run ends.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class GameOverTests : DungeonTest
{
    /// <summary>
    /// xUnit builds a new instance for each row of a theory, so the rows start from reset data too.
    /// </summary>
    public GameOverTests()
    {
        GameData.ResetAllData();
        DataStatistics.Reset();
    }

    /// <summary>
    /// Looked up again at each access. The page must have been opened before, or the result is null
    /// despite the exclamation mark.
    /// </summary>
    private static GameOverUI Page => QVXPanel.GetPanel<GameOverUI>(CommonTooltip.gameOver)!;

    private static int Purse => GameData.userProperty!.goldCoins;

    /// <summary>
    /// The points are 99 from kills and 2 from traps. They are halved, kept or doubled by
    /// difficulty: 51, 101, 202; a conquest makes 202 to 303. Pay leaves the trap points out: in
    /// hell 198 / 20 = 9.9 gives 10, where 202 would give 11. A bonus of 4 adds four more shares:
    /// 15 * (1 + 4) = 75. Punishment takes the coins but not the score.
    /// </summary>
    [Theory]
    [InlineData(SceneMode.eNormal, ConquerType.eUnknow, 51, 3)] // 50 / 20, rounded up
    [InlineData(SceneMode.eNightmare, ConquerType.eUnknow, 101, 5)]
    [InlineData(SceneMode.eHell, ConquerType.eUnknow, 202, 10)]
    [InlineData(SceneMode.eHell, ConquerType.eLucky, 303, 13)] // 297 / 24
    [InlineData(SceneMode.eHell, ConquerType.eCoinBoost, 303, 75, 4)] // 297 / 20, five times
    [InlineData(SceneMode.eHell, ConquerType.eUnknow, 202, 0, 0, true)]
    public void Pays_by_difficulty_and_conquest(SceneMode mode, ConquerType conquest, int score, int pay, float bonus = 0, bool isPunished = false)
    {
        Dungeon.Enter(3, mode: mode);
        (DataStatistics.total.killNormalMonsterScores, DataStatistics.total.trapScores, DataStatistics.total.killNormalMonsterCounts) = (99, 2, 50);
        GameData.selectedConquer = conquest;
        (GameOverUI.conquerFactor, GameOverUI.coinBonus, GameOverUI.isCoinPunished) = (conquest == ConquerType.eUnknow ? 1 : 1.5f, bonus, isPunished);
        int before = Purse;
        Hero.GetCurHero()!.ChangeState(ActorState.eDied, false);
        World.RunUntil(static () => GameOverUI.isEnd);
        Assert.Equal(("50", $"{score}", $"{pay}", before + pay), (Page.labelsList[0].Text, Page.scores.Text, Page.bonusCoins.Text, Purse));
    }

    /// <summary>What he wears and a perk add to the pay, also to twice of it, when the grave has his hat already. The page says what he gets.</summary>
    [Fact]
    public void The_page_shows_what_the_purse_gets()
    {
        Dungeon.Enter(3);
        DataStatistics.total.killBossMonsterScores = 4000;
        var hero = Hero.GetCurHero()!;
        var hat = new EquipAttribute { slot = EquipSlot.eHead, suffixList = [new() { type = EquipSuffixType.eCoin, minVal = 0.15f, maxVal = 0.15f }] };
        Assert.True(hero.PutOnEquipIfNotEquiped(hat));
        GameData.extraCoin = 2;
        Chance.Rules = new Certain();
        int before = Purse;
        hero.ChangeState(ActorState.eDied, false);
        World.RunUntil(static () => GameOverUI.isEnd);
        // 4000 points make a score of 2000 and 100 coins; the hat adds 15 and the perk 2. The hat
        // is already off here, so its share must not depend on his still wearing it.
        Assert.Equal((before + 117, "117", false), (Purse, Page.bonusCoins.Text, hat.isPutOn));
        Page.OnRewardBtnClick();
        Assert.Equal((before + 234, "234"), (Purse, Page.bonusCoins.Text));
        // The field is static, so it is put back rather than left at 2 for whatever runs next.
        GameData.extraCoin = 0;
    }

    /// <summary>Twice the pay is golden as long as it can be had.</summary>
    [Fact]
    public void The_gamepad_takes_all_coins_before_it_goes_on()
    {
        Dungeon.Enter(3);
        DataStatistics.total.killBossMonsterScores = 4000;
        int before = Purse;
        Hero.GetCurHero()!.ChangeState(ActorState.eDied, false);
        Hand.PressPad(JoyStickControl.LeftStickPress);
        World.RunUntil(static () => GameOverUI.isEnd);
        int pay = Purse - before;
        Hand.PressPad(JoyStickControl.A);
        // The first press takes the second pay and must not start loading; the next one goes on
        // and adds no coins.
        Assert.Equal((before + 2 * pay, false), (Purse, CommonTooltip.Instance!.loading.isShowingLoading));
        Hand.PressPad(JoyStickControl.A);
        Assert.Equal((before + 2 * pay, true), (Purse, CommonTooltip.Instance.loading.isShowingLoading));
    }

    [Fact]
    public void Only_the_first_victory_tells_of_new_ways()
    {
        Dungeon.Enter(3);
        // Both ways are locked once, before the loop, so the first pass has something new to tell.
        // The second pass finds what the first has left and must show the other text.
        foreach (var way in (ConquerType[])[ConquerType.eInfiniteMode, ConquerType.eDownthrowMode]) GameData.conquerBaseMap![way].isUnlock = false;
        foreach (string told in (string[])["at_run_won", "at_run_won_again"])
        {
            GameData.CheckBossRewards();
            CommonTooltip.Instance!.ShowGameOver(isShow: true, isGameOver: true);
            Assert.Equal(Localization.Get(told), Page.wonLabel.Text);
            CommonTooltip.Instance!.ShowGameOver(isShow: false);
        }
    }

    /// <summary>The score is stored before the page shows it; it is no older one that had to be beaten.</summary>
    [Theory, InlineData(99, true), InlineData(100, false), InlineData(0, false)]
    public void Only_more_than_ever_before_is_a_record(int earlier, bool isRecord)
    {
        Dungeon.Enter(3);
        // The 200 points below make a score of 100: 99 is beaten, 100 is merely equalled, and for
        // 0 no row is stored, so there is nothing to beat.
        if (earlier > 0) BattleScoresAttribute.UpdateBattleScores(new BattleScoresAttribute { scores = earlier }, 5);
        DataStatistics.total.killBossMonsterScores = 200;
        Hero.GetCurHero()!.ChangeState(ActorState.eDied, false);
        World.RunUntil(static () => GameOverUI.isEnd);
        Assert.Equal(("100", isRecord), (Page.scores.Text, Page.newHighScore.IsActive));
    }

    /// <summary>
    /// The names must match the cases of Do word for word; one without a case, like the first, just
    /// lets 0.2 seconds pass. Coins are a twentieth of the score, rounded up: 250 / 20 = 12.5 gives
    /// 13. A score below zero costs no coins.
    /// </summary>
    public static TheoryData<string, int, int> Deeds => new()
    {
        // on floor 5 of the ordinary difficulty; score and coins
        { "nothing", 0, 0 },
        { "kills somebody of level 100", 250, 13 },
        { "kills an elite of level 100", 500, 25 },
        { "kills somebody of level 100 in a side level", 500, 25 },
        { "kills more than thirty on one floor", 0, 0 },
        { "steps into a trap", -5, 0 },
        { "uses a prop for 41 souls", 21, 2 },
        { "rises to the next level", 100, 5 },
        { "worships a god", 50, 3 },
        { "leaves his god", 300, 15 },
    };

    [Theory, MemberData(nameof(Deeds))]
    public void Each_deed_has_its_worth(string deed, int score, int pay)
    {
        Dungeon.Enter(5);
        var hero = Hero.GetCurHero()!;
        CommonTooltipPanelBase.ClearList();
        Chance.Rules = new Certain();
        // Reset after entering and right before the deed, so that nothing but the deed is counted.
        DataStatistics.Reset();
        MagicBltUI.ResetMagicVal();
        int before = Purse;
        Do(deed, hero);
        hero.ChangeState(ActorState.eDied, false);
        World.RunUntil(static () => GameOverUI.isEnd);
        Assert.Equal(($"{score}", before + pay), (Page.scores.Text, Purse));
    }

    /// <summary>Monsters, elites, bosses, devices, traps and props.</summary>
    [Fact]
    public void The_page_counts_what_he_has_done()
    {
        Dungeon.Enter(5);
        var hero = Hero.GetCurHero()!;
        CommonTooltipPanelBase.ClearList();
        DataStatistics.Reset();
        string[] deeds =
        [
            "kills somebody of level 100", "kills an elite of level 100", "kills an elite of level 100", "steps into a trap", "uses a prop for 41 souls",
        ];
        foreach (string deed in deeds) Do(deed, hero);
        hero.Hp = 1;
        for (int i = 0; i < 3; i++)
        {
            var tent = InteractivePool.GenerateAuxiliary(GameData.entryVector, AuxiliaryType.eTent, true)!;
            World.Run(0.2f);
            CommonTooltipPanelBase.ClearList();
            tent.OnLeftClick();
        }
        hero.ChangeState(ActorState.eDied, false);
        World.RunUntil(static () => GameOverUI.isEnd);
        // The five deeds give one monster, two elites, one trap and one prop; no boss was killed,
        // and the three tents are the devices.
        Assert.Equal(["1", "2", "0", "3", "1", "1"], Page.labelsList.Select(static label => label.Text));
    }

    private static void Do(string deed, Hero hero)
    {
        switch (deed)
        {
            case "kills somebody of level 100 in a side level":
                // The scene type is changed for this kill alone and put back before the hero dies.
                // The kill is worth 500 here instead of 250.
                GameData.curSceneType = SceneType.eSubCommon;
                Kill(MonsterLevelType.eNormal);
                GameData.curSceneType = SceneType.eMain;
                break;
            case "kills more than thirty on one floor":
                // With the count at 30, the next two kills are the thirty-first and thirty-second
                // and bring nothing, whatever their rank.
                DataStatistics.data.curLvlKilledMonsters = 30;
                Kill(MonsterLevelType.eNormal);
                Kill(MonsterLevelType.eElite);
                break;
            case "kills an elite of level 100":
                Kill(MonsterLevelType.eElite);
                break;
            case "kills somebody of level 100":
                Kill(MonsterLevelType.eNormal);
                break;
            case "steps into a trap":
                InteractivePool.GenerateTrap(GameData.entryVector, TrapType.eSpikeTrap, isDisplay: true);
                break;
            case "uses a prop for 41 souls":
                MagicBltUI.IncreaseVal(60);
                // Cloned before the price is changed, because propMap is shared. The 60 souls
                // added above cover the 41, and half of 41, rounded up, is the score of 21.
                var row = GameData.propMap![PropType.eBigBloodBottle].DeepClone<PropAttribute>();
                row.soulCost = 41;
                PropUIManager.AddPropAtIndex(row, 0, 0);
                hero.Hp--;
                PropUIManager.GetPropSlotAtIndex(0)!.OnLeftClick();
                break;
            case "rises to the next level":
                hero.ForceLevelUpgrade();
                break;
            case "worships a god":
                GameData.godMap![GodType.eGodOfRock].Sati(true);
                break;
            case "leaves his god":
                GameData.godMap![GodType.eGodOfRock].Sati(true);
                // Sati has to come first: curGod is read here and must not be null.
                GodAttribute.curGod!.Betrayal();
                break;
        }
        World.Run(0.2f);
    }

    private static void Kill(MonsterLevelType rank)
    {
        var monster = MonsterFactory.GenerateMonsterInst(39, GridBase.GetPositionInGameScene(0, 0));
        (monster.level, monster.monsterLvlType, monster.giveExp) = (100, rank, 0);
        World.Frame();
        monster.ChangeState(ActorState.eDied, false);
        World.Frame();
    }

    /// <summary>The last death on a floor often makes somebody speak.</summary>
    [Fact]
    public void Nobody_talks_to_the_dead()
    {
        Dungeon.Enter(5);
        Dungeon.CloseTips();
        Hero.GetCurHero()!.LoseAllHp();
        for (int frame = 0; frame < 60; frame++)
        {
            // The queue is filled again whenever it is empty, so silence can't come from a lack of
            // events.
            if (EventDispatcher.eventList.Count == 0) EventDispatcher.AddPaidEvent(EventAttribute.GetEventsList()![0]);
            World.Frame();
            Assert.False(EventDialogueUI.IsTalking);
        }
        Assert.True(GameOverUI.isShowing);
    }

    /// <summary>Whoever leaves while the coins are still counted has them all the same, once, and can't win the same run again.</summary>
    [Theory, InlineData(true), InlineData(false), InlineData(true, true)]
    public void A_run_ends_once(bool isWon, bool leavesDuringVerses = false)
    {
        Dungeon.Enter(4);
        Hero.Stash(false);
        DataStatistics.total.killBossMonsterScores = 4000;
        int before = Purse;
        CommonTooltipPanelBase.ClearList();
        if (leavesDuringVerses) CommonTooltip.Instance!.ShowPoem(true);
        else if (isWon) CommonTooltip.Instance!.ShowGameOver(isShow: true, isGameOver: true);
        else Hero.GetCurHero()!.ChangeState(ActorState.eDied, false);
        World.Run(1);
        // Guards the premise: the page must still be busy when StashData is called, or the early
        // exit would not be tested.
        Assert.False(GameOverUI.isEnd);

        GameData.StashData(true);
        // 4000 is halved to 2000, and 2000 / 20 makes 100 coins. GamePause is read with a default
        // of 1, so 0 has to be a stored value.
        Assert.Equal((before + 100, "", 0), (Purse, Preferences.GetString("QVXStash", ""), Preferences.GetInt("GamePause", 1)));
        Assert.Equal([2000], BattleScoresAttribute.GetBattleScoresList(5)!.Select(static row => row.scores));

        if (leavesDuringVerses) CommonTooltip.Instance!.ShowGameOver(isShow: true, isGameOver: true);
        World.RunUntil(static () => GameOverUI.isEnd);
        CommonTooltip.Instance!.ShowGameOver(true); // an old wound
        // Neither the late call for a death nor a second stash may pay again, add a score row or
        // turn a victory into a defeat.
        GameData.StashData(true);
        Assert.Equal((before + 100, isWon), (Purse, Page.isGameOver));
        Assert.Single(BattleScoresAttribute.GetBattleScoresList(5)!);
    }
}
