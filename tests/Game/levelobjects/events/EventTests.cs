/*
 * Checks who begins a conversation on a floor, how its window answers mouse, keys and pad, and
 * what the outcomes change. EventManager and EventNpc put events into the static eventList, from
 * which the dispatcher opens the window, Hall. Most tests here set purse, life or stones, call
 * Begin and wait for the letters and then for the answers, which count only after they have been
 * up for a while. Finish or AnswerToTheEnd brings a talk to its end. Offer replaces the list of
 * those who may speak.
 */
using System.Numerics;
using System.Text.RegularExpressions;
using Gorvath.Engine;

namespace Gorvath.Tests;

using Key = global::Gorvath.Engine.Key;

/// <summary>Who speaks, when, and what comes of it.</summary>
public sealed class EventTests : HudTest
{
    /// <summary>
    /// The value handed over, what is read before and after, and the change expected between them.
    /// He starts with 100 coins and two stones of each sort: a loss of 0.555 takes 55 coins, a gift
    /// of 2.9 gives 2, and changing the gold stones takes all six.
    /// </summary>
    private static readonly Dictionary<QuestEventResultType, (float Val, Func<float> Read, float Change)> Results = new()
    {
        [QuestEventResultType.eBlessOfHp] = (7, static () => Me.MaxHp, 7),
        [QuestEventResultType.eCurseOfHp] = (7, static () => Me.MaxHp, -7),
        [QuestEventResultType.eCurseOfStrength] = (1, static () => Me.GetTotalAttrVal(AttrOperateAction.eGetAll).strength, -1),
        [QuestEventResultType.eBlessOfAllAttr] = (2, static () => Me.GetTotalAttrVal(AttrOperateAction.eGetAll).dex, 2),
        [QuestEventResultType.eBlessOfStamina] = (1, static () => BloodItem.restoreBase, 3),
        [QuestEventResultType.eBlessOfLucky] = (5, static () => Me.finalAttr.extAttr.mf, 5),
        [QuestEventResultType.eBlessOfAtk] = (3, static () => Me.dmgAllBuff, 3),
        [QuestEventResultType.eBlessOfSoul] = (10, static () => MagicBltUI.MaxMagicVal, 10),
        [QuestEventResultType.eLoseHp] = (0, static () => Me.Hp, -1), // at least one
        [QuestEventResultType.eLoseCoin] = (101, static () => Purse, 0), // more than he has
        [QuestEventResultType.eLoseCoinByRate] = (0.555f, static () => Purse, -55),
        [QuestEventResultType.eGiveCoin] = (2.9f, static () => Purse, 2),
        [QuestEventResultType.eGiveSilverMorvane] = (3, static () => Stones(SceneStarType.eSilver), 3),
        [QuestEventResultType.eChangeGoldMorvane] = (0, static () => Stones(SceneStarType.eGold), -6),
        [QuestEventResultType.eGiveRandomTattoo] = (1, static () => GodAttribute.totalTattooes, 0), // without a god
        [QuestEventResultType.eLoseRandomTattoo] = (1, static () => Me.Hp, 0),
        [QuestEventResultType.eNothingHappened] = (1, static () => Preferences.GetInt("NothingHappenedCounts", 0), 1),
    };

    private static int Purse => GameData.userProperty!.goldCoins;

    private static int Stones(SceneStarType grade) => UserStarsAttribute.GetStarNumsByMainType(GameData.starList, grade);

    private static EventDialogueUI Hall => EventDispatcher.GetInstance()!.controller;

    /// <summary>
    /// Compares a reading before and after each result instead of fixed totals, because gifts from
    /// earlier rows stay with the hero.
    /// </summary>
    [Fact]
    public void Results_change_what_they_name()
    {
        foreach (var (type, (val, read, change)) in Results)
        {
            // Purse, stones and life begin alike for each row, since the expected losses are
            // worked out from these amounts.
            GameData.userProperty!.goldCoins = 100;
            GameData.starList!.ForEach(static stone => stone.starNums = 2);
            Me.ForceRestoreAllHp();
            float before = read();
            EventResultFactory.DoneByType(type, val);
            Assert.True(read() - before == change, $"{type}: {before} became {read()}");
        }
    }

