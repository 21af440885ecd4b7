using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>Whatever an affix gives, it takes back when it goes: nothing of it may stay with the hero, the run or the program.</summary>
public sealed class GiveAndTakeTests : AffixTest
{
    /// <summary>What is meant to last.</summary>
    private static readonly Type[] Final = [typeof(EvilDebuffAffix), typeof(CombateDebuffAffix), typeof(GoblinDebuffOutAffix)];

    private static IEnumerable<AffixSkillBase> ForHeroes() =>
    [
        .. All<EquipPrefixType>(EquipPrefixFactory.GenerateByType), .. All<EquipSuffixType>(EquipSuffixFactory.GenerateByType),
        .. All<GodBuffType>(GodBuffAffixFacotry.GenerateByType), .. All<GodDebuffType>(GodDebuffAffixFactory.GenerateByType),
        .. All<GodDebuffType>(GodOutDebuffAffixFactory.GenerateByType), .. All<GeniusAffixType>(GeniusAffixFactory.GenerateByType),
        new ExtraStrongAffix(), new PowerAttackAffix(), new DodgeIncByHpDecAffix(), // nobody gives them yet
    ];

    [Theory, InlineData(2), InlineData(-2), InlineData(0.25f)]
    public void The_hero_is_who_he_was(float val)
    {
        foreach (var affix in ForHeroes().Where(static one => !Final.Contains(one.GetType())))
        {
            string before = Describe(Me);
            Give(affix, Me, val);
            PassRound();
            affix.RemoveTarget();
            affix.RemoveTarget(); // the end of a run takes some of them twice
            Me.gridRoundAffixList.Clear();
            if (affix is HpRestoreExAffix) Me.combatAtkAffixList.Remove(affix); // stays with the living
            MbBaseIncAffix.isEnable = false;
            Me.InitAttr(isReset: false, isInitEquip: false, isInitBase: false);
            Assert.True(before == Describe(Me), $"{affix.GetType().Name} leaves something behind:\n{before}\n\n{Describe(Me)}");
        }
    }

    [Fact]
    public void Monsters_leave_nothing_of_their_powers_when_they_die()
    {
        foreach (var type in Enum.GetValues<MonsterAffixType>())
        {
            if (MonsterAffixFactory.GenerateByType(type) is null) continue;
            if (GridWork.GetAllGridList().Count < 20) Enter();
            string before = Describe(Me);
            Me.finalAttr.hp = 9999; // the dead leave some of their things to others
            var (one, two) = (Add(type, 0.5f), Add(type, 0.5f));
            PassRound();
            PassRound();
            one.Attack(Me, true);
            one.StopAllAnim();
            World.Run(0.3f);
            if (type == MonsterAffixType.eEliteArmorSuck) Me.InitCurArmor();
            while (GameData.visiableMonsterList.FirstOrDefault() is Monster monster) Kill(monster);
            Kill(one);
            Kill(two);
            CurseAffix.Cleaner();
            EtchAffix.Cleaner();
            WeakenAffix.Cleaner();
            MagicBltUI.ResetMagicVal();
            World.Run(1);
            MagicBltUI.ResetMagicVal();
            Assert.True(before == Describe(Me), $"{type} leaves something behind:\n{before}\n\n{Describe(Me)}");
        }
    }

    /// <summary>Its card shows no powers then, so it must strike like any other. Free covers and less dodge stay: they are good for the hero.</summary>
    [Fact]
    public void Who_is_washed_has_nothing_left_of_his_powers()
    {
        string plain = Wash(Add());
        foreach (var type in Enum.GetValues<MonsterAffixType>().Except([MonsterAffixType.eUnblock, MonsterAffixType.eDodgeDec]))
        {
            if (MonsterAffixFactory.GenerateByType(type) is null) continue;
            if (GridWork.GetAllGridList().Count < 20) Enter();
            Me.curArmor = 9;
            string washed = Wash(Add(type, 2));
            Assert.True(plain == washed, $"{type} is still there:\n{plain}\n\n{washed}");
        }

        static string Wash(Monster monster)
        {
            PassRound();
            PassRound();
            LoseAffixSkill.Strip(monster);
            monster.RemoveBuffState(ActorBuffState.eDefUp); // it keeps the armor that it had from itself
            monster.RemoveBuffState(ActorBuffState.eEliteGridLock); // who has held every cell shut is remembered for it
            string told = $"blow {monster.GetDamgeVal()} {monster.actionSeq}, shares {monster.isShareHp}\n{SaveText.Write(monster.finalAttr)}\n"
                + $"{string.Join(' ', monster.buffStateList)} {string.Join(' ', monster.behaviorList)}";
            monster.Owner.Destroy();
            GameData.visiableMonsterList.Remove(monster);
            return told;
        }
    }

    /// <summary>Those that change his stats, too: the next run begins without them.</summary>
    [Fact]
    public void Who_is_rid_of_all_powers_is_as_before()
    {
        string before = Describe(Me);
        Give(new StrengthAffix(), Me, 3);
        Assert.NotEqual(before, Describe(Me));
        Me.RemoveAllAffix();
        Assert.Equal(before, Describe(Me));
    }

    private static IEnumerable<AffixSkillBase> All<T>(Func<T, AffixSkillBase?> make) where T : struct, Enum =>
        Enum.GetValues<T>().Select(make).OfType<AffixSkillBase>();
}
