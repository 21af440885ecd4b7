/*
 * Lets monsters cast on the hero and measures what he loses, for how long, and what remains
 * afterwards. Most tests add a monster, name the hero as its beAttackActor, hand it a skill
 * through Teach and then play rounds with PassRound, reading life, rates or states in between.
 * Where luck matters, Chance.Rules is replaced before the cast, so that a trigger rate gives a
 * fixed outcome. Some numbers come from the game's own monster table instead of the test, and are
 * then checked against the text shown to the player.
 */
using System.Text.RegularExpressions;
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>What monsters cast on the hero, and what it costs him.</summary>
public sealed class MonsterSkillTests : AffixTest
{
    /// <summary>
    /// There is no SetTarget here: the skill works through its owner. With a rate of 1 the poison
    /// and curse tests see the effect as soon as this returns, before any round, so whatever the
    /// skill reads from the monster has to be set earlier.
    /// </summary>
    private static MonsterSkillBase Teach(Monster monster, MonsterActiveSkillType type, float val, int round = 2, float rate = 0.5f, int count = 1)
    {
        var skill = MonsterSkillFactory.GenerateByType(type)!;
        skill.SetSkillAttr(new MonsterActiveSkillAttribute
        {
            skillType = type, skillName = "", triggerRate = rate, maxCount = count, round = round, val = val,
        });
        skill.SetOwner(monster);
        return skill;
    }

    /// <summary>
    /// Positive when life was lost, and negative if the round healed him. It plays a round, so each
    /// call moves the effects on.
    /// </summary>
    private static int LostInRound()
    {
        int before = Me.Hp;
        PassRound();
        return before - Me.Hp;
    }

    /// <summary>
    /// A value of 2 for 3 rounds costs 6 in all, but the first round is free: the losses are 0, 2,
    /// 2, 2, and the state is gone with the fifth. No monster owns this venom, hence the null
    /// owner.
    /// </summary>
    [Fact]
    public void Venom_bites_thrice_after_a_round_of_grace()
    {
        var poison = MonsterSkillImpBase.AddInst<MPosionSkill>(MonsterActiveSkillType.ePoison);
        poison.SetSkillAttr(new SkillBaseAttribute { round = 3, val = 2 });
        poison.SetOwner(null);
        poison.SetTarget(Me);
        Assert.Equal([0, 2, 2, 2, 0], Enumerable.Range(0, 5).Select(static _ => LostInRound()));
        Assert.False(Me.IsHasDebuffState(ActorDebuffState.ePoison));
    }

    /// <summary>
    /// Each poisoner has a damage of 3, and the shares add up: 3 + 3 = 6 in one round. ForceUninit
    /// is static and ends both at once, after which nothing of them may be left in the hero's
    /// autoworkList.
    /// </summary>
    [Fact]
    public void A_second_poisoner_makes_it_worse_and_an_antidote_ends_it()
    {
        foreach (var monster in (Monster[])[Add(), Add()])
        {
            // ForceInit must follow the new base damage, so that the monster's working values take
            // it up before the poison is cast.
            monster.baseAttr.damage = 3;
            monster.ForceInit();
            monster.beAttackActor = Me;
            Assert.IsType<MonsterPoisonSkill>(Teach(monster, MonsterActiveSkillType.ePoison, 0, rate: 1));
        }
        Assert.Equal(2, BuffManagerBase.GetInstance().GetDebuffCount(ActorDebuffState.ePoison));
        Assert.Equal(6, LostInRound());
        MPosionSkill.ForceUninit();
        Assert.Equal(0, LostInRound());
        Assert.Empty(Me.autoworkList);
    }

    [Fact]
    public void A_bite_needs_a_blow_and_is_spent_with_it()
    {
        Chance.Rules = new Sure();
        var monster = Add();
        var bite = Teach(monster, MonsterActiveSkillType.eBleeding, 0.5f);
        // No beAttackActor is set yet, so this round passes without a bite although luck would
        // allow it. The next one has a target, and the single use that Teach grants by default is
        // spent.
        PassRound();
        Assert.False(Me.IsHasDebuffState(ActorDebuffState.eBleed));
        monster.beAttackActor = Me;
        PassRound();
        Assert.True(Me.IsHasDebuffState(ActorDebuffState.eBleed));
        Assert.DoesNotContain(bite, monster.autoworkList);
    }