    /// <summary>Two were found at once, while a third one speaks.</summary>
    [Fact]
    public void Who_finds_another_one_waiting_tells_his_story_later()
    {
        // The dispatcher believes that somebody is speaking, so it takes nothing from the list,
        // and the test can see who waits there.
        EventDispatcher.GetInstance()!.isNext = false;
        EventAttribute first = new() { conversationName = "first" }, second = new() { conversationName = "second" };
        EventDispatcher.eventList.Add(first);
        // Made inactive, so that it has its event before it comes to life and looks at the list.
        var made = Templates.Instantiate(GameData.GetBattlePrefabPath("event_npc"), GameData.GetLayerByName(BoardLayer.Things), isActive: false);
        made.Need<EventNpc>().eventAttr = second;
        made.SetActive(true);
        World.Run(1);
        // The second one holds back as long as somebody else is in the list.
        Assert.Equal([first], EventDispatcher.eventList);
        EventDispatcher.eventList.Clear();
        World.Run(1);
        // Now that the list is empty, it has entered itself without further help.
        Assert.Equal([second], EventDispatcher.eventList);
    }

    /// <summary>
    /// The stones given in return must depend on those handed over, so a man with none ends with
    /// none.
    /// </summary>
    [Fact]
    public void Nobody_gets_stones_for_those_that_he_does_not_have()
    {
        GameData.starList!.ForEach(static stone => stone.starNums = 0);
        EventResultFactory.DoneByType(QuestEventResultType.eChangeCopperMorvane, 2);
        Assert.Equal(0, UserStarsAttribute.GetAllStarNums());
    }

    /// <summary>
    /// The number of floors is drawn by chance: a draw fixed at 0 gives 3, and one fixed at 9 gives
    /// 5.
    /// </summary>
    [Theory, InlineData(0, 3), InlineData(9, 5)]
    public void Who_has_read_the_diary_meets_its_writer_deeper_down(int luck, int floors)
    {
        // A chance whose draws are set by the test takes the place of the random one.
        Chance.Rules = new Certain { Nth = luck };
        (GameData.necAppearFloor, int floor) = (0, GameData.GetCurrentLevel());
        EventDispatcher.OnEventState(QuestEventCondType.eHasOldDiary, true);
        // The meeting is counted from the present floor, not from the first one.
        Assert.Equal(floors, GameData.necAppearFloor - floor);
    }

    /// <summary>
    /// The gift is stored by the type of hero. It may go to one who isn't playing, and it leaves
    /// the present hero's life as it was even when it is meant for his own type.
    /// </summary>
    [Fact]
    public void A_lasting_gift_is_for_the_next_run_of_that_hero()
    {
        int hp = Me.MaxHp;
        EventResultFactory.PlusHeroAttr(HeroType.eWitch, "eHp", 5);
        EventResultFactory.PlusHeroAttr(Me.heroType, "eHp", 5);
        Assert.Equal(5, HeroAttrClonePlus.GetPlusByHeroType(HeroType.eWitch)!.hp);
        Assert.Equal(hp, Me.MaxHp);
    }

    /// <summary>
    /// Chess goes into the list of speakers. Beggar is gone from the waiting ones without having
    /// been heard, and Angler, whose isAppearedOnce is 2, stays for later.
    /// </summary>
    [Fact]
    public void Of_two_who_are_ready_one_is_heard_and_the_other_lost()
    {
        Offer(new EventAttribute { conversationName = "Beggar" }, new EventAttribute { conversationName = "Angler", isAppearedOnce = 2 },
            new EventAttribute { conversationName = "Chess" });
        EventManager.CheckEventTriggerByType(QuestEventType.eInDream);
        Assert.Equal(["Chess"], EventDispatcher.eventList.Select(static one => one.conversationName));
        Assert.Equal(["Angler"], GameData.eventManagerList.Select(static one => one.conversationName));
    }

