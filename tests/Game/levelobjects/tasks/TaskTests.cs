/*
 * Plays the rules of tasks, events, the way to the boss and conquests on a running board. The
 * tests bring the hero or the floor into a chosen state, set off one event and compare what it
 * left behind. What they arrange and read is largely static, in GameData, MagicBltUI and Me, so
 * the order within a test matters: counters and lists are set before the event that reads them.
 * Where an effect takes time, World runs on between the event and the check.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class TaskTests : HudTest
{
    [Fact]
    public void Who_gathers_all_plants_gets_a_full_bottle()
    {
        var task = new RandomTaskPlant();
        task.Begin();
        var covers = GridWork.GetGridListByBindType(MaskGridBindType.eSavior);
        Assert.Equal(3, covers.Count);
        // The task must still be listed at the start of every round, so neither the first nor the
        // second plant may end it; only after the third has it left the list.
        foreach (var cover in covers)
        {
            Assert.Contains(task, GameData.randomTaskList);
            var plant = cover.bindObject!;
            cover.ForceTurnOver(false);
            World.Run(0.5f);
            Assert.True(plant.IsShown);
            Hand.Click(plant);
            World.Run(0.5f);
            Assert.Contains(cover.matrixPos, GameData.usableGridList); // something else can stand there
        }
        Assert.DoesNotContain(task, GameData.randomTaskList);
        Assert.Equal(MagicBltUI.MaxMagicVal, MagicBltUI.MagicVal);
    }

    /// <summary>
    /// The god of revenge heals by half when all are dead, and takes half and 20 souls of who goes on before, but not his last point. Whom
    /// an altar has brought back has not gone on.
    /// </summary>
    [Theory]
    [InlineData(true, 10, 0, 60, 50), InlineData(false, 100, 1, 50, 30), InlineData(false, 1, 1, 1, 30), InlineData(false, 100, 0, 100, 50)]
    [InlineData(false, 100, -1, 100, 50)]
    public void Revenge_is_rewarded_and_mercy_punished(bool isTaken, int life, int floorsDown, int lifeLeft, int soulsLeft)
    {
        var last = Meet();
        new RandomTaskKillAll2().Begin();
        // The rows without a punishment expect exactly 50 souls at the end, so this relies on an
        // empty bottle.
        MagicBltUI.IncreaseVal(50);
        // A maximum of 100 makes the halves plain: 10 + 50 = 60 when all are dead, 100 - 50 = 50
        // for who goes on. From 1 life the loss stops at 1, while the 20 souls are taken all the
        // same.
        Me.baseAttr.hp = 100;
        Me.InitAttr(isReset: true, isInitEquip: false, isInitBase: false);
        Assert.Equal(100, Me.MaxHp);
        // Comes after InitAttr, so that the reset can't overwrite the life that the row asks for.
        Me.Hp = life;
        // The task has begun on the floor before this one. Only a step down (1) is punished;
        // staying (0) and going up (-1) cost nothing, though a monster is left in both.
        GameData.SetCurrentLevel(GameData.GetCurrentLevel() + floorsDown);
        (GameData.curLvlMonsterCount, GameData.curLvlKilledMonsterCount) = (3, isTaken ? 3 : 2);
        if (isTaken) RandomTask.SendMonsterBeDied(last);
        else RandomTask.SendLoadedNewLevel();
        // The state is compared too, since the row with 1 life has to prove that the punishment
        // doesn't kill.
        Assert.Equal((ActorState.eAlive, lifeLeft, soulsLeft), (Me.state, Me.Hp, MagicBltUI.MagicVal));
    }

    /// <summary>Nobody can kill it, whether it was the last one or there are others still.</summary>
    [Theory, InlineData(2, true), InlineData(1, false)]
    public void Revenge_asks_for_no_stone(int dead, bool isDone)
    {
        // With 2 of 3 dead, turning this one to stone leaves nobody, and the task is done at once.
        // With 1 dead there is still another alive, and the task has to wait.
        var last = Meet();
        (GameData.curLvlMonsterCount, GameData.curLvlKilledMonsterCount) = (3, dead);
        var task = new RandomTaskKillAll2();
        task.Begin();
        // With a single point left, any healing shows as more than 1.
        Me.Hp = 1;
        PetrochemicalSkill.Petrify(last);
        Assert.Equal((isDone, isDone), (task.IsDone(), Me.Hp > 1));
        Assert.Equal(isDone, !GameData.randomTaskList.Contains(task));
        // In the waiting row this stands for the death of the other monster: 2 dead and 1 of stone
        // make 3, and the reward comes although the kill counter never reaches the total. In the
        // finished row it changes nothing.
        GameData.curLvlKilledMonsterCount = 2;
        RandomTask.SendMonsterBeDied(last);
        Assert.True(Me.Hp > 1);
    }

    /// <summary>From a side level he doesn't see the stone that he leaves behind.</summary>
    [Fact]
    public void Revenge_asks_for_nothing_where_only_stone_is_left()
    {
        // The stone is there before the god is chosen, so his task starts on a floor with 2 of 3
        // dead and the third petrified.
        PetrochemicalSkill.Petrify(Meet());
        (GameData.curLvlMonsterCount, GameData.curLvlKilledMonsterCount) = (3, 2);
        Me.Sati2God(GameData.godMap![GodType.eGodOfRevenge], isInGame: true);
        SideView.Enter(SceneType.eSubCommon, SubScene.Template);
        World.Run(1);
        // Read in the side level, just before the hero goes down from there. The same life
        // afterwards means that the petrified monster wasn't taken for one left alive.
        int life = Me.Hp;
        GorvathScene.GotoLevel(GameData.GetCurrentLevel() + 1);
        World.Run(3);
        Assert.Equal(life, Me.Hp);
    }

    /// <summary>
    /// No time passes between the betrayal and the last check, so the label has to be emptied
    /// within that very call and not by a later update.
    /// </summary>
    [Fact]
    public void Whoever_leaves_the_god_of_revenge_is_told_no_more_who_lives()
    {
        var god = GameData.godMap![GodType.eGodOfRevenge];
        Me.Sati2God(god, isInGame: true);
        Assert.NotEqual("", Me.tipsLabel.Text);
        god.BetrayalByNoDebuff();
        Assert.Equal("", Me.tipsLabel.Text);
    }

    /// <summary>Among the rewards are shops, and he may find them too dear.</summary>
    [Fact]
    public void Who_pays_for_a_cleared_floor_does_so_before_a_reward_is_chosen()
    {
        var last = Meet();
        // With a single event in the list, the talk that opens can only be the paid one.
        GameData.eventManagerList = EventAttribute.GetEventsList()!.FindAll(static row => row.conversationName == "OrcRoomPaid");
        GameData.SetCondState(QuestEventCondType.eKillAllMonsterTask, true);
        // Sets the total one above the kills so far, so that the death of this monster clears the
        // floor whatever was counted before.
        GameData.curLvlMonsterCount = GameData.curLvlKilledMonsterCount + 1;
        int purse = GameData.userProperty!.goldCoins;
        last.ChangeState(ActorState.eDied, false);
        World.Run(2);
        // The talk is open and no panel is, so the reward waits. It may come up only once the talk
        // has been answered to its end, or the hero would shop with coins he hasn't got yet.
        Assert.Equal((true, null), (EventDialogueUI.IsTalking, CommonTooltipPanelBase.currentPanel));
        EventDispatcher.GetInstance()!.controller.AnswerToTheEnd();
        World.Run(0.5f);
        Assert.IsType<CommonTooltipDungeonReward>(CommonTooltipPanelBase.currentPanel);
        // A lower bound, so that coins from another source don't break the test.
        Assert.True(GameData.userProperty.goldCoins >= purse + 90);
    }

    /// <summary>
    /// The entry appears although nobody was killed here and the kill-all task stays uncompleted:
    /// opening the way and completing that task are separate results.
    /// </summary>
    [Fact]
    public void Monsters_of_stone_open_the_way_to_the_boss()
    {
        Dungeon.Enter(19);
        Dungeon.OpenAll();
        // Copied to an array first, because the loop acts on the very monsters that the list
        // holds, and a list that changes while it is walked throws.
        foreach (var monster in GameData.monsterList.OfType<Monster>().Where(static one => one.state != ActorState.eDied).ToArray())
            PetrochemicalSkill.Petrify(monster);
        Assert.True(GameData.bossEntry.Exists());
        Assert.False(KillAllMonsterTask.isCompleted);
    }

    /// <summary>Somebody was counted who never came.</summary>
    [Fact]
    public void An_empty_floor_opens_the_way_to_the_boss()
    {
        Dungeon.Enter(19);
        Dungeon.OpenAll();
        // With 99 counted, the deaths below can't bring the kills up to the total, so the entry
        // has to come from the floor being empty.
        GameData.curLvlMonsterCount = 99;
        foreach (var monster in GameData.monsterList.ToArray())
        {
            monster.RemoveAllAffix(); // some rise again
            monster.ChangeState(ActorState.eDied, true);
        }
        // Not there right after the last death, but within 3 seconds: the empty floor is noticed
        // only as time goes on.
        Assert.False(GameData.bossEntry.Exists());
        Assert.True(World.RunUntil(static () => GameData.bossEntry.Exists(), 3));
    }

    [Fact]
    public void A_conquest_is_found_once_and_can_be_played_then()
    {
        var conquest = GameData.conquerBaseMap![ConquerType.eLucky];
        ConquerManager.GenerateConquer(conquest);
        // Single fails on none as well as on two, and hands back the one cover that hides the
        // conquest.
        var cover = Assert.Single(GridWork.GetGridListByBindType(MaskGridBindType.eConquer));
        var item = cover.bindObject!;
        cover.ForceTurnOver(false);
        World.Run(0.5f);
        // The right button only describes the conquest; the left click further down takes it,
        // which unlocks it and removes it from the board.
        Hand.Click(item, Input.RightButton);
        World.Run(0.5f);
        Assert.StartsWith(Localization.Get("bt_conquer_free"), QVXPanel.GetPanel<CommonTooltipBattleItem>(CommonTooltip.battleItem)!.detailLabel.Text);
        Dungeon.CloseTips();
        Hand.Click(item);
        Assert.True(GameData.conquerBaseMap[ConquerType.eLucky].isUnlock);
        Assert.False(item.IsActive);
    }

    /// <summary>Nobody sells or leaves what reloads ballistas, or presses monsters, when the word has taken those or their mana away.</summary>
    [Theory]
    [InlineData(PropType.eResetBallista, ConquerType.eUnknow, 3), InlineData(PropType.eResetBallista, ConquerType.eBanAuxiliary, 0)]
    [InlineData(PropType.eMagicGift, ConquerType.eUnknow, 3), InlineData(PropType.eMagicGift, ConquerType.eBanMagicDrop, 0)]
    public void No_prop_is_offered_that_has_nothing_to_work_on(PropType prop, ConquerType word, int ways)
    {
        ConquerFactory.InitByType(word);
        // Collects the ways in which the prop turned up. A set counts each way once, so 3 means
        // given, sold and lying, and 0 means that no draw brought it.
        var found = new HashSet<string>();
        // The offers are drawn by chance. Many draws let a rare prop show up in all three ways,
        // and give weight to its absence under a ban.
        for (int draw = 0; draw < 300; draw++)
        {
            // Empties the slots, so that every draw can fill all of them again.
            PropUIManager.LoseAllProp();
            PropUIManager.PickUpRandomProp(GameMacro.propSlotNum);
            if (PropUIManager.GetPropsTypeList().Contains(prop)) found.Add("given");
            if (BackpackPropShopPanel.GetPropFromLocal().Exists(one => one!.type == prop)) found.Add("sold");
            if (PropPool.GetOneDropProp()!.type == prop) found.Add("lying");
        }
        Assert.Equal(ways, found.Count);
    }

    [Theory, InlineData(ConquerType.eUnknow, 1), InlineData(ConquerType.eBanGodRef, 0)]
    public void No_god_offers_himself_in_a_run_without_gods(ConquerType word, int speakers)
    {
        Dungeon.Enter(12);
        ConquerFactory.InitByType(word);
        var offer = EventAttribute.GetEventsList()!.First(static row => row.type == QuestEventType.eCallOfEvil);
        // Certain to trigger and, below, alone in the list: the number of events started is then 1
        // or 0 by the word alone, not by luck.
        offer.triggerRate = 1;
        GameData.eventManagerList = [offer];
        GameData.SetCondState(QuestEventCondType.eIsDisplayByEnter, true);
        EventManager.CheckEnterEventTrigger(false);
        Assert.Equal(speakers, EventDispatcher.eventList.Count);
    }

    /// <summary>It says that there is nobody to inherit what he has saved.</summary>
    [Theory]
    [InlineData(GameMode.eNormal, SceneMode.eNormal, 19, true), InlineData(GameMode.eInfinite, SceneMode.eNormal, 19, false)]
    [InlineData(GameMode.eNormal, SceneMode.eHell, 19, false), InlineData(GameMode.eNormal, SceneMode.eHell, 24, true)]
    public void The_last_scroll_lies_before_the_last_boss(GameMode mode, SceneMode difficulty, int floor, bool isThere)
    {
        // Set before the floor is entered, because the check follows at once and the scroll has to
        // be laid while the floor is built.
        GameData.gameMode = mode;
        Dungeon.Enter(floor, mode: difficulty);
        Assert.Equal(isThere, GameData.hint != null);
    }

    [Theory]
    [InlineData(ConquerType.eAtkUpAndLifeRefDown, 75, -37)]
    [InlineData(ConquerType.eBanCarryover, 75, -5)]
    public void A_conquest_takes_its_part_of_the_hero(ConquerType type, int hp, int change)
    {
        // Two sources raise the maximum: 5 points here and 100 by the next call. The second row
        // loses just the 5 and keeps the 100; the first loses 37, which is half of 75 rounded
        // down.
        EventResultFactory.PlusHeroAttr(Me.heroType, "eHp", 5);
        Me.AttrMaxEnhance(new BaseAttribute { hp = 100 }, true);
        Me.Hp = hp;
        int before = Me.MaxHp;
        ConquerFactory.InitByType(type);
        Assert.Equal((change, type), (Me.MaxHp - before, GameData.selectedConquer));
    }
}
