/*
 * Checks hero passives and floor-bound affixes by how the hero's own numbers change. Take makes a
 * skill and activates it on the shared hero Me, then the tests kill, pass rounds or enter a floor
 * and compare with a value read beforehand. Kill counters and enable flags are static, so what a
 * test leaves in them outlives the skill that used them.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class PassiveSkillTests : AffixTest
{
    private static T Take<T>() where T : AffixSkillBase, new()
    {
        var skill = new T();
        skill.Activate(new AffixBaseAttribute(), Me);
        return skill;
    }

    [Theory, InlineData(7, 27, 7), InlineData(0, 20, 0)]
    public void A_new_floor_heals_by_kills(int kills, int byKills, int byRate)
    {
        World.Run(1); // the floor has begun
        Me.baseAttr.hp = 200;
        Me.ForceInit();
        Assert.Equal(200, Me.MaxHp);
        // Both counters are static and are set before AutoWork, which spends them: 7 kills heal 20
        // + 7 = 27 by one skill and 7 by the other, no kills heal 20 and 0.
        HeroLifeRestoreSkill.killCount = HeroLifeRestoreByRateSkill.killCount = kills;
        Assert.Equal((byKills, byRate), (Healed(Take<HeroLifeRestoreSkill>()), Healed(Take<HeroLifeRestoreByRateSkill>())));
        Assert.Equal((0, 0), (HeroLifeRestoreSkill.killCount, HeroLifeRestoreByRateSkill.killCount));

        static int Healed(AffixSkillBase skill)
        {
            // Half of the 200 is missing, so neither heal is cut off at the maximum.
            Me.Hp = 100;
            skill.AutoWork(); // at once: the floor is saved with it
            return Me.Hp - 100;
        }
    }

    [Fact]
    public void Skulls_count_on_their_floor()
    {
        var skill = Take<HeroAtkUpBySkullSkill>();
        int before = Me.dmgAllBuff;
        Kill(Add());
        Kill(Add());
        PassRound();
        Assert.Equal(before + 2, Me.dmgAllBuff);
        Enter();
        Assert.Equal(before, Me.dmgAllBuff);
        skill.RemoveTarget();
    }

    /// <summary>A run that is put aside begins its floor anew, without those who have died on it.</summary>
    [Fact]
    public void Skulls_are_not_saved_behind_a_gate()
    {
        int before = Me.dmgAllBuff;
        Take<HeroAtkUpBySkullSkill>();
        Kill(Add());
        PassRound();
        SideView.Enter(SceneType.eSubCommon, SubScene.Template);
        PassRound();
        Assert.Equal(before + 1, Me.dmgAllBuff);
        // The round has already counted the skull for him, but the stash must hold the value
        // without it.
        Assert.Equal(before, QVXStash.MakeStash(isForceQuit: true).heroStash!.dmgAllBuff);
    }

    [Fact]
    public void What_cells_have_given_ends_with_the_floor()
    {
        int before = Me.dmgPhyBuff;
        var affix = Give(new GridRoundPhyDmgAffix(), Me, 3);
        affix.AutoWork();
        affix.AutoWork();
        Assert.Equal(before + 6, Me.dmgPhyBuff);
        Dungeon.Enter(6);
        Assert.Equal(before, Me.dmgPhyBuff);
    }

    [Fact]
    public void Gifts_end_with_the_run()
    {
        foreach (var type in Enum.GetValues<PassiveSkillType>())
        {
            if (HeroPassiveSkillFactory.GenerateByType(type) is not { } skill) continue;
            string before = Describe(Me);
            skill.Activate(new AffixBaseAttribute(), Me);
            PassRound();
            skill.RemoveTarget();
            // The second call must take nothing off again, or the two descriptions would differ.
            skill.RemoveTarget();
            Assert.True(before == Describe(Me), $"{type} leaves something behind:\n{before}\n\n{Describe(Me)}");
        }
        Assert.False(HeroBloodGiftSkill.isEnable || HeroLifeRestoreByBeAttackedSkill.isEnable || HeroResotreHpByUsePropSkill.isEnable);
    }
}