    /// <summary>Whoever pays waits until the others have spoken, and so does the Archlich.</summary>
    [Theory]
    [InlineData(QuestEventType.eInDream, "Archlich")]
    [InlineData(QuestEventType.eArchlich, "Archlich Chess")]
    [InlineData(QuestEventType.eHellKitchen2, "Archlich Chess")]
    public void Who_was_promised_goes_first(QuestEventType type, string heard)
    {
        Offer(new EventAttribute { conversationName = "Archlich" }, new EventAttribute { conversationName = "Chess" });
        // Offer has set eInDream and a rate of 1 for both, so the wanted type has to be written
        // after it.
        GameData.eventManagerList.ForEach(one => one.type = type);
        // Chess now depends on luck, while the Archlich keeps the full rate and so counts as
        // promised.
        GameData.eventManagerList[1].triggerRate = 0.5f;
        // Fixes the draw, so that the half chance doesn't make the result waver.
        Chance.Rules = new Certain { Fate = 0 };
        EventManager.CheckEventTriggerByType(type);
        // Joined into one string, so that the order of the speakers is compared as well.
        Assert.Equal(heard, string.Join(' ', EventDispatcher.eventList.Select(static one => one.conversationName)));
    }

    /// <summary>
    /// In a mode other than the normal one, or with isBanned set, no random event may be handed
    /// out.
    /// </summary>
    [Theory]
    [InlineData(GameMode.eInfinite, false)]
    [InlineData(GameMode.eNormal, true)]
    public void Other_modes_and_continued_runs_are_silent(GameMode mode, bool isContinued)
    {
        // He is random and has the full rate from Offer, so a null below must come from the mode
        // or the ban.
        Offer(new EventAttribute { conversationName = "Beggar", isRandom = true });
        (GameData.gameMode, EventManager.isBanned) = (mode, isContinued);
        Assert.Null(EventManager.GetOneRandomEvent(false));
        // The mode is static and would otherwise follow into later tests.
        GameData.gameMode = GameMode.eNormal;
    }

    /// <summary>Letters first, then answers; what he can't pay is refused, and he can say the rest by mouse, keys and pad.</summary>
    [Fact]
    public void A_conversation_is_led_by_mouse_keys_and_pad()
    {
        // Without coins the second answer can't be paid, which the first of the three talks needs.
        GameData.userProperty!.goldCoins = 0;
        Begin("OgreChieftain", "chief");
        Press(Key.Space); // meant for the floor
        // The letters are still coming: the first Space has not finished the line.
        Assert.InRange(Hall.wordsLabel.ShownCount, 0, 40);
        Assert.DoesNotContain(Hall.answers, static answer => answer.Owner.IsShown);
        World.Run(0.3f);
        // This one finishes the line and brings up the three answers.
        Press(Key.Space);
        Assert.Equal(3, Hall.answers.Count(static answer => answer.Owner.IsShown));
        // The answers are up for 0.9 and don't count yet, so the key is ignored; another 0.1 makes
        // them ready.
        World.Run(0.9f);
        Press(Key.D1); // nobody has read them yet
        Assert.Equal(3, Hall.answers.Count(static answer => answer.Owner.IsShown));
        World.Run(0.1f);
        Click(Hall.answers[1].Owner);
        // A refused answer gives its reason in a toast and leaves the talk where it was.
        Assert.Equal(Localization.Get("at_talk_lack_coins"), Toast);
        Press(Key.D1); // a prop's key, and an answer now
        Assert.NotEqual("start", Hall.Current?.Line?.target);
        Finish();

        // The second talk gives the third answer by mouse.
        Begin("OgreChieftain", "chief");
        World.Run(0.3f);
        Press(Key.Space);
        Click(Hall.answers[2].Owner);
        Finish();

        // The third talk uses the pad alone: A first finishes the letters and, once the answers
        // have been up long enough, gives the golden one.
        Begin("OgreChieftain", "chief");
        World.Run(0.3f);
        Pad(JoyStickControl.X); // the hand changes
        Pad(JoyStickControl.A);
        Assert.True(Hall.answers[0].Owner.IsShown);
        // Kept as an object, so that a next line with the same words would still count as a new
        // one.
        var asked = Hall.Current!.Line;
        World.Run(1);
        Pad(JoyStickControl.A);
        Assert.NotSame(asked, Hall.Current?.Line);
        Finish();
        // The dispatcher is ready for the next one as soon as the talk is over.
        Assert.True(EventDispatcher.GetInstance()!.isNext);
    }

