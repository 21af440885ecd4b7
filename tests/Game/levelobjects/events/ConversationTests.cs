/*
 * Plays the dialogues of the game without their window, to check that they end, that their answers
 * can be reached, and that offers and warnings are true. DialogueReader turns a text into a
 * Conversation, and Dialogue walks through it, with a callback for the deeds it meets. Play runs
 * one from start to end and strikes the answers it gives from a set shared with its caller. Enrich
 * sets the hero up so that he can pay and still needs what is sold. Conditions, purse and stones
 * are static, so they are set again before a play.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class ConversationTests : DungeonTest
{
    /// <summary>
    /// Limits for loops that could otherwise run for ever: the plays of one dialogue until its
    /// answers have been given, and the steps of one play.
    /// </summary>
    private const int MostRounds = 400, MostAnswers = 40;

    /// <summary>
    /// With a hero who can pay for everything but with his life, and in runs in which anything or nothing has happened before. Nobody dies
    /// of an answer that hasn't warned him.
    /// </summary>
    [Fact]
    public void Every_conversation_comes_to_an_end_by_every_answer()
    {
        // A fixed seed, so that a failure comes again in the next run.
        Chance.Rules = new Chance(1);
        Dungeon.Enter(5);
        var names = Resources.Texts("Dialogues");
        // An empty folder would let the loop below pass without a check.
        Assert.True(names.Count >= 70);
        foreach (string name in names)
        {
            var talk = new DialogueReader().Read(Resources.ReadText("Dialogues/" + name)!);
            // The choices of this very Conversation. Play must be given the same one, because it
            // removes the steps that it meets there from this set.
            var left = talk.sections.Values.SelectMany(static section => section).Where(static step => step.type == DialogueStepType.eChoice).ToHashSet();
            // The first round is played in any case, so that a dialogue without choices is heard
            // as well.
            for (int round = 0; round == 0 || left.Count > 0; round++)
            {
                Assert.True(round < MostRounds, $"{name}: nobody can say \"{left.FirstOrDefault()?.texts["en"]}\"");
                // The hero changes after two rounds, so he plays once without and once with a
                // history: rounds 0 and 1 give type 1, rounds 2 and 3 type 2. Type 0 and eMax are
                // left out.
                Hero.GetCurHero()!.heroType = (HeroType)(1 + round / 2 % ((int)HeroType.eMax - 1)); // each has something of his own to say
                Play(name, talk, left, hasHistory: round % 2 == 1);
            }
        }
    }

    /// <summary>Whoever is whole, full, at the top and has seen the floor pays nobody for more of it, and nobody promises it to him.</summary>
    [Fact]
    public void No_answer_sells_what_can_not_come()
    {
        Dungeon.Enter(5);
        // Finds the steps marked isForUse and pairs each with a Dialogue that can judge it. Its
        // callback does nothing, since no answer is given here.
        var answers = (from name in Resources.Texts("Dialogues")
            let talk = new DialogueReader().Read(Resources.ReadText("Dialogues/" + name)!)
            from step in talk.sections.Values.SelectMany(static section => section)
            where step.isForUse
            select (Name: $"{name} {step.target}", Talk: new Dialogue(talk, new DialogueValues(), static _ => { }), Step: step)).ToList();
        Assert.True(answers.Count > 15);
        Enrich();
        // Enrich leaves him wounded, at level 1, cursed and without skills, so everything on offer
        // is still of use.
        Assert.Equal([], Vain());
        // From here on he gets all that could be sold to him: the top level, full life and armor,
        // no curse, full skill slots, and a floor whose monsters and traps are shown.
        var hero = Hero.GetCurHero()!;
        hero.level = 12;
        hero.ForceRestoreAllHp();
        hero.curArmor = hero.maxArmor;
        CurseAffix.Cleaner();
        while (SkillUI.GetUsableSlot() != null) Hero.RandomLearnSkill(1, isFroce: true);
        HelpBehavior.GetInstance()!.ShowMonsters(GridWork.GetGridListByBindType(MaskGridBindType.eMonster));
        HelpBehavior.GetInstance()!.ShowAllTrap();
        World.Run(2);
        Assert.Equal(answers.Select(static one => one.Name), Vain());

        // Asks anew at each call, so it judges the hero as he is then. eUnknow means that nothing
        // speaks against the offer.
        IEnumerable<string> Vain() => answers.Where(static one => one.Talk.FindVain(one.Step) != QuestEventResultType.eUnknow).Select(static one => one.Name);
    }

    /// <summary>Nobody sells what is not there: something is always left of the bottle.</summary>
    [Theory, InlineData("SoulScales", "half", 40), InlineData("GodsCommittee", "proud", 30)]
    public void Who_sells_a_part_of_his_bottle_has_it(string name, string answer, int least)
    {
        Dungeon.Enter(5);
        var dialogue = new Dialogue(new DialogueReader().Read(Resources.ReadText("Dialogues/" + name)!), new DialogueValues(), static _ => { });
        var choice = dialogue.Choices.First(one => one.target == answer);
        // Moves the bottle's size by the difference, so that it is exactly the least allowed: 40
        // is accepted, and one less is refused.
        MagicBltUI.IncMaxLvl(least - MagicBltUI.MaxMagicVal);
        Assert.True(dialogue.CanChoose(choice));
        MagicBltUI.IncMaxLvl(-1);
        Assert.False(dialogue.CanChoose(choice));
    }

    /// <summary>On the last floor where he stands, too, some live whose arrows he sells.</summary>
    [Fact]
    public void The_imp_sells_peace_with_archers_who_are_there()
    {
        var imp = EventAttribute.GetEventsList()!.Find(static one => one.conversationName == "Bodyguard")!;
        // The floors stand in the name of the condition: eLvl_17_24 splits at the underscores into
        // three pieces, and the third one, 24, is the last floor.
        string range = $"{imp.condList!.Find(static one => $"{one.type}".StartsWith("eLvl_", StringComparison.Ordinal))!.type}";
        int last = int.Parse(range.Split('_')[2], null);
        // Takes the rows whose range includes that floor and gathers the monsters listed for them.
        var kinds = MonsterDistributionNormalAttribute.GetAllDataFromDb()!.Where(row => row.floorMin <= last && last <= row.floorMax)
            .SelectMany(static row => MonsterDistributionSubNormalAttribute.GetMonsterIdList(row.id, SceneMode.eNormal));
        Assert.Contains((int)MonsterType.eSkeletonArcher, kinds);
    }

    /// <summary>He hears whether it is quiet: the truth is safe, and a lie is found out now and then.</summary>
    [Theory]
    [InlineData(true, "yes", "eGiveCoin")]
    [InlineData(false, "no", "eGiveMagicEquip")]
    [InlineData(true, "no", "eGiveMagicEquip eBeAttacked eCurseOfLucky")]
    [InlineData(false, "yes", "eGiveCoin eBeAttacked eCurseOfLucky")]
    public void The_caretaker_punishes_no_truth(bool isClean, string answer, string results)
    {
        Dungeon.Enter(5);
        GameData.SetCondState(QuestEventCondType.eKillAllMonsterInSubSceneTask, true);
        Assert.True(SubScene.GenerateSubScene());
        World.Run(1);
        // Makes the side level count as cleared without a fight; in the other case the monsters
        // stay unbeaten.
        if (isClean) SubSceneManager.curSceneKilledMonsterCount = SubSceneManager.subSceneMonsterCount;
        World.Run(0.1f);
        // The game must have seen it by itself, since the answers depend on this condition.
        Assert.Equal(isClean, GameData.condsMap[QuestEventCondType.eIsSubSceneCleared]);
        var talk = new DialogueReader().Read(Resources.ReadText("Dialogues/CaretakerAgain")!);
        var caused = new HashSet<string>();
        // A lie has several outcomes, drawn by chance. Forty plays gather them in one set, so a
        // truth that were punished even once would show there.
        for (int time = 0; time < 40; time++)
        {
            var dialogue = new Dialogue(talk, new DialogueValues(), step =>
            {
                if (step.type == DialogueStepType.eDo) caused.Add(step.target);
            });
            dialogue.Choose(dialogue.Choices.First(choice => choice.target == answer));
            while (!dialogue.IsOver) dialogue.GoOn();
        }
        // Both sides are sorted, because the set has no order of its own.
        Assert.Equal(results.Split(' ').Order(), caused.Order());
    }

    /// <summary>The first way whose terms are met is taken.</summary>
    [Theory, InlineData(4, 50, "weak"), InlineData(5, 50, "strong"), InlineData(5, 9, "strong and poor"), InlineData(4, 9, "weak")]
    public void What_the_hero_is_decides_how_it_goes_on(int strength, int coins, string told)
    {
        Dungeon.Enter(5);
        (Hero.GetCurHero()!.baseAttr.strength, GameData.userProperty!.goldCoins) = (strength, coins);
        // The strength was written into the base values, so the final ones have to be worked out
        // again before the dialogue reads them.
        Hero.GetCurHero()!.InitAttr(isReset: false, isInitEquip: false, isInitBase: false);
        // With strength 5 and 9 coins both ways are open, and the upper one wins: strong and poor.
        // With 50 coins the second is taken, and with strength 4 neither, so the talk goes on to
        // "weak".
        var talk = new DialogueReader().Read("""
            start
              go poor if Strength >= 5 and Coins < 10
              go strong if Strength >= 5
              tell
                en  weak
            poor
              tell
                en  strong and poor
            strong
              tell
                en  strong
            """);
        Assert.Equal(told, new Dialogue(talk, new DialogueValues(), static _ => { }).Line!.texts["en"]);
    }

    /// <summary>
    /// Plays one dialogue from its first line to its end and really causes its deeds. It prefers
    /// answers that are still in left and removes them from it, so that repeated plays reach the
    /// rest.
    /// </summary>
    private static void Play(string name, Conversation talk, HashSet<DialogueStep> left, bool hasHistory)
    {
        // The keys are copied first, since the loop writes to the map that it reads them from.
        foreach (var condition in GameData.condsMap.Keys.ToArray()) GameData.condsMap[condition] = hasHistory;
        Enrich();
        var values = new DialogueValues();
        var dialogue = new Dialogue(talk, values, step => EventDispatcher.GetInstance()!.Cause(step, values));
        bool isWarned = false;
        for (int answers = 0; !dialogue.IsOver; answers++)
        {
            Assert.True(answers < MostAnswers, $"{name} goes on for ever");
            // Placeholders are filled in first, so a line that comes out empty is found too.
            Assert.NotEqual("", values.Fill(dialogue.Line!.texts["zh"]));
            if (dialogue.Choices.Count == 0) dialogue.GoOn();
            else
            {
                // Earlier answers have cost something. Without this he might be unable to pay for
                // one that has not been given yet.
                Enrich();
                var free = dialogue.Choices.Where(dialogue.CanChoose).ToList();
                var choice = free.Find(left.Contains) ?? Chance.Rules.Pick(free);
                left.Remove(choice);
                // So little life that dangerous answers do kill, which puts the warning to the
                // test.
                Hero.GetCurHero()!.Hp = Chance.Rules.Range(1, 16);
                // Asked before the choice, while his state is still the one he decides in. It
                // holds until the next answer, so a death some lines later is covered as well.
                isWarned = dialogue.IsDeadly(choice);
                dialogue.Choose(choice);
            }
            Assert.True(isWarned || Hero.GetCurHero()!.Hp > 0, $"{name} kills without a word");
        }
        CommonTooltipPanelBase.ClearList();
        // An answer may have led to another level; the next play must not begin during the
        // loading.
        World.RunUntil(static () => CommonTooltip.Instance is { loading.isShowingLoading: false });
    }

    /// <summary>
    /// Gives him means to pay with, but keeps him wounded, cursed, unskilled and at level 1, so
    /// that healing and teaching still make sense to him.
    /// </summary>
    private static void Enrich()
    {
        GameData.userProperty!.goldCoins = 1000;
        GameData.starList!.ForEach(static stone => stone.starNums = 5);
        var hero = Hero.GetCurHero()!;
        hero.enhanceAttr = new BaseAttribute(); // what all the talks before have cost
        hero.AttrMaxEnhance(new BaseAttribute { hp = 20, magic = 5 }, true);
        // An answer may have killed him, and he has to stand up before his life is restored.
        if (hero.state == ActorState.eDied) hero.GetUp(1);
        hero.ForceRestoreAllHp();
        hero.RestoreAllMagic();
        hero.curArmor = 20;
        MagicBltUI.IncreaseValToMax();
        // Fills the gaps in the first eight places and takes rare and magic pieces in turn, so he
        // can pay with either.
        for (int i = 0; i < 8; i++)
            hero.itemList[i] ??= new EquipAttribute { slot = EquipSlot.eHead, quality = i % 2 == 0 ? EquipQuality.eRare : EquipQuality.eMagic };
        if (PropUIManager.GetPropNum() == 0) PropUIManager.PickUpRandomProp(1);
        // Losing the skills must not change the history that Play has chosen, so this condition is
        // kept and put back.
        bool hasSkills = GameData.condsMap[QuestEventCondType.eLearnedManySkill];
        SkillUI.LoseAllSkill();
        GameData.SetCondState(QuestEventCondType.eLearnedManySkill, hasSkills);
        (hero.level, hero.exp) = (1, 0);
        // One curse must be there, so that lifting it is of use.
        if (CurseAffix.overlapCount == 0) CurseAffix.SetEffect(-1);
        hero.LoseHp(1); // he can be healed, and taught
    }
}
