/*
 * Plays hero skills in a live dungeon and checks how they end: stats return to what they were,
 * fires go out, stuns and lost decoys give way. A test enters a level, generates a skill by its
 * type, gives it attributes, an owner and the root flag, and sets the target last, because that is
 * the step that makes it work. GameData.AutoWork moves skills on by a round, while World.Run lets
 * seconds go by for what flies or fades. Level, hero and GameData are shared static state, so each
 * test enters its dungeon before it asks for the hero.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class HeroSkillTests : DungeonTest
{
    /// <summary>
    /// A type added to the enum is tested without a change here, but it needs both a factory case
    /// and a template row, since the test counts on neither being null.
    /// </summary>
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
        GameData.visiableMonsterList.ForEach(static monster => monster.RemoveAllAffix()); // an aura ends with its carrier
        var enemy = GameData.GetAvailableMonsterList().First(static monster => monster.attackMode == AttackMode.ePhysicalAttack);
        MagicBltUI.IncreaseValToMax();
        GameData.userProperty!.goldCoins = 2000;
        // Taken once, after the affixes are gone and the hero is set up, so both passes must come
        // back to the same text.
        string before = Stats(hero);
        var skill = HeroSkillFactory.GenerateByType(type)!;
        skill.SetSkillAttr(HeroSkillTemplete.GetSkillByType(type)!);
        skill.SetOwner(hero);
        skill.isRoot = true;
        // One instance serves both passes: first it runs out, then it is cast again and ended by
        // UnInit. A pass whose target is refused is skipped without a check.
        foreach (bool isBrokenOff in (bool[])[false, true])
        {
            // Chosen anew in each pass, since the first cast may have killed its monster.
            Actor target = skill.isTargetSelf ? hero : GameData.GetAvailableMonsterList().First(monster => skill.CheckSkillCanEffectMonster(monster));
            if (!skill.CheckIsTrigger(target)) continue;
            skill.SetTarget(target);
            World.Run(1);
            // && binds before ||, so one round is played in any case, and a skill to be broken off
            // gets no more. Otherwise an attr.round of 2 gives at least 5 rounds, and a skill
            // still attached then goes on until it lets go or 40 are played.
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

    /// <summary>He is on the stairs already: nobody is left to burn, and nothing burns on.</summary>
    [Fact]
    public void A_fire_that_was_called_on_one_floor_is_not_seen_on_the_next()
    {
        Dungeon.Enter(7);
        Dungeon.OpenAll();
        string[] fires = ["hexagram", "skill_mn_2_hero"];
        Cast(SkillType.eUndead);
        // Both objects must be there first, or their absence on the next floor would prove
        // nothing.
        Assert.All(fires, static fire => Assert.NotNull(SceneObject.Find(fire)));
        GorvathScene.GotoLevel(8);
        World.Run(4);
        Assert.Equal(8, GameData.GetCurrentLevel());
        Assert.All(fires, static fire => Assert.Null(SceneObject.Find(fire)));
    }

    /// <summary>Its shell is broken, or it found no place to stand.</summary>
    [Theory, InlineData(SkillType.eMagicCall), InlineData(SkillType.eMagicCallEx)]
    public void Who_has_lost_his_decoy_can_call_another(SkillType type)
    {
        Dungeon.Enter(7);
        var hero = Hero.GetCurHero()!;
        MagicBltUI.IncreaseValToMax();
        GameData.usableGridList.Clear();
        var slot = SkillUI.GetSkillAtIndex(0)!;
        SkillUI.InitSkill(slot, HeroSkillTemplete.GetSkillByType(type)!);
        Insist();
        Assert.True(hero.Mp < hero.MaxMp);
        World.Frame();
        // ForEach does nothing on an empty list, so this step fits a decoy that stands as well as
        // one that was never placed.
        GameData.puppetList.ForEach(static decoy => decoy.LoseAllHp());
        World.Frame();
        GameData.AutoWork();
        // Mana is full again from here, so only the second cast can satisfy the last assertion.
        MagicBltUI.IncreaseValToMax();
        hero.RestoreAllMagic();
        Insist();
        Assert.True(hero.Mp < hero.MaxMp);

        void Insist() // he was warned that there is no place
        {
            World.Run(0.5f);
            slot.OnLeftClick();
            World.Run(1.1f);
            slot.OnLeftClick();
        }
    }

    /// <summary>It slips under another cover while he looks at it, and is whole again.</summary>
    [Fact]
    public void A_dirty_look_is_not_given_back_to_whom_it_no_longer_weakens()
    {
        Dungeon.Enter(7);
        Dungeon.OpenAll();
        var monster = GameData.GetAvailableMonsterList()[0];
        int blow = monster.GetDamgeVal();
        var skill = Cast(SkillType.eBleedingPlus);
        Assert.True(monster.GetDamgeVal() < blow);
        // The reset comes before the skill ends. The weakening is gone by then, and an UnInit that
        // still added its share back would leave the blow above its first value.
        monster.ForceInitEx();
        skill.UnInit();
        Assert.Equal(blow, monster.GetDamgeVal());
    }

    /// <summary>Luck chooses between traps and monsters only where both are hidden.</summary>
    [Theory]
    [InlineData(MaskGridBindType.eTrap, 1)]
    [InlineData(MaskGridBindType.eMonster, 0)]
    public void A_hunch_is_about_what_there_is(MaskGridBindType left, float fate)
    {
        Dungeon.Enter(7);
        var gone = left == MaskGridBindType.eTrap ? MaskGridBindType.eMonster : MaskGridBindType.eTrap;
        // Unbinds the covers of the other kind, so the cast has only one kind left to point at.
        GridWork.GetGridListByBindType(gone).ForEach(static cover => cover.RemoveBindObject());
        Chance.Rules = new Certain { Fate = fate };
        Cast(SkillType.eMarker);
        GameData.AutoWork();
        World.Run(1);
        Assert.Contains(GridWork.GetGridListByBindType(left), static cover => cover.clearObjs.Count > 0);
    }

    [Theory, InlineData(SceneType.eMain), InlineData(SceneType.eSubCommon), InlineData(SceneType.eSubArena)]
    public void A_killing_spree_grows_wherever_he_kills(SceneType place)
    {
        Dungeon.Enter(7);
        Dungeon.OpenAll();
        GameData.curSceneType = place;
        var hero = Hero.GetCurHero()!;
        // Read ahead of the cast, so the 6 below is the bonus of the cast and of one kill
        // together.
        int before = hero.dmgPhyBuff;
        Cast(SkillType.eAtkEx);
        GameData.GetAvailableMonsterList()[0].ChangeState(ActorState.eDied, false);
        World.Frame();
        GameData.AutoWork();
        Assert.Equal(before + 6, hero.dmgPhyBuff);
        GameData.curSceneType = SceneType.eMain;
    }

    /// <summary>Blows that stun and some props work as skills do, too.</summary>
    [Fact]
    public void A_curse_that_makes_skills_dearer_leaves_free_what_costs_no_mana()
    {
        Dungeon.Enter(7);
        Dungeon.OpenAll();
        var hero = Hero.GetCurHero()!;
        // A surcharge of 1 has to show in FullCost, which becomes mpCost + 1, but not in the
        // hero's mana after a stun made by HeroStunSkill.Cast.
        Hero.skillCostBuff = 1;
        hero.RestoreAllMagic();
        HeroStunSkill.Cast(hero, GameData.GetAvailableMonsterList()[0], 2);
        Assert.Equal(hero.MaxMp, hero.Mp);
        var paid = HeroSkillTemplete.GetSkillByType(SkillType.eAtk)!;
        Assert.Equal(paid.mpCost + 1, paid.FullCost);
    }

    /// <summary>The stars stay as long as one of two stuns does.</summary>
    [Fact]
    public void The_longer_of_two_stuns_is_seen_to_its_end()
    {
        Dungeon.Enter(7);
        Dungeon.OpenAll();
        var monster = GameData.GetAvailableMonsterList()[0];
        foreach (int rounds in (int[])[1, 3]) SkillBase.MakeStatus<HeroStunSkill>(null, rounds).SetTarget(monster);
        // The query is lazy: the rounds are played while Assert.Equal walks it. AutoWork runs
        // before each reading, so a stun of 3 rounds is read as two true pairs and is gone at the
        // third.
        var seen = Enumerable.Range(0, 4).Select(_ =>
        {
            GameData.AutoWork();
            return (monster.IsStill(), monster.deBufferList.Exists(static one => one.type == ActorDebuffState.eStun && one.obj.IsShown));
        });
        Assert.Equal([(true, true), (true, true), (false, false), (false, false)], seen);
    }

    /// <summary>
    /// Aims at the hero whatever the skill is, and does not ask CheckIsTrigger first. The skill is
    /// returned so that a test can end it by hand.
    /// </summary>
    private static SkillBase Cast(SkillType type)
    {
        var skill = HeroSkillFactory.GenerateByType(type)!;
        skill.SetSkillAttr(HeroSkillTemplete.GetSkillByType(type)!);
        skill.SetOwner(Hero.GetCurHero());
        skill.isRoot = true;
        skill.SetTarget(Hero.GetCurHero()!);
        return skill;
    }

    /// <summary>
    /// Two decimals hide the float remains of adding and taking away. States are sorted because
    /// their order may change, and Except also drops duplicates, so a state held twice reads like
    /// one held once.
    /// </summary>
    private static string Stats(Hero hero) =>
        $"hp {hero.maxAttr.hp} +{hero.maxAttr.extAttr.hpRate:0.##}, attack {hero.maxAttr.extAttr.atkRate:0.##} {hero.dmgAllBuff} {hero.dmgPhyBuff}, " +
        $"dodge {hero.maxAttr.extAttr.dodgeRate:0.##}, critical {hero.maxAttr.extAttr.criticalAtkRate:0.##}, " +
        $"armor {hero.maxAttr.extAttr.armorRate:0.##}, less damage {hero.maxAttr.extAttr.mgRate:0.##}, " +
        $"held {hero.inactiveStateCount}, states {string.Join(' ', hero.buffStateList.Except([ActorBuffState.eHitCall]).Order())}, " +
        $"unhurt {hero.IsHasBehaviorState(ActorBehaviorState.eCanNotBeHurted)}";
}