    /// <summary>A hand that rests on the little arrow hurries what comes next, and would answer it.</summary>
    [Theory, InlineData(1024), InlineData(1366)]
    public void No_answer_comes_up_where_the_arrow_was(int width)
    {
        Resize(width);
        Begin("AlchemistLaboratory", "parrot");
        World.Run(3);
        // Measured before the click, while the arrow is still there.
        var arrow = Hall.nextBtn.Get<Widget>()!.CanvasBounds;
        Click(Hall.nextBtn.Owner);
        World.Run(3);
        // Makes sure that answers are up; otherwise the next check would have nothing to compare.
        Assert.True(Hall.answers[2].Owner.IsShown);
        // The frame of a shown answer must not even overlap the arrow's old place.
        Assert.DoesNotContain(Hall.answers, answer => answer.Owner.IsShown && !answer.frame.CanvasBounds.Cut(arrow).IsEmpty);
    }

    /// <summary>From the start, and wherever the stick has led. To who has little life left the door's first answer isn't golden.</summary>
    [Theory, InlineData(60, 0, "door"), InlineData(60, 1, "wall"), InlineData(5, 0, "wall"), InlineData(5, 1, "kick")]
    public void The_pad_gives_the_golden_answer(int life, int steps, string given)
    {
        Pad(JoyStickControl.X);
        // Set before the talk begins, because the first golden answer depends on it: with 60 life
        // it is "door", with 5 it is "wall".
        Me.Hp = life;
        Begin("TalkingDoor", "door");
        World.Run(4);
        // One push down moves the gold by one answer, so one step from "door" leads to "wall".
        for (int i = 0; i < steps; i++) Hand.Push(JoyStickControl.LeftStickY, -1);
        // The golden answer is known by its sprite, and exactly one may wear it.
        Assert.Equal(given, Assert.Single(Hall.answers, static answer => answer.button.NormalSprite == "frame_plate").choice!.target);
        Pad(JoyStickControl.A);
        // The talk is read a second time to find the first words of the chosen section. Steps of
        // two readings are different objects, so the texts are compared.
        var talk = new DialogueReader().Read(Resources.ReadText("Dialogues/TalkingDoor")!);
        Assert.Equal(talk.sections[given].First(static step => step.texts.Count > 0).texts["en"], Hall.Current!.Line!.texts["en"]);
    }

    /// <summary>Brother Mild takes all there is, and no less than 60.</summary>
    [Theory]
    [InlineData(312, "312", 0)]
    [InlineData(40, "40 / 60", 40)]
    public void An_answer_shows_what_it_costs_and_takes_that(int coins, string shown, int left)
    {
        // With 312 coins the price is the whole purse. With 40 it shows what he has and what is
        // asked, and the answer is refused.
        GameData.userProperty!.goldCoins = coins;
        Begin("Brotherhood", "brother");
        World.Run(0.3f);
        Press(Key.Space);
        Assert.Equal(shown, Hall.answers[2].costLabel.Text);
        var words = Hall.answers[2].textLabel;
        Assert.True(words.Owner.WorldPosition.X + words.Style.Width <= Hall.answers[2].icon.CanvasBounds.Left); // no price lies on them
        Click(Hall.answers[2].icon.Owner); // the price belongs to the answer
        // The talk goes on to its end just where he could pay; in the other case he keeps his 40.
        if (left == 0) Finish();
        Assert.Equal(left, GameData.userProperty.goldCoins);
    }

    /// <summary>Gold that he has just won lands when they begin to talk, or while they do.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void A_price_counts_the_gold_that_is_still_on_its_way(bool isBefore)
    {
        // He has 100 coins, and another 100 are flying towards him.
        GameData.userProperty!.goldCoins = 100;
        Dungeon.CloseTips();
        if (isBefore) SkillFxManager.ShowMoneyFly(Vector2.Zero, 100, false);
        EventDispatcher.AddEvent(new EventAttribute { conversationName = "RoadToRiches", npcName = "coin" }, 1);
        World.RunUntil(static () => EventDialogueUI.IsTalking, 1);
        if (!isBefore) SkillFxManager.ShowMoneyFly(Vector2.Zero, 100, false);
        World.Run(0.3f);
        Press(Key.Space);
        // Gold that was on its way before the talk is counted in the first price shown. Gold that
        // comes during the talk is checked once it has landed.
        if (isBefore) Assert.Equal("20", Hall.answers[1].costLabel.Text);
        World.Run(1);
        Assert.Equal("20", Hall.answers[1].costLabel.Text);
        Click(Hall.answers[1].Owner);
        Finish();
        // 100 coins and 100 more, less the price of 20.
        Assert.Equal(180, GameData.userProperty.goldCoins);
    }