    /// <summary>Whatever else he has met since.</summary>
    [Theory, InlineData(MonsterActiveSkillType.eBleeding), InlineData(MonsterActiveSkillType.eBurning), InlineData(MonsterActiveSkillType.ePoison)]
    public void Who_has_wounded_him_is_named_when_he_dies_of_it(MonsterActiveSkillType type)
    {
        var monster = Add();
        monster.beAttackActor = Me;
        Teach(monster, type, 1, rate: 1, count: 9);
        // The trap and the conversation are both entered after the monster's skill. Should the
        // latest entry win, one of them would be named in place of the monster.
        MonsterSkillImpBase.AddInst<MPosionSkill>(MonsterActiveSkillType.ePoison).SetSprite("trap"); // it has poisoned him, too
        GameData.SetHeroDieByEvent("a conversation");
        PassRound();
        Assert.Equal((HeroDieType.eMonsterAttack, monster.actorName, monster.AvatarName),
            (GameData.GetHeroDieType(), GameData.GetHeroDieName(), GameData.GetHeroDieSpriteName()));
    }

    /// <summary>A shield keeps off the blow, and not what comes with it.</summary>
    [Fact]
    public void Who_tears_off_the_last_of_his_life_is_named()
    {
        var monster = Add();
        Give(new HpDecAffix(), monster, 0.5f);
        // One point of life is left, and eBlockAll holds off the blow itself, so only the affix
        // that comes along can kill him.
        Me.Hp = 1;
        Me.AddBuffState(ActorBuffState.eBlockAll);
        GameData.SetHeroDieByEvent("a conversation");
        monster.Attack(Me, true);
        World.Run(0.5f);
        Assert.Equal((ActorState.eDied, HeroDieType.eMonsterAttack), (Me.state, GameData.GetHeroDieType()));
    }

    /// <summary>They share an icon, and one of them ends first.</summary>
    [Theory]
    [InlineData(MonsterActiveSkillType.eBleeding, MonsterActiveSkillType.eBurning)]
    [InlineData(MonsterActiveSkillType.eBurning, MonsterActiveSkillType.eBleeding)]
    public void What_still_hurts_is_seen(MonsterActiveSkillType first, MonsterActiveSkillType second)
    {
        var monster = Add();
        monster.beAttackActor = Me;
        Teach(monster, first, 0.5f, round: 1, rate: 1);
        Teach(monster, second, 0.5f, round: 3, rate: 1);
        bool[] seen = [.. Enumerable.Range(0, 4).Select(static _ =>
        {
            PassRound();
            return Me.IsHasDebuffState(ActorDebuffState.eBleed);
        })];
        // Both effects show as eBleed. The one of 1 round must not take the icon along when it
        // ends, and the one of 3 rounds is over when the third PassRound has run, so only two
        // readings are true.
        Assert.Equal([true, true, false, false], seen);
    }

    [Fact]
    public void The_fifth_curse_costs_hit_points_until_it_ends()
    {
        var monster = Add();
        monster.beAttackActor = Me;
        int full = Me.MaxHp;
        for (int i = 1; i <= 5; i++)
        {
            // Checked before each cast, so the first four curses are proven to cost nothing, and
            // the drop after the loop belongs to the fifth alone.
            Assert.Equal(full, Me.MaxHp);
            Teach(monster, MonsterActiveSkillType.eCurse, 0.5f, rate: 1);
        }
        Assert.InRange(Me.MaxHp, 1, full - 1);
        // Two rounds are the default length in Teach, and the second must bring the full amount
        // back.
        PassRound();
        PassRound();
        Assert.Equal(full, Me.MaxHp);
    }

