/*
 * Plays the boss fights of floor 20 and what follows them: the phases of each boss, where things
 * may lie, who wins when hero and boss fall close together, and which talks and verses end the
 * run. Meet enters the floor until the wanted boss is there, Wound sets a share of life and works
 * one round so that the boss can change its phase, and Promise gives the hero somebody who may
 * bring him back. Nearly all of it goes through static state such as GameData, Round and the
 * current panel, and each Meet replaces the floor. So whatever belongs to the fight, such as
 * locks, events or a promise, is set after Meet and before the blow.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class BossTests : DungeonTest
{
    private static Hero Me => Hero.GetCurHero()!;

    /// <summary>
    /// A new array at each call. A test that keeps it still holds those who have since died or
    /// turned to stone, while a new call shows who is there now.
    /// </summary>
    private static Monster[] Others(Monster boss) => [.. GameData.visiableMonsterList.OfType<Monster>().Where(one => one != boss)];

    /// <summary>
    /// Tries the seeds 1, 2, 3 and so on, and enters the floor anew with each, until its boss is a
    /// T. The same seed gives the same draws, so a test meets the same floor each time. It has no
    /// upper limit: a type that never turns up on floor 20 would keep it running for ever. The hero
    /// comes back in god mode, so a test in which he is to die must switch that off.
    /// </summary>
    private static T Meet<T>(HeroType hero = HeroType.eSoldier) where T : BossMonster
    {
        for (int seed = 1; ; seed++)
        {
            Chance.Rules = new Chance(seed);
            Dungeon.Enter(20, hero);
            if (GameData.GetBossMonster() is not T boss) continue;
            World.Run(1);
            Me.isGodMode = true;
            return boss;
        }
    }

    /// <summary>They lie below the board, and beside the bottles.</summary>
    [Fact]
    public void Long_words_hide_nobody_s_life()
    {
        // The king comes with four guards, so there are five bars of life that twenty words could
        // cover, besides the bottles.
        Meet<IronThroneBossMonster>();
        Dungeon.CloseTips();
        CommonTooltip.Instance!.ShowToast(string.Join(' ', Enumerable.Repeat("stone", 20)), 3, false);
        World.Run(0.5f);
        var words = CommonTooltip.Instance.toast.back.CanvasBounds;
        List<Widget> shown = [.. GameData.visiableMonsterList.Select(static one => one.hpComponent),
            .. GameData.currentBar!.GetBelow<MagicBltUI>()!.Owner.All<Widget>()];
        // An empty cut means that the two areas share nothing. One overlapping bar is enough to
        // fail.
        Assert.All(shown, one => Assert.True(words.Cut(one.CanvasBounds).IsEmpty));
    }

    /// <summary>
    /// Sets the life directly, without a blow, so armour and blocking don't matter. The work of one
    /// round then lets the boss notice it, and two seconds give the change time to end. A share of
    /// 1 simply passes a round at full life. The product is cut down to a whole number.
    /// </summary>
    private static void Wound(Monster monster, float share)
    {
        monster.Hp = (int)(monster.MaxHp * share);
        GameData.AutoWork();
        World.Run(2);
    }

    [Fact]
    public void The_widow_is_one_then_four_then_one()
    {
        var widow = Meet<ClonerBossMonster>();
        Dungeon.CloseTips();
        Me.AddDebuffState(ActorDebuffState.eIgnoreMiss, false);
        // Life and armour are added up, so that a blow counts whichever of them it takes.
        int life = Me.Hp + Me.curArmor;
        Hand.Click(widow.Owner);
        Assert.True(World.RunUntil(() => Me.Hp + Me.curArmor < life, 2)); // alone she strikes each time
        Wound(widow, 0.74f);
        int bottom = GameMacro.gridRows - 1, right = GameMacro.gridCols - 1;
        // Sorted by row and then by column, as the order in the monster list isn't the order of
        // the corners. It is read only in the comparison below, after the split.
        var places = GameData.visiableMonsterList.Select(static one => one.matrixPos).OrderBy(static cell => cell.X).ThenBy(static cell => cell.Y);
        Assert.Equal([new(0, 0), new(0, right), new(bottom, 0), new(bottom, right)], places);
        Assert.All(Others(widow), one => Assert.Equal(widow.Hp, one.Hp));

        // The parts take turns: in four rounds each of them strikes once.
        var strikers = new List<Actor>();
        for (int round = 0; round < 4; round++)
        {
            Hand.Click(widow.Owner);
            // Exactly one part may be able to hurt in a round; none or two would both fail here.
            // Four rounds with four different strikers then leave one turn for each.
            strikers.Add(Assert.Single(GameData.visiableMonsterList, static one => !one.IsHasBehaviorState(ActorBehaviorState.eCanNotHurt)));
            Assert.True(World.RunUntil(static () => Round.IsAtRest, 5));
            // A little time beyond the end of the round, so that the next click meets parts that
            // have finished their turn.
            World.Run(0.3f);
        }
        Assert.Equal(4, strikers.Distinct().Count());

        // One part is killed between two phases. At 45% there must be four again, so the fallen
        // part doesn't stay missing.
        Others(widow)[0].ChangeState(ActorState.eDied, false);
        Wound(widow, 0.45f);
        Assert.Equal(4, GameData.visiableMonsterList.Count);
        Wound(widow, 0.2f);
        Assert.Equal([widow], GameData.visiableMonsterList);
        // Whole division gives the middle cell: of 5 rows it would be row 2, counted from 0. The
        // parts are gone and she is back where she began.
        Assert.Equal(new Vector2(GameMacro.gridRows / 2, GameMacro.gridCols / 2), widow.matrixPos);
        Assert.True(Round.IsAtRest);
    }

    /// <summary>Below her, or a part of the widow, nobody would find it.</summary>
    [Fact]
    public void Nothing_is_laid_where_a_boss_stands_or_will_stand()
    {
        var mother = Meet<SpawnerBossMonster>();
        Assert.DoesNotContain(GameData.usableGridList, cell => Lies(cell, mother));
        var widow = Meet<ClonerBossMonster>();
        // The cells that were free while she stood alone, copied because the list changes with her
        // phases. Something laid there early would still be lying there when a part arrives.
        var free = GameData.usableGridList.ToArray();
        Assert.NotEmpty(free);
        // One step for each of her shapes: whole, split, split again, and whole once more.
        foreach (float life in (float[])[1, 0.74f, 0.45f, 0.2f])
        {
            Wound(widow, life);
            Assert.NotEmpty(GameData.usableGridList);
            // Both the first free cells and the present ones are held against each body now on the
            // board.
            Assert.DoesNotContain(free.Union(GameData.usableGridList), static cell => GameData.visiableMonsterList.Exists(body => Lies(cell, body)));
        }

        // Measures in scene positions, not by matrixPos. A body covers a cell when their middles
        // are less than one cell apart both across and down; at exactly one cell's distance they
        // only touch, and the cell is free.
        static bool Lies(Vector2 cell, MonsterBase body)
        {
            var away = Vector2.Abs(GridBase.GetPositionInGameScene((int)cell.X, (int)cell.Y) - body.Owner.Position);
            return away.X < GameMacro.gridWidth && away.Y < GameMacro.gridHeight;
        }
    }

    [Fact]
    public void The_mother_eats_her_children_when_she_bleeds()
    {
        var mother = Meet<SpawnerBossMonster>();
        Assert.Equal(5, Others(mother).Length);
        // The block kept free around her isn't even: it reaches two rows and columns towards zero
        // but only one the other way, which makes 4 by 4 cells.
        Assert.DoesNotContain(Others(mother), one =>
            one.Row >= mother.Row - 2 && one.Row <= mother.Row + 1 && one.Col >= mother.Col - 2 && one.Col <= mother.Col + 1);
        int wounded = (int)(mother.MaxHp * 0.6f);
        Wound(mother, 0.6f);
        Assert.Equal(1, mother.swallowCount);
        // Eating gives back at least 30% of her full life. The 1 allows for fractions cut off:
        // with 100 points she falls to 60 and must reach 89 or more.
        Assert.True(mother.Hp >= wounded + mother.MaxHp * 0.3f - 1, $"{wounded} became {mother.Hp}");
        Assert.Empty(Others(mother));
        int children = 0;
        // She is kept at full life, so no new wound makes her eat again. Only the number after the
        // sixth round is kept, and by then two children are back.
        for (int round = 0; round < 6; round++)
        {
            Wound(mother, 1);
            children = Others(mother).Length;
        }
        Assert.Equal(2, children);
    }

    [Fact]
    public void The_king_wakes_when_a_guard_breaks_and_sleeps_when_he_bleeds()
    {
        var king = Meet<IronThroneBossMonster>();
        var guards = Others(king);
        Assert.Equal(4, guards.Length);
        // At first he is stone and the guards are awake. From here on the two sides change places
        // with each wound.
        Assert.True(king.IsStill());
        Dungeon.CloseTips();
        Hand.Click(king.Owner);
        Assert.Equal(Localization.Get("at_is_stone"), CommonTooltip.Instance!.toast!.label.Text);
        // The wounded guard turns to stone and the king wakes, while the three others are
        // shielded. That shield has to go again once the king sleeps.
        Wound(guards[0], 0.4f);
        Assert.True(guards[0].IsStill());
        Assert.False(king.IsStill());
        Assert.All(guards[1..], static one => Assert.True(one.IsHasBuffState(ActorBuffState.eBlockAll)));
        Wound(king, 0.7f);
        Assert.True(king.IsStill());
        Assert.All(guards, static one => Assert.True(one.IsFullHp() && !one.IsStill() && !one.IsHasBuffState(ActorBuffState.eBlockAll)));
        // The death of a guard doesn't last: he is left alive with one point, as stone, and the
        // king wakes.
        guards[1].ChangeState(ActorState.eDied, false);
        World.Run(0.1f);
        Assert.True(guards[1] is { state: ActorState.eAlive, Hp: 1 } && guards[1].IsStill() && !king.IsStill());
        Wound(king, 0.4f);
        // Two rounds of stun against three rounds of work: it must have run out, with one to
        // spare, if the guard still counts.
        var stun = SkillBase.MakeStatus<HeroStunSkill>(null, 2);
        stun.SetTarget(guards[1]);
        for (int round = 0; round < 3; round++) GameData.AutoWork();
        Assert.False(guards[1].IsStill()); // beaten once, he counts his rounds like the others
    }

    [Fact]
    public void Guards_fear_what_the_hero_has_found_and_the_king_likes_his_stones()
    {
        // The total is static and may hold what another test left there, so the life to compare
        // with is taken at zero.
        DataStatistics.total.usedMorvane = 0;
        int life = Meet<IronThroneBossMonster>().MaxHp;
        DataStatistics.total.usedMorvane = 12;
        foreach (var bane in (QuestEventCondType[])
            [QuestEventCondType.eHasChain, QuestEventCondType.eHasEyeOfDead, QuestEventCondType.eHasPawPrintOfWolf]) GameData.SetCondState(bane, true);
        // Met a second time, because the stones and the finds are looked at when the floor is
        // entered.
        var king = Meet<IronThroneBossMonster>();
        // Three finds turn three guards to stone at once and leave only one awake. The message has
        // to name the three others.
        var awake = Assert.Single(Others(king), static one => !one.IsStill());
        Assert.Equal(MonsterType.eSubMonster2, awake.monsterType);
        Assert.All(Others(king).Except([awake]), static one => Assert.Contains(one.actorName, CommonTooltip.Instance!.toast!.label.Text));
        // Twelve stones give 24 more life, two for each, and 12 armour above his usual maximum,
        // one for each.
        Assert.Equal((life + 24, king.maxArmor + 12), (king.MaxHp, king.curArmor));
    }

    [Fact]
    public void A_boss_waits_in_the_middle()
    {
        // Each Meet leaves the floor of the one before. The earlier bosses are kept only to read
        // where they stood.
        BossMonster[] all = [Meet<SpawnerBossMonster>(), Meet<ClonerBossMonster>(), Meet<IronThroneBossMonster>()];
        Assert.All(all, static boss => Assert.Equal(new Vector2(GameMacro.gridRows / 2, GameMacro.gridCols / 2), boss.matrixPos));
    }

    [Fact]
    public void The_king_remembers_who_killed_him()
    {
        var king = Meet<IronThroneBossMonster>(HeroType.eWitch);
        king.ChangeState(ActorState.eDied, false);
        World.Run(0.5f);
        // The counts belong to the kind of hero: the witch's has risen to 1 and the other is still
        // 0, which is also what a missing entry gives.
        Assert.Equal((1, 0), (Preferences.GetInt("WiKilledCounts", 0), Preferences.GetInt("WaKilledCounts", 0)));
        Assert.All(Others(king), static one => Assert.True(one.IsStill()));
    }

    [Fact]
    public void Whichever_boss_falls_first_opens_both_other_ways_down()
    {
        ConquerType[] ways = [ConquerType.eInfiniteMode, ConquerType.eDownthrowMode];
        // Functions and not bosses, since each must be met only when its turn comes: the next Meet
        // would take the floor from under it.
        Func<BossMonster>[] bosses =
            [static () => Meet<SpawnerBossMonster>(), static () => Meet<ClonerBossMonster>(), static () => Meet<IronThroneBossMonster>()];
        foreach (var meet in bosses)
        {
            var boss = meet();
            // Locked again for each boss, or what the first one opened would count for the others
            // too.
            foreach (var way in ways) GameData.conquerBaseMap![way].Change2Unlock(false);
            boss.ChangeState(ActorState.eDied, false);
            World.Run(0.5f);
            Assert.All(ways, static way => Assert.True(ConquerAttribute.GetConquerMap()[way].isUnlock)); // as the next start reads it
        }
    }

    /// <summary>Old wounds still hurt in the round of the last blow, and the fall of the boss is seen before anything covers it.</summary>
    [Fact]
    public void Who_has_won_has_won()
    {
        var mother = Meet<SpawnerBossMonster>();
        (Me.isGodMode, Me.isKillerMode, mother.Hp) = (false, true, 1);
        var poison = SkillBase.MakeStatus<PoisonSkill>(null, 9, 5);
        poison.SetTarget(Me);
        // The poison works once while he has life enough. Only then is he set to 1 point, so its
        // next bite, in the round of his winning blow, would be deadly. God mode is off, so
        // nothing else explains why he lives.
        GameData.AutoWork();
        Dungeon.CloseTips();
        Me.Hp = 1;
        Hand.Click(mother.Owner);
        World.Run(1.3f);
        Assert.True(GameData.bossDied);
        Assert.NotNull(SceneObject.Find("boss_dead"));
        // At 1.3 seconds the fall of the boss is on the screen and no panel may lie over it. The
        // verses come within the next two seconds.
        Assert.Null(CommonTooltipPanelBase.currentPanel);
        World.Run(2);
        Assert.IsType<CommonTooltipPoem>(CommonTooltipPanelBase.currentPanel);
        Assert.Equal(ActorState.eAlive, Me.state);
    }

    /// <summary>Whoever could bring him back isn't needed then, and keeps his promise. Some blows burn on for a moment.</summary>
    [Theory]
    [InlineData("nobody", 0), InlineData("an altar", 0), InlineData("his god", 0)]
    [InlineData("nobody", 0.2f), InlineData("an altar", 0.2f), InlineData("his god", 0.2f)]
    public void Who_falls_together_with_the_boss_has_won(string helper, float later)
    {
        // The hero falls first and the boss follows at once or 0.2 seconds later. Both count as
        // falling together, whoever has promised to help.
        var mother = Meet<SpawnerBossMonster>();
        Dungeon.CloseTips();
        Hero.Stash(false);
        Me.isGodMode = false;
        Promise(helper);
        int mana = Me.Mp;
        Me.LoseAllHp();
        World.Run(later);
        mother.LoseAllHp();
        Assert.True(World.RunUntil(static () => CommonTooltipPoem.isShowing, 4));
        // He lives, is still on floor 20 and has lost no mana, so it is the victory that brought
        // him back and not the altar or his god.
        Assert.Equal((ActorState.eAlive, 20, mana), (Me.state, GameData.GetCurrentLevel(), Me.Mp));
        Assert.Equal(0, AudioManager.GetInstance()!.GetHeartBg()!.originVolume); // nothing threatens him any more
        // The promise of the altar is still open, for it wasn't needed.
        Assert.Equal(helper == "an altar" ? 3 : 0, AltarAuxiliary.reliveLevel);
        Assert.Equal(1, DataStatistics.total.killBossMonsterCounts);
        // The run is written down once, as won, and not a second time for his death.
        Assert.Single(BattleScoresAttribute.GetBattleScoresList(5)!);
    }

    /// <summary>Something that he had sent off long ago.</summary>
    [Theory, InlineData("nobody"), InlineData("an altar")]
    public void The_dead_win_nothing(string helper)
    {
        GameService.Forget();
        var mother = Meet<SpawnerBossMonster>();
        Dungeon.CloseTips();
        Me.isGodMode = false;
        Promise(helper);
        Me.LoseAllHp();
        // By now his death is settled, unlike after the 0.2 seconds of the test above. The boss
        // falls too late to save him.
        World.Run(0.6f);
        mother.LoseAllHp();
        World.Run(6);
        bool isBack = helper == "an altar";
        // With the altar he goes on at floor 3 and nothing is over. With nobody he stays on floor
        // 20 and the end is shown.
        Assert.Equal((isBack ? 3 : 20, !isBack, !isBack), (GameData.GetCurrentLevel(), GameOverUI.IsRunOver, GameOverUI.isShowing));
        Assert.False(CommonTooltipPoem.isShowing || GameService.IsUnlocked(AchType.eACH94));
        // Only a run that has ended leaves a score. The list may be null as long as there is none,
        // which counts as 0.
        Assert.Equal(isBack ? 0 : 1, BattleScoresAttribute.GetBattleScoresList(5)?.Count ?? 0);
        Assert.False(CommonTooltipPanelBase.currentPanel is GameOverUI { isGameOver: true });
    }

    /// <summary>What he has begun still works for a moment, and he begins nothing more.</summary>
    [Fact]
    public void The_dead_lift_no_hand_against_the_boss()
    {
        // With one point of life and no armour left, the least hit would kill her. If she still
        // has that point at the end, nothing he tried after his death has worked.
        var mother = Meet<SpawnerBossMonster>();
        Dungeon.CloseTips();
        (Me.isGodMode, mother.Hp, mother.curArmor) = (false, 1, 0);
        MagicBltUI.IncreaseValToMax();
        PropUIManager.AddPropAtIndex(GameData.propMap![PropType.eBomb], 0, 0);
        Me.AddBuffState(ActorBuffState.eEjection);
        Chance.Rules = new Certain { Fate = 0 }; // every bolt flies on
        Me.LoseAllHp();
        // One frame after his death, so the clicks come from a hero who is already down.
        World.Frame();
        PropUIManager.GetPropSlotAtIndex(0)!.OnLeftClick();
        foreach (var servant in Others(mother)) servant.OnLeftClick();
        World.Run(2);
        Assert.Equal((ActorState.eDied, 1, true), (Me.state, mother.Hp, GameOverUI.isShowing));
    }

    /// <summary>
    /// Sets up who may bring the hero back; any other name, such as nobody, promises nothing. It
    /// must come after Meet, as the god is given to the hero of that moment, and before the death
    /// that it is meant for.
    /// </summary>
    private static void Promise(string helper)
    {
        if (helper == "an altar") (AltarAuxiliary.reliveLevel, AltarAuxiliary.reliveRate) = (3, 0.5f);
        else if (helper == "his god") new Rebirth2Affix().Activate(new AffixBaseAttribute { minVal = 0.5f, maxVal = 0.5f, triggerRate = 1 }, Me);
    }

    /// <summary>He may turn up at any death, and knows nothing of endings.</summary>
    [Fact]
    public void Who_talks_about_something_else_does_not_keep_the_run_from_ending()
    {
        // The only event left is one that comes for certain, so it speaks after the boss has died.
        // The verses must wait for its last answer and still appear.
        var mother = Meet<SpawnerBossMonster>();
        Dungeon.CloseTips();
        EventDispatcher.Awaken();
        var bath = EventAttribute.GetEventsList()!.First(static row => row.type == QuestEventType.eInBloodBath);
        (bath.triggerRate, GameData.eventManagerList) = (1, [bath]);
        Me.ForceLevelUpgrade(); // nobody asks him what to do with it any more
        mother.ChangeState(ActorState.eDied, false);
        Assert.True(World.RunUntil(static () => EventDialogueUI.IsTalking, 3));
        EventDispatcher.GetInstance()!.controller.AnswerToTheEnd();
        Assert.True(World.RunUntil(static () => CommonTooltipPanelBase.currentPanel is CommonTooltipPoem, 3));
    }

    /// <summary>It gives life for ever, and any hero can win again and again. The verses end the other runs.</summary>
    [Fact]
    public void The_true_end_is_told_once()
    {
        foreach (bool isFirst in (bool[])[true, false])
        {
            // All three counts are set again in each pass, so the second one meets the same
            // conditions. Only the end already told can make the difference.
            foreach (string key in (string[])["WiKilledCounts", "WaKilledCounts", "AdKilledCounts"]) Preferences.SetInt(key, 1);
            var king = Meet<IronThroneBossMonster>();
            Dungeon.CloseTips();
            EventDispatcher.Awaken();
            GameData.eventManagerList = [.. EventAttribute.GetEventsList()!.Where(static one => one.type == QuestEventType.eTrueEnd)];
            king.ChangeState(ActorState.eDied, false);
            // In the second pass the wait has to run out: three seconds without a word.
            Assert.Equal(isFirst, World.RunUntil(static () => EventDialogueUI.IsTalking, 3));
            if (isFirst) EventDispatcher.GetInstance()!.controller.AnswerToTheEnd();
            Assert.True(World.RunUntil(static () => CommonTooltipPanelBase.currentPanel is CommonTooltipPoem, 3));
            // Takes the verses of the first pass away, or the second would find them and not its
            // own.
            CommonTooltipPanelBase.ClearList();
        }
    }

    /// <summary>Nothing in this run would show it.</summary>
    [Fact]
    public void What_an_ending_gives_for_good_is_told()
    {
        var king = Meet<IronThroneBossMonster>(HeroType.eWitch);
        Dungeon.CloseTips();
        EventDispatcher.Awaken();
        GameData.eventManagerList.AddRange(EventAttribute.GetEventsList()!.Where(static row => row.type == QuestEventType.eOutcomeOfSo));
        king.ChangeState(ActorState.eDied, false);
        World.Run(1);
        // Silent for the first second, so that the fall is seen, and speaking within the next two.
        Assert.False(EventDialogueUI.IsTalking);
        Assert.True(World.RunUntil(static () => EventDialogueUI.IsTalking, 2));
        // Put together now, while the hero is there; the run is over by the time it is compared.
        string gift = string.Format(Localization.Get("cm_tally_lasting"), Me.actorName, $"{Localization.Get("cm_tally_max_mana")} +1");
        EventDispatcher.GetInstance()!.controller.AnswerToTheEnd();
        World.Run(5);
        var words = CommonTooltip.Instance!.toast;
        Assert.False(words.Owner.IsShown); // the verses have the screen for themselves
        ((CommonTooltipPoem)CommonTooltipPanelBase.currentPanel!).OnCloseClick();
        Assert.True(World.RunUntil(static () => GameOverUI.isEnd));
        ((GameOverUI)CommonTooltipPanelBase.currentPanel!).OnGameOverBtnClick();
        // The message is held back behind the verses and the end of the run, and appears in the
        // shop.
        Assert.True(World.RunUntil(() => words.Owner.IsShown));
        Assert.True(GameScenes.IsLoaded(GameData.GetGorvathShopLevelName()));
        Assert.Equal($"[8cec8a]{gift}[-]", words.label.Text); // no word of coins that are gone
    }
}