    /// <summary>Half of the purse for a level that he can't gain, and a price that only a picture tells.</summary>
    [Fact]
    public void A_dark_answer_says_why_and_a_price_what_it_is()
    {
        GameData.userProperty!.goldCoins = 100;
        // Takes away the use of the first offer, a level, while he still has the coins for it.
        Me.isCanUpgrade = false;
        Begin("Beggar", "beggar");
        World.Run(0.3f);
        Press(Key.Space);
        World.Run(1);
        Click(Hall.answers[0].textLabel.Owner);
        // The toast names the level as the reason, and no coin has been taken.
        Assert.Equal((Localization.Get("at_talk_lack_level"), 100), (Toast, GameData.userProperty.goldCoins));
        // The first talk has to end before another can begin.
        Hall.AnswerToTheEnd();
        Begin("GodsCommittee", "gods");
        World.Run(0.3f);
        Press(Key.Space);
        // The mouse rests on the picture without a click, since the tip comes by hovering.
        Input.Feed(InputEvent.Move(Hall.answers[2].icon.Owner.WorldPosition));
        World.Run(0.5f);
        // The tip is a root object of its own and not a part of the window, so it is looked up by
        // name.
        string tip = World.Roots.First(static root => root.Name == "hover_tip").GetBelow<Label>()!.Text;
        Assert.All(["at_price_rare", "at_price_magic", "at_talk_lack_rare"], key => Assert.Contains(Localization.Get(key), tip)); // he gives two things
    }

    /// <summary>What is seen nowhere on the page, and what lies in no bag.</summary>
    [Theory]
    [InlineData("eBlessOfExp 1", "cm_hud_exp", "+100")]
    [InlineData("eBlessOfSoul 10", "cm_tally_bottle", "+10")]
    [InlineData("eGiveGoldMorvane 1", "cm_tally_gold_stones", "+1")]
    [InlineData("eDmgMagicBuff 2", "cm_tally_magic", "+2")]
    [InlineData("eDebuffClear 1", "eEtch", "−1")]
    [InlineData("set eHasDwarfRing", "cm_kept_ring", "+ ")]
    [InlineData("clear eHasHeadCup", "cm_kept_skull", "− ")]
    public void A_conversation_tells_all_that_it_changed(string deed, string name, string change)
    {
        // The row that clears this condition needs something to clear.
        GameData.SetCondState(QuestEventCondType.eHasHeadCup, true);
        // One etch is laid on him, so that eDebuffClear has something to take away and tell.
        EtchAffix.SetEffect(-1);
        Dungeon.CloseTips();
        // Conditions have "Has" in their names and are already whole lines; results still need the
        // word "do": "eBlessOfExp 1" becomes "do eBlessOfExp 1".
        string line = deed.Contains("Has") ? deed : "do " + deed;
        // A talk with one spoken line, after which the deed is done, so its tally holds this
        // change.
        var talk = new DialogueReader().Read($"who imp\n  en  Imp\n\nstart\n  imp\n    en  Hm.\n  {line}\n  do eNothingHappened 1\n");
        var values = new DialogueValues();
        // Opened directly, since a talk made here has no name by which an event could find it.
        Hall.Open(talk, values, step => EventDispatcher.GetInstance()!.Cause(step, values), "imp");
        Hall.AnswerToTheEnd();
        World.Frame();
        // A name that is also a debuff is told by that debuff's own name; the others are keys of
        // the localization.
        string told = Enum.TryParse(name, out ActorDebuffState ill) ? DebuffIcon.GetDebuffName(ill)! : Localization.Get(name);
        // Amount and name may come in either order. The amount is escaped, because a plus sign has
        // a meaning of its own in a pattern.
        Assert.Matches($"{Regex.Escape(change)}.*{told}|{told}.*{Regex.Escape(change)}", Toast);
    }