    /// <summary>The round of the cast has no blow left for it.</summary>
    [Fact]
    public void What_changes_rates_lasts_for_as_many_rounds_as_the_monsters_sheet_says()
    {
        Chance.Rules = new Sure();
        // Gives the hero a resistance to lose, so that a skill which lowers it has a visible
        // effect.
        Me.AttrMaxEnhance(new BaseAttribute { extAttr = { resistRate = 0.5f } }, true);
        var lasting = GameData.monsterBaseMap!.Values.SelectMany(static kind => kind.skillList.OfType<MonsterActiveSkillAttribute>())
            .Where(static row => row.skillType is MonsterActiveSkillType.eReduceHurt or MonsterActiveSkillType.eHurtEnhance
                or MonsterActiveSkillType.eReduceResist).ToList();
        // The expected length is the one digit before the word for rounds in the skill's own text.
        // If nothing matches, the group is empty and can equal no count.
        Assert.Equal(lasting.Select(static row => (row.skillName, Regex.Match(row.skillDetail, @"(\d) (rounds|回合)").Groups[1].Value)), lasting.Select(row =>
        {
            var monster = Add();
            // Below the limit at which eReduceHurt works: it needs a life of 80 in 100 or less.
            monster.Hp /= 2;
            monster.beAttackActor = Me;
            var before = Rates(monster);
            var cast = Teach(monster, row.skillType, row.val, row.round, 0.9f);
            int rounds = 0;
            // The first PassRound is the round of the cast and is not counted. If the rates still
            // differ after two more readings and are back at the next, rounds is 2. A skill that
            // never works gives 0.
            for (PassRound(); Rates(monster) != before; PassRound()) rounds++;
            // Takes the monster off the board before the next row is played.
            monster.Owner.Destroy();
            return (row.skillName, $"{rounds}");
        }));

        static (float, float, float) Rates(Monster monster) => (Me.finalAttr.extAttr.mgRate, Me.finalAttr.extAttr.resistRate, monster.finalAttr.extAttr.mgRate);
    }

    /// <summary>Until it is washed off him.</summary>
    [Fact]
    public void Who_has_found_his_element_keeps_it_and_armor_does_not_stop_it()
    {
        Chance.Rules = new Certain { Fate = 0.5f };
        var row = GameData.monsterBaseMap!.Values.SelectMany(static kind => kind.skillList.OfType<MonsterActiveSkillAttribute>())
            .First(static row => row.skillType == MonsterActiveSkillType.eIceBall);
        var monster = Add();
        monster.baseAttr.extAttr.hitRate = 1;
        monster.ForceInit();
        Teach(monster, row.skillType, row.val, row.round, 0.9f);
        PassRound();
        // True means that life was lost while armor stayed at 100, so the blow went past it. The
        // first three do; Strip runs before the fourth, and from then on armor matters again. Life
        // and armor are refilled before each blow, so no reading depends on the last.
        Assert.Equal([true, true, true, false, false], Enumerable.Range(0, 5).Select(blow =>
        {
            if (blow == 3) LoseAffixSkill.Strip(monster);
            (Me.Hp, Me.curArmor) = (Me.MaxHp, 100);
            monster.Attack(Me, true);
            World.Run(0.5f);
            PassRound();
            return Me.Hp < Me.MaxHp && Me.curArmor == 100;
        }));
    }

    [Fact]
    public void Who_has_forgotten_all_tells_of_nothing()
    {
        var monster = Add();
        monster.isHasMagicTag = false;
        // Two skill rows give two lines of tooltip. The magic tag is off, so the count rests on
        // the skills alone.
        monster.skillList = [.. GameData.monsterBaseMap!.Values.SelectMany(static kind => kind.skillList).Take(2)];
        Assert.Equal(2, monster.GetToolTipDetail().Count);
        monster.RemoveAllSkills();
        Assert.Empty(monster.GetToolTipDetail());
    }

    [Fact]
    public void Who_has_lost_a_fifth_of_his_life_takes_cover()
    {
        var monster = Add();
        (monster.baseAttr.hp, monster.beAttackActor) = (100, Me);
        // Makes the base of 100 the monster's real maximum, so that 81 and 80 lie on either side
        // of a fifth lost.
        monster.InitAttr(isReset: true, isInitEquip: false, isInitBase: false);
        Teach(monster, MonsterActiveSkillType.eReduceHurt, 0.5f, rate: 1);
        // The order matters: 81 must come first and give 0, because cover once taken would still
        // be there at the next reading.
        Assert.Equal([0, 0.5f], ((int[])[81, 80]).Select(life =>
        {
            monster.Hp = life;
            PassRound();
            return monster.finalAttr.extAttr.mgRate;
        }));
        // Stripping works at once, and no round is played before the rate is read again.
        LoseAffixSkill.Strip(monster);
        Assert.Equal(0, monster.finalAttr.extAttr.mgRate);
    }

