/*
 * Checks powers of monsters that reach beyond their own blows: auras, locks, thefts, bombs,
 * curses, and powers that are handed on to others. A test puts carriers on the board with Add,
 * moves the game on by hand with EventWork, PassRound, World.Run or World.Frame, and then reads
 * numbers, states and shown texts. Many tests go on to kill, hide or petrify a carrier and check
 * that its effect goes with it. Some effects are counted in their class and not in the monster, as
 * in LifeAuraAffix.refCount and ExplodeAffix.explodeCount, so these counts are checked as well.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>What monsters do to each other, to the floor and to the hero by being there.</summary>
public sealed class PowerTests : AffixTest
{
    /// <summary>
    /// Counted anew at each reading, so it can be compared before and after a monster comes or
    /// dies.
    /// </summary>
    private static int Covered => GridWork.GetAllGridList().Count(static cover => cover.gridState == GridState.eBlock);

    [Fact]
    public void An_aura_covers_each_once_and_goes_with_its_last_carrier()
    {
        var (one, two, other) = (Add(MonsterAffixType.eEliteLifeAura, 0.5f), Add(MonsterAffixType.eEliteLifeAura, 0.5f), Add());
        GameData.EventWork();
        // 40 life and half of it make 60. Two carriers are there, so a higher number would mean
        // that both had given their half.
        Assert.Equal((60, true), (other.MaxHp, other.IsHasBuffState(ActorBuffState.eHpUp)));
        Kill(one);
        Assert.Equal(60, other.MaxHp);
        Kill(two);
        // With the last carrier the life, the mark and the count of carriers all go back.
        Assert.Equal((40, false, 0), (other.MaxHp, other.IsHasBuffState(ActorBuffState.eHpUp), LifeAuraAffix.refCount));
    }

    /// <summary>A carrier that leaves the view and comes back counts once.</summary>
    [Fact]
    public void A_lock_opens_with_its_last_carrier()
    {
        var (one, two) = (Add(MonsterAffixType.eSkillLock), Add(MonsterAffixType.eSkillLock));
        var icons = BuffManagerBase.GetInstance();
        // The icon counts the carriers, while the hero has just one state, which must last until
        // that count is 0.
        Assert.Equal((2, true), (icons.GetDebuffCount(ActorDebuffState.eSlience), Me.IsHasDebuffState(ActorDebuffState.eSlience)));
        one.Disappear();
        Assert.Equal(1, icons.GetDebuffCount(ActorDebuffState.eSlience));
        SkillLockAffix.Flush(1); // the way back from a side level
        one.Reappear();
        // Two carriers are in view again, so 3 would mean that the returning one was counted by
        // Flush and by Reappear.
        Assert.Equal(2, icons.GetDebuffCount(ActorDebuffState.eSlience));
        Kill(one);
        // The second carrier is not killed: as stone it must let go of its lock as well, once the
        // events have been worked off.
        two.AddDebuffState(ActorDebuffState.ePetrochemical, true);
        GameData.EventWork();
        Assert.Equal((0, false), (icons.GetDebuffCount(ActorDebuffState.eSlience), Me.IsHasDebuffState(ActorDebuffState.eSlience)));
    }

    /// <summary>Else no gate would open as long as somebody steals.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Nobody_waits_for_what_is_stolen(bool hasThief)
    {
        var monster = hasThief ? Add(MonsterAffixType.eMbRestoreLock) : Add();
        World.Run(2);
        MonsterBase.GiveSoul(null, hasThief ? monster.Owner : Me.Owner, 1); // from where the thief stands it has no way
        World.Run(0.1f);
        // A soul on its way to the hero keeps him busy, and a tenth of a second is too short for
        // it to arrive. One that flies to a thief must not count as his.
        Assert.Equal(!hasThief, Me.IsBusy);
    }

    /// <summary>Its attack alone would not tell it.</summary>
    [Theory, InlineData(MonsterAffixType.eHurtBySkullCounts, 2), InlineData(MonsterAffixType.eHurtByMonsterCounts, 3)]
    public void Who_strikes_back_in_death_shows_how_hard(MonsterAffixType type, int times)
    {
        var (fallen, one) = (Add(), Add(type));
        one.baseAttr.damage = 9;
        // Carries the new base damage over into the attributes that the monster fights with.
        one.InitAttr(isReset: true, isInitEquip: false, isInitBase: false);
        Me.takeDmgAllDebuff = 4; // adds to blows, not to this one
        GameData.skullInfo![0, 0] = true;
        Kill(fallen);
        World.Run(0.5f);
        Assert.Equal($"{9 * times}", one.Owner.Below("last_blow")!.GetBelow<Label>()!.Text);
        int before = Me.Hp;
        // Without armor the whole blow comes off his life, which can then be compared with the
        // number on the label: 18 for two times, 27 for three.
        Me.curArmor = 0;
        // No blow has been struck here, so the one it strikes back at is named by hand before it
        // dies.
        one.attackActor = Me;
        one.LoseAllHp();
        World.Run(1);
        Assert.Equal(9 * times, before - Me.Hp);
    }

    [Theory]
    [InlineData(MonsterAffixType.eMbLock, "drink")]
    [InlineData(MonsterAffixType.eSkillLock, "cast")]
    [InlineData(MonsterAffixType.eHpRestoreLock, "heal")]
    [InlineData(MonsterAffixType.eMpRestoreLock, "gain mana")]
    [InlineData(MonsterAffixType.eMbRestoreLock, "gain souls")]
    public void A_lock_keeps_one_thing_from_the_hero_and_dies_with_its_carrier(MonsterAffixType type, string locked)
    {
        // The hero is first made able to do all five things: he gets a skill in the first slot,
        // full mana and a bottle with room for more souls. Otherwise a thing could be missing
        // without any lock.
        var (slot, bottle) = (SkillUI.GetSkillAtIndex(0)!, GameData.currentBar!.GetBelow<MagicBltUI>()!);
        SkillUI.InitSkill(slot, HeroSkillTemplete.GetSkillByType(SkillType.eAtk)!);
        Me.AttrMaxEnhance(new BaseAttribute { magic = 30 }, true);
        Me.RestoreAllMagic();
        MagicBltUI.IncMaxLvl(60);
        // In the order in which Possible tries them, since the sequences are compared place by
        // place.
        string[] all = ["gain souls", "heal", "gain mana", "cast", "drink"];
        Assert.Equal(all, Possible());
        var carrier = Add(type);
        // Exactly one thing may be missing: a lock that kept the hero from a second one would fail
        // here, too.
        Assert.Equal(all.Except([locked]), Possible());
        Kill(carrier);
        Assert.Equal(all, Possible());

        // Tries the five things for real and names those that worked. As an iterator it runs while
        // Assert.Equal walks through it, so it sees the board as it is at that moment. The tries
        // build on each other, and their order matters: mana has to be there for the skill, souls
        // for the bottle.
        IEnumerable<string> Possible()
        {
            int souls = MagicBltUI.MagicVal;
            MagicBltUI.IncreaseVal(30);
            if (MagicBltUI.MagicVal > souls) yield return "gain souls";
            // Set low, so that there is room to heal and one point shows.
            Me.Hp = 10;
            Me.RestoreHp(1);
            if (Me.Hp > 10) yield return "heal";
            // Two points go and one comes back, so that full mana can't hide a gain.
            Me.LoseMagic(2);
            int mana = Me.Mp;
            Me.RestoreMagic(1);
            if (Me.Mp > mana) yield return "gain mana";
            mana = Me.Mp;
            World.Run(0.5f); // who clicks twice means it once
            slot.OnLeftClick();
            if (Me.Mp < mana) yield return "cast";
            slot.skill!.UnInit();
            bottle.OnClick();
            if (MagicBltUI.isEnable) bottle.UseBottle(); // he means it, though it may heal nothing
            // An empty bottle means that he drank, so it must not have been empty before. When
            // souls are locked, this works with the 30 that the call before has put in at its end.
            if (MagicBltUI.MagicVal == 0) yield return "drink";
            MagicBltUI.IncreaseVal(30); // for when no more come
        }
    }

    /// <summary>He has the key.</summary>
    [Fact]
    public void Who_keeps_the_stairs_shut_is_named()
    {
        var exit = GameData.exitPortal!;
        exit.Owner.SetActive(true);
        (exit.isLocked, GameData.userKeys) = (true, 1);
        var keeper = Add(MonsterAffixType.eExitGuard);
        World.Run(1);
        Hand.Click(exit.Owner);
        string words = GameData.GetAffixByType(MonsterAffixType.eExitGuard)!.affixDetail;
        // The message has the name of the guard and below it the text of its power, and the key
        // has not been spent.
        Assert.Equal(($"{keeper.actorName}\n{words}", 1), (CommonTooltip.Instance!.toast.label.Text, GameData.userKeys));
    }

    /// <summary>Each death costs it a tenth of its life, and of its blows.</summary>
    [Fact]
    public void A_coward_loses_heart_when_others_die()
    {
        var coward = Add(MonsterAffixType.eEliteCowardice);
        (coward.baseAttr.hp, coward.baseAttr.damage, coward.Hp) = (100, 20, 100);
        coward.InitAttr(isReset: true, isInitEquip: false, isInitBase: false);
        List<(int, int)> told = [];
        for (int death = 0; death < 3; death++)
        {
            // Called twice on purpose: a death that has been counted must not be counted again by
            // the next call.
            GameData.EventWork();
            GameData.EventWork();
            told.Add((coward.Hp, coward.GetDamgeVal()));
            Kill(Add());
        }
        // The tenth is taken from what is left, not from the first value: 100, 90, 81. The blows
        // lose their fraction: 20, 18, and 16.2 shows as 16.
        Assert.Equal([(100, 20), (90, 18), (81, 16)], told);
    }

    [Fact]
    public void A_caller_opens_a_cover_when_it_comes_and_in_each_round()
    {
        // All covers are freed first, so that the caller finds one it can open.
        foreach (var cover in GridWork.GetAllGridList()) cover.Show(GridState.eUnblock);
        int covers = GridWork.GetAllGridList().Count;
        Add(MonsterAffixType.eCallerEx);
        World.Run(1);
        Assert.Equal(covers - 2, GridWork.GetAllGridList().Count); // its own, and that one
        PassRound();
        World.Run(1);
        Assert.Equal(covers - 3, GridWork.GetAllGridList().Count);
    }

    /// <summary>A tenth of its life, unless it is stone.</summary>
    [Fact]
    public void A_troll_heals_with_each_cell_that_is_opened()
    {
        var troll = Add(MonsterAffixType.eGridRoundHpRate, 0.1f);
        (troll.baseAttr.hp, troll.Hp) = (40, 1);
        // A tenth of 40 is 4, so 1 becomes 5 and then 9; as stone it stays at 9. The steps run one
        // after the other while the sequences are compared, each with the life that the last one
        // left.
        Assert.Equal([5, 9, 9], ((bool[])[false, false, true]).Select(isStone =>
        {
            if (isStone) troll.AddDebuffState(ActorDebuffState.ePetrochemical, false);
            GridWork.GetAllGridList()[0].AutoWork();
            return troll.Hp;
        }));
    }

    [Fact]
    public void The_floor_is_shut_until_its_jailer_dies()
    {
        // Some covers may be shut by other monsters already. The death of the jailer has to lead
        // back to this number, not to none.
        int before = Covered;
        var jailer = Add(MonsterAffixType.eEliteGridLock);
        Assert.Equal(GridWork.GetAllGridList().Count, Covered);
        Kill(jailer);
        Assert.Equal(before, Covered);
    }

    [Fact]
    public void A_pack_hits_harder_by_each_member()
    {
        var pack = new[] { Add(MonsterAffixType.eAtkAuraEx, 2) };
        // Read while there is one member, who gets nothing from himself. With three, each gets 2
        // from both others, hence + 4.
        int alone = pack[0].GetDamgeVal();
        pack = [.. pack, Add(MonsterAffixType.eAtkAuraEx, 2), Add(MonsterAffixType.eAtkAuraEx, 2)];
        Assert.All(pack, one => Assert.Equal(alone + 4, one.GetDamgeVal()));
        Kill(pack[1]);
        Assert.Equal(alone + 2, pack[0].GetDamgeVal());
        // Leaving the view counts like death: the last one is alone again and loses the mark, too.
        pack[2].Disappear();
        Assert.Equal((alone, false), (pack[0].GetDamgeVal(), pack[0].IsHasBuffState(ActorBuffState.eAtkUp)));
    }

    /// <summary>What is too much for one monster stays so when another one gives it; and who was washed stays clean.</summary>
    [Theory]
    [InlineData(MonsterAffixType.eEliteExplodeEx, MonsterAffixType.eEliteAttackCall, true)]
    [InlineData(MonsterAffixType.eEliteExplodeEx, MonsterAffixType.eEliteHp2Atk, false)]
    [InlineData(MonsterAffixType.eEliteExplodeEx, MonsterAffixType.eEliteArmorSuck, false)]
    [InlineData(MonsterAffixType.eEliteSpecialAttackEx, MonsterAffixType.eEliteHp2Atk, false)]
    [InlineData(MonsterAffixType.eEliteBounceEx, MonsterAffixType.eEliteHp2Atk, true)]
    [InlineData(MonsterAffixType.eEliteBounceEx, MonsterAffixType.eUnknow, false)]
    public void Powers_are_handed_on_to_whom_they_suit(MonsterAffixType giver, MonsterAffixType own, bool isGiven)
    {
        var monster = Add(own);
        // The row with eUnknow is the washed monster. It has nothing that would forbid the new
        // power, so the washing itself must keep it out.
        if (own == MonsterAffixType.eUnknow) LoseAffixSkill.Strip(monster);
        // Counted after its own power and before the giver comes, so that any growth is the gift.
        int powers = monster.affixList.Count;
        Add(giver);
        Assert.Equal(isGiven, monster.affixList.Count > powers);
    }

    /// <summary>Below its cover it is as it was made: what it took from the hero is gone, and can't be washed off once more.</summary>
    [Theory, InlineData(MonsterAffixType.eEliteHp2Atk), InlineData(MonsterAffixType.eEliteArmorSuck)]
    public void Who_has_slipped_away_strikes_like_any_other(MonsterAffixType type)
    {
        // Gives eEliteArmorSuck something to take; without armor its blow would not grow.
        Me.curArmor = 9;
        var gnome = Add(Power(MonsterAffixType.eEscape), Power(type));
        gnome.baseAttr.damage = 5;
        gnome.InitAttr(isReset: true, isInitEquip: false, isInitBase: false);
        // Makes sure that the power was at work, else the 5 further down would prove nothing.
        Assert.True(gnome.GetDamgeVal() > 5);
        gnome.isBeHited = true;
        PassRound();
        Assert.Equal((false, 5), (gnome.Owner.IsShown, gnome.GetDamgeVal()));
        LoseAffixSkill.Strip(gnome);
        // Had the gain been taken off a second time, the blow would now be below 5.
        Assert.Equal(5, gnome.GetDamgeVal());
    }

    [Fact]
    public void A_bomb_goes_off_in_its_fourth_round_unless_it_sleeps_or_is_stone()
    {
        var (awake, asleep, stone) = (Add(MonsterAffixType.eExplode, 2), Add(MonsterAffixType.eExplode, 2), Add(MonsterAffixType.eExplode, 2));
        // The fuse shows 4, 3 and 2 before the first three rounds. After them all three bombs
        // still live, and the fourth round is the one that counts.
        for (int left = 4; left > 1; left--)
        {
            Assert.Equal($"{left}", awake.Owner.Below("fuse")!.GetBelow<Label>()!.Text);
            PassRound();
        }
        Assert.Equal((ActorState.eAlive, 3), (awake.state, ExplodeAffix.explodeCount));
        // Sleep and stone come just before the last round, when all three fuses have burnt equally
        // far, so nothing but these states can save the two.
        asleep.AddDebuffState(ActorDebuffState.eSleep, true);
        stone.AddDebuffState(ActorDebuffState.ePetrochemical, true);
        int life = Me.Hp;
        PassRound();
        World.Run(0.1f);
        // The count drops from 3 to 1 although two are alive: it is not simply the number of
        // living carriers.
        Assert.Equal((ActorState.eDied, ActorState.eAlive, ActorState.eAlive, 1), (awake.state, asleep.state, stone.state, ExplodeAffix.explodeCount));
        Assert.True(Me.Hp < life);
        // Entering a floor anew must clear the count, which belongs to the class and would outlive
        // the board.
        Enter();
        Assert.Equal(0, ExplodeAffix.explodeCount);
    }

    /// <summary>Who reads 4 on an archer must not lose 13.</summary>
    [Fact]
    public void A_monster_shows_what_its_hit_takes_with_all_corrosion()
    {
        var monster = Add(MonsterAffixType.eTakeAdvantage, 0);
        int own = monster.GetDamgeVal();
        for (int dose = 0; dose < 3; dose++) EtchAffix.SetEffect(2);
        World.Frame();
        // Three doses of 2 add up to 6 in the number on the monster. The icon has to name the same
        // sum, and the spaces around it keep a 16 from passing.
        Assert.Equal($"{own + 6}", monster.dmgComponent.Text);
        Assert.Contains(" 6 ", DebuffIcon.GetDeBuffDetail(ActorDebuffState.eEtch));
    }

    /// <summary>Whatever makes him take more or less stands in the number: who lives beside it, what he wears, what he is.</summary>
    [Theory]
    [InlineData(AttackMode.ePhysicalAttack, MonsterAffixType.eMgSunder, -0.2f, 15)]
    [InlineData(AttackMode.ePhysicalAttack, MonsterAffixType.eMgSunder, 0.5f, 6)]
    [InlineData(AttackMode.eMagicAttack, MonsterAffixType.eMgSunder, -0.2f, 4)]
    [InlineData(AttackMode.eMagicAttack, MonsterAffixType.eResistSunder, -0.25f, 7)]
    public void A_monster_shows_what_the_hero_takes_from_it(AttackMode mode, MonsterAffixType neighbour, float val, int taken)
    {
        (Me.baseAttr.intelligence, Me.baseAttr.hp) = (0, 200);
        Me.ForceInit();
        // Adds just what is missing to one half, whatever resistance the hero came with, so that
        // the expected numbers hold.
        Me.AttrMaxEnhance(new BaseAttribute { extAttr = { resistRate = 0.5f - Me.finalAttr.extAttr.resistRate } }, true);
        var monster = Add();
        (monster.attackMode, monster.baseAttr.damage) = (mode, 12);
        monster.InitAttr(isReset: true, isInitEquip: false, isInitBase: false);
        Add(neighbour, val);
        // The neighbour's effect comes with the events and the number is drawn with the frame, so
        // both have to run before the text is read.
        GameData.EventWork();
        World.Frame();
        int before = Me.Hp;
        Me.curArmor = 0;
        if (mode == AttackMode.eMagicAttack) Me.BeMagicalAttacked(monster, 0, MagicType.eUnknow, EquipSlot.eUnknow, isBeatBack: false, needSound: false);
        else Me.BePhysicalAttacked(monster, 0, EquipSlot.eUnknow, isBeatBack: false, needSound: false);
        // One expected value for both: the number on the card and the life that is really lost,
        // with no armor in between.
        Assert.Equal(($"{taken}", taken), (monster.dmgComponent.Text, before - Me.Hp));
    }

    /// <summary>Armor and corrosion have no say in what is no wound.</summary>
    [Fact]
    public void Who_takes_mana_shows_how_much()
    {
        Me.takeDmgAllDebuff += 5;
        Me.RestoreAllMagic();
        var thief = Add(MonsterAffixType.eMagicBurning);
        int mana = Me.Mp;
        thief.Attack(Me, true);
        World.Run(0.5f);
        // With full mana before the blow there is something to take, and the card must show
        // exactly what went, without the 5 added above.
        Assert.Equal($"{mana - Me.Mp}", thief.dmgComponent.Text);
    }

    /// <summary>It takes mana instead, or heals the others.</summary>
    [Theory, InlineData(MonsterAffixType.eMagicBurning), InlineData(MonsterAffixType.eEliteCurer)]
    public void Who_takes_no_life_takes_none_by_a_second_blow(MonsterAffixType power)
    {
        var monster = Add(power);
        Add(MonsterAffixType.eEliteSpecialAttackEx);
        (Me.curArmor, int life) = (0, Me.Hp);
        monster.Attack(Me, true);
        World.Run(0.5f);
        // That it has been given eSpecialAttack is checked as well: without the second blow,
        // untouched life would prove nothing.
        Assert.Equal((true, life), (monster.IsHasAffix(MonsterAffixType.eSpecialAttack), Me.Hp));
    }

    /// <summary>Whatever her kind does by its blows.</summary>
    [Fact]
    public void Who_nurses_the_others_hurts_nobody_until_she_is_alone()
    {
        // Takes chance out of the fight, so that one strike is enough to tell what she does.
        Chance.Rules = new Certain();
        var (nurse, patient) = (Add(Power(MonsterAffixType.eEliteCurer), Power(MonsterAffixType.eMagicBurningEx, 1)), Add());
        (Me.baseAttr.hp, nurse.baseAttr.hp, nurse.baseAttr.extAttr.hitRate) = (200, 900, 5);
        nurse.ForceInit();
        Me.ForceInit();
        // Besides her powers she gets two skills that are always triggered, one that takes life
        // and one that makes him bleed. While she has a patient these must stay without effect,
        // too.
        foreach (var type in (MonsterActiveSkillType[])[MonsterActiveSkillType.eReduceHp, MonsterActiveSkillType.eBleeding])
        {
            var skill = MonsterSkillFactory.GenerateByType(type)!;
            skill.SetSkillAttr(new MonsterActiveSkillAttribute { skillType = type, skillName = "", triggerRate = 1, maxCount = 1, round = 3, val = 0.2f });
            skill.SetOwner(nurse);
        }
        Assert.Equal((0, 0, false), Strike());
        Assert.Equal((0, 0, false), Strike());
        Kill(patient);
        PassRound();
        var (life, mana, isBleeding) = Strike();
        // A val of 0.2 of his 200 life is 40. More than that has to go, together with one point of
        // mana from her power, and he must bleed.
        Assert.Equal((true, 1, true), (life > 200 / 5, mana, isBleeding));

        (int Life, int Mana, bool IsBleeding) Strike()
        {
            // Life and mana are filled up and armor is removed before each strike, so the
            // differences belong to this strike alone.
            Me.ForceRestoreAllHp();
            Me.RestoreAllMagic();
            (Me.curArmor, int life, int mana) = (0, Me.Hp, Me.Mp);
            Hand.Click(nurse.Owner);
            World.Run(1);
            return (life - Me.Hp, mana - Me.Mp, Me.IsHasDebuffState(ActorDebuffState.eBleed));
        }
    }

    /// <summary>Two points for each tenth that he lacks.</summary>
    [Fact]
    public void Who_takes_advantage_hits_harder_while_the_hero_is_hurt()
    {
        var monster = Add(MonsterAffixType.eTakeAdvantage, 2.9f);
        (Me.baseAttr.hp, int blow) = (1000, monster.GetDamgeVal());
        Me.ForceInit();
        // Only full tenths count, and 2.9 gives 2 for each: at 0.95 nothing, at 0.9 one tenth and
        // 2, at 0.7 three and 6, at 0.75 two and 4. Going up again shows that the gain shrinks and
        // the mark goes with it.
        Assert.Equal([(0, false), (0, false), (2, true), (6, true), (4, true), (0, false)], ((float[])[1, 0.95f, 0.9f, 0.7f, 0.75f, 0.95f]).Select(share =>
        {
            Me.Hp = (int)(Me.MaxHp * share);
            GameData.EventWork();
            return (monster.GetDamgeVal() - blow, monster.IsHasBuffState(ActorBuffState.eAtkUp));
        }));
    }

    /// <summary>Stone steals nothing, and nobody steals from himself.</summary>
    [Fact]
    public void What_the_hero_would_gain_flies_to_the_first_thief()
    {
        MonsterAffixAttribute[] all = [Power(MonsterAffixType.eHpRestoreLock), Power(MonsterAffixType.eMpRestoreLock), Power(MonsterAffixType.eMbRestoreLock)];
        Monster[] thieves = [Add(all), Add(all)];
        List<string> told = [Flights(null), Flights(thieves[0])];
        foreach (var thief in thieves)
        {
            thief.AddDebuffState(ActorDebuffState.ePetrochemical, true);
            GameData.EventWork();
            told.Add(Flights(null));
        }
        // Blood, mana and soul fly to the first thief; mana and soul that come from him fly to the
        // second, while the blood, which names no giver, still goes to him. With the first one
        // petrified all goes to the second, and with both petrified none goes to a thief.
        Assert.Equal(["0 0 0", "0 1 1", "1 1 1", "-1 -1 -1"], told);

        string Flights(Monster? from)
        {
            var vial = InteractivePool.GenerateBlood(GameData.entryVector, isDisplay: true);
            vial.Need<BloodItem>().OnLeftClick();
            MonsterBase.GiveMana(from, vial);
            MonsterBase.GiveSoul(from, vial, 1);
            // Listed while they are still in the air; where they end is read after they have
            // landed.
            var flights = World.Roots.SelectMany(static root => root.All<PositionFxBase>())
                .Where(static one => one is HpFlyFx or ManaFlyFx or SoulFlyFx).ToList();
            World.Run(2);
            // FindIndex gives -1 when no thief stands where the flight ends.
            return string.Join(' ', flights.Select(one => Array.FindIndex(thieves, thief => thief.Owner.Position == one.EndPos)));
        }
    }

    /// <summary>He lives on with one point, gains none before the debt is paid, and has all back when the curses are cleaned off.</summary>
    [Fact]
    public void Curses_leave_room_for_one_point_of_life()
    {
        int full = Me.MaxHp;
        // Leaves the hero 3 points below nothing. The gains of 2 and 1 just bring that to 0, so he
        // still shows 1/1.
        CurseAffix.SetEffect(-full - 3);
        Me.AttrMaxEnhance(new BaseAttribute { hp = 2 }, true);
        Me.HpMaxEnhanceOnly(1);
        World.Frame();
        Assert.Equal((ActorState.eAlive, 1, 1, "1/1"), (Me.state, Me.Hp, Me.MaxHp, Me.hpLabel.Text));
        CurseAffix.Cleaner();
        Me.RestoreAllHp();
        // The gains made under the curse were not lost: 2 and 1 are now added to his full life.
        Assert.Equal((full + 3, full + 3), (Me.Hp, Me.MaxHp));
    }

    /// <summary>It makes him whole, however little that is.</summary>
    [Fact]
    public void A_new_level_kills_nobody_who_is_cursed()
    {
        Me.AttrMaxEnhance(new BaseAttribute { hp = -500, magic = -20 }, true);
        LevelManager.LevelUpdate(Me, 1);
        Me.RestoreMagic(1);
        World.Frame();
        // Life has a lowest maximum of 1, mana one of 0, so the point of mana given above finds no
        // room.
        Assert.Equal((ActorState.eAlive, "1/1", "0/0"), (Me.state, Me.hpLabel.Text, Me.mpLabel.Text));
    }

    [Fact]
    public void Who_rises_again_curses_only_when_it_stays_dead()
    {
        var monster = Add(Power(MonsterAffixType.eRebirth, 0.5f), Power(MonsterAffixType.eCurse, -3.7f));
        int full = Me.MaxHp;
        monster.attackActor = Me;
        monster.LoseAllHp();
        World.Frame();
        // Half of 40 is 20. The first death was not a final one, so his life is untouched.
        Assert.Equal((20, full), (monster.Hp, Me.MaxHp));
        monster.attackActor = Me;
        Kill(monster);
        // The value -3.7 counts as -3, its fraction is cut off.
        Assert.Equal((full - 3, -3, 1), (Me.MaxHp, CurseAffix.curseVal, CurseAffix.overlapCount));
        CurseAffix.Cleaner();
        Assert.Equal((full, 0), (Me.MaxHp, CurseAffix.overlapCount));
    }

    [Fact]
    public void Who_is_hit_may_hide_and_is_found_whole()
    {
        var monster = Add(MonsterAffixType.eEscape);
        // The place is noted before it hides, to be compared with the new one.
        var (left, aura) = (monster.matrixPos, Add(MonsterAffixType.eEliteLifeAura, 0.5f));
        GameData.EventWork();
        monster.LoseHp(10);
        monster.isBeHited = true;
        PassRound();
        Assert.Equal((false, false), (monster.Owner.IsActive, GameData.visiableMonsterList.Contains(monster)));
        Assert.NotEqual(left, monster.matrixPos);
        // The cell it has left must be free for others again.
        Assert.Contains(left, GameData.usableGridList);
        GridWork.FindMaskGrid(monster.matrixPos)!.ForceTurnOver(false);
        World.Run(0.5f);
        GameData.EventWork();
        // The 10 points it had lost are back, and the aura has reached it again: 40 and half of
        // it.
        Assert.Equal((true, 60, 60), (GameData.visiableMonsterList.Contains(monster), monster.Hp, monster.MaxHp));
        Kill(aura);
        // Back to 40, so hiding and returning has not left a share of the aura with it.
        Assert.Equal(40, monster.MaxHp);
    }

    /// <summary>As in an arena, or where a bomb opens several cells.</summary>
    [Fact]
    public void Who_is_found_together_with_a_maker_of_bombs_carries_one()
    {
        // ToArray opens the cells and makes the monsters here and once; a lazy sequence would do
        // it again at each walk.
        var pair = GridWork.GetAllGridList().Take(2).Select(static cover =>
        {
            cover.OnlyOpenGrid();
            return MonsterFactory.GenerateMonsterInst(Plain, cover.Owner.Position);
        }).ToArray();
        pair[0].affixList = [Power(MonsterAffixType.eEliteExplodeEx)];
        // Both come into view in the same moment, so the maker can't have been there first.
        GameData.visiableMonsterList = [.. pair];
        World.Run(0.1f);
        Assert.Equal(1, ExplodeAffix.explodeCount);
    }

    [Fact]
    public void An_elite_hands_on_what_it_can_do()
    {
        var (has, other) = (Add(MonsterAffixType.eRebirth, 0.5f), Add());
        Add(MonsterAffixType.eEliteRebirthEx);
        // The one that could rise before must not get the power a second time, and the other one
        // gets it once.
        Assert.All([has, other], static one => Assert.Single(one.diedAffixList));
        other.LoseAllHp();
        World.Frame();
        Assert.Equal((ActorState.eAlive, 20), (other.state, other.Hp));
    }

    [Fact]
    public void Who_is_moved_goes_on_showing_what_it_suffers()
    {
        var monster = Add();
        // A single free cell is offered, so there is just one place to move to.
        GameData.usableGridList = [GridWork.GetUsableGridList()[0].matrixPos];
        TransferSkill.Move(monster);
        monster.PushShowInfo("3", Color.White);
        World.Run(0.3f);
        // An empty queue means that the text was taken up for showing after the move.
        Assert.Empty(monster.infoQueue);
    }

    /// <summary>Where the floor sinks he would fall with the last one.</summary>
    [Fact]
    public void Children_leave_the_hero_a_cell()
    {
        Add(MonsterAffixType.eClone);
        GameData.usableGridList = [.. GridWork.GetUsableGridList().Take(2).Select(static cover => cover.matrixPos)];
        // Five rounds are enough for more than one child, but of the two free cells the last must
        // be left.
        for (int round = 0; round < 5; round++) PassRound();
        Assert.Single(GameData.usableGridList);
    }

    /// <summary>One monster holds every cover, and another one this cover too, while the hero gets beside it.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void A_cover_that_two_held_can_be_opened_when_both_are_dead(bool isElderFirst)
    {
        var guard = Add(MonsterAffixType.eEliteGridLock);
        var rat = Add();
        // A cover diagonal to the rat and outside the cells around the guard: it is held by the
        // rat's nearness and by the guard's power, but not by the guard's nearness.
        var cover = GridWork.Get8GridList(rat.matrixPos).Find(one => one.Row != rat.Row && one.Col != rat.Col && Far(one, guard))!;
        cover.preState = GridState.eMask; // nobody had been near it
        GridWork.UpdateGrid(cover.Row, cover.Col, isMonster: false, isLive: false, isVertexWork: false, isIgnore: false);
        // The hero getting beside it does not free it while the two hold it.
        Assert.Equal(GridState.eBlock, cover.gridState);
        // Both orders are tried, since the first death must not free the cover for good or leave
        // it shut for ever.
        foreach (var monster in isElderFirst ? (Monster[])[guard, rat] : [rat, guard]) Kill(monster);
        Assert.Equal(GridState.eUnblock, cover.gridState);
    }

    /// <summary>
    /// Outside the eight cells around the monster: more than one row or one column away. From row
    /// 3, column 3 the cell in row 2, column 5 is far, the one in row 2, column 4 is not.
    /// </summary>
    private static bool Far(MaskGrid cover, Monster monster) => Math.Abs(cover.Row - monster.Row) > 1 || Math.Abs(cover.Col - monster.Col) > 1;
}