    /// <summary>
    /// The first prize is a sum of coins put into a text, the fifth a text without a number. Both
    /// must come out of the placeholder {Prize}, next to the deposit.
    /// </summary>
    [Theory, InlineData(1, "440"), InlineData(5, "at_arena_prize_5")]
    public void The_warden_names_the_prize(int fight, string prize)
    {
        // The expected 440 coins belong to this coin rate, so it is fixed before the prize is
        // worked out.
        Me.finalAttr.extAttr.coinRate = 0.1f;
        SubSceneManager.arenaAttr = ArenaAttribute.GetArenaAttrByLvl(fight);
        string named = prize == "440" ? string.Format(Localization.Get("at_arena_prize_1"), 440) : Localization.Get(prize);
        Assert.Equal($"{SubSceneManager.arenaAttr!.deposit}, {named}", new DialogueValues().Fill("{Deposit}, {Prize}"));
        // The fight is static and is taken away again for the tests that follow.
        SubSceneManager.arenaAttr = null;
    }

    /// <summary>One of them kills for it.</summary>
    [Fact]
    public void An_answer_that_sells_the_god_tells_his_revenge()
    {
        // He needs a god before the talk begins, or there would be no revenge to tell.
        Me.Sati2God(GameData.godMap![GodType.eGodOfEvil], isInGame: true);
        Begin("Pilgrims", "pilgrim");
        World.Run(0.3f);
        Press(Key.Space);
        string revenge = GodAttribute.curGod!.debuffList[0].detail;
        // Among the four answers the last one alone carries the text of the god's first debuff.
        Assert.Equal([false, false, false, true], Hall.answers.Take(4).Select(answer => answer.textLabel.Text.Contains(revenge)));
    }

    /// <summary>Whatever luck brings, and also where each answer to what comes then hurts.</summary>
    [Theory]
    [InlineData("TalkingDoor", 5, "door kick")]
    [InlineData("TalkingDoor", 6, "kick")]
    [InlineData("OgreChieftain", 12, "next")]
    [InlineData("Cage", 10, "open")]
    [InlineData("Cage", 11, "")]
    [InlineData("SkullOfLich", 5, "drink")]
    [InlineData("SkullOfLich", 6, "")]
    [InlineData("OgreChieftain", 1, "", ActorBuffState.eUndeadOnce)]
    [InlineData("OgreChieftain", 1, "", ActorBuffState.eDmg2Hp)]
    public void An_answer_that_may_kill_says_so(string conversation, int life, string deadly, ActorBuffState help = ActorBuffState.eUnknow)
    {
        // Help that saves him from death takes the warning away: the rows with a buff expect none
        // even at 1 life.
        Me.AddBuffState(help);
        Begin(conversation, "");
        Me.Hp = life; // an arrow was still on its way
        // The life changed after the answers had been made, so a frame is needed for the warnings
        // to follow it.
        World.Frame();
        string warning = Localization.Get("at_talk_deadly");
        // Unused answer slots have no choice and are skipped.
        var warned = Hall.answers.Where(answer => answer.choice != null && answer.textLabel.Text.Contains(warning));
        // Joined in the order of the window: at 5 life the door warns for "door" and "kick", at 6
        // for "kick" alone.
        Assert.Equal(deadly, string.Join(' ', warned.Select(static answer => answer.choice!.target)));
        World.Run(3);
        // Once the answers are up, the one that a careless press would give must not be deadly.
        Assert.DoesNotContain(Hall.Focus!.choice!.target, deadly.Split(' ')); // the gold begins elsewhere
    }

    /// <summary>The last arrow hits him while he reads: the first answer warns now, takes more room, and moves the next one down.</summary>
    [Fact]
    public void A_click_that_was_on_its_way_gives_no_answer_that_has_changed()
    {
        // Changes the answers under the player's hand and checks that a click or key meant for the
        // old ones does nothing until the new ones have been up for a while.
        Begin("TalkingDoor", "door");
        World.Run(4);
        var meant = Hall.answers[1].frame.CanvasBounds;
        // A point at the upper edge of the second answer, which belongs to the first one as soon
        // as that has grown.
        var (place, asked) = (new Vector2(meant.Center.X, meant.Top - 1), Hall.Current!.Line);
        Me.Hp = 5;
        // The life has changed but no frame has passed, so the answer on the screen still lacks
        // its warning. This click must not count either.
        Pointer.Click(Hall.answers[0].Owner); // before anybody could see it
        World.Frame();
        // Proves that the place has changed hands; otherwise the tap below would test nothing.
        Assert.Same(Hall.answers[0], Pointer.At(place)!.Get<EventDialogueAnswer>());
        Hand.Tap(place);
        Press(Key.Space); // the gold has moved, too
        Assert.Same(asked, Hall.Current.Line);
        // Time enough to read the changed answers, after which Space counts again.
        World.Run(1);
        Press(Key.Space);
        Assert.NotSame(asked, Hall.Current?.Line);
    }

