/*
 * Ends the program in the middle of a dungeon run and checks what the next start makes of it.
 * GameData.ForceQuitWork, Hero.Stash and the quit dialog stand for an orderly end, while Restart
 * without any of them stands for a crash, where just what was saved on the way counts. The run
 * itself lies in the preference QVXStash, where an empty string means that there is none to go on
 * with. EnterDungeon with isNewGame false takes it up again. World.Run brings a test to the moment
 * at which it wants to be cut off.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>A run is put aside and goes on after the next start.</summary>
public sealed class SavedRunTests : SavedGameTest
{
    [Fact]
    public void A_run_goes_on_as_the_player_left_it()
    {
        Start();
        GameData.gameMode = GameMode.eInfinite;
        var hero = EnterDungeon(3);
        Change(hero);
        // Closes the window as the player does: a question comes up, and its button for quitting
        // is what ends the program.
        App.RequestClose();
        World.Run(0.5f);
        Click("cm_quit");
        World.Run(0.1f);
        Assert.True(App.IsQuitting);
        hero.InitCurArmor(); // it is whole with every new floor
        string left = Describe(hero);

        Restart();
        // The 0 goes unused: EnterDungeon sets a level for a new game and for nothing else, so
        // floor 3 has to come from the save.
        Assert.Equal(left, Describe(EnterDungeon(0, isNewGame: false)));
    }

    /// <summary>One lies in a chest on the floor that is dealt again, another one had not found a cell yet.</summary>
    [Fact]
    public void A_gift_that_he_had_no_room_for_is_there_again()
    {
        Start();
        var hero = EnterDungeon(3);
        hero.ReceiveEquip(Item("sword"));
        // Every free place in the bag is filled, so that the next piece has to be laid on the
        // floor.
        for (int i = 0; i < hero.itemList.Count; i++) hero.itemList[i] ??= Item("ballast");
        hero.ReceiveEquip(Item("laid"));
        World.Run(0.5f);
        GameData.usableGridList.Clear();
        hero.ReceiveEquip(Item("waiting"));
        Gifts.Keep(PropType.eCross);
        Hero.Stash(isForceQuit: true);
        World.Frame();
        Assert.Equal(2, Gifts.Items.Count); // saving changes nothing
        Restart();
        EnterDungeon(0, isNewGame: false);
        World.Run(0.5f);
        var chests = GameData.GetLayerByName(BoardLayer.Things)!.All<TreasureBoxMainGame>().SelectMany(static chest => chest.attr.equipList);
        Assert.Equal(["laid", "waiting"], chests.Select(static item => item.name).Order());
        Assert.Equal([PropType.eCross], Gifts.Props);

        // The strength is meant to be out of reach, which keeps a received piece from being put on
        // instead of going to the bag.
        static EquipAttribute Item(string name) => new() { name = name, slot = EquipSlot.eHead, requiredStrength = 999 };
    }

    /// <summary>While all is put on again he seems to be strong enough for it, and what it gives would be taken from him for good.</summary>
    [Fact]
    public void What_he_wears_in_vain_costs_nothing_when_the_run_goes_on()
    {
        Start();
        var hero = EnterDungeon(3);
        Assert.True(hero.PutOnEquipIfNotEquiped(new EquipAttribute { slot = EquipSlot.eHead, strength = 5 }));
        Assert.True(hero.PutOnEquipIfNotEquiped(new EquipAttribute { slot = EquipSlot.eFeet, dex = 3 }));
        // Raised after he has put them on: at strength 12 they would now need 13, so he wears them
        // and they are not valid.
        hero.GetEquipBySlot(EquipSlot.eFeet)!.requiredStrength = hero.Strength + 1;
        hero.Sati2God(GameData.godMap![GodType.eGodOfRock], isInGame: true);
        var left = (hero.Dex, hero.Strength, false);
        Hero.Stash(isForceQuit: true);
        World.Frame();
        Restart();
        hero = EnterDungeon(0, isNewGame: false);
        hero.AttrMaxEnhance(new BaseAttribute { hp = 1 }, true);
        Assert.Equal(left, (hero.Dex, hero.Strength, hero.GetEquipBySlot(EquipSlot.eFeet)!.isValid));
    }

    /// <summary>It was opening when he left.</summary>
    [Fact]
    public void A_present_is_open_when_the_run_goes_on()
    {
        Start();
        EnterDungeon(3);
        MagicBltUI.IncreaseValToMax();
        PropUIManager.LoseAllProp();
        PropUIManager.AddPropAtIndex(GameData.propMap![PropType.ePropGift], 0, 0);
        PropUIManager.GetPropSlotAtIndex(0)!.OnLeftClick();
        // Short enough that the present is still opening when the program ends; what comes out of
        // it must be there after the restart all the same.
        World.Run(0.2f);
        GameData.ForceQuitWork();
        Restart();
        EnterDungeon(0, isNewGame: false);
        Assert.NotEqual(PropType.ePropGift, Assert.Single(PropUIManager.GetPropsTypeList()));
    }

    [Fact]
    public void A_run_that_was_cut_off_goes_on_from_its_last_floor()
    {
        Start();
        EnterDungeon(3);
        Change(Hero.GetCurHero()!);
        // One key before floor 4 is entered and nine afterwards: the save made at the entry has 1,
        // and that is what must come back.
        GameData.userKeys = 1;
        Hero.GetCurHero()!.ForceRestoreAllHp(); // or he heals when the floor begins
        var hero = EnterDungeon(4);
        int hp = hero.Hp;
        hero.LoseHp(5);
        GameData.userKeys = 9;
        WeakenAffix.weakenVal = -3;
        // Read before it is spent. The small save below is made with an empty purse, yet this sum
        // has to return together with the floor.
        int gold = GameData.userProperty!.goldCoins;
        hero.PickUpCoin(-gold, false); // for something that the crash takes
        SteamWork.SmallSaveCloudData(); // a god was found

        Restart(); // nobody has asked or saved
        hero = EnterDungeon(0, isNewGame: false);
        Assert.Equal((4, 1, hp, gold), (GameData.GetCurrentLevel(), GameData.userKeys, hero.Hp, GameData.userProperty!.goldCoins));
        Assert.Equal(5, hero.dmgAllBuff); // he has paid for it
    }

    /// <summary>The floor was saved a moment before.</summary>
    [Fact]
    public void What_heals_when_a_floor_begins_has_healed_after_a_crash()
    {
        Start();
        // Both bounds are 7, so the healing is not left to chance: 10 life and 7 make the 17
        // expected below as the least, and a rest may add to it.
        new HpRestoreAffix().Activate(new AffixBaseAttribute { minVal = 7, maxVal = 7 }, EnterDungeon(3));
        Hero.GetCurHero()!.Hp = 10;
        EnterDungeon(4);
        World.Run(1);
        int healed = Hero.GetCurHero()!.Hp;
        Assert.InRange(healed, 17, 99);
        // No orderly end, so the healing must have been saved by itself; a save from before it
        // would bring him back with less.
        Restart();
        Assert.Equal(healed, EnterDungeon(0, isNewGame: false).Hp);
    }

    /// <summary>They lie elsewhere now. The score has the one that he had disarmed already.</summary>
    [Theory, InlineData(PassiveSkillType.eTrapMark, 0), InlineData(PassiveSkillType.eTrapClean, 1)]
    public void Who_has_an_eye_for_traps_has_it_when_the_run_goes_on(PassiveSkillType skill, int counted)
    {
        Start();
        var hero = GameData.heroBaseList!.First(row => HeroPassiveSkillAttribute.GetByHeroId(row.id)?.type == skill);
        UserActiveHeroAttribute.UpdateUserActiveHero(GameData.talvoId, hero.id);
        GameData.SetCurrentLevel(3);
        // The first pass plays a new floor and ends the program, the second goes on with it.
        // EnterDungeon isn't used, since its half second would be over before the trap is laid.
        foreach (bool isNew in (bool[])[true, false])
        {
            GameData.isNewGame = isNew;
            GameScenes.Load(GameData.GetGorvathLevelName());
            World.Run(0.1f);
            var empty = GridWork.GetAllGridList().First(static cover => cover.bindObject is null);
            HelpBehavior.InitGridBind(empty, MaskGridBindType.eTrap, InteractivePool.GenerateTrap(empty.matrixPos, TrapType.eSpikeTrap, isDisplay: false));
            World.Run(2);
            int marked = GridWork.GetGridListByBindType(MaskGridBindType.eTrap).Count(static cover => cover.clearObjs.Count > 0);
            var lying = GameData.GetLayerByName(BoardLayer.Covers)!.All<TrapBase>().Where(static trap => trap.Owner.IsShown);
            int disarmed = lying.Count(static trap => !trap.TrapEffective);
            // With the eye that marks, counted is 0: one marked trap, none disarmed, none scored.
            // With the one that cleans, it is 1: none marked, one disarmed, one scored. The score
            // is still 1 in the second pass, although another trap was laid and disarmed there.
            Assert.Equal((1 - counted, counted, counted), (marked, disarmed, DataStatistics.total.trapCounts + DataStatistics.data.trapCounts));
            if (!isNew) continue;
            GameData.ForceQuitWork();
            Restart();
        }
    }

    /// <summary>A word is spoken before the first floor; saves from before may have gone through the other door.</summary>
    [Theory]
    [InlineData(ConquerType.eDownthrowMode, GameMode.eInfinite), InlineData(ConquerType.eInfiniteMode, GameMode.eDownthrow)]
    [InlineData(ConquerType.eDownthrowMode, GameMode.eDownthrow)]
    public void A_run_keeps_its_mode_whatever_word_was_spoken(ConquerType word, GameMode mode)
    {
        // Two rows pair a word with the mode of the other one, so a mode that was worked out from
        // the word on loading would be found out.
        Start();
        (GameData.selectedConquer, GameData.gameMode) = (word, mode);
        EnterDungeon(3);
        World.Run(1);
        Restart();
        EnterDungeon(0, isNewGame: false);
        Assert.Equal((word, mode), (GameData.selectedConquer, GameData.gameMode));
    }

    /// <summary>He may have spoken it days ago. Where the floor sinks by it, that is told already.</summary>
    [Theory]
    [InlineData(ConquerType.eAtkUpAndLifeRefDown, GameMode.eNormal, true), InlineData(ConquerType.eAtkUpAndLifeRefDown, GameMode.eDownthrow, true)]
    [InlineData(ConquerType.eDownthrowMode, GameMode.eDownthrow, false)]
    public void Who_goes_on_with_a_run_is_reminded_of_its_rune_word(ConquerType word, GameMode mode, bool isReminded)
    {
        Start();
        (GameData.selectedConquer, GameData.gameMode) = (word, mode);
        EnterDungeon(3);
        World.Run(1);
        Restart();
        EnterDungeon(0, isNewGame: false);
        string detail = GameData.conquerBaseMap![word].detail;
        var toast = CommonTooltip.Instance!.toast;
        // The text is looked for rather than just any toast, since others may be shown in the
        // meantime. The wait breaks off at the first match; where no reminder is expected, the
        // whole 20 seconds have to pass without one.
        Assert.Equal(isReminded, World.RunUntil(() => toast.Owner.IsShown && toast.label.Text.Contains(detail), 20));
    }

    /// <summary>Whoever held it shut stays on the floor that was left.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void Nobody_who_is_gone_keeps_bottle_life_mana_or_exit_shut(bool isRestarted)
    {
        Start();
        EnterDungeon(4);
        // The locks are put on by hand. The switches checked below are static and outlive the
        // floor within the same program, so coming back without a restart needs them cleared as
        // much as a new start does.
        MagicBottleLockAffix.Flush(1);
        MbRestoreLockAffix.Flush(1);
        HpRestoreLockAffix.Flush(1);
        MpRestoreLockAffix.Flush(1);
        ExitGuardAffix.Flush(1);
        SkillLockAffix.Flush(1);
        Hero.ForceQuit(gotoMain: true, isSaveGame: true);
        Assert.True(Reaches(GameData.GetMainLevelName()));

        if (isRestarted) Restart();
        var hero = EnterDungeon(0, isNewGame: false);
        bool[] shut = [!MagicBltUI.isEnable, !MagicBltUI.isRestoreEnable, !Portal.isEnable, !SkillUIBase.isEnable,
            hero.IsHasBehaviorState(ActorBehaviorState.eHpCanNotBeRestored), hero.IsHasBehaviorState(ActorBehaviorState.eMpCanNotBeRestored)];
        Assert.DoesNotContain(true, shut);
    }

    /// <summary>It never comes again, so what it gives for ever must not go with a floor that is played anew.</summary>
    [Fact]
    public void What_a_story_gives_for_ever_is_saved_with_the_note_that_it_was_told()
    {
        Start();
        EnterDungeon(4);
        var grave = EventAttribute.GetEventsList()!.First(static row => row.type == QuestEventType.eBodyControl);
        int life = HeroAttrClonePlus.GetPlusByHeroType(HeroType.eWitch)!.hp;
        // The 5 and the note belong together. Saved alone, the note would cost him the life for
        // good; the life alone would let the grave give it a second time.
        EventResultFactory.PlusHeroAttr(HeroType.eWitch, "eHp", 5);
        EventManager.Told(grave);
        SteamWork.SmallSaveCloudData(); // a god was found

        Restart();
        Assert.Equal((2, life + 5), (EventAttribute.GetDataById(grave.id)!.isAppearedOnce, HeroAttrClonePlus.GetPlusByHeroType(HeroType.eWitch)!.hp));
    }

    /// <summary>The last floor can be put aside like any other: its end is told all the same, and brings what it brings.</summary>
    [Fact]
    public void Who_goes_on_at_the_last_floor_hears_his_ending()
    {
        Start();
        UserActiveHeroAttribute.UpdateUserActiveHero(GameData.talvoId, (int)HeroType.eWitch);
        EnterDungeon(19);
        // Seeds 1, 2, 3 and so on are tried, each set before the floor is loaded because the floor
        // is dealt from it, until the boss is the one whose death brings the ending.
        for (int seed = 1; GameData.GetBossMonster() is not IronThroneBossMonster; seed++)
        {
            Chance.Rules = new Chance(seed);
            EnterDungeon(20);
        }
        Restart();
        // The floor is dealt again when the run goes on, and with it the boss, so the search has
        // to be repeated.
        for (int seed = 1; GameData.GetBossMonster() is not IronThroneBossMonster; seed++)
        {
            Chance.Rules = new Chance(seed);
            EnterDungeon(0, isNewGame: false);
        }
        Dungeon.CloseTips();
        GameData.GetBossMonster()!.ChangeState(ActorState.eDied, false);
        Assert.True(World.RunUntil(static () => EventDialogueUI.IsTalking, 5));
        Assert.Equal("WitchEnd", EventDispatcher.curEvent!.conversationName);
    }

    /// <summary>Somebody waited with a story, or was interrupted before anything came of it.</summary>
    [Fact]
    public void A_story_that_nobody_has_heard_can_still_come()
    {
        Start();
        EnterDungeon(4);
        // A draw can come back empty, so it is repeated until there is a story. The one drawn is
        // no longer in the list, as the next check shows.
        EventAttribute? story = null;
        while (story is null) story = EventManager.GetOneRandomEvent(false);
        Assert.DoesNotContain(story, GameData.eventManagerList);
        GameData.ForceQuitWork();
        Restart();
        EnterDungeon(0, isNewGame: false);
        Assert.Contains(GameData.eventManagerList, one => one.id == story.id);
    }

    /// <summary>The guild has taken his page, and asks what he wants for it.</summary>
    [Theory, InlineData("AlchemistGuild", QuestEventCondType.eHasAlchemistPage), InlineData("ElfLetter", QuestEventCondType.eHasEntrustOfElf)]
    public void A_conversation_that_is_cut_off_at_its_question_has_not_been(string name, QuestEventCondType has)
    {
        Start();
        Dungeon.KnowMonsters();
        EnterDungeon(4);
        World.Run(2);
        // He has the thing, loses it in the course of the talk, and has it again after the
        // restart: true, false, true in the three places that look at it.
        GameData.SetCondState(has, true);
        var story = GameData.eventManagerList.Find(one => one.conversationName == name)!;
        Dungeon.CloseTips();
        (story.isRandom, story.triggerRate, story.condList) = (false, 1, []);
        EventManager.CheckEventTriggerByType(story.type);
        Assert.DoesNotContain(story, GameData.eventManagerList);
        // Waits for the question itself, the point at which the thing is gone and nothing has come
        // of it yet.
        Assert.True(World.RunUntil(static () => EventDispatcher.GetInstance()!.controller.Current is { Choices.Count: > 0 }, 5));
        Assert.False(GameData.condsMap[has]);
        GameData.ForceQuitWork();
        Restart();
        EnterDungeon(0, isNewGame: false);
        Assert.True(GameData.condsMap[has]);
        Assert.Contains(GameData.eventManagerList, one => one.id == story.id);
    }

    /// <summary>The cook has hired him for a floor that is laid out anew. Who was served on it does not ask again, nor whom he has left behind.</summary>
    [Theory, InlineData(false), InlineData(true), InlineData(false, true)]
    public void Who_still_waits_for_a_deed_may_ask_again(bool isDone, bool isLeft = false)
    {
        Start();
        Dungeon.KnowMonsters();
        EnterDungeon(4);
        World.Run(2);
        var cook = GameData.eventManagerList.Find(static one => one.conversationName == "HellKitchen")!;
        foreach (string name in (string[])["HellKitchen", "HellKitchenServed"])
        {
            Dungeon.CloseTips();
            var story = GameData.eventManagerList.Find(one => one.conversationName == name)!;
            (story.isRandom, story.triggerRate, story.condList) = (false, 1, []);
            EventManager.CheckEventTriggerByType(story.type);
            Assert.True(World.RunUntil(static () => EventDialogueUI.IsTalking, 5));
            EventDispatcher.GetInstance()!.controller.AnswerToTheEnd();
            World.Run(1.5f);
            if (!isDone) break;
        }
        Assert.Equal(!isDone, GameData.condsMap[QuestEventCondType.eSubTaskOfHellKitchen]);
        if (isLeft) GorvathScene.GotoLevel(5);
        GameData.ForceQuitWork();
        Restart();
        EnterDungeon(0, isNewGame: false);
        // Three outcomes: with the task still open on the floor he comes back to, the cook is in
        // the list again; once served, or after going on to floor 5, he is not. The task itself is
        // gone in each of them.
        Assert.Equal(!isDone && !isLeft, GameData.eventManagerList.Exists(one => one.id == cook.id));
        Assert.False(GameData.condsMap[QuestEventCondType.eSubTaskOfHellKitchen]);
    }

    /// <summary>The task of a floor that is laid out anew is forgotten, so its landlady bears him no grudge. She does when he has left the floor.</summary>
    [Theory, InlineData(true, false), InlineData(true, true, 0.5f), InlineData(true, true, 1.25f), InlineData(false, true)]
    public void Nobody_is_blamed_for_a_task_that_is_forgotten(bool isAsked, bool isBlamed, float secondsOnHisWay = 0)
    {
        Start();
        EnterDungeon(8);
        World.Run(1);
        // Asked and still on floor 8, he comes back without the curse. Asked and on his way to
        // floor 9, after 0.5 or 1.25 seconds, he keeps it. Without the task the curse has another
        // cause and stays, though he has not left floor 8.
        GameData.SetCondState(QuestEventCondType.eKillAllMonsterTask, isAsked);
        GameData.SetCondState(QuestEventCondType.eHasCurse, true);
        if (secondsOnHisWay > 0) GorvathScene.GotoLevel(9);
        World.Run(secondsOnHisWay);
        GameData.ForceQuitWork();
        Restart();
        EnterDungeon(0, isNewGame: false);
        Assert.Equal(isBlamed, GameData.condsMap[QuestEventCondType.eHasCurse]);
    }

    /// <summary>He has only heard what the fight costs: the run can still have its arena. Who has fought there has had it.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void An_arena_is_used_by_who_goes_in(bool pays)
    {
        const int range = 99;
        Start();
        Dungeon.KnowMonsters();
        GameData.userProperty!.goldCoins = 1000;
        EnterDungeon(4);
        World.Run(2);
        Dungeon.CloseTips();
        GridBase.InitGridEdgeUsedList(); // gates may stand there already
        while (SubSceneManager.GenerateByType(SubSceneType.eArena) is null) { }
        SubSceneManager.preAppearMap.Value = [range];
        GameData.isSubSceneLocked = true;
        var gate = GameData.GetLayerByName(BoardLayer.Things)!.All<SubSceneEntry>().Last();
        gate.Owner.SetActive(true);
        World.Frame();
        gate.GoIn(isForceOpen: true);
        Assert.True(World.RunUntil(static () => EventDialogueUI.IsTalking, 5));
        // Who doesn't pay is left at the question. The arena has named its price by then, but he
        // is still outside and it must not count as used.
        if (pays) EventDispatcher.GetInstance()!.controller.AnswerToTheEnd();
        Assert.Equal(pays, GameData.curSceneType == SceneType.eSubArena);
        GameData.ForceQuitWork();
        Restart();
        EnterDungeon(0, isNewGame: false);
        Assert.Equal(pays, SubSceneManager.preAppearMap.Saved.Contains(range));
    }

    /// <summary>Also if the program is closed in the moment in which he falls.</summary>
    [Theory, InlineData(0.5f, false), InlineData(0, true), InlineData(0.02f, true), InlineData(0.5f, true)]
    public void The_dead_stay_dead_and_have_their_pay(float later, bool isClosed)
    {
        Start();
        EnterDungeon(3);
        EnterDungeon(4);
        // Makes sure that there was a run to lose; otherwise the empty string after his death
        // would prove nothing.
        Assert.NotEqual("", Preferences.GetString("QVXStash"));
        int gold = GameData.userProperty!.goldCoins;
        DataStatistics.total.killBossMonsterScores = 4000;
        Hero.GetCurHero()!.LoseHp(9999);
        // 0 ends the program before any time has passed, 0.02 shortly after his fall, and 0.5
        // while the coins are counted. The pay must not wait for the end of that count.
        World.Run(later);
        Assert.False(GameOverUI.isEnd); // the coins are still counted
        if (isClosed) GameData.ForceQuitWork();

        Restart();
        Assert.False(Sees("cm_continue_run"));
        Assert.Single(BattleScoresAttribute.GetBattleScoresList(5)!);
        Assert.Equal(("", 4), (Preferences.GetString("QVXStash"), Preferences.GetInt("diedLevel")));
        Assert.NotEqual("", Preferences.GetString("HeroGift"));
        Assert.InRange(GameData.userProperty.goldCoins, gold + 100, int.MaxValue);
    }

    /// <summary>His death is seen for a moment, and some ways are taken by what kills him. None of them leads on.</summary>
    [Theory, InlineData("stairs"), InlineData("hole"), InlineData("a jump"), InlineData("a coin, then stairs"), InlineData("a coin, then stairs", true)]
    public void The_dead_go_nowhere(string way, bool isClosed = false)
    {
        Start();
        var hero = EnterDungeon(4);
        World.Run(1);
        Dungeon.CloseTips();
        int lives = BattleScoresAttribute.GetBattleScoresList(5)?.Count ?? 0;
        if (way == "a coin, then stairs")
        {
            Chance.Rules = new Certain { Fate = 0 }; // it shows death
            SkillFxManager.ShowLuckyCoinRotate();
        }
        else if (way == "a jump") hero.Hp = 8;
        else hero.LoseAllHp();
        World.Run(0.3f);
        switch (way)
        {
            case "hole":
                new SceneObject("hole").Add(new BossEntry { fxObj = new SceneObject("light") }).OnLeftClick();
                break;
            case "a jump":
                // The 8 he has left are just what this event takes, so he falls in the same moment
                // in which the next one sends him down: 8 less 8 is 0.
                EventResultFactory.DoneByType(QuestEventResultType.eLoseHp, 8);
                EventResultFactory.DoneByType(QuestEventResultType.eGoNextLevel, 1);
                break;
            default:
                // Unlocked by hand, so that it is his death and not the lock that keeps him from
                // going through.
                GameData.exitPortal!.isLocked = false;
                GameData.exitPortal.OnLeftClick();
                break;
        }
        if (isClosed)
        {
            GameData.ForceQuitWork();
            Restart();
            Assert.False(Sees("cm_continue_run"));
        }
        else
        {
            World.Run(4);
            Assert.Equal((ActorState.eDied, 4, true), (hero.state, GameData.GetCurrentLevel(), GameOverUI.isShowing));
        }
        Assert.Equal((lives + 1, ""), (BattleScoresAttribute.GetBattleScoresList(5)!.Count, Preferences.GetString("QVXStash")));
    }

    /// <summary>The altar has to wait for the doors, too.</summary>
    [Fact]
    public void Who_falls_while_the_doors_still_open_is_brought_back()
    {
        Start();
        var hero = EnterDungeon(4);
        (AltarAuxiliary.reliveLevel, AltarAuxiliary.reliveRate) = (2, 1);
        GorvathScene.GotoLevel(5);
        World.Run(1.5f);
        // Checks that the moment is right: the new floor is loaded and the loading picture still
        // covers it.
        Assert.True(GameScenes.IsLoaded(GameData.GetGorvathLevelName()) && CommonTooltip.Instance!.loading.isShowingLoading);
        // Three blows in a row, but the promise is good for one return. If a later blow counted as
        // a death of its own, the run would be over.
        for (int blow = 0; blow < 3; blow++)
        {
            hero.LoseAllHp();
            World.Run(0.1f);
        }
        World.Run(6);
        Assert.Equal((ActorState.eAlive, 2, false), (hero.state, GameData.GetCurrentLevel(), GameOverUI.IsRunOver));
    }

    /// <summary>He was quicker. An altar's promise is kept for a real death.</summary>
    [Fact]
    public void What_strikes_him_while_the_doors_close_behind_him_kills_him_no_more()
    {
        Start();
        var hero = EnterDungeon(4);
        (AltarAuxiliary.reliveLevel, AltarAuxiliary.reliveRate) = (2, 1);
        GorvathScene.GotoLevel(5);
        World.Run(0.5f);
        // After half a second he is still between the floors. The blow does nothing and the
        // promise is left as it was: floor 5, altar on 2.
        hero.LoseAllHp();
        World.Run(4);
        Assert.Equal((ActorState.eAlive, 5, 2), (hero.state, GameData.GetCurrentLevel(), AltarAuxiliary.reliveLevel));
        Assert.False(GameOverUI.IsRunOver);
        Assert.NotEqual("", Preferences.GetString("QVXStash"));
        // A real death now: it takes him to floor 2 and uses the promise up, so the next one ends
        // the run.
        hero.LoseAllHp();
        World.Run(4);
        Assert.Equal((ActorState.eAlive, 2), (hero.state, GameData.GetCurrentLevel()));
        hero.LoseAllHp();
        World.Run(2);
        Assert.True(GameOverUI.isShowing);
    }

    /// <summary>A drill, a prayer or an altar's promise is spent by then.</summary>
    [Theory, InlineData(false, 5), InlineData(true, 2)]
    public void Who_is_on_his_way_when_the_program_ends_arrives(bool isBroughtBack, int floor)
    {
        Start();
        var hero = EnterDungeon(4);
        if (isBroughtBack)
        {
            (AltarAuxiliary.reliveLevel, AltarAuxiliary.reliveRate) = (2, 1);
            hero.LoseAllHp();
        }
        else GorvathScene.GotoLevel(5);
        World.Run(0.5f);
        GameData.ForceQuitWork();
        Restart();
        hero = EnterDungeon(0, isNewGame: false);
        // In either row a passage was under way when the program ended, and the next start must
        // find it finished: floor 5 by the stairs, floor 2 by the altar. The altar's own floor is
        // 0 then, as its promise is spent.
        Assert.Equal((ActorState.eAlive, floor, 0), (hero.state, GameData.GetCurrentLevel(), AltarAuxiliary.reliveLevel));
    }

    /// <summary>The altar calls him while the doors to the town close: he finds himself there when he goes on, and nobody else.</summary>
    [Theory, InlineData("a blow"), InlineData("a coin")]
    public void Who_leaves_the_run_on_his_way_to_the_altar_goes_on_there(string death)
    {
        Start();
        var hero = EnterDungeon(4);
        Dungeon.CloseTips();
        (AltarAuxiliary.reliveLevel, AltarAuxiliary.reliveRate, hero.level) = (2, 1, 6);
        // In one row the coin's blow is left due here and falls by itself while he leaves; the
        // other row strikes him by hand after 0.3 seconds.
        LightPunishFx.isDue = death == "a coin";
        Hero.ForceQuit(gotoMain: true, isSaveGame: true);
        World.Run(0.3f);
        if (death == "a blow") hero.LoseAllHp();
        World.Run(6);
        Assert.True(GameScenes.IsLoaded(GameData.GetMainLevelName()));
        Click("cm_continue_run");
        Assert.True(Reaches(GameData.GetGorvathLevelName()));
        // The level of 6 given above is the mark by which the same hero is known; a new one would
        // not have it.
        Assert.Equal((ActorState.eAlive, 6, 2), (Hero.GetCurHero()!.state, Hero.GetCurHero()!.level, GameData.GetCurrentLevel()));
    }

    /// <summary>He has tossed it, and takes the stairs before it lies.</summary>
    [Fact]
    public void An_altar_saves_him_from_a_coin_and_the_coin_strikes_once()
    {
        Start();
        var hero = EnterDungeon(4);
        Dungeon.CloseTips();
        (AltarAuxiliary.reliveLevel, AltarAuxiliary.reliveRate) = (2, 1);
        Chance.Rules = new Certain { Fate = 0 };
        SkillFxManager.ShowLuckyCoinRotate();
        World.Run(0.3f);
        GorvathScene.GotoLevel(5);
        // Long enough for a second blow to show itself. The promise is spent on the first, so
        // another would leave him dead.
        World.Run(12);
        Assert.Equal((ActorState.eAlive, 2), (hero.state, GameData.GetCurrentLevel()));
    }

    /// <summary>Once, whether the program ends between the doors, before the floor has begun or later, and again as soon as he is back.</summary>
    [Theory, InlineData(0.5f), InlineData(1.25f), InlineData(1.5f), InlineData(1.5f, true), InlineData(4, true)]
    public void Each_floor_begins_with_a_rest(float secondsToTheEnd, bool isCrash = false)
    {
        Start();
        var hero = EnterDungeon(3); // a soldier
        hero.Hp = 10;
        GorvathScene.GotoLevel(4);
        World.Run(secondsToTheEnd);
        if (!isCrash) GameData.ForceQuitWork();
        Restart();
        // This return is broken off after a tenth of a second, sooner than EnterDungeon would
        // allow. It must neither give the rest twice nor lose it.
        GameData.isNewGame = false;
        GameScenes.Load(GameData.GetGorvathLevelName());
        World.Run(0.1f);
        GameData.ForceQuitWork();
        Restart();
        hero = EnterDungeon(0, isNewGame: false);
        // He began with 10 and may have one share of a tenth of his full life on top, however many
        // starts there were.
        Assert.Equal((4, 10 + Rates.ShareUp(hero.MaxHp, 0.1f)), (GameData.GetCurrentLevel(), hero.Hp));
    }

    /// <summary>He has his blessing back before his floor begins, and would be punished twice.</summary>
    [Fact]
    public void Who_was_between_the_doors_owes_revenge_once()
    {
        Start();
        EnterDungeon(3).Sati2God(GameData.godMap![GodType.eGodOfRevenge], isInGame: true);
        GorvathScene.GotoLevel(4);
        World.Run(0.5f);
        GameData.ForceQuitWork();
        Restart();
        EnterDungeon(0, isNewGame: false);
        // The list must hold the task once, not once from the save and once more from the floor's
        // beginning.
        Assert.Single(GameData.randomTaskList.OfType<RandomTaskKillAll2>());
    }

    /// <summary>Whoever weakens him while his floor is saved does so only as long as he stands there.</summary>
    [Theory, InlineData(MonsterAffixType.eResistSunder), InlineData(MonsterAffixType.eMgSunder), InlineData(MonsterAffixType.eHitRateDec)]
    public void No_monster_takes_from_him_for_good(MonsterAffixType power)
    {
        Start();
        var hero = EnterDungeon(4);
        string before = SaveText.Write(hero.maxAttr.extAttr);
        MonsterAffixFactory.GenerateByType(power)!.Activate(GameData.GetAffixByType(power), GameData.monsterList[0]);
        // Without this the test would also pass if the power did nothing.
        Assert.NotEqual(before, SaveText.Write(hero.maxAttr.extAttr));
        // Saved while the monster still weakens him, so the save has to leave its share out.
        Hero.Stash(isForceQuit: false);
        World.Frame();
        Restart();
        Assert.Equal(before, SaveText.Write(EnterDungeon(0, isNewGame: false).maxAttr.extAttr));
    }

    /// <summary>Something of everything that a run can change.</summary>
    private static void Change(Hero hero)
    {
        // The values set here are meant to differ from those of a new run, as one left at its
        // start would hide a loss. What a run newly learns to keep belongs both here and in
        // Describe.
        hero.ForceLevelUpgrade();
        var hat = new EquipAttribute { id = 99998, name = "A hat that is no longer made", slot = EquipSlot.eHead, hp = 20, maxDEF = 3 };
        Assert.True(hero.PutOnEquipIfNotEquiped(hat));
        hero.PickUpEquip(new EquipAttribute { id = 99999, name = "One shoe", slot = EquipSlot.eFeet });
        hero.LoseHp(7);
        hero.AttrMaxEnhance(new BaseAttribute { hp = 11 }, true);
        (hero.dmgAllBuff, hero.takeDmgPhyDeuff, hero.PrayCounts) = (5, 1, 2);
        (WeakenAffix.weakenVal, WeakenAffix.overlapCount) = (-2, 1);
        (CurseAffix.curseVal, CurseAffix.overlapCount, EtchAffix.etchVal, EtchAffix.overlapCount) = (-3, 2, 5, 4);
        (hero.takeDmgAllDebuff, hero.takeDmgMagDebuff, GodAttribute.betrayalCounts) = (7, 3, 1);
        (GameOverUI.coinBonus, GameOverUI.isCoinPunished, Hero.skillCostBuff) = (0.2f, true, 1);
        GameData.userKeys = 3;
        GameData.SetCondState(QuestEventCondType.eHasOldDiary, true);
        DataStatistics.data.extraBonus = 40;
        MagicBltUI.IncreaseVal(20);
        BuffManagerBase.GetInstance().setBuff(ActorBuffState.eCoinUp, 2);
    }

    /// <summary>
    /// One text for the whole run, so that a single comparison covers it and a failed one shows the
    /// line that differs. Plain numbers are written by name, attributes and equipment through
    /// SaveText.
    /// </summary>
    private static string Describe(Hero hero)
    {
        // Change sets the extra bonus in the floor's own data, but the text reads the total.
        // Adding up first lets both sides show it in the same place.
        DataStatistics.SubTotal();
        return string.Join('\n',
            $"floor {GameData.GetCurrentLevel()}, keys {GameData.userKeys}, mode {GameData.gameMode} {GameData.sceneMode}",
            $"diary {GameData.condsMap[QuestEventCondType.eHasOldDiary]}, prayers {hero.PrayCounts}, gods left {GodAttribute.betrayalCounts}",
            $"level {hero.level}, experience {hero.exp} of {hero.minExp} to {hero.maxExp}, points {hero.attrPoints}, armor {hero.curArmor}/{hero.maxArmor}",
            $"bonus {hero.dmgAllBuff}, {hero.takeDmgPhyDeuff}, hurt more {hero.takeDmgAllDebuff} {hero.takeDmgMagDebuff}",
            $"weakened {WeakenAffix.weakenVal} {WeakenAffix.overlapCount}, cursed {CurseAffix.curseVal} {CurseAffix.overlapCount}",
            $"etched {EtchAffix.etchVal} {EtchAffix.overlapCount}, coins {GameOverUI.coinBonus} {GameOverUI.isCoinPunished}, skills {Hero.skillCostBuff}",
            $"souls {MagicBltUI.MagicVal}, vials {BloodItem.restoreBase}, score {DataStatistics.total.extraBonus}",
            $"icons {BuffManagerBase.GetInstance().GetBuffCount(ActorBuffState.eCoinUp)}",
            SaveText.Write(hero.baseAttr), SaveText.Write(hero.finalAttr), SaveText.Write(hero.maxAttr),
            SaveText.Write(hero.enhanceAttr), SaveText.Write(hero.equipEnhanceAttr),
            SaveText.Write(hero.equipList), SaveText.Write(hero.itemList), SaveText.Write(hero.backupEquipList));
    }

    /// <summary>A crash takes back what was found, so the grave has it again. Whoever goes on with it in his bag finds nothing more.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void A_gift_is_neither_lost_nor_found_twice(bool isFloorLeft)
    {
        Start();
        EnterDungeon(2);
        // Lays down what a death on floor 3 leaves: the floor and the encrypted gift, from which
        // the grave is made when he comes there.
        Preferences.SetInt("diedLevel", 3);
        Preferences.SetString("HeroGift", CommonUtils.EncryptData(new HeroGiftInfo { type = HeroType.eWitch, hp = 20, mp = 2 }.ChangeToString()));
        GorvathScene.GotoLevel(3);
        World.Run(4);
        var grave = World.Roots.Select(static root => root.GetBelow<TombStone>()).OfType<TombStone>().Single();
        CommonTooltip.Instance!.ShowTombStoneTip(true, 20, 2, null, null, grave);
        QVXPanel.GetPanel<CommonTooltipTombStone>(CommonTooltip.tombStoneTip)!.OnConfirmClick();
        SteamWork.SmallSaveCloudData();
        if (isFloorLeft)
        {
            GorvathScene.GotoLevel(4);
            World.Run(4);
        }
        Restart();
        EnterDungeon(0, isNewGame: false);
        bool hasGrave = World.Roots.Any(static root => root.GetBelow<TombStone>() != null);
        // If the floor was not left, the crash takes back what he found, and grave and gift are
        // there again. If he had gone on to floor 4, the find was saved with him and both are
        // gone.
        Assert.Equal((!isFloorLeft, !isFloorLeft), (hasGrave, Preferences.GetString("HeroGift") != ""));
    }

    [Fact]
    public void A_full_disk_is_told_once_and_the_game_goes_on()
    {
        Start();
        EnterDungeon(2);
        DbManagerEx.GetInstance().ExecuteQuery("PRAGMA max_page_count = 1"); // as large as it is, and no larger
        for (int i = 0; i < 3; i++) DataFactory.SetStringProperty("diary", new string('x', 1_000_000));
        // The fourth failed write goes through a batch, which must report it like the three
        // before: hence the 4 errors below.
        DbManagerEx.InBatch(static () => DataFactory.SetStringProperty("diary", new string('x', 1_000_000)));
        Assert.True(World.RunUntil(static () => Sees("at_save_failed"), 3)); // the doors are open
        Assert.Equal(4, Errors.Count);
        // Time for the message to go away, so that the next failure would be seen if it were told
        // again.
        World.Run(6);
        DataFactory.SetStringProperty("diary", new string('x', 1_000_000));
        Assert.False(Sees("at_save_failed"));
        // The limit belongs to this connection. The next one is opened without it, and the game
        // can save again.
        DbManagerEx.CloseDBConnection();
        EnterDungeon(3);
        Assert.Equal(3, GameData.GetCurrentLevel());
        Errors.Clear();
    }
}