    /// <summary>It waits for that blow, however many rounds pass until then.</summary>
    [Fact]
    public void The_first_blow_takes_your_breath()
    {
        Chance.Rules = new Certain { Fate = 0.5f };
        var monster = Add();
        monster.baseAttr.extAttr.hitRate = 1;
        monster.ForceInit();
        Teach(monster, MonsterActiveSkillType.eReduceHp, 0.5f, rate: 1);
        // Two rounds without a blow, as many as the skill has by default. It must still be waiting
        // afterwards.
        PassRound();
        PassRound();
        // From 100 the first blow takes half, 50, and 1 of its own. The next two cost only that 1,
        // so the effect has been spent.
        Assert.Equal([51, 1, 1], Enumerable.Range(0, 3).Select(_ =>
        {
            (Me.Hp, Me.curArmor) = (100, 0);
            monster.Attack(Me, true);
            PassRound(); // the round is over before the affixes of its blow work
            World.Run(0.5f);
            return 100 - Me.Hp;
        }));
    }

    /// <summary>Cast twice and cured before the second cast has worked: that is when something stays behind.</summary>
    [Fact]
    public void Whatever_ends_early_leaves_nothing_behind()
    {
        var monster = Add();
        monster.beAttackActor = Me;
        foreach (var type in Enum.GetValues<MonsterActiveSkillType>())
        {
            // Generates one only to look at its class, as just those that wrap a SkillBase have an
            // effect to end by hand. Types without a skill give null and are passed over as well.
            if (type == MonsterActiveSkillType.eReduceDef || MonsterSkillFactory.GenerateByType(type) is not MonsterSkillBySkillBase) continue;
            monster.Hp = monster.MaxHp / 2;
            string before = Describe(Me), monsterBefore = SaveText.Write(monster.enhanceAttr);
            // Teach casts a first time at a rate of 1, SetTarget a second time, and then a single
            // DoUnInit has to undo both. Hero and monster are compared separately, since a skill
            // may lend to one and take from the other.
            var effect = ((MonsterSkillBySkillBase)Teach(monster, type, 0.25f, rate: 1)).skill!;
            effect.SetTarget(Me);
            effect.DoUnInit();
            Assert.True(before == Describe(Me), $"{type} leaves something with the hero:\n{before}\n\n{Describe(Me)}");
            Assert.True(monsterBefore == SaveText.Write(monster.enhanceAttr), $"{type} leaves something with the monster");
        }
    }

    [Fact]
    public void What_an_item_lends_goes_back()
    {
        foreach (var type in Enum.GetValues<EquipManualSkillType>())
        {
            // The pattern also fails on null, so types that the factory does not know are skipped
            // together with those aimed at others.
            if (type is EquipManualSkillType.eDeadCall || EquipSkillFactory.GenerateByType(type) is not { isTargetSelf: true } skill) continue;
            string before = Describe(Me);
            (skill.isRoot, skill.attr, skill.owner) = (true, new SkillBaseAttribute { skillName = "", round = 2, val = 0.25f }, Me);
            // Used twice with a round between, then ended once: a loan added twice but returned
            // once would show in the text. The state is described anew for each type, so a
            // leftover is blamed on the item that left it.
            skill.SetTarget(Me);
            PassRound();
            skill.SetTarget(Me);
            skill.DoUnInit();
            Me.RemoveBuffState(ActorBuffState.eHitCall); // waits for his next blow
            Assert.True(before == Describe(Me), $"{type} leaves something behind:\n{before}\n\n{Describe(Me)}");
        }
    }

    /// <summary>All that can happen happens.</summary>
    private sealed class Sure : Chance
    {
        /// <summary>
        /// The lowest fraction there is, so a rate of 0.5 is met each time.
        /// </summary>
        public override float Fraction() => 0;
    }
}