    /// <summary>What he was about to pay has gone meanwhile.</summary>
    [Fact]
    public void The_gold_never_lies_on_an_answer_that_can_not_be_given()
    {
        GameData.userProperty!.goldCoins = 100;
        Begin("Brotherhood", "brother");
        World.Run(4);
        // With 100 coins the first answer can be paid and has the gold.
        Assert.Same(Hall.answers[0], Hall.Focus);
        GameData.userProperty.goldCoins = 0;
        World.Frame();
        // One frame after the purse is empty the gold has moved on to the next answer, so a press
        // at that moment can't land on a refusal.
        Assert.Same(Hall.answers[1], Hall.Focus);
    }

    /// <summary>The soul of the cell just opened is no news of the conversation, however quickly he answers.</summary>
    [Fact]
    public void What_was_won_before_is_not_told_as_its_outcome()
    {
        GameData.userProperty!.goldCoins = 100;
        Dungeon.CloseTips();
        int souls = MagicBltUI.MagicVal;
        // The soul sets out before the talk does, and so belongs to what happened earlier.
        SkillFxManager.SoulFly(Vector2.Zero, GameMacro.HeroSPBarPosition, 1, true);
        EventDispatcher.AddEvent(new EventAttribute { conversationName = "OgreChieftain", npcName = "chief" }, 1);
        // The talk must have begun and the soul landed before an answer is given, so that the two
        // could be mixed up.
        Assert.True(World.RunUntil(static () => EventDialogueUI.IsTalking, 0.1f) && MagicBltUI.MagicVal == souls + 1); // else no answer counts it
        World.Run(0.3f);
        Press(Key.Space);
        World.Run(0.4f);
        Click(Hall.answers[1].Owner);
        Finish();
        World.Run(0.1f);
        // The answer itself brings no souls, so the one that flew in is the whole difference.
        Assert.Equal(souls + 1, MagicBltUI.MagicVal);
        // The tally tells of the coins that the answer moved and keeps silent about the soul.
        Assert.Contains(Localization.Get("cm_tally_coins"), Toast);
        Assert.DoesNotContain(Localization.Get("cm_tally_souls"), Toast);
    }

    /// <summary>He is asked whether to leave: what he presses is no answer to somebody behind that question.</summary>
    [Fact]
    public void Who_is_about_to_leave_gives_no_other_answer()
    {
        // With 100 coins he could pay for an answer, so a key that got through would show in the
        // purse.
        GameData.userProperty!.goldCoins = 100;
        Begin("Beggar", "beggar");
        World.Run(0.3f);
        Press(Key.Space);
        World.Run(1);
        var asked = Hall.Current!.Line;
        // Opens the question whether to leave. The two keys after it would otherwise give an
        // answer in the talk.
        Press(Key.Escape);
        Press(Key.Space);
        Press(Key.D1);
        Assert.Same(asked, Hall.Current?.Line);
        Pad(JoyStickControl.X); // the hand changes
        World.Run(0.5f);
        // A closes the question and must not reach the talk behind it as well.
        Pad(JoyStickControl.A);
        Assert.False(CommonTooltip.IsExitOpen);
        Assert.Equal((asked, 100), (Hall.Current?.Line, GameData.userProperty.goldCoins));
    }

    /// <summary>What was promised is not forgotten with the floor.</summary>
    [Theory]
    [InlineData("OrcRoom", "orc", "OrcRoomUnpaid")]
    [InlineData("ManaAddict", "addict", "ManaAddictBack")]
    public void Who_was_promised_something_comes_back_floors_later(string first, string who, string later)
    {
        // Asked first without the promise. This shows that the later talk depends on it, and that
        // its event is in the list at all.
        Assert.False(Returns(later));
        Begin(first, who);
        Hall.AnswerToTheEnd();
        Assert.True(Returns(later));
    }

