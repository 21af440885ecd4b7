/*
 * Kills a monster or the hero that carries a rising affix, by shot, prop, poison, wound or blow,
 * and checks what is left once it stands again. Each test gives the affix first (Riser for a
 * monster, Give for the hero), then brings the death about, then lets time or rounds pass, since
 * the rising comes a moment after the death and not within the same call. Most checks compare a
 * value noted before the death, such as life, experience or a list of running skills, with the one
 * found afterwards. The board, the round and the hero are shared static state, so the order of the
 * steps within a test matters.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>Whoever gets up again takes part in everything, whatever killed him.</summary>
public sealed class RisingTests : AffixTest
{
    /// <summary>
    /// xUnit builds a new instance for each test case, so each one starts with these rules, even
    /// after a test that has put its own Fate in their place.
    /// </summary>
    public RisingTests() => Chance.Rules = new Certain();

    [Fact]
    public void An_archer_struck_down_as_his_shot_lands_keeps_nobody_waiting()
    {
        var archer = Riser();
        archer.rangeMode = AttackRange.eRemote;
        Round.Shooters.Add(archer);
        Round.Begin(null, false);
        // His attack must still be open here, or his death would interrupt nothing and the test
        // would pass without a reason.
        Assert.False(archer.isAtkRoundEnd);
        archer.LoseAllHp();
        // The shots are landed by hand after his death, so the end of his attack reaches an archer
        // who is already down.
        foreach (var shot in World.Roots.SelectMany(static root => root.All<MonsterShot>())) shot.OnMoveToEnd();
        Assert.True(World.RunUntil(static () => Round.IsAtRest, 2));
        Assert.Equal(ActorState.eAlive, archer.state);
    }

    [Fact]
    public void A_monster_killed_by_a_prop_strikes_back_when_it_stands_again()
    {
        var troll = Riser();
        var book = PropSkillFactory.GenerateByType(PropType.eKillerByHp)!;
        PropUIManager.AddPropAtIndex(GameData.propMap![PropType.eKillerByHp], 0, 0);
        book.btnObj = PropUIManager.GetPropSlotAtIndex(0)!;
        book.SetSkillAttr(GameData.propMap[PropType.eKillerByHp]);
        book.SetOwner(Me);
        book.SetTarget(troll);
        // The emptied diedAffixList is the sign that it has died and used up its rising. Its state
        // wouldn't do, as it is alive both before and after.
        Assert.True(World.RunUntil(() => troll.diedAffixList.Count == 0, 5), "it has not died");
        int life = Me.Hp;
        // Without armour a blow has to show in Hp, which is what the last line compares.
        Me.curArmor = 0;
        Me.AddDebuffState(ActorDebuffState.eIgnoreMiss, false);
        troll.AddDebuffState(ActorDebuffState.eIgnoreMiss, false);
        World.Run(1);
        Hand.Click(troll.Owner);
        World.Run(1);
        Assert.True(Me.Hp < life);
    }

    [Fact]
    public void A_thief_of_healing_does_not_keep_the_hero_dead()
    {
        new HpRestoreLockAffix().Activate(Power(MonsterAffixType.eHpRestoreLock), Add());
        Give(new Rebirth2Affix(), Me);
        World.Run(0.2f);
        // Makes sure that the lock holds before he dies; otherwise his full life at the end would
        // say nothing about it.
        Assert.True(Me.IsHasBehaviorState(ActorBehaviorState.eHpCanNotBeRestored));
        Me.LoseAllHp();
        World.Run(0.2f);
        Assert.Equal((ActorState.eAlive, Me.MaxHp), (Me.state, Me.Hp));
    }

    /// <summary>He has struck it down; that its last blow took him along changes nothing.</summary>
    [Fact]
    public void Who_gets_up_has_the_worth_of_whom_he_has_taken_along()
    {
        // Both have one point of life left, so a single click ends both. Only the hero can rise:
        // after 0.2 seconds he must be alive, the rat still dead, and its experience his.
        Give(new Rebirth2Affix(), Me);
        var rat = Add();
        new HurtBySkullCountsAffix().Activate(Power(MonsterAffixType.eHurtBySkullCounts), rat);
        (Me.lvlMax, rat.giveExp, rat.Hp, Me.Hp) = (9, 5, 1, 1);
        rat.AddDebuffState(ActorDebuffState.eIgnoreMiss, false);
        int before = Me.exp;
        Hand.Click(rat.Owner);
        World.Run(0.2f);
        Assert.Equal((ActorState.eAlive, ActorState.eDied), (Me.state, rat.state));
        Assert.True(Me.exp > before);
    }

    /// <summary>A prop leaves nothing of whom it kills. But who has got up is killed anew.</summary>
    [Fact]
    public void Who_was_killed_by_a_prop_is_worth_something_again()
    {
        var troll = Riser();
        (Me.lvlMax, troll.giveExp) = (9, 5);
        int before = Me.exp;
        // This is the death by a prop, passed as true. It must leave the experience as it was,
        // while the ordinary death by LoseAllHp further down must add to it.
        troll.ChangeState(ActorState.eDied, true);
        World.Run(0.2f);
        Assert.Equal((ActorState.eAlive, before), (troll.state, Me.exp));
        troll.LoseAllHp();
        World.Run(0.2f);
        Assert.True(Me.exp > before);
    }

    /// <summary>The one that kills him works before the others.</summary>
    [Theory, InlineData("a blow"), InlineData("poison"), InlineData("a wound")]
    public void Whatever_kills_him_he_keeps_what_he_carries(string killer)
    {
        Give(new Rebirth2Affix(), Me);
        var pride = Give(new HeroAtkUpBySkullSkill(), Me);
        // Marked as used, so that it is a skill in force, and not just one he owns, that has to
        // outlast his death.
        pride.isUsed = true;
        // Nine rounds are far more than the one that passes here, so if the guard is missing at
        // the end, the death took it and not the count.
        var guard = SkillBase.MakeStatus<HeroDodgeSkill>(Me, 9);
        guard.SetTarget(Me);
        var rat = Add();
        MonsterSkillImpBase? wound = killer switch { "poison" => new MPosionSkill(), "a wound" => new MBleedingSkill(), _ => null };
        // A blow kills at once, before the round. The other two are only begun here and kill when
        // PassRound works them: his life is set to 1 after their first work, so whatever that
        // took, the next 999 is deadly.
        if (wound is null) Me.LoseAllHp();
        else
        {
            wound.SetSkillAttr(new SkillBaseAttribute { round = 5, val = 999 });
            wound.SetOwner(killer == "poison" ? null : rat);
            wound.SetTarget(Me);
            wound.AutoWork();
            (Me.Hp, Me.curArmor) = (1, 0);
        }
        PassRound();
        // No time has run since the round, so he is still down. Only the 0.2 seconds that follow
        // let him rise.
        Assert.Equal(ActorState.eDied, Me.state);
        World.Run(0.2f);
        Assert.Equal(ActorState.eAlive, Me.state);
        Assert.Contains(guard, Me.autoworkList);
        Assert.Contains(pride, GameData.eventList);
    }

    [Fact]
    public void Whatever_kills_a_monster_it_keeps_what_its_card_names()
    {
        var troll = Riser();
        var rat = Add();
        new AtkAuraAffix().Activate(Power(MonsterAffixType.eEliteAttackCall, 0.5f), troll);
        // The aura has to reach the rat before the death, or finding it there afterwards would
        // prove nothing.
        Assert.True(rat.IsHasBuffState(ActorBuffState.eAtkUp));
        var poison = SkillBase.MakeStatus<PoisonSkill>(Me, 9, 99);
        poison.SetTarget(troll);
        PassRound();
        PassRound();
        World.Run(0.2f);
        // One more round after the rising, so that the aura and the troll are checked in a round
        // that it begins as a risen one.
        PassRound();
        Assert.Empty(troll.diedAffixList); // it has died once
        Assert.Equal(ActorState.eAlive, troll.state);
        Assert.True(rat.IsHasBuffState(ActorBuffState.eAtkUp));
    }

    /// <summary>It has two rounds before it blows up, and as many when it stands again. What it can do and what was cast on it stay.</summary>
    [Fact]
    public void A_bomb_that_gets_up_has_a_new_fuse()
    {
        var troll = Riser();
        var skill = MonsterSkillFactory.GenerateByType(MonsterActiveSkillType.eBleeding)!;
        skill.SetSkillAttr(new MonsterActiveSkillAttribute { skillName = "", maxCount = 1 });
        skill.SetOwner(troll);
        SkillBase.MakeStatus<BleedingSkill>(Me, 99).SetTarget(troll);
        // Copied before the explosion is added. At the end the list must match this copy in
        // content and order, so nothing of the fuse may stay behind and nothing older may be lost.
        var carried = troll.autoworkList.ToArray();
        new ExplodeAffix().Activate(Power(MonsterAffixType.eExplode, 2), troll);
        List<bool> blows = [];
        for (int round = 0; round < 8; round++)
        {
            int life = Me.Hp;
            PassRound();
            World.Run(0.2f);
            blows.Add(Me.Hp < life);
            // Each round is measured from full life, and the first explosion can't wear him down
            // before the second.
            Me.ForceRestoreAllHp();
        }
        // The blows fall in the fourth and the eighth round: three quiet rounds come before each,
        // so the second fuse is as long as the first.
        Assert.Equal([false, false, false, true, false, false, false, true], blows);
        Assert.Equal(carried, troll.autoworkList);
    }

    /// <summary>Below his feet nobody would find it.</summary>
    [Fact]
    public void Who_gets_up_at_the_surprise_party_leaves_no_gift()
    {
        var (troll, rat) = (Riser(), Add());
        // Away from the rat, so that the place of the gift tells whose death left it.
        troll.MoveTo(GridWork.GetAllGridList()[^1].matrixPos);
        PropUIManager.AddPropAtIndex(GameData.propMap![PropType.eRandomGift], 0, 0);
        MagicBltUI.IncreaseValToMax();
        // Set last, so that the setting up above still draws by the constructor's rules.
        Chance.Rules = new Certain { Fate = 0 }; // vials
        PropUIManager.GetPropSlotAtIndex(0)!.OnLeftClick();
        World.Run(0.2f);
        // Two were struck down but only one gift may lie there: Single fails on none as well as on
        // two.
        var gift = Assert.Single(GameData.GetLayerByName(BoardLayer.Covers)!.All<BloodItem>(), static one => one.IsOn);
        Assert.Equal((ActorState.eAlive, rat.matrixPos), (troll.state, gift.matrixPos));
    }

    /// <summary>Below a bomb it can't be taken, and without it the floor has no end.</summary>
    [Fact]
    public void A_key_of_the_surprise_party_lies_below_no_bomb()
    {
        var (carrier, rat) = (Add(), Add());
        carrier.isHasKey = true;
        PropUIManager.AddPropAtIndex(GameData.propMap![PropType.eRandomGift], 0, 0);
        MagicBltUI.IncreaseValToMax();
        Chance.Rules = new Certain { Fate = 0.9f }; // bombs
        PropUIManager.GetPropSlotAtIndex(0)!.OnLeftClick();
        World.Run(0.2f);
        var bombs = World.Roots.SelectMany(static root => root.All<TrapBase>()).Select(static trap => trap.matrixPos);
        // Both die, yet only the rat's cell may hold a bomb. The carrier's cell stays free for the
        // key, of which there must be exactly one.
        Assert.Equal([rat.matrixPos], bombs);
        Assert.Single(World.Roots.SelectMany(static root => root.All<Key>()));
    }

    /// <summary>
    /// A monster that gets up once: its rising is spent by the first death, so a second one is
    /// final. Tests can read this from diedAffixList, which is empty from then on.
    /// </summary>
    private static Monster Riser()
    {
        var monster = Add();
        new RebirthAffix().Activate(Power(MonsterAffixType.eRebirth, 0.5f), monster);
        return monster;
    }
}
