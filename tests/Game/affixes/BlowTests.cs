/*
 * Checks what affixes, thorns, wounds, stuns and poison do to life and mana around a blow. Weaken
 * brings the hero to 20 life and 5 mana, Give puts an affix on him, and Strike lands a sure blow,
 * so that the expected numbers are plain sums from Life and Blow. Where the course of a round
 * matters, the tests go through Hand.Click or PassRound instead of Strike. Answer plays one such
 * round and tells whether the monster hurt him.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>What affixes add to a blow, in life lost and won.</summary>
public sealed class BlowTests : AffixTest
{
    /// <summary>
    /// Life is the 40 which Add gives a monster, and Blow what the hero's bare hit takes from it.
    /// The sums below rest on both.
    /// </summary>
    private const int Life = 40, Blow = 6;

    /// <summary>
    /// Runs after the base constructor, so the floor is entered under the earlier rules, and the
    /// blows are struck under these: a chance below 1 fails.
    /// </summary>
    public BlowTests() => Chance.Rules = new Certain();

    /// <summary>
    /// Rounding differs from affix to affix. Fire of 3.2 takes 4 and 0.4 of a blow of 6, which is
    /// 2.4, heals 3, but 2.9 for a hit heals 2. HpDecAffix halves what the blow has left, (40 - 6)
    /// / 2 = 17, and AttackDmgByMpAffix takes 5 because Weaken leaves 5 mana.
    /// </summary>
    public static TheoryData<string, float, int, int, int, int> Hits => new()
    {
        // affix, value; besides the blow the struck one loses, another one beside it loses; the hero gains life and mana
        { nameof(ElementalFireAffix), 3.2f, 4, 0, 0, 0 },
        { nameof(AttackDmgByMpAffix), 1, 5, 0, 0, 0 },
        { nameof(SecondAttackAffix), 0.5f, 3, 0, 0, 0 },
        { nameof(SputterAffix), 0.5f, 0, 3, 0, 0 },
        { nameof(SuckBloodByHitAffix), 0.1f, 4, 0, 4, 0 },
        { nameof(HpIncByHitAffix), 2.9f, 0, 0, 2, 0 },
        { nameof(HpDecAffix), 0.5f, (Life - Blow) / 2, 0, 0, 0 },
        { nameof(SuckBloodAffix), 0.4f, 0, 0, 3, 0 },
        { nameof(EvilBuffAffix), 0.4f, 0, 0, 3, 0 },
        { nameof(SpecialAttackAffix), 1, Blow, 0, 0, 0 },
        { nameof(HpIncByKillAffix), 3, 0, 0, 0, 0 }, // nobody died
    };

    [Theory, MemberData(nameof(Hits))]
    public void A_hit(string name, float val, int more, int beside, int life, int mana)
    {
        var (struck, other) = (Add(), Add());
        Weaken();
        Give(Make(name), Me, val);
        Strike(struck);
        // The numbers start from 40 life for the monsters and from Weaken's 20 life and 5 mana for
        // the hero. With fire that is 40 - 6 - 4 = 30 for the struck one and 40 for the other.
        Assert.Equal((Life - Blow - more, Life - beside, 20 + life, 5 + mana), (struck.Hp, other.Hp, Me.Hp, Me.Mp));
    }

    /// <summary>
    /// HpRestoreExAffix gives nothing here, since 20 life is not yet mortal danger. The next test
    /// shows where that begins.
    /// </summary>
    [Theory]
    [InlineData(nameof(HpIncByKillAffix), 3, 0)]
    [InlineData(nameof(MpIncByKillAffix), 0, 3)]
    [InlineData(nameof(HpRestoreByKillAffix), 3, 0)]
    [InlineData(nameof(HpRestoreExAffix), 0, 0)]
    public void A_kill(string name, int life, int mana)
    {
        var struck = Add();
        Weaken();
        struck.Hp = 1;
        // Without the tag the dead monster brings no mana of its own, so what is counted comes
        // from the affix.
        struck.isHasMagicTag = false;
        Give(Make(name), Me, 3);
        Strike(struck);
        Assert.Equal((ActorState.eDied, 20 + life, 5 + mana), (struck.state, Me.Hp, Me.Mp));
    }

    /// <summary>What else the blow heals does not make him safe too early.</summary>
    [Theory]
    [InlineData(0.14f, nameof(HpIncByHitAffix), true), InlineData(0.14f, nameof(HpIncByKillAffix), true), InlineData(0.16f, nameof(HpIncByHitAffix), false)]
    public void Who_kills_in_mortal_danger_has_a_second_wind(float left, string heals, bool isSaved)
    {
        var struck = Add();
        struck.Hp = 1;
        Me.baseAttr.hp = 100;
        Me.ForceInit();
        Give(Make(heals), Me, 6);
        Give(new HpRestoreExAffix(), Me);
        // Set after ForceInit, as MaxHp depends on it. Were MaxHp 100, he would strike with 14
        // life and end with 14 + 6 + 50 = 70. The 6 alone would lift him to 20, out of danger, so
        // the danger has to be judged by the life he had before. With 16 he ends at 22.
        int life = Me.Hp = (int)(left * Me.MaxHp);
        Strike(struck);
        Assert.Equal(life + 6 + (isSaved ? Me.MaxHp / 2 : 0), Me.Hp);
    }

    /// <summary>Who is dead does not answer, and so the round is over before all has come of the blow.</summary>
    [Fact]
    public void What_a_round_heals_comes_after_the_kill_that_ends_it()
    {
        var struck = Add();
        struck.Hp = 1;
        struck.AddDebuffState(ActorDebuffState.eIgnoreMiss, false);
        Me.baseAttr.hp = 100;
        Me.ForceInit();
        Give(new RoundHpAffix(), Me, 6);
        Give(new HpRestoreExAffix(), Me);
        int life = Me.Hp = (int)(0.14f * Me.MaxHp);
        // A click plays the whole round, which Strike does not. Were the 6 of the round healed
        // before the kill is counted, 14 of 100 would become 20 and the second wind would fail.
        Hand.Click(struck.Owner);
        World.Run(0.5f);
        Assert.Equal((ActorState.eDied, life + 6 + Me.MaxHp / 2), (struck.state, Me.Hp));
    }

    /// <summary>The blow leaves it a little life, and the fire that comes with it does not. He has laid down one of the two and taken it up again.</summary>
    [Theory, InlineData(false, 3), InlineData(true, 3), InlineData(true, 0)]
    public void Whom_he_burns_he_has_killed(bool isFireNew, int reward)
    {
        var struck = reward == 0 ? Add(MonsterAffixType.eRebirth, 0.5f) : Add();
        Weaken();
        // The blow of 6 leaves 2 of these 8, and the fire of 3 takes them, so the death comes from
        // the affix and not from the blow.
        struck.Hp = Blow + 2;
        AffixSkillBase[] both = [Give(new HpIncByKillAffix(), Me, 3), Give(new ElementalFireAffix(), Me, 3)];
        // Taking one up again puts it behind the other. With isFireNew the fire comes last, after
        // the reward for the kill; otherwise the reward comes last. The result must not depend on
        // that order.
        both[isFireNew ? 1 : 0].RemoveTarget();
        Give(Make(both[isFireNew ? 1 : 0].GetType().Name), Me, 3);
        Strike(struck);
        Assert.Equal((reward > 0, 20 + reward), (struck.state == ActorState.eDied, Me.Hp)); // who gets up again is still to be killed
    }

    /// <summary>However long its own round lasts.</summary>
    [Theory, InlineData(1, false), InlineData(1, true), InlineData(2, false), InlineData(2, true)]
    public void Whom_he_stuns_misses_as_many_rounds_as_the_blow_says(int rounds, bool hasArcher)
    {
        var struck = Add();
        (struck.baseAttr.hp, struck.baseAttr.extAttr.hitRate) = (900, 5);
        struck.ForceInit();
        struck.AddDebuffState(ActorDebuffState.eIgnoreMiss, false);
        if (hasArcher)
        {
            // The archer only makes the round longer. Its hit rate is set so low because Answer
            // would take any loss of life for an answer of the struck one.
            var archer = Add();
            (archer.rangeMode, archer.finalAttr.extAttr.hitRate) = (AttackRange.eRemote, -9);
            Round.Shooters.Add(archer);
        }
        World.Run(0.3f);
        // Stuns with the first blow alone, since RemoveTarget follows the first answer. That
        // answer still comes, as the x in front shows, and the monster misses the next round or
        // the next two.
        var heavy = Give(new StunMAffix(), Me, round: rounds);
        string answers = string.Concat(Enumerable.Range(0, 4).Select(_ =>
        {
            char answer = Answer(struck);
            heavy.RemoveTarget();
            return answer;
        }));
        Assert.Equal(rounds == 1 ? "x-xx" : "x--x", answers);
    }

    /// <summary>Also for who strikes while it still flies.</summary>
    [Theory, InlineData(0.3f), InlineData(1)]
    public void Whom_a_mallet_hits_misses_as_many_rounds_as_it_says(float pause)
    {
        var struck = Add();
        (struck.baseAttr.hp, struck.baseAttr.extAttr.hitRate) = (900, 5);
        struck.ForceInit();
        struck.AddDebuffState(ActorDebuffState.eIgnoreMiss, false);
        MagicBltUI.IncreaseValToMax();
        // A copy is put into the slot, so that using it up does not touch the entry in the shared
        // map.
        PropUIManager.AddPropAtIndex(GameData.propMap![PropType.eHammer].DeepClone<PropAttribute>(), 0, 0);
        PropUIManager.GetPropSlotAtIndex(0)!.OnLeftClick();
        World.Run(0.3f);
        Hand.Click(struck.Owner);
        World.Run(pause);
        // Four rounds without an answer, then one with it, whether he strikes after 0.3 seconds or
        // after a full one.
        Assert.Equal("----x", string.Concat(Enumerable.Range(0, 5).Select(_ => Answer(struck))));
    }

    /// <summary>The round may be over before the affixes of the blow run.</summary>
    [Fact]
    public void A_killing_hit_is_a_hit()
    {
        var struck = Add();
        Weaken();
        struck.Hp = 1;
        Give(new HpIncByHitAffix(), Me, 2);
        // Puts the round into the state it has when it is already over, before the click that
        // kills. The 2 for the hit must come all the same, 20 + 2 = 22.
        Hero.isRoundCompleted = MonsterBase.isRoundCompleted = true;
        struck.AddDebuffState(ActorDebuffState.eIgnoreMiss, false);
        struck.OnLeftClick();
        World.Run(0.5f);
        Assert.Equal(22, Me.Hp);
    }

    /// <summary>Twice its life is the most, and only while it can.</summary>
    [Fact]
    public void Who_sucks_blood_is_full_some_day()
    {
        var monster = Add();
        // At 50 times the damage one point of it would already lift 40 life beyond 80, so the
        // limit is reached whatever the blow does. Taking the affix away brings the life back to
        // 40.
        var power = Give(new SuckBloodAffix(), monster, 50);
        Me.baseAttr.hp = 900;
        Me.ForceInit();
        Me.ForceRestoreAllHp();
        Me.AddDebuffState(ActorDebuffState.eIgnoreMiss, false);
        for (int blow = 0; blow < 5; blow++)
        {
            // Armor would swallow the blow, and the monster sucks from what the blow does to life.
            Me.curArmor = 0;
            monster.Attack(Me, true);
            World.Run(0.5f);
        }
        Assert.Equal(2 * Life, monster.Hp);
        power.RemoveTarget();
        Assert.Equal(Life, monster.Hp);
    }

    [Fact]
    public void Thorns_strike_back_with_half_of_the_armor()
    {
        var struck = Add(MonsterAffixType.eThornArmor);
        struck.curArmor = 7;
        Weaken();
        Me.curArmor = 0;
        Strike(struck);
        // Half of 7 is 3.5, rounded up to 4, and is reckoned from the armor before the blow. The
        // blow itself takes 6 of the armor and leaves 1, so the life stays whole.
        Assert.Equal((20 - 4, Life, 7 - Blow), (Me.Hp, struck.Hp, struck.curArmor));
    }

    [Fact]
    public void Who_misses_pays_for_it()
    {
        var monster = Add();
        Weaken();
        Give(new BeatBackByDodgeAffix(), Me, 0.5f);
        Me.AddBuffState(ActorBuffState.eDodgeCall);
        monster.Attack(Me, true);
        Assert.Equal((20, Life - Blow / 2, false), (Me.Hp, monster.Hp, Me.IsHasBuffState(ActorBuffState.eDodgeCall))); // it was sure once
        // Now he cannot dodge, so nothing is paid back and the monster keeps its 40 - 3 = 37.
        Me.AddDebuffState(ActorDebuffState.eIgnoreMiss, false);
        monster.Attack(Me, true);
        Assert.Equal(Life - Blow / 2, monster.Hp);
    }

    [Fact]
    public void Blows_on_who_shares_go_to_the_others()
    {
        var (sharer, other) = (Add(MonsterAffixType.eDmgTransfer), Add());
        Weaken();
        GameData.EventWork();
        Strike(sharer);
        // The sharer loses nothing and the other one twice the blow, 12. Once nobody else is left,
        // the blow falls on the sharer itself.
        Assert.Equal((Life, Life - 2 * Blow), (sharer.Hp, other.Hp));
        Kill(other);
        GameData.EventWork();
        Strike(sharer);
        Assert.Equal(Life - Blow, sharer.Hp);
    }

    /// <summary>No hit in the first round, then one each; a second wound begins anew, and at once.</summary>
    [Fact]
    public void Wounds_bleed_for_their_rounds()
    {
        var struck = Add();
        Weaken();
        // Three rounds with 4.9 each, of which 4 is taken, so life goes 40, 36, 32, 28 and then
        // stays.
        var wound = SkillBase.MakeStatus<BleedingSkill>(Me, 3, 4.9f);
        wound.SetTarget(struck);
        int[] life = [.. Enumerable.Range(0, 5).Select(_ => Next())];
        Assert.Equal([Life, Life - 4, Life - 8, Life - 12, Life - 12], life);
        Assert.False(struck.IsHasDebuffState(ActorDebuffState.eBleed));

        wound.SetTarget(struck);
        Next();
        // Wounded again while the second wound is still open. The two rounds together cost 4 more,
        // 28 to 24, so the renewed wound bleeds in the very next round instead of waiting once
        // more.
        wound.SetTarget(struck);
        Assert.Equal(Life - 16, Next());

        int Next()
        {
            PassRound();
            return struck.Hp;
        }
    }

    [Fact]
    public void Each_dose_of_poison_makes_it_worse()
    {
        var poison = MonsterSkillImpBase.AddInst<MPosionSkill>(MonsterActiveSkillType.ePoison);
        poison.SetSkillAttr(new SkillBaseAttribute { round = 3, val = 2 });
        poison.SetOwner(null);
        poison.SetTarget(Me);
        Weaken();
        PassRound();
        PassRound();
        // Two rounds cost only 2, because the first one takes nothing. After a second dose the
        // next two cost 4, and after ForceUninit a further round costs nothing.
        Assert.Equal((20 - 2, HeroDieType.eTrapVenom), (Me.Hp, GameData.GetHeroDieType()));
        poison.SetTarget(Me);
        PassRound();
        PassRound();
        Assert.Equal(20 - 2 - 4, Me.Hp);
        MPosionSkill.ForceUninit();
        PassRound();
        Assert.Equal((20 - 2 - 4, false), (Me.Hp, Me.IsHasDebuffState(ActorDebuffState.ePoison)));
    }

    private static void Weaken()
    {
        Me.Hp = 20;
        // Leaves exactly 5 mana, provided he has at least that many.
        Me.LoseMagic(Me.Mp - 5);
    }

    private static void Strike(Monster struck)
    {
        // Takes missing out of the sum, and the 0.3 seconds afterwards let the affixes of the blow
        // run.
        struck.AddDebuffState(ActorDebuffState.eIgnoreMiss, false);
        Me.Attack(struck, true);
        World.Run(0.3f);
    }

    /// <summary>Whether it strikes back.</summary>
    private static char Answer(Monster struck)
    {
        (Me.Hp, Me.curArmor) = (Me.MaxHp, 0);
        // Life is full and armor gone before the click, so any answer that lands shows as lost
        // life. The round has to come to rest before the next call, or two rounds would run into
        // each other.
        Hand.Click(struck.Owner);
        World.Run(0.3f);
        Assert.True(World.RunUntil(static () => Round.IsAtRest, 3));
        return Me.Hp < Me.MaxHp ? 'x' : '-';
    }

    /// <summary>
    /// Finds the class by name in the game's assembly and needs a constructor without parameters. A
    /// name that is not found makes CreateInstance throw.
    /// </summary>
    private static AffixSkillBase Make(string name) => (AffixSkillBase)Activator.CreateInstance(typeof(Hero).Assembly.GetType($"Gorvath.{name}")!)!;
}
