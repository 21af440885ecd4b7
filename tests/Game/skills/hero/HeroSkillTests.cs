using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class HeroSkillTests : DungeonTest
{
    public static TheoryData<SkillType> All => [.. Enum.GetValues<SkillType>().Where(static type => type is not (SkillType.eUnknow or SkillType.eMax))];

    /// <summary>Whatever a skill gives the hero, he is the same when it has ended, whether it ran out or was broken off.</summary>
    [Theory, MemberData(nameof(All))]
    public void A_skill_leaves_nothing_behind(SkillType type)
    {
        Dungeon.Enter(7, HeroType.eSoldier);
        Dungeon.OpenAll();
        var hero = Hero.GetCurHero()!;
        hero.isGodMode = true;
        hero.lvlMax = hero.level; // who learns nothing stays as he is
        var enemy = GameData.GetAvailableMonsterList().First(static monster => monster.attackMode == AttackMode.ePhysicalAttack);
        MagicBltUI.IncreaseValToMax();
        GameData.userProperty!.goldCoins = 2000;
        string before = Stats(hero);
        var skill = HeroSkillFactory.GenerateByType(type)!;
        skill.SetSkillAttr(HeroSkillTemplete.GetSkillByType(type)!);
        skill.SetOwner(hero);
        skill.isRoot = true;
        foreach (bool isBrokenOff in (bool[])[false, true])
        {
            Actor target = skill.isTargetSelf ? hero : GameData.GetAvailableMonsterList().First(monster => skill.CheckSkillCanEffectMonster(monster));
            if (!skill.CheckIsTrigger(target)) continue;
            skill.SetTarget(target);
            World.Run(1);
            for (int round = 0; round < 1 || !isBrokenOff && (round < skill.attr.round + 3 || skill.IsAttached && round < 40); round++)
            {
                hero.attackActor = enemy; // some skills count only rounds of fighting
                GameData.AutoWork();
                GameData.EventWork();
                World.Run(0.2f);
            }
            if (isBrokenOff) skill.UnInit();
            World.Run(3); // missiles and souls land
            Assert.Equal(before, Stats(hero));
            Assert.DoesNotContain(skill, hero.autoworkList);
        }
    }

    private static string Stats(Hero hero) =>
        $"hp {hero.maxAttr.hp} +{hero.maxAttr.extAttr.hpRate:0.##}, attack {hero.maxAttr.extAttr.atkRate:0.##} {hero.dmgAllBuff} {hero.dmgPhyBuff}, dodge {hero.maxAttr.extAttr.dodgeRate:0.##}, " +
        $"critical {hero.maxAttr.extAttr.criticalAtkRate:0.##}, armor {hero.maxAttr.extAttr.armorRate:0.##}, less damage {hero.maxAttr.extAttr.mgRate:0.##}, " +
        $"held {hero.inactiveStateCount}, states {string.Join(' ', hero.buffStateList.Except([ActorBuffState.eHitCall]).Order())}, unhurt {hero.IsHasBehaviorState(ActorBehaviorState.eCanNotBeHurted)}";
}
