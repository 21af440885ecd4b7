using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>Whoever gets up again takes part in everything, whatever killed him.</summary>
public sealed class RisingTests : AffixTest
{
    public RisingTests() => Chance.Rules = new Certain();

    [Fact]
    public void An_archer_struck_down_as_his_shot_lands_keeps_nobody_waiting()
    {
        var archer = Riser();
        archer.rangeMode = AttackRange.eRemote;
        Round.Shooters.Add(archer);
        Round.Begin(null, false);
        Assert.False(archer.isAtkRoundEnd);
        archer.LoseAllHp();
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
        Assert.True(World.RunUntil(() => troll.diedAffixList.Count == 0, 5), "it has not died");
        int life = Me.Hp;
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
        Assert.True(Me.IsHasBehaviorState(ActorBehaviorState.eHpCanNotBeRestored));
        Me.LoseAllHp();
        World.Run(0.2f);
        Assert.Equal((ActorState.eAlive, Me.MaxHp), (Me.state, Me.Hp));
    }

    private static Monster Riser()
    {
        var monster = Add();
        new RebirthAffix().Activate(Power(MonsterAffixType.eRebirth, 0.5f), monster);
        return monster;
    }
}