    /// <summary>Who has read the black scroll has her answer.</summary>
    [Fact]
    public void The_man_in_red_comes_for_the_answer_and_can_get_it()
    {
        // Both talks share these values, so what the first one notes is known to the second.
        var values = new DialogueValues();
        var scroll = Talk("BurningScroll");
        while (scroll.Choices.Count == 0) scroll.GoOn();
        // This answer is what the second talk must remember when it offers "black".
        scroll.Choose(scroll.Choices.First(static choice => choice.target == "black"));
        while (!scroll.IsOver) scroll.GoOn();
        Assert.True(Returns("RedOrBlack"));
        Assert.Contains(Talk("RedOrBlack").Choices, static choice => choice.target == "black");

        // Starts a talk from its beginning without a window, but with its deeds really caused, so
        // that conditions are set as in play.
        Dialogue Talk(string name) => new(new DialogueReader().Read(Resources.ReadText("Dialogues/" + name)!), values,
            step => EventDispatcher.GetInstance()!.Cause(step, values));
    }

    /// <summary>An altar has brought him back.</summary>
    [Fact]
    public void Nobody_from_far_below_lives_on_an_early_floor()
    {
        // Floor 20 lies within the 17 to 24 of the condition; floor 6, where he goes next, does
        // not.
        Dungeon.Enter(20);
        Offer(new EventAttribute
        {
            conversationName = "LastInn", isRandom = true, condList = [new() { type = QuestEventCondType.eLvl_17_24, cond = true }],
        });
        GorvathScene.GotoLevel(6);
        Assert.True(World.RunUntil(static () => GameData.GetCurrentLevel() == 6 && CommonTooltip.Instance is { loading.isShowingLoading: false }, 5));
        // The event still waits in the list: it was neither heard on floor 6 nor thrown away
        // there.
        Assert.Single(GameData.eventManagerList);
    }

    /// <summary>At the entry of one of the next floors, or below a cover there.</summary>
    private static bool Returns(string conversation)
    {
        // Tries floors 4 to 15, since a promise may be kept some way further down.
        for (int floor = 4; floor < 16; floor++)
        {
            // The wanted conversation is the sole one on offer, and it is put back for each floor.
            GameData.eventManagerList = EventAttribute.GetEventsList()!.FindAll(one => one.conversationName == conversation);
            Dungeon.Enter(floor, isTalkative: true);
            GameData.EventWork();
            // An empty list means that the event has been taken. A name without an event would
            // look the same, so the conversation must exist.
            if (GameData.eventManagerList.Count == 0) return true;
        }
        return false;
    }

    /// <summary>
    /// Makes the given rows the whole list of those who may speak. It overwrites their type and
    /// rate, so a test that wants others must set them after the call.
    /// </summary>
    private static void Offer(params EventAttribute[] rows)
    {
        EventDispatcher.ClearEventList();
        foreach (var row in rows) (row.type, row.triggerRate) = (QuestEventType.eInDream, 1);
        GameData.eventManagerList = [.. rows];
    }

    /// <summary>
    /// Lets a talk begin through the dispatcher's list, as in play, and fails if it hasn't opened
    /// within 3. The short run at the end leaves the letters still coming.
    /// </summary>
    private static void Begin(string conversation, string who)
    {
        Dungeon.CloseTips(); // whoever lives on this floor may have introduced himself
        EventDispatcher.AddEvent(new EventAttribute { conversationName = conversation, npcName = who }, 1);
        Assert.True(World.RunUntil(static () => EventDialogueUI.IsTalking, 3));
        World.Run(0.3f);
    }

    /// <summary>
    /// Presses Space until the talk is over: it finishes lines, goes on, and gives the golden
    /// answer. Twenty presses must be enough, so a talk that hangs fails here instead of blocking
    /// the run.
    /// </summary>
    private static void Finish()
    {
        for (int i = 0; i < 20 && EventDialogueUI.IsTalking; i++)
        {
            Press(Key.Space);
            World.Run(1); // to read the answers
        }
        Assert.False(EventDialogueUI.IsTalking);
    }

    /// <summary>
    /// Press and release fall into separate frames, so that the game sees both and the next press
    /// counts as a new one.
    /// </summary>
    private static void Pad(string button)
    {
        Input.Feed(InputEvent.PadButton(button, true));
        World.Frame();
        Input.Feed(InputEvent.PadButton(button, false));
        World.Frame();
    }
}
