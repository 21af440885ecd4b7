/*
 * Checks what passes between a floor and its side levels, and what happens on floors whose cells
 * sink. Most gate tests run through the helpers at the end: Enter seeds the dice and enters a
 * floor, MakeGate lays a gate open, GoThrough pays for it and clicks, Kill clears the board,
 * GoBack leaves by the way out. Floor and side level take turns in the same static GameData, so
 * its lists and sizes are those of the board now shown. EnterSinking and OpenFree set up a known
 * number of cells, after which GameData.AutoWork stands for one round. The remaining tests cover
 * themes, visitors and gods.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class SideTests : DungeonTest
{
    private static Hero Me => Hero.GetCurHero()!;

    /// <summary>
    /// Compares the lists by reference, not just by content: the floor has to come back as the same
    /// objects, since a rebuilt copy would have lost what points to the old ones.
    /// </summary>
    [Fact]
    public void The_floor_waits_as_it_was_left()
    {
        Enter(5);
        Open(6);
        // The opened cells are copied, because a change within the same list would not show. The
        // other lists are kept as references for the checks of identity below.
        var (covers, opened, entry, monsters) = (GameData.maskList, GameData.openedGridList.ToArray(), GameData.entryVector, GameData.monsterList);
        var (size, fog, used) = ((GameMacro.gridRows, GameMacro.gridCols), MaskControl.instance!.doneTexture, GridBase.gridUsedList);
        var seen = GameData.visiableMonsterList.ToHashSet();
        GoThrough(SubSceneType.eCommon);

        Assert.Equal(SceneType.eSubCommon, GameData.curSceneType);
        // The sizes are static and shared, so the side level's 5 by 5 replaces those of the floor
        // while he is there.
        Assert.Equal((5, 5, 25), (GameMacro.gridRows, GameMacro.gridCols, GameData.maskList.Count));
        // Whoever is in autoList acts in a round. The monsters above must rest while he is away,
        // and he himself has to be in it on either board.
        Assert.DoesNotContain(GameData.autoList, actor => monsters.Contains(actor));
        Assert.Contains(Me, GameData.autoList);

        Kill();
        GoBack();
        Assert.Equal(SceneType.eMain, GameData.curSceneType);
        Assert.Same(covers, GameData.maskList);
        Assert.Same(monsters, GameData.monsterList);
        Assert.Same(used, GridBase.gridUsedList);
        Assert.Same(fog, MaskControl.instance!.doneTexture);
        Assert.Equal(opened, GameData.openedGridList);
        Assert.Equal((entry, size), (GameData.entryVector, (GameMacro.gridRows, GameMacro.gridCols)));
        Assert.Subset(GameData.visiableMonsterList.ToHashSet(), seen); // the gate's own cover may have shown more
        // The first argument is the larger set: whoever was in view before must act again, and
        // others may have joined them.
        Assert.Subset(GameData.autoList.ToHashSet(), seen.ToHashSet<Actor>());

        // The side scene outlives his return and is thrown away with the floor it belongs to.
        GorvathScene.GotoLevel(6);
        World.Run(5);
        Assert.False(GameData.IsSceneExist(SceneType.eSubCommon));
    }

    /// <summary>
    /// He goes to the next floor without taking the way out, so the floor is not restored first.
    /// </summary>
    [Fact]
    public void Who_leaves_the_run_of_floors_from_a_side_level_comes_to_a_whole_floor()
    {
        Enter(5);
        GoThrough(SubSceneType.eCommon);
        GorvathScene.GotoLevel(6);
        World.Run(5);
        Assert.Equal((SceneType.eMain, 6), (GameData.curSceneType, GameData.GetCurrentLevel()));
        // A size left over from the side level would not fit the number of covers on the new
        // floor.
        Assert.Equal(GameMacro.gridRows * GameMacro.gridCols, GameData.maskList.Count);
    }

    /// <summary>The doors close before his eyes, and nobody has opened the gate.</summary>
    [Fact]
    public void Who_drills_out_of_a_side_level_sees_it_as_it_was()
    {
        Enter(5);
        GoThrough(SubSceneType.eCommon);
        Dungeon.CloseTips();
        var gate = WayBack.Need<SubSceneGate>();
        // Remembered before the drill is used, to be compared while the loading screen closes.
        string shut = gate.sprite.SpriteName;
        PropUIManager.AddProp(GameData.propMap![PropType.eDrill], 0);
        // The prop needs magic, and a full bar keeps a lack of it from spoiling the test.
        MagicBltUI.IncreaseValToMax();
        Hand.Click(PropUIManager.GetPropSlotAtIndex(0)!.Owner);
        // Half a second falls into the loading, when the gate is still there to be looked at.
        // After the longer run he is on the next floor.
        World.Run(0.5f);
        Assert.Equal((true, shut), (CommonTooltip.Instance!.loading.isShowingLoading, gate.sprite.SpriteName));
        World.Run(5);
        Assert.Equal((SceneType.eMain, 6), (GameData.curSceneType, GameData.GetCurrentLevel()));
    }

    /// <summary>
    /// Uses the same way out before and after the fight, so the fight alone makes the difference.
    /// </summary>
    [Fact]
    public void A_side_level_lets_nobody_go_who_has_not_fought()
    {
        Enter(5);
        GoThrough(SubSceneType.eCommon);
        int cleared = SubScene.clearCounts;
        // GoBack clicks up to twice, so both clicks have been refused here.
        GoBack();
        Assert.Equal(SceneType.eSubCommon, GameData.curSceneType);
        Kill();
        // Counted once for the cleared level, before he leaves it.
        Assert.Equal(cleared + 1, SubScene.clearCounts);
        GoBack();
        Assert.Equal(SceneType.eMain, GameData.curSceneType);
    }

    /// <summary>Nobody comes back. He may think about it, but a quick hand has read nothing.</summary>
    [Theory, InlineData(1), InlineData(30)]
    public void The_gate_asks_once_more_while_something_lies_in_a_side_level(float seconds)
    {
        Enter(5);
        GoThrough(SubSceneType.eCommon);
        Kill();
        Dungeon.CloseTips();
        // Kill may have left chests. They go first, so that the gate speaks of those dropped below
        // and no others.
        foreach (var thing in GameData.GetLayerByName(BoardLayer.Things)!.All<TreasureBoxMainGame>().ToArray()) thing.Owner.Destroy();
        for (int chest = 0; chest < 2; chest++) // of the second one he has not heard
        {
            var cell = GameData.usableGridList[chest];
            MonsterBase.ForceDropTreasureBox(cell, GridBase.GetPositionInGameScene((int)cell.X, (int)cell.Y), 5);
            World.Run(1);
            // Four taps within a second: the first brings the warning, and the quick ones after it
            // must not pass as an answer.
            for (int tap = 0; tap < 4; tap++)
            {
                Hand.Tap(WayBack.WorldPosition);
                World.Run(0.25f);
            }
            World.Run(1);
            // The second chest brings the warning back, although he has already heard it for the
            // first.
            Assert.Equal((SceneType.eSubCommon, Localization.Get("at_gate_leaves")), (GameData.curSceneType, CommonTooltip.Instance!.toast.label.Text));
        }
        // Once he has had a second to read, one click is enough, and after half a minute the
        // warning still counts as given.
        World.Run(seconds);
        Hand.Click(WayBack);
        World.Run(0.1f);
        Assert.Equal(SceneType.eMain, GameData.curSceneType);
    }

    /// <summary>He has found the door, but his chest lies there, and perhaps he wants to clear the place.</summary>
    [Fact]
    public void Who_is_let_out_of_a_side_level_goes_by_himself()
    {
        Enter(5);
        GoThrough(SubSceneType.eCommon);
        // This click is refused, as nothing is cleared yet. It must not be kept and carried out
        // when the event opens the way.
        Click(WayBack);
        EventResultFactory.DoneByType(QuestEventResultType.eLeaveSubScene, 1);
        World.Run(1);
        // The event opens the way without making the level cleared, and he stays until he clicks
        // again.
        Assert.Equal((SceneType.eSubCommon, false), (GameData.curSceneType, SubScene.IsCleared()));
        Click(WayBack);
        Assert.Equal(SceneType.eMain, GameData.curSceneType);
    }

    [Theory, InlineData(SubSceneType.eCommon), InlineData(SubSceneType.eArena), InlineData(SubSceneType.eCarnival)]
    public void A_gate_that_lets_nobody_in_any_more_is_shut(SubSceneType type)
    {
        Enter(7);
        // Enough for the arena's warden. The other two gates ask for no gold.
        GameData.userProperty!.goldCoins = 10_000;
        GoThrough(type);
        // Leaves without the way out, so no fight is needed and the state of the gate is all that
        // is checked.
        SideView.Leave();
        World.Run(1);
        Assert.EndsWith("_01", SubSceneEntry.curEntry!.sprite.SpriteName, StringComparison.Ordinal);
    }

    /// <summary>The carnival's seconds would run out behind the window.</summary>
    [Fact]
    public void Who_has_just_risen_a_level_goes_through_a_gate_afterwards()
    {
        Enter(7);
        GameData.userKeys = 1;
        var gate = MakeGate(SubSceneType.eCarnival);
        Me.ForceLevelUpgrade();
        // Gives the window for the new points time to come up before he clicks on the gate.
        World.Run(0.3f);
        Hand.Click(gate);
        // Four seconds are far more than a gate needs, so it must be the window that holds him.
        World.Run(4);
        Assert.Equal(SceneType.eMain, GameData.curSceneType);
        var points = Assert.IsType<PointModifyInit>(CommonTooltipPanelBase.currentPanel);
        // With no points left to give the window can be closed for good. No second click follows:
        // the first one has waited.
        Me.attrPoints = 0;
        points.UnShow();
        World.Run(1);
        Assert.Equal(SceneType.eSubCarnival, GameData.curSceneType);
    }

    /// <summary>
    /// The arena names the gold at stake, the common side level something else, so each gate brings
    /// its own text.
    /// </summary>
    [Theory, InlineData(SubSceneType.eCommon, "at_leave_side"), InlineData(SubSceneType.eArena, "at_leave_arena")]
    public void Who_leaves_the_game_in_a_side_level_hears_what_he_loses(SubSceneType type, string loss)
    {
        Enter(9);
        GameData.userProperty!.goldCoins = 10_000;
        GoThrough(type);
        Dungeon.CloseTips();
        // The 100 is what the warden takes. A text without a place for it ignores the number.
        string told = string.Format(Localization.Get(loss), 100);
        CommonTooltip.Instance!.ShowExitGameTip(true, null!);
        World.Run(0.1f);
        Assert.Contains(told, Words());
        CommonTooltip.Instance.ShowExitGameTip(false, null!);
        // The exit question was checked above. The quit button of the menu and a change of
        // language end the visit as well, so both must bring the same warning.
        foreach (var leave in (Action<CommonTooltipSetting>[])[static menu => menu.OnQuitBtnClick(), SpeakOtherwise])
        {
            CommonTooltip.Instance.ShowSetting(true, withButtons: true);
            leave((CommonTooltipSetting)CommonTooltipPanelBase.currentPanel!);
            World.Run(0.5f);
            Assert.Contains(told, Words());
            var question = (CommonTooltipHint)CommonTooltipPanelBase.currentPanel!;
            Assert.True(question.cancelBtn.Owner.Need<UIButton>().IsPlate()); // gold loses nothing
            // Closed by hand, so that the next way starts from a screen without the old words.
            question.UnShow();
        }

        static void SpeakOtherwise(CommonTooltipSetting menu)
        {
            menu.LanguageIndex = (int)LanguageType.eFr;
            menu.OnConfirmClick();
        }

        // Joins the visible labels into one text. Hidden ones are left out, as a warning that was
        // prepared but not shown would not help him.
        static string Words() =>
            string.Join('\n', CommonTooltip.Instance!.Owner.All<Label>().Where(static label => label.IsOn).Select(static label => label.Text));
    }

    /// <summary>How he came there tells what else was heard: he went down the stairs, from the town, or from a side level with a drill.</summary>
    [Theory]
    [InlineData(SceneMode.eNormal, 6, "intothegroove"), InlineData(SceneMode.eNormal, 11, "LV10")]
    [InlineData(SceneMode.eHell, 11, "DC41"), InlineData(SceneMode.eHell, 21, "Desertsound")]
    public void Where_the_music_changes_one_track_is_left(SceneMode mode, int floor, string track)
    {
        var audio = AudioManager.GetInstance()!;
        GameData.sceneMode = mode;
        foreach (string way in (string[])["stairs", "town", "side level"])
        {
            // Each way starts in silence, so a track from the round before can't be counted.
            audio.StopAllBG();
            // From the town the music of the title plays, otherwise that of the floor above the
            // new one.
            if (way == "town") audio.PlayMainBg();
            else Dungeon.Enter(floor - 1, mode: mode);
            if (way == "side level")
            {
                SideView.Enter(SceneType.eSubCommon, SubScene.Template);
                World.Run(1);
                Assert.Equal(["heartbeat", "lildungeon"], Heard()); // there is no way back for who is close to death
                GameData.ChangeScene(SceneType.eMain);
            }
            GorvathScene.InitSound(floor);
            World.Run(0.5f);
            // Two sounds are meant to remain. On the way from another floor the old track is still
            // fading and makes a third, but the town's is cut off at once.
            Assert.Equal(way == "town" ? 2 : 3, Heard().Length); // that of the floors above fades
            // Long enough for the slow fade to end, so a track that was forgotten would still be
            // heard here.
            World.Run(31);
            Assert.Equal(new[] { "heartbeat", track }.Order(StringComparer.Ordinal), Heard());
        }

        // Sorted by name, so the order of the sources doesn't matter. Of a clip's path the last
        // part is kept.
        string[] Heard() => [.. audio.Owner.All<SoundSource>().Where(static one => one.IsPlaying)
            .Select(static one => one.Clip!.Name.Split('/')[^1]).Order(StringComparer.Ordinal)];
    }

    /// <summary>
    /// Without a key the gate stays shut. With two he goes in and one is left. After his return the
    /// same gate takes none and lets him in no more.
    /// </summary>
    [Fact]
    public void A_gate_takes_one_key_and_lets_in_once()
    {
        Enter(5);
        var gate = MakeGate(SubSceneType.eCommon);
        GameData.userKeys = 0;
        Click(gate);
        Assert.Equal(SceneType.eMain, GameData.curSceneType);
        GameData.userKeys = 2;
        Click(gate);
        Assert.Equal((SceneType.eSubCommon, 1), (GameData.curSceneType, GameData.userKeys));
        Kill();
        GoBack();
        Click(gate);
        Assert.Equal((SceneType.eMain, 1), (GameData.curSceneType, GameData.userKeys));
    }

    /// <summary>
    /// Three clicks at the same exit: with no key nothing happens, with three one is spent and the
    /// lock opens, and with two none is taken and he goes down to floor 6.
    /// </summary>
    [Fact]
    public void A_locked_exit_takes_one_key()
    {
        Enter(5);
        Dungeon.CloseTips();
        var exit = GameData.exitPortal!;
        exit.isLocked = true;
        exit.Owner.SetActive(true);
        List<(int, int)> told = [];
        foreach (int keys in (int[])[0, 3, 2])
        {
            // Set anew before each click, so the numbers noted below show what that one click has
            // cost.
            GameData.userKeys = keys;
            exit.OnLeftClick();
            World.Run(2);
            told.Add((GameData.userKeys, GameData.GetCurrentLevel()));
        }
        Assert.Equal([(0, 5), (2, 5), (2, 6)], told);
    }

    /// <summary>
    /// The mode must not matter: a defeat in the arena ends the visit in each of them, not the run.
    /// </summary>
    [Theory, InlineData(GameMode.eNormal), InlineData(GameMode.eInfinite), InlineData(GameMode.eDownthrow)]
    public void Who_has_paid_is_carried_out_of_the_arena_alive(GameMode mode)
    {
        GameData.gameMode = mode;
        Enter(9);
        // Exactly the price, so the gold is 0 once he has paid.
        GameData.userProperty!.goldCoins = 100;
        GoThrough(SubSceneType.eArena);
        Assert.Equal((SceneType.eSubArena, 0), (GameData.curSceneType, GameData.userProperty.goldCoins));
        (AltarAuxiliary.reliveLevel, AltarAuxiliary.reliveRate) = (2, 1);
        var archer = (Monster)GameData.visiableMonsterList[0];
        // Three wounds of nine rounds each, which would still be open when he is back on the floor
        // with a single point of life.
        foreach (var wound in (MonsterSkillImpBase[])[new MBleedingSkill(), new MBurningingSkill(), new MPosionSkill()])
        {
            wound.SetSkillAttr(new SkillBaseAttribute { round = 9, val = 1 });
            wound.SetOwner(archer);
            wound.SetTarget(Me);
            wound.AutoWork();
        }
        // A shot, an attack and a book are under way from the archer when he falls. None of them
        // may strike him after he has been carried out.
        var shot = new SceneObject("shot").Add(new RemoteMonsterAttackAni { monster = archer, hero = Me, isRealAttack = true });
        SkillFxManager.ShowAtkAllFx(archer, Me, true);
        SkillFxManager.ShowEvilBookFx(archer);
        // Taken before his fall, to show that the fighters left behind don't count as killed.
        int kills = GameData.curLvlKilledMonsterCount;
        Me.LoseAllHp();
        World.Run(1);
        // More arrivals than he has life for, so that one which is let through would be his death.
        for (int late = 0; late < 20; late++) shot.OnMoveToEnd(); // what was still in the air
        GameData.AutoWork(); // what he has brought along
        Assert.Equal((9, 2), (GameData.GetCurrentLevel(), AltarAuxiliary.reliveLevel)); // the altar waits for a real death
        // One point of life and no more: he was saved, not healed, and neither wounds nor late
        // shots have cost him that point.
        Assert.Equal((SceneType.eMain, ActorState.eAlive, 1, kills), (GameData.curSceneType, Me.state, Me.Hp, GameData.curLvlKilledMonsterCount));
        // A lost fight leaves him at the first one.
        Assert.Equal(1, UserPlayInfoAttribute.GetArenaLvl(GameData.talvoId));
        Dungeon.CloseTips(); // first the monsters introduce themselves
        Assert.Contains(Localization.Get("at_arena_lost"), CommonTooltip.Instance!.toast!.label.Text);
    }

    /// <summary>It was for those in the arena.</summary>
    [Fact]
    public void Who_is_carried_out_while_the_cold_comes_freezes_nobody_on_the_floor()
    {
        Enter(9);
        // Brings one monster of the floor into view before he leaves, which the cold could wrongly
        // reach.
        GridWork.GetGridListByBindType(MaskGridBindType.eMonster)[0].ForceTurnOver(false);
        World.Run(1);
        Dungeon.CloseTips();
        GameData.userProperty!.goldCoins = 100;
        GoThrough(SubSceneType.eArena);
        MagicBltUI.IncreaseValToMax();
        PropUIManager.AddPropAtIndex(GameData.propMap![PropType.eIceCrystal], 0, 0);
        Hand.Click(PropUIManager.GetPropSlotAtIndex(0)!.Owner);
        // He falls right after the click, with no frame between, so the crystal's work comes due
        // when the floor is shown again.
        Me.LoseAllHp();
        World.Run(1);
        Assert.Equal(SceneType.eMain, GameData.curSceneType);
        // Single also shows that no fighter of the arena has come along into the floor's list.
        Assert.False(Assert.Single(GameData.visiableMonsterList).IsStill());
    }

    /// <summary>The monster's death still belongs to the arena.</summary>
    [Fact]
    public void Who_is_carried_out_with_a_last_blow_finds_the_floor_as_it_was()
    {
        Enter(9);
        GameData.userProperty!.goldCoins = 100;
        Dungeon.CloseTips();
        GoThrough(SubSceneType.eArena);
        // Writes down place, activity and state of every cover on the floor. The scene is looked
        // up by its type, so this also works while the arena is shown.
        string Floor() => string.Join(' ', GameData.FindScene(SceneType.eMain).scene!.All<MaskGrid>()
            .Select(static cover => $"{cover.matrixPos} {cover.Owner.IsActive} {cover.gridState}"));
        string before = Floor();
        var troll = (Monster)GameData.visiableMonsterList[0];
        troll.attackActor = Me;
        // The affix makes the troll's death hurt him, and with one point of life left that is
        // enough to bring him down. So both fall by the same blow.
        new HurtBySkullCountsAffix().Activate(new AffixBaseAttribute(), troll);
        Me.Hp = 1;
        troll.ChangeState(ActorState.eDied, false);
        troll.DoFrame();
        World.Run(1);
        Assert.Equal((SceneType.eMain, ActorState.eAlive), (GameData.curSceneType, Me.state));
        Assert.Equal(before, Floor());
        // What remains are marks on cells that are not open on this floor. Any of them would come
        // from the arena's board.
        Assert.Empty(GridWork.remoteMonsterGridList.Except(GameData.openedGridList));
    }

    /// <summary>After the last fight they come at random, and none of them leads back to the beginning.</summary>
    [Theory]
    [InlineData(1, 2, "gold +400"), InlineData(2, 3, "copper +1"), InlineData(3, 4, "magic +1"), InlineData(4, 5, "silver +1")]
    [InlineData(5, 6, "rare +1"), InlineData(6, 7, "golden +1"), InlineData(7, 7, null)]
    public void A_won_fight_has_its_prize_and_leads_to_the_next_one(int reached, int next, string? prize)
    {
        // He begins at the given fight: after the first comes the second, and after the seventh
        // the seventh again. That one has no fixed prize, hence the null.
        UserPlayInfoAttribute.UpdateCurrentArenaLvl(GameData.talvoId, reached);
        Enter(9);
        GameData.userProperty!.goldCoins = 10_000;
        GoThrough(SubSceneType.eArena);
        // Taken after the warden was paid, so the price doesn't show up in the difference.
        var before = Fortune();
        Kill();
        // Lists whatever has grown. A second gift would join the text with a comma and fail, so
        // the prize must come alone.
        var gained = Fortune().Where(one => one.Value != before[one.Key]).Select(one => $"{one.Key} +{one.Value - before[one.Key]}");
        if (prize != null) Assert.Equal(prize, string.Join(", ", gained));
        Assert.Equal(next, UserPlayInfoAttribute.GetArenaLvl(GameData.talvoId));
        Dungeon.CloseTips();
        Assert.Contains("[8cec8a]", CommonTooltip.Instance!.toast!.label.Text);
        GoBack();
        Assert.Equal(SceneType.eMain, GameData.curSceneType);
    }

    /// <summary>The way out is open for him, too.</summary>
    [Fact]
    public void Who_turns_the_last_one_to_stone_has_won()
    {
        Enter(9);
        GameData.userProperty!.goldCoins = 100;
        GoThrough(SubSceneType.eArena);
        Dungeon.CloseTips();
        var fighters = GameData.visiableMonsterList.OfType<Monster>().ToArray();
        // The others die first, which must not bring the prize while one is still standing.
        foreach (var fallen in fighters.Skip(1)) fallen.ChangeState(ActorState.eDied, true);
        World.Run(1);
        // He had just the price, so 0 means that nothing has been paid out yet.
        Assert.Equal(0, GameData.userProperty.goldCoins);
        // Stone counts as defeat without a death, so the win must be noticed here as well.
        PetrochemicalSkill.Petrify(fighters[0]);
        World.Run(1);
        Assert.Equal(ArenaAttribute.FirstPrize, GameData.userProperty.goldCoins);
    }

    /// <summary>He has paid the warden for it: a run that is put aside keeps it. Whoever goes without it does not want it.</summary>
    [Fact]
    public void A_prize_that_the_full_bag_has_no_room_for_waits_in_a_chest()
    {
        // The fifth fight has a rare item as its prize, which needs room in the bag. Coins would
        // not.
        UserPlayInfoAttribute.UpdateCurrentArenaLvl(GameData.talvoId, 5);
        Enter(9);
        GameData.userProperty!.goldCoins = 10_000;
        GoThrough(SubSceneType.eArena);
        while (Me.GetEmptyItemCount() > 0) Me.ReceiveEquip(TreasureManager.GetRandomEquipListByQuality(EquipQuality.eNormal, 1)[0]);
        Kill();
        // The last box on the layer is the one that has just come.
        var chest = GameData.GetLayerByName(BoardLayer.Things)!.All<TreasureBoxMainGame>().Last();
        Assert.Equal(EquipQuality.eRare, Assert.Single(chest.attr.equipList).quality);
        Dungeon.CloseTips();
        Assert.Contains(Localization.Get("at_arena_chest"), CommonTooltip.Instance!.toast.label.Text);
        // The chest must be within reach of a click and not lie below something else.
        Assert.Same(chest.Owner, Pointer.At(chest.Owner.WorldPosition));
        // The same items are noted in Gifts while the chest stands there. Leaving without them
        // clears the note.
        Assert.Equal(chest.attr.equipList, Gifts.Items);
        GoBack();
        Assert.Empty(Gifts.Items);
    }

    /// <summary>The rules are told before the first visit takes a key, and once.</summary>
    [Theory]
    [InlineData(SubSceneType.eCommon, "at_side_rules")]
    [InlineData(SubSceneType.eCarnival, "at_carnival_rules")]
    [InlineData(SubSceneType.eArena, "at_arena_rules")]
    public void A_gate_tells_what_waits_behind_it(SubSceneType type, string rules)
    {
        Enter(7);
        GameData.userProperty!.goldCoins = 10_000;
        // Marks the rules as unread, as another test may have read them already.
        Preferences.SetInt($"read_{rules}", 0);
        GameData.userKeys = 2;
        var gate = MakeGate(type);
        Dungeon.CloseTips();
        // The first answer is 1 and leaves both keys, the second is 0 and spends one, so 1 +
        // answer keys remain: 2, then 1.
        for (int answer = 1; answer >= 0; answer--)
        {
            Click(gate);
            World.Run(0.5f);
            var question = Assert.IsType<CommonTooltipHint>(CommonTooltipPanelBase.currentPanel);
            var words = question.Owner.All<Label>().Select(static label => label.Text);
            // The arena's text names its price. For the other gates there may be no arena
            // attribute, and their texts need no number.
            Assert.Contains(string.Format(Localization.Get(rules), SubSceneManager.arenaAttr?.deposit), words);
            question.UnShow();
            // The window is closed and the answer is handed straight to the gate, so the place of
            // the buttons plays no part.
            gate.Need<SubSceneEntry>().OnHintButtonClick(answer);
            Assert.Equal(1 + answer, GameData.userKeys);
        }
        Assert.True(GameData.HasRead(rules));
    }

    /// <summary>The warden speaks when the key is gone.</summary>
    [Theory, InlineData(99, true), InlineData(100, false)]
    public void Who_can_not_pay_the_warden_is_asked_before_his_key_is_gone(int coins, bool isAsked)
    {
        Enter(9);
        (GameData.userProperty!.goldCoins, GameData.userKeys) = (coins, 1);
        Click(MakeGate(SubSceneType.eArena));
        // With 99 coins he is asked and keeps his key. With 100, the exact price, nobody asks and
        // the key is gone.
        Assert.Equal((isAsked, isAsked ? 1 : 0), (CommonTooltipPanelBase.currentPanel is CommonTooltipHint, GameData.userKeys));
    }

    [Fact]
    public void The_carnival_pays_for_coins_and_ends_with_the_last_one()
    {
        Enter(7);
        int gold = GameData.userProperty!.goldCoins, taken = 0;
        GoThrough(SubSceneType.eCarnival);
        var board = GameData.GetLayerByName(BoardLayer.Things)!;
        int coins = board.All<CarnivalCoinItem>().Count();
        // Every one of the 25 cells holds either a coin or a bomb, and the count that ends the
        // game agrees with what lies there.
        Assert.Equal((25, coins), (coins + board.All<CarnivalBombItem>().Count(), CarnivalScene.coinsCount));
        // No limit of its own: the loop ends when the carnival sends him back, after the last coin
        // or when the time is up.
        while (GameData.curSceneType == SceneType.eSubCarnival)
        {
            // Takes a coin that shows itself, if there is one, and leaves the bombs alone.
            if (board.All<CarnivalCoinItem>().FirstOrDefault(static coin => coin.Owner.IsShown) is { } coin)
            {
                Hand.Click(coin.Owner); // as fast as he can
                taken++;
            }
            World.Run(0.1f);
        }
        World.Run(3);
        // The lower limit shows that a quick hand gets most of its clicks through, and the upper
        // one that no coin counts twice.
        Assert.InRange(taken, 17, coins);
        // Five gold for a coin, so 17 coins make 85.
        Assert.Equal(gold + 5 * taken, GameData.userProperty.goldCoins);
        Assert.Contains($"+{5 * taken}[-]", CommonTooltip.Instance!.toast!.label.Text);
    }

    /// <summary>The cell below the box would count as free on the other board, whatever stands there.</summary>
    [Fact]
    public void Who_looks_into_a_box_goes_through_the_gate_afterwards()
    {
        Enter(5);
        var gate = MakeGate(SubSceneType.eCommon);
        Dungeon.CloseTips();
        GameData.userKeys = 1;
        // Lies on the entry cell, which has no cover, so it can be clicked at once.
        MonsterBase.ForceDropTreasureBox(GameData.entryVector, default, 5);
        var box = GameData.GetLayerByName(BoardLayer.Things)!.All<TreasureBoxMainGame>().Last();
        // With something in it, the box has a window to show.
        box.attr.tokenCoins = 1;
        Hand.Click(gate);
        World.Run(0.9f); // it opens
        // The click falls into the last moment of the gate's opening. The window must come first
        // and hold the change of boards back.
        Hand.Click(box.Owner);
        World.Run(3);
        Assert.IsType<CommonTooltipTreasureBox>(CommonTooltipPanelBase.currentPanel);
        Assert.Equal(SceneType.eMain, GameData.curSceneType);
        Dungeon.CloseTips();
        // He doesn't click on the gate again: it goes on by itself when the window is closed.
        World.Run(1);
        Assert.Equal(SceneType.eSubCommon, GameData.curSceneType);
    }

    /// <summary>It is for the floor: whoever dies of it lies there, and what it opens is open.</summary>
    [Theory]
    [InlineData(PropType.eCoinGift, "dead"), InlineData(PropType.eIceCrystal, "frozen"), InlineData(PropType.eMasterKey, "open")]
    public void What_he_uses_while_a_gate_opens_works_before_he_goes(PropType type, string result)
    {
        Enter(5);
        var gate = MakeGate(SubSceneType.eCommon);
        // One monster is brought into view and the exit is uncovered, so that each of the three
        // props finds something to work on.
        var cover = GridWork.GetGridListByBindType(MaskGridBindType.eMonster)[0];
        var monster = cover.bindObject!.Need<Monster>();
        cover.ForceTurnOver(false);
        var exit = GameData.exitPortal!;
        GridWork.FindMaskGrid(exit.matrixPos)!.OnlyOpenGrid();
        World.Run(1);
        Dungeon.CloseTips();
        (exit.isLocked, GameData.userKeys, monster.monsterLvlType) = (true, 1, MonsterLevelType.eNormal);
        // Magic, a prop in slot 0 and one key for the gate: nothing but the timing is left to
        // decide the outcome.
        MagicBltUI.IncreaseValToMax();
        PropUIManager.AddPropAtIndex(GameData.propMap![type], 0, 0);
        Hand.Click(gate);
        // The gate has been opening for 0.7 s and would let him in shortly, so the prop is used in
        // the remaining moment.
        World.Run(0.7f);
        Hand.Click(PropUIManager.GetPropSlotAtIndex(0)!.Owner);
        World.Run(0.2f);
        // A prop that wants a target gets the monster. The others have started already.
        if (GameData.IsDirectionLayerActiving()) Hand.Click(monster.Owner);
        Assert.True(World.RunUntil(static () => GameData.curSceneType == SceneType.eSubCommon, 4));
        bool isDead = monster.state == ActorState.eDied;
        // Asked in this order because one result hides the next: a dead monster, then a frozen
        // one, then the lock.
        Assert.Equal(result, isDead ? "dead" : monster.IsStill() ? "frozen" : exit.isLocked ? "in vain" : "open");
        SideView.Leave();
        World.Run(1);
        // A living monster in view blocks the cells around it. When it dies as he leaves, they
        // must be free again.
        if (isDead) Assert.DoesNotContain(GridWork.Get8GridList(monster.matrixPos), static one => one.gridState == GridState.eBlock);
    }

    /// <summary>He may also think better of it.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void Who_aims_while_a_gate_opens_ends_that_first(bool isSure)
    {
        Enter(5);
        var gate = MakeGate(SubSceneType.eCommon);
        var cover = GridWork.GetGridListByBindType(MaskGridBindType.eMonster)[0];
        var monster = cover.bindObject!.Need<Monster>();
        cover.ForceTurnOver(false);
        World.Run(1);
        Dungeon.CloseTips();
        GameData.userKeys = 1;
        MagicBltUI.IncreaseValToMax();
        // The sword needs a target, so the click on its slot starts an aim and strikes nobody yet.
        PropUIManager.AddPropAtIndex(GameData.propMap![PropType.eExcalibur], 0, 0);
        var sword = PropUIManager.GetPropSlotAtIndex(0)!.Owner;
        Hand.Click(gate);
        World.Run(0.7f);
        Hand.Click(sword);
        // Much longer than the gate takes, which shows that the aim holds it and not the clock.
        World.Run(2);
        Assert.Equal((SceneType.eMain, true), (GameData.curSceneType, GameData.IsDirectionLayerActiving()));
        // A click on the monster strikes, one on the slot gives the aim up. Either ends it, and
        // the gate goes on without another click.
        Hand.Click(isSure ? monster.Owner : sword);
        Assert.True(World.RunUntil(static () => GameData.curSceneType == SceneType.eSubCommon, 3));
        Assert.Equal(isSure, monster.state == ActorState.eDied);
    }

    /// <summary>The coins would come to light behind him.</summary>
    [Fact]
    public void What_he_has_just_used_in_a_side_level_is_seen_before_he_goes()
    {
        Enter(5);
        GoThrough(SubSceneType.eCommon);
        Kill();
        Dungeon.CloseTips();
        // With the chests gone, the coins to come are the one thing that the gate could warn of.
        foreach (var thing in GameData.GetLayerByName(BoardLayer.Things)!.All<TreasureBoxMainGame>().ToArray()) thing.Owner.Destroy();
        // The prop turns blood into coins, so some has to lie on a free cell first.
        InteractivePool.GenerateBlood(GameData.usableGridList[0], isDisplay: true);
        World.Run(0.5f);
        MagicBltUI.IncreaseValToMax();
        PropUIManager.AddPropAtIndex(GameData.propMap![PropType.eLife2Coin], 0, 0);
        Hand.Click(PropUIManager.GetPropSlotAtIndex(0)!.Owner);
        // Comes straight after the prop, before its coins can be seen. The gate must wait for them
        // and then tell him that they stay behind.
        Hand.Click(WayBack);
        World.Run(1);
        Assert.Equal((SceneType.eSubCommon, Localization.Get("at_gate_leaves")), (GameData.curSceneType, CommonTooltip.Instance!.toast.label.Text));
    }

    /// <summary>What he takes out of it would free a cell of the floor. The gate has waited for his coins when he clicks on the box.</summary>
    [Fact]
    public void Who_looks_into_a_box_goes_back_afterwards()
    {
        Enter(5);
        GoThrough(SubSceneType.eCommon);
        Kill();
        Dungeon.CloseTips();
        var cell = GameData.usableGridList[0];
        var box = MonsterBase.ForceDropTreasureBox(cell, GridBase.GetPositionInGameScene((int)cell.X, (int)cell.Y), 5);
        // With something in it, the box opens a window, and the gate has a reason to warn.
        box.attr.tokenCoins = 1;
        Hand.Click(WayBack);
        World.Run(1); // he has been told that it stays here
        // A coin in flight makes the gate wait, although this second click is his consent. The
        // click on the box falls into that pause.
        SkillFxManager.ShowMoneyFly(default, 1, true);
        Hand.Click(WayBack);
        World.Run(0.3f);
        Hand.Click(box.Owner);
        World.Run(2);
        Assert.IsType<CommonTooltipTreasureBox>(CommonTooltipPanelBase.currentPanel);
        Assert.Equal(SceneType.eSubCommon, GameData.curSceneType);
        Dungeon.CloseTips();
        // Checked without another run or click: closing the window is what lets the waiting gate
        // go on.
        Assert.Equal(SceneType.eMain, GameData.curSceneType);
    }

    /// <summary>Somebody was just turned into it.</summary>
    [Fact]
    public void A_bomb_that_goes_off_when_a_gate_is_open_does_so_before_he_goes()
    {
        Enter(5);
        var gate = MakeGate(SubSceneType.eCommon);
        Dungeon.CloseTips();
        GameData.userKeys = 1;
        // A cell with covers on all eight sides, so the bomb has a full ring to clear. Every one
        // of them must be gone afterwards.
        var cover = GridWork.GetUsableGridList().First(static one => GridWork.Get8GridList(one.matrixPos).Count == 8);
        cover.OnlyOpenGrid();
        Hand.Click(gate);
        // Just before the gate would let him in, so the bomb starts at the last possible moment.
        World.Run(0.97f);
        InteractivePool.GenerateTrap(cover.matrixPos, TrapType.eBombTrap, isDisplay: true);
        Assert.True(World.RunUntil(static () => GameData.curSceneType == SceneType.eSubCommon, 8));
        SideView.Leave();
        World.Run(1);
        // Looked at after the return: the bomb has struck the floor, not the side level that was
        // about to take its place.
        Assert.Empty(GridWork.Get8GridList(cover.matrixPos));
        Assert.DoesNotContain(GameData.GetLayerByName(BoardLayer.Covers)!.All<BombTrap>(), static one => one.IsOn);
    }

    /// <summary>Each cell sends a soul, which is on its way when the next one opens.</summary>
    [Fact]
    public void A_gate_lets_him_in_also_while_he_goes_on_opening_cells()
    {
        Enter(5);
        var gate = MakeGate(SubSceneType.eCommon);
        Dungeon.CloseTips();
        GameData.userKeys = 1;
        Hand.Click(gate);
        // Up to nine cells at 0.3 s each, about as many seconds as a gate may take. The copy is
        // needed because opening a cell changes the list.
        foreach (var cover in GridWork.GetUsableGridList().Take(9).ToArray())
        {
            if (GameData.curSceneType == SceneType.eSubCommon) break;
            // Makes the cover open to a click wherever it lies, so no path to it has to be
            // cleared.
            cover.Show(GridState.eUnblock);
            Hand.Tap(cover.Owner.WorldPosition);
            World.Run(0.3f);
        }
        Assert.Equal(SceneType.eSubCommon, GameData.curSceneType);
    }

    /// <summary>A wand's bolt leaps on from whom it has killed.</summary>
    [Fact]
    public void What_follows_a_last_blow_strikes_before_a_gate_lets_him_in()
    {
        Enter(5);
        var gate = MakeGate(SubSceneType.eCommon);
        // Two monsters in view: the first has one point of life and dies of the blow, the second
        // shows whether the bolt went on.
        var covers = GridWork.GetGridListByBindType(MaskGridBindType.eMonster).Take(2).ToArray();
        var (first, second) = (covers[0].bindObject!.Need<Monster>(), covers[1].bindObject!.Need<Monster>());
        foreach (var cover in covers) cover.ForceTurnOver(false);
        World.Run(2);
        Dungeon.CloseTips();
        Me.AddBuffState(ActorBuffState.eEjection);
        Me.GetValidEquip(EquipSlot.eMainHand)!.subType = EquipSubType.eWand;
        // Fixed dice, so that the leap doesn't depend on chance.
        Chance.Rules = new Certain { Fate = 0 };
        (GameData.userKeys, first.Hp) = (1, 1);
        // Noted before the blow, as any loss proves that the bolt has reached the second one
        // before the boards changed.
        int life = second.Hp;
        Hand.Click(gate);
        World.Run(0.9f);
        Hand.Click(first.Owner);
        Assert.True(World.RunUntil(static () => GameData.curSceneType == SceneType.eSubCommon, 3));
        Assert.Equal((ActorState.eDied, true), (first.state, second.Hp < life));
    }

    /// <summary>Each gate in its own way, and none a second time.</summary>
    [Theory, InlineData(SubSceneType.eCommon), InlineData(SubSceneType.eArena), InlineData(SubSceneType.eCarnival)]
    public void A_master_key_opens_a_gate_without_a_key(SubSceneType type)
    {
        Enter(7);
        GameData.userProperty!.goldCoins = 0;
        // The key finds the gate by itself, so what MakeGate returns isn't needed.
        MakeGate(type);
        Dungeon.CloseTips();
        GameData.userKeys = 0;
        MagicBltUI.IncreaseValToMax();
        PropUIManager.AddPropAtIndex(GameData.propMap![PropType.eMasterKey], 0, 0);
        var slot = PropUIManager.GetPropSlotAtIndex(0)!;
        string tips = "";
        var key = slot.propSkill!;
        Assert.Equal(type != SubSceneType.eArena, key.CheckIsTrigger(ref tips)); // the warden would send him away, and the gate opens once
        GameData.userProperty.goldCoins = 100;
        // With the price of the arena in his purse the key fits each of the three gates.
        Assert.True(key.CheckIsTrigger(ref tips));
        slot.OnLeftClick();
        // The gate is spent from the click on, so a second key would be wasted on it.
        Assert.False(key.CheckIsTrigger(ref tips));
        World.Run(2);
        // Behind the arena's gate the warden speaks first. The other two lead him straight in.
        if (type == SubSceneType.eArena) Assert.True(EventDialogueUI.IsTalking);
        else Assert.Equal(type == SubSceneType.eCommon ? SceneType.eSubCommon : SceneType.eSubCarnival, GameData.curSceneType);
    }

    /// <summary>A prop has opened the gate a moment before.</summary>
    [Fact]
    public void An_exit_takes_its_key_also_when_the_hero_is_called_aside_meanwhile()
    {
        Enter(5);
        Dungeon.CloseTips();
        var exit = GameData.exitPortal!;
        exit.Owner.SetActive(true);
        World.Run(0.2f);
        (exit.isLocked, GameData.userKeys) = (true, 1);
        exit.OnLeftClick();
        // Follows the click on the lock with no time between, so the lock is still opening when
        // the floor is put aside.
        SideView.Enter(SceneType.eSubCommon, SubScene.Template);
        World.Run(1);
        SideView.Leave();
        World.Run(1);
        // The second click comes after the return. By then the key has to be gone and the lock
        // open, and he must not have been led down.
        exit.OnLeftClick();
        World.Run(1);
        Assert.Equal((5, 0, false), (GameData.GetCurrentLevel(), GameData.userKeys, exit.isLocked));
    }

    /// <summary>Somebody may just come to light there, and would stand in the hole.</summary>
    [Fact]
    public void A_cell_does_not_sink_while_its_cover_opens()
    {
        GameData.gameMode = GameMode.eDownthrow;
        // Repeated until the floor has no theme. This comes to an end because a range of floors
        // gets one theme a run.
        do Enter(10); while (SpecialSceneManager.curSpecialScene != null);
        var free = GridWork.GetUsableGridList().Take(3).ToList();
        // Two of the three covers are opened, yet all three cells are listed below. The first is
        // thus a cell that counts as open while its cover still stands.
        free.Skip(1).ToList().ForEach(static cover => cover.OnlyOpenGrid());
        GameData.openedGridList = [.. free.Select(static cover => cover.matrixPos)];
        // Enough rounds for every cell that may sink to do so.
        for (int round = 0; round < 40; round++) GameData.AutoWork();
        Assert.Contains(free[0].matrixPos, DisappearinglScene.GetOpenedGridList());
        Assert.Equal(2, DisappearinglScene.GetOpenedGridList().Count); // and one to stand on
    }

    /// <summary>After so many rounds a cell is gone; the last one shows how many rounds it still holds, then the hero falls.</summary>
    [Theory, InlineData(10, 4), InlineData(11, 3), InlineData(21, 2)]
    public void The_floor_sinks_below_the_hero(int floor, int rounds)
    {
        EnterSinking(floor);
        Assert.Equal(rounds, DisappearinglScene.Pace);
        OpenFree(9);
        // At a pace of 4 the first cell goes in round 4 and the eighth in round 32. The whole
        // division keeps the count steady in between, and one of nine is left.
        for (int round = 1; round <= 8 * rounds; round++)
        {
            GameData.AutoWork();
            Assert.Equal(9 - round / rounds, DisappearinglScene.GetOpenedGridList().Count);
        }
        // The last cell shows 5 when it is left alone and one less after each round. He is alive
        // at 1, and the round after that takes it away.
        for (int left = 5; left > 0; left--)
        {
            Assert.Equal((ActorState.eAlive, $"{left}"), (Me.state, SceneObject.Find("last_cell")?.GetBelow<Label>()?.Text));
            GameData.AutoWork();
        }
        // His death is carried out in a frame, not within the round itself.
        World.Frame();
        Assert.Equal((ActorState.eDied, HeroDieType.eDropMode), (Me.state, GameData.GetHeroDieType()));
    }

    /// <summary>It can kill him: the answer to a click that has just been given doesn't hide it, nor does its timer.</summary>
    [Fact]
    public void The_last_cell_is_announced_whatever_else_is_told()
    {
        EnterSinking(21);
        Dungeon.CloseTips();
        World.Run(8);
        OpenFree(9);
        // On floor 21 a cell goes every two rounds: 15 rounds take seven of nine, so the next one
        // leaves the last cell.
        for (int round = 0; round < 15; round++) GameData.AutoWork();
        CommonTooltip.Instance!.ShowToast("locked", 3, false);
        // The other toast lasts 3 s and has 0.2 s to go when the warning replaces it. If its timer
        // still ran, it would hide the warning during the second that follows.
        World.Run(2.8f);
        GameData.AutoWork();
        World.Run(1);
        Assert.True(CommonTooltip.Instance.toast.Owner.IsShown);
        Assert.Equal(string.Format(Localization.Get("at_last_cell"), 5), CommonTooltip.Instance.toast.label.Text);
    }

    /// <summary>Whoever steps on the last cells does not throw him down at once: he has five rounds to free one.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void A_crowded_floor_holds_for_some_rounds(bool isFreed)
    {
        EnterSinking(25);
        OpenFree(9);
        // Every open cell gets a monster, his own included, so none is left that would hold him.
        foreach (var (x, y) in DisappearinglScene.GetOpenedGridList().Select(static cell => (cell.X, cell.Y)))
            MonsterFactory.GenerateMonsterInst(1, GridBase.GetPositionInGameScene((int)x, (int)y));
        for (int round = 0; round < 5; round++) GameData.AutoWork();
        // Five rounds without a free cell, and he still stands. The sixth decides.
        Assert.Equal((ActorState.eAlive, 0), (Me.state, DisappearinglScene.GetOpenedGridList().Count));
        // The monster on the entry cell dies, which gives him a free one in time.
        if (isFreed) Defeat(MonsterBase.FindMonster((int)GameData.entryVector.X, (int)GameData.entryVector.Y)!);
        GameData.AutoWork();
        World.Frame();
        Assert.Equal(isFreed ? ActorState.eAlive : ActorState.eDied, Me.state);
    }

    /// <summary>Floor and side level sink each for itself, also before the first round after he has come back.</summary>
    [Fact]
    public void A_cell_that_is_freed_after_a_side_level_holds_him()
    {
        EnterSinking(25);
        var place = GridBase.GetPositionInGameScene((int)GameData.entryVector.X, (int)GameData.entryVector.Y);
        var monster = MonsterFactory.GenerateMonsterInst(1, place);
        GameData.AutoWork();
        // The cell is taken by the monster and so is missing from the list. It can come back when
        // the monster dies.
        Assert.DoesNotContain(GameData.entryVector, DisappearinglScene.GetOpenedGridList());
        SideView.Enter(SceneType.eSubCommon, SubScene.Template);
        World.Run(1);
        // A round in the side level, whose own cells must not overwrite what is known about the
        // floor.
        GameData.AutoWork();
        SideView.Leave();
        World.Run(1);
        Defeat(monster);
        // Asked before another round has passed on the floor, so the cell must be freed by the
        // death alone.
        Assert.Contains(GameData.entryVector, DisappearinglScene.GetOpenedGridList());
    }

    /// <summary>
    /// Does the work of a death at once, without a frame, so that the cell is free as soon as this
    /// returns.
    /// </summary>
    private static void Defeat(MonsterBase monster)
    {
        monster.ChangeState(ActorState.eDied, true);
        monster.DoDiedWork();
    }

    private static void EnterSinking(int floor)
    {
        GameData.gameMode = GameMode.eDownthrow;
        do Enter(floor); while (SpecialSceneManager.curSpecialScene != null); // a themed floor sinks by its own pace
    }

    /// <summary>
    /// The count includes the entry cell: 9 opens eight covers. The entry comes first in the new
    /// list and the last cover at its end, which some tests rely on. Cells opened before no longer
    /// count.
    /// </summary>
    private static void OpenFree(int count)
    {
        var free = GridWork.GetUsableGridList().Take(count - 1).ToList();
        free.ForEach(static cover => cover.OnlyOpenGrid());
        GameData.openedGridList = [GameData.entryVector, .. free.Select(static cover => cover.matrixPos)];
    }

    /// <summary>He has just come, opens a cover each turn, and strikes only when all are shut. More floors are tried when GORVATH_SEEDS says so.</summary>
    [Fact]
    public void A_floor_that_sinks_swallows_nobody_in_his_first_turns()
    {
        int floors = int.TryParse(Environment.GetEnvironmentVariable("GORVATH_SEEDS"), out int seeds) ? seeds : 4, fallen = 0;
        for (int seed = 1; seed <= floors; seed++)
        {
            (Chance.Rules, Chance.Looks) = (new Chance(seed), new Chance(seed));
            // The floors run from 5 to 18: seed 1 gives 6, seed 13 gives 18 and seed 14 gives 5.
            Enter(5 + seed % 14);
            Dungeon.CloseTips();
            new DisappearingSpecialScene().Begin();
            for (int turn = 0; turn < 12 && !GameData.isDiedByDropMode; turn++)
            {
                // His wounds are healed before each turn, so a fall is the one death that can be
                // counted.
                Me.ForceRestoreAllHp();
                List<GridBase> targets = [.. GridWork.GetUnblockGridList()];
                // With no cover to open he strikes the weakest monster in reach, which is the
                // quickest way to a free cell.
                if (targets.Count == 0) targets = [.. GameData.GetAvailableMonsterList().OrderBy(static one => one.Hp).Take(1)];
                // Nothing to open and nobody to strike: this floor is done.
                if (targets.Count == 0) break;
                Chance.Rules.Pick(targets).OnLeftClick();
                World.Run(0.3f);
                // Waits for the round to end, for at most 12 s, so turns don't run into each
                // other.
                World.RunUntil(static () => Round.IsOver, 12);
                Dungeon.CloseTips();
            }
            if (GameData.isDiedByDropMode) fallen++;
        }
        Assert.Equal(0, fallen);
    }

    /// <summary>It would float above the hole.</summary>
    [Fact]
    public void What_lies_on_a_cell_sinks_with_it()
    {
        Enter(5);
        var cell = GridWork.GetUsableGridList()[0].matrixPos;
        GridWork.FindMaskGrid(cell)!.OnlyOpenGrid();
        // What shows on the bare cell is noted first, so the comparison below finds only what has
        // been added.
        var bare = Shown();
        MonsterBase.ForceDropTreasureBox(cell, GridBase.GetPositionInGameScene((int)cell.X, (int)cell.Y), 5);
        InteractivePool.GenerateBlood(cell, isDisplay: true);
        InteractivePool.GenerateTrap(cell, TrapType.eSpikeTrap, isDisplay: true);
        // With box, blood, spikes and tent there is one thing of each kind that can lie on a cell.
        InteractivePool.GenerateAuxiliary(cell, AuxiliaryType.eTent, true);
        World.Run(1);
        DisappearinglScene.Sink(cell);
        // A single new thing may be left, so the four above are hidden or gone. Subclasses of the
        // terrain count as well.
        Assert.IsType<TerrainItem>(Assert.Single(Shown().Except(bare)), exactMatch: false); // the hole

        List<GridBase> Shown() => [.. GorvathScene.GetInstance()!.Owner.All<GridBase>().Where(one => one.Owner.IsShown && one.matrixPos == cell)];
    }

    /// <summary>Else somebody could be sent there, out of everybody's reach.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void A_decoy_on_a_cell_that_has_sunk_leaves_no_free_one(bool isSkill)
    {
        EnterSinking(10);
        OpenFree(3);
        // Limits the free cells to the three open ones, so the decoy must come to stand on one
        // that can sink.
        GameData.usableGridList = [.. GameData.openedGridList];
        // A decoy comes from a skill of the hero or from a prop. Both ways must clean up alike.
        if (isSkill) SkillBase.MakeStatus<HeroMagicCallSkill>(Me, 9).SetTarget(Me);
        else new SneerPuppetCallSkill { btnObj = PropUIManager.GetPropSlotAtIndex(0)! }.SetTarget(Me);
        World.Run(0.5f);
        var decoy = Assert.Single(GameData.puppetList);
        // The cell goes while the decoy still stands on it. Its death would normally give the cell
        // back, and here it must not.
        DisappearinglScene.Sink(decoy.matrixPos);
        decoy.LoseAllHp();
        World.Run(0.5f);
        Assert.Empty(GameData.puppetList);
        Assert.DoesNotContain(decoy.matrixPos, GameData.usableGridList);
    }

    /// <summary>He has just clicked on it.</summary>
    [Fact]
    public void A_box_that_sinks_while_it_opens_keeps_no_other_one_shut()
    {
        EnterSinking(10);
        var gate = MakeGate(SubSceneType.eCommon);
        OpenFree(3);
        var cells = GameData.openedGridList;
        // One box on each open cell. The first lies on the entry cell, as OpenFree puts that at
        // the head of the list.
        var boxes = cells.ConvertAll(static cell => MonsterBase.ForceDropTreasureBox(cell, GridBase.GetPositionInGameScene((int)cell.X, (int)cell.Y), 5));
        foreach (var box in boxes) box.attr.tokenCoins = 1;
        World.Run(1);
        Hand.Click(boxes[0].Owner);
        // Sinks in the same moment as the click, so the first box vanishes while it is opening.
        DisappearinglScene.Sink(cells[0]);
        World.Run(1);
        // If the lost box still counted as opening, this click would be refused and no window
        // would come.
        Hand.Click(boxes[1].Owner);
        World.Run(1);
        Assert.IsType<CommonTooltipTreasureBox>(CommonTooltipPanelBase.currentPanel);
        Dungeon.CloseTips();
        GameData.userKeys = 1;
        // The gate also waits for boxes, so it would stay shut for good if the lost one were still
        // counted.
        Hand.Click(gate);
        Assert.True(World.RunUntil(static () => GameData.curSceneType == SceneType.eSubCommon, 3));
    }

    /// <summary>He has paid for it.</summary>
    [Fact]
    public void A_gate_does_not_sink_while_it_opens()
    {
        EnterSinking(25);
        OpenFree(9);
        var gate = MakeGate(SubSceneType.eCommon);
        // The cell of the gate is listed as open, or it could not be chosen to sink and the test
        // would prove nothing.
        GameData.AddOpenedGrid(gate.Need<SubSceneEntry>().matrixPos);
        GameData.userKeys = 1;
        Hand.Click(gate);
        // The rounds pass without any time between them, so the gate is still opening in all 60.
        for (int round = 0; round < 60; round++) GameData.AutoWork();
        Assert.True(gate.IsShown);
    }

    /// <summary>It may be the key to the stairs.</summary>
    [Fact]
    public void What_somebody_leaves_who_dies_of_poison_does_not_lie_in_a_chasm()
    {
        EnterSinking(25);
        OpenFree(9);
        var cell = GameData.openedGridList[^1];
        // Placed on the last cell of the list, away from the entry, where he stands.
        var monster = MonsterFactory.GenerateMonsterInst(39, GridBase.GetPositionInGameScene((int)cell.X, (int)cell.Y));
        monster.isHasKey = true;
        World.Run(0.5f);
        // Affixes could act on the death and change what is left on the cell.
        monster.RemoveAllAffix();
        // Sets the state alone, without the work that follows a death: for the rounds below he is
        // dead but has not yet left his key.
        monster.state = ActorState.eDied; // in the same pass
        for (int round = 0; round < 60; round++) GameData.AutoWork();
        World.Run(0.5f);
        // The key lies on the cell, and there is no hole below it. Either one alone would not be
        // enough.
        Assert.NotNull(SceneObject.Find(Key.GetKeyObjName((int)cell.X, (int)cell.Y)));
        Assert.Null(SceneObject.Find(TerrainItem.GetTerrainObjName((int)cell.X, (int)cell.Y)));
    }

    /// <summary>Whoever has won must be able to leave, however long he stays.</summary>
    [Fact]
    public void The_way_back_does_not_sink()
    {
        Enter(5);
        GoThrough(SubSceneType.eCommon);
        var gate = WayBack;
        // Makes the side level sink as a theme would, whatever the mode.
        new DisappearingSpecialScene().Begin();
        // Opens everything, so there are plenty of cells to sink before the way out could be the
        // last one left.
        foreach (var cover in GridWork.GetUsableGridList()) cover.TriggerClick();
        World.Run(1);
        for (int round = 0; round < 60; round++) GameData.AutoWork();
        World.Run(1);
        Dungeon.CloseTips();
        Assert.Equal(ActorState.eAlive, Me.state);
        // The same object must still be hit by a click, so neither a hole nor anything else lies
        // above it.
        Assert.Same(gate, Pointer.At(gate.WorldPosition));
    }

    /// <summary>Nobody could foresee that.</summary>
    [Fact]
    public void The_only_cell_is_not_the_first_to_sink()
    {
        GameData.gameMode = GameMode.eDownthrow;
        do Enter(10); while (SpecialSceneManager.curSpecialScene != null);
        // No cover is opened, so the entry is the only cell. At the pace of 4 on floor 10 these
        // rounds are time for five cells to go.
        for (int round = 0; round < 20; round++) GameData.AutoWork();
        Assert.Equal(ActorState.eAlive, Me.state);
        Assert.Contains(GameData.entryVector, DisappearinglScene.GetOpenedGridList());
    }

    /// <summary>His god may have gone in peace, and has left him that.</summary>
    [Fact]
    public void Who_sees_all_traps_sees_those_of_a_side_level()
    {
        // Without a god the affix is the one source left for the marks.
        GodAttribute.curGod = null;
        List<MaskGrid> traps = [];
        // Not every side level has traps, so he goes deeper until one does.
        for (int floor = 5; traps.Count == 0; floor++)
        {
            Enter(floor);
            // Activated on the floor, before the side level exists, whose traps must be marked
            // when it is laid out.
            new TrapMarkAffix().Activate(new AffixBaseAttribute(), Me);
            World.Run(1);
            SideView.Enter(SceneType.eSubCommon, SubScene.Template);
            World.Run(1);
            traps = GridWork.GetGridListByBindType(MaskGridBindType.eTrap);
        }
        // The marks are kept in clearObjs, so an empty list would mean a trap that he can't see.
        Assert.All(traps, static cover => Assert.NotEmpty(cover.clearObjs));
    }

    /// <summary>The floor is full, somebody has hidden wherever he could, and more falls later.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4)]
    public void The_way_to_the_boss_has_a_cell_of_its_own(int seed)
    {
        (Chance.Rules, Chance.Looks) = (new Chance(seed), new Chance(seed));
        // The floor above the last one, from which the entry leads to the boss.
        Dungeon.Enter(GameData.GetGameMaxFloor() - 1);
        Dungeon.CloseTips();
        foreach (var cover in GridWork.GetUsableGridList())
            HelpBehavior.InitGridBind(cover, MaskGridBindType.eMonster, MonsterFactory.GenerateMonsterInst(1, cover.Owner.Position).Owner);
        // With seed 1 the covers stay shut, so the monsters die below them. The other seeds turn
        // all over first.
        foreach (var cover in GridWork.GetAllGridList().Where(_ => seed > 1)) cover.ForceTurnOver(false);
        World.Run(2);
        // The copy is needed, as the dead leave the list while it is read.
        foreach (var monster in GameData.monsterList.ToArray()) monster.ChangeState(ActorState.eDied, true);
        SkillFxManager.ShowBossEntry();
        // A box falls on every free cell, after the entry has come. The cell of the entry must not
        // be among them.
        GameData.usableGridList.ToList().ForEach(Drop);
        // One more falls where a thing that wants a cell for itself would be sent, which is the
        // way a late drop is placed.
        Drop(GridBase.GetRandomVectorByType(GridOccupancyType.eOccupancyAlone));
        World.Run(2);
        Dungeon.CloseTips();
        var hole = GameData.bossEntry!;
        // The pointer must hit the entry itself, so nothing that has fallen covers it.
        Assert.Same(hole, Pointer.At(hole.WorldPosition));
        var place = hole.Need<BossEntry>().matrixPos;
        // No cover is left on the cell, and the two checks below ask for its exact position and
        // for no other visible thing there.
        Assert.Null(GridWork.FindMaskGrid(place));
        Assert.Equal(GridBase.GetPositionInGameScene((int)place.X, (int)place.Y), hole.Position);
        Assert.DoesNotContain(GorvathScene.GetInstance()!.GetLayer(BoardLayer.Things).All<GridBase>(), one => one.matrixPos == place && one.Owner.IsShown);
        SideView.Enter(SceneType.eSubCommon, SubScene.Template);
        Assert.False(hole.IsShown);

        static void Drop(System.Numerics.Vector2 cell) => MonsterBase.ForceDropTreasureBox(cell, GridBase.GetPositionInGameScene((int)cell.X, (int)cell.Y), 5);
    }

    /// <summary>
    /// Enters floors 4, 5 and 6 ten times each within a run. One of the 30 entries has a theme and
    /// the other 29 have none.
    /// </summary>
    [Fact]
    public void A_range_of_floors_has_one_theme_a_run()
    {
        for (int run = 0; run < 5; run++)
        {
            // Begins a new run, which makes the range free for a theme again.
            GameData.ResetAllData();
            int themes = 0;
            for (int i = 0; i < 30; i++)
            {
                Dungeon.Enter(4 + i % 3);
                if (SpecialSceneManager.curSpecialScene != null) themes++;
            }
            Assert.Equal(1, themes);
        }
    }

    /// <summary>
    /// At rate 0 there is no leader. At rate 1 there is one and not four, so the rate is for the
    /// room and not for each monster.
    /// </summary>
    [Theory, InlineData(0, 0), InlineData(1, 1)]
    public void One_of_a_room_full_may_lead_them(float rate, int leaders)
    {
        Enter(5);
        // The floor has its own monsters already, and they would be counted with the crowd.
        GameData.monsterList.Clear();
        SpecialSceneManager.curSpecialScene = new SpecialSceneAttribute { type = SpecialSceneType.eOgre, maxNum = 4, eliteRate = rate };
        MonsterFactory.GenerateSpecialSceneMonster();
        var floor = GameData.sceneMonsterAttr!;
        var crowd = GameData.monsterList.OfType<Monster>().ToList();
        Assert.Equal((4, leaders), (GameData.monsterList.Count, crowd.Count(static one => one.monsterLvlType == MonsterLevelType.eElite)));
        Assert.All(crowd, one => Assert.Equal(one.monsterLvlType == MonsterLevelType.eElite ? floor.eliteTcId : floor.tcId, one.tcId)); // what they leave
    }

    /// <summary>Of these there are many, and in a room of monsters no others.</summary>
    [Theory]
    [InlineData(SpecialSceneType.eAcid, "eAcidTrap"), InlineData(SpecialSceneType.eBomb, "eBombTrap")]
    [InlineData(SpecialSceneType.eVenom, "eVenomTrap"), InlineData(SpecialSceneType.eTomb, "eTombstone")]
    [InlineData(SpecialSceneType.eWitch, "eMorvaneWizard"), InlineData(SpecialSceneType.eSniper, "eSniper"), InlineData(SpecialSceneType.eOgre, "eOgre")]
    [InlineData(SpecialSceneType.eSkeletonArcher, "eSkeletonArcher"), InlineData(SpecialSceneType.eScaryPumpkin, "eScaryPumpkin")]
    [InlineData(SpecialSceneType.ePlagueCannianthus, "ePlagueCannianthus")]
    public void Each_theme_has_its_own_dangers(SpecialSceneType theme, string danger)
    {
        (SpecialSceneManager.savedType, GameData.isNewGame) = (theme, false);
        // A saved theme on a game that is not new is taken over by the entry, so each theme can be
        // tried without waiting for chance.
        Enter(5);
        var hidden = GameData.maskList.Select(static cover => cover.bindObject.OrNone()).OfType<SceneObject>().ToList();
        // In a room of monsters the whole list is taken, so a stranger among them fails the check
        // below. Traps and graves are filtered first, since others may lie there too.
        List<string> found = SpecialSceneManager.IsMonsterRoom() ? GameData.monsterList.ConvertAll(static one => $"{((Monster)one).monsterType}")
            : [.. hidden.Select(static one => $"{one.Get<TrapBase>()?.type}{one.Get<AuxiliaryBase>()?.type}").Where(one => one == danger)];
        Assert.Equal(danger, Assert.Single(found.Distinct()));
        Assert.InRange(found.Count, 3, 9);
        string name = SpecialSceneManager.IsMonsterRoom() ? GameData.monsterList[0].actorName
            : theme == SpecialSceneType.eTomb ? GameData.auxiliaryBaseMap![AuxiliaryType.eTombstone].name
            : GameData.trapBaseMap![Enum.Parse<TrapType>(danger)].name;
        Assert.Contains(name, SpecialSceneManager.Rule); // the player is told
    }

    /// <summary>A rune word takes all graves away. In a side level the monsters have come before the theme.</summary>
    [Fact]
    public void Nothing_is_announced_that_is_not_there()
    {
        (SpecialSceneManager.savedType, GameData.isNewGame, GameData.isBanAuxiliary) = (SpecialSceneType.eTomb, false, true);
        Enter(5);
        // Without graves the theme would be empty, so it is dropped and not merely kept silent.
        Assert.Null(SpecialSceneManager.curSpecialScene);
        GoThrough(SubSceneType.eCommon);
        foreach (var (theme, isTold) in (ReadOnlySpan<(SpecialSceneType, bool)>)[(SpecialSceneType.eOgre, false), (SpecialSceneType.eBomb, true)])
        {
            // The word from before must have left the screen, or it would be taken for the new
            // one.
            World.Run(6);
            // The theme is set by hand after the side level was filled. Ogres come too late for
            // that and are not announced, while bombs are.
            SpecialSceneManager.curSpecialScene = SpecialSceneAttribute.GetByType(theme);
            GorvathScene.ShowTheme();
            World.Frame();
            Assert.Equal(isTold, CommonTooltip.Instance!.toast.Owner.IsShown);
        }
    }

    [Fact]
    public void A_continued_run_has_its_theme_again()
    {
        Enter(5);
        // Marks the range as having had its theme. The saved one must come all the same, as this
        // run is continued.
        SpecialSceneManager.preAppearMap![1] = true;
        SpecialSceneManager.savedType = SpecialSceneType.eVenom;
        GameData.isNewGame = false;
        Enter(5);
        Assert.Equal(SpecialSceneType.eVenom, SpecialSceneManager.curSpecialScene?.type);
        Assert.NotEmpty(GridWork.GetGridListByBindType(MaskGridBindType.eTrap));
        // The saved theme is used up by the first entry, so the next one finds the range served
        // and gets none.
        Enter(5);
        Assert.Null(SpecialSceneManager.curSpecialScene);
    }

    /// <summary>
    /// The chance grows with each floor above the interval, and there is none below it. Whom he met deeper down, before an altar brought him
    /// back, he has not met yet.
    /// </summary>
    [Theory, InlineData(3, 0.1f), InlineData(6, 0), InlineData(7, 0.1f), InlineData(8, 0.5f), InlineData(10, 1)]
    public void Who_was_away_for_long_comes_more_easily(int floor, float rate)
    {
        Chance.Rules = new Chance(1);
        // He is met on floor 4 with an interval of 3. Floor 6 is too near and gives 0, floor 7
        // gives the plain 0.1, and by floor 10 he is certain. Floor 3 lies above the meeting,
        // which no longer counts, so the plain rate holds.
        GameData.SetCurrentLevel(4);
        var cleaner = new NpcAttribute { type = NpcType.eCleanerNpc, intervalMin = 3, appearRate = 0.1f };
        NpcManager.Remember(cleaner.type);
        GameData.SetCurrentLevel(floor);
        // The share of 2000 tries is compared with a tolerance of 0.05, and the fixed seed above
        // keeps it the same in each run.
        int visits = Enumerable.Range(0, 2000).Count(_ => NpcManager.IsComing(cleaner));
        Assert.Equal(rate, visits / 2000f, 0.05f);
    }

    /// <summary>For five floors after a god no other one comes. The way back from an altar is longer.</summary>
    [Theory, InlineData(3, 3), InlineData(15, 5), InlineData(0, 5)]
    public void Gods_keep_their_distance(int last, int afterwards)
    {
        Enter(5);
        GodAttribute.curGod = null;
        // He stands on floor 5. A god on floor 3 is two floors away, so the number stays. One on
        // floor 0 is five away, and one on floor 15 belongs to the time before an altar: in both
        // cases a god comes and 5 is noted.
        DMSystem.godPreAppearedFloor.Value = last;
        ElementsFactory.GenerateGod(1, isSubScene: false);
        Assert.Equal(afterwards, DMSystem.godPreAppearedFloor.Value);
    }

    /// <summary>
    /// The keys are the words used in the prizes of the arena test and have to match them. Empty
    /// places in the bag are null and count for no quality.
    /// </summary>
    private static Dictionary<string, int> Fortune() => new()
    {
        ["gold"] = GameData.userProperty!.goldCoins,
        ["copper"] = Stones(SceneStarType.eCopper), ["silver"] = Stones(SceneStarType.eSilver), ["golden"] = Stones(SceneStarType.eGold),
        ["magic"] = Me.itemList.Count(static item => item?.quality == EquipQuality.eMagic),
        ["rare"] = Me.itemList.Count(static item => item?.quality == EquipQuality.eRare),
    };

    /// <summary>
    /// A grade has several rows, one for each kind of stone, so their numbers are added up.
    /// </summary>
    private static int Stones(SceneStarType grade) => GameData.starList!.Where(stone => stone.mainType == grade).Sum(static stone => stone.starNums);

    /// <summary>
    /// Seeds both dice with the floor, which keeps its layout the same from run to run. Modes,
    /// themes and the like must be set before the call. The second afterwards lets the floor
    /// settle.
    /// </summary>
    private static void Enter(int floor)
    {
        (Chance.Rules, Chance.Looks) = (new Chance(floor), new Chance(floor));
        Dungeon.Enter(floor);
        World.Run(1);
    }

    private static void Open(int count)
    {
        // Searches again after each click, since an opened cell makes others available. It stops
        // early if no cover can be opened.
        for (; count > 0 && GameData.maskList.Find(static cover => cover.Owner.IsActive && cover.gridState == GridState.eUnblock) is { } cover; count--)
        {
            Hand.Click(cover.Owner);
            World.Run(2);
        }
    }

    private static SceneObject MakeGate(SubSceneType type)
    {
        // Frees the cells along the edge again, so that a place for the gate can be found on a
        // floor that is already laid out.
        GridBase.InitGridEdgeUsedList();
        SceneObject? gate = null;
        while (gate is null) gate = SubSceneManager.GenerateByType(type);
        // Makes the gate ask for a key, whatever chance has decided for this floor.
        GameData.isSubSceneLocked = true;
        // Takes the cover off the gate without a click, so no round passes and no neighbour is
        // touched.
        GameData.maskList.Find(cover => cover.bindObject == gate)!.OnlyOpenGrid();
        Dungeon.CloseTips();
        return gate;
    }

    /// <summary>
    /// Adds the key that the gate will take, so the caller's own number stays as it was. For the
    /// arena the caller must also have given him the warden's price.
    /// </summary>
    private static void GoThrough(SubSceneType type)
    {
        GameData.userKeys++;
        Click(MakeGate(type));
        if (type == SubSceneType.eArena) PayWarden();
    }

    private static void PayWarden()
    {
        // The warden speaks a moment after the gate, so the talk has to be waited for.
        Assert.True(World.RunUntil(static () => EventDialogueUI.IsTalking, 3));
        var hall = EventDispatcher.GetInstance()!.controller;
        while (hall.Current != null)
        {
            // The answer with terms is the one that costs something, and it is chosen whenever it
            // is offered. Everything else is just read on.
            if (hall.answers.FirstOrDefault(static answer => answer.Owner.IsShown && answer.choice is { terms.Length: > 0 }) is { } pay) Hand.Click(pay.Owner);
            else hall.OnContinueClick();
            World.Run(0.1f);
        }
        World.Run(1);
    }

    /// <summary>
    /// Found on the board now shown. Single throws if there is no way out or more than one, so a
    /// call from the floor fails at once.
    /// </summary>
    private static SceneObject WayBack => GameData.GetLayerByName(BoardLayer.Things)!.All<SubSceneGate>().Single().Owner;

    /// <summary>Whatever lies there.</summary>
    private static void GoBack()
    {
        // The first click may bring no more than the warning about things left behind, and the
        // second is then the consent. If the first is enough, the loop ends.
        for (int click = 0; click < 2 && GameData.curSceneType != SceneType.eMain; click++) Click(WayBack);
    }

    private static void Click(SceneObject target)
    {
        Hand.Click(target);
        // Long enough for a gate to open and the boards to change, so callers can check the scene
        // straight away.
        World.Run(1.5f);
    }

    private static void Kill()
    {
        // Turns the covers over first, because the loop below reaches only those monsters that are
        // in view.
        foreach (var cover in GameData.maskList.Where(static cover => cover.Owner.IsActive)) cover.ForceTurnOver(false);
        World.Run(1);
        // The copy is needed, as the dead leave the list while it is read. The run afterwards
        // gives time for prizes and drops.
        foreach (var monster in GameData.visiableMonsterList.ToArray()) monster.ChangeState(ActorState.eDied, false);
        World.Run(2);
    }
}
