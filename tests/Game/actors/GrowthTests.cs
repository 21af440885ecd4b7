/*
 * Pins the numbers behind levels, attribute points, experience, weapon strength and resistance.
 * Each test calls SetUp for a fresh board, then sets fields of Me or Monsters[0] by hand so that
 * the expected number can be worked out. Where a start value is not fixed, the test reads it first
 * and compares the difference. The expected values also fix the rounding, so a changed formula
 * shows up here first.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>What the hero is at a level, what he learns from whom, and how magic meets resistance.</summary>
public sealed class GrowthTests : BoardTest
{
    /// <summary>With a weapon of 9. The base of his blow grows every fifth level.</summary>
    [Theory]
    [InlineData(2, 10, 217, 1)]
    [InlineData(5, 10, 238, 4)]
    [InlineData(6, 11, 245, 5)]
    [InlineData(20, 13, 343, 19)]
    public void At_a_level(int level, int blow, int life, int points)
    {
        GameData.gameMode = GameMode.eInfinite; // where nobody stops learning at 12
        SetUp();
        (Me.lvlMax, Me.upgradeHpFactor, Me.attrPoints, Me.geniusPoints, Me.exp) = (99, 7, 0, 0, 0);
        // One point short must leave him a level below, and the next point lifts him. For level 20
        // the first call has to climb many levels at once.
        Me.AddExp(HeroLevelAttribute.GetMinExpByLevel(level) - 1);
        Assert.Equal(level - 1, Me.level);
        Me.AddExp(1);
        // Life is 210 and 7 for each level gained: level 6 gives 210 + 5 * 7 = 245. The blow is 9
        // + 1, and one more at 6, 11 and 16, so 13 at level 20.
        Assert.Equal((level, blow, life, 20), (Me.level, Me.CalculateAtk(EquipSlot.eMainHand, true, AttrOperateAction.eGetAll), Me.MaxHp, Me.MaxMp));
        // Each level gained brings one point of either sort, and his life is full afterwards.
        Assert.Equal((points, points, life), (Me.attrPoints, Me.geniusPoints, Me.Hp));
    }

    /// <summary>Ten of them, spent one by one. The blow is one with a sword.</summary>
    [Fact]
    public void A_point_is_worth_what_it_says() => Ledger.Compare(
    [
        (AttrType.eStrength, "blow +10, strength +10"),
        (AttrType.eDex, "dodge +10, dexterity +10, hits +10, left hits +5"),
        (AttrType.eIntelligence, "intelligence +10, resistance +10"),
        (AttrType.eStamina, "stamina +10, vial +30"),
    ], type =>
    {
        var ledger = SetUp();
        Me.attrPoints = 10;
        CommonTooltip.Instance!.ShowPointModify(true);
        var panel = QVXPanel.GetPanel<PointModifyInit>(CommonTooltip.pointModify)!;
        // Goes through the panel as a player would; Single fails if an attribute has no button or
        // two.
        panel.collection.objects.Select(static one => one.Need<ActorAttrManager>()).Single(one => one.attrType == type).OnClick();
        while (Me.attrPoints > 0) panel.OnAddClick();
        return ledger.Tell();
    });

    /// <summary>Dodge of a monster; hits, left hits, dodge, blocks and resistance of the hero.</summary>
    [Fact]
    public void Nobody_is_perfect()
    {
        SetUp();
        // A rate of 900% shows the upper limits, in the order in which Give lists them; the
        // monster's dodge comes first and stops at one half.
        Assert.Equal([0.5f, 0.95f, 0.85f, 1, 0.95f, 0.95f], Give(9));
        // Far below zero all of them stop at 0. Index 1, the hero's hit rate, is left out of this
        // check.
        Assert.Equal([0, 0, 0, 0, 0], Give(-99).Where(static (_, i) => i != 1));

        float[] Give(float rate)
        {
            var all = new BaseAttribute { extAttr = { hitRate = rate, helpHandHitRate = rate, dodgeRate = rate, blkRate = rate, resistRate = rate } };
            foreach (var actor in (Actor[])[Me, Monsters[0]]) actor.AttrMaxEnhance(all, true);
            var mine = Me.finalAttr.extAttr;
            return [Monsters[0].DodgeRate, mine.hitRate, mine.helpHandHitRate, mine.dodgeRate, mine.blkRate, mine.resistRate];
        }
    }

    [Fact]
    public void The_ordinary_dungeon_teaches_up_to_the_twelfth_level()
    {
        SetUp();
        (Me.lvlMax, Me.exp) = (99, 0);
        // Brings him exactly to 12. The large sum after it must not lift him further, although
        // lvlMax would allow 99.
        Me.AddExp(HeroLevelAttribute.GetMinExpByLevel(12));
        Me.AddExp(99_999);
        Assert.Equal(12, Me.level);
    }

    /// <summary>A hero of the tenth level, and somebody who is worth 7.</summary>
    [Theory, InlineData(12, 7), InlineData(9, 7), InlineData(8, 6), InlineData(7, 5), InlineData(6, 2), InlineData(5, 4), InlineData(1, 4)]
    public void Who_is_weaker_teaches_less(int level, int experience)
    {
        // The rows are no falling line: level 6 yields 2, but level 5 yields 4. A simple formula
        // in their place would not fit.
        SetUp();
        (Me.level, Me.lvlMax, Monsters[0].level, Monsters[0].giveExp) = (10, 99, level, 7);
        int before = Me.exp;
        Kill(Monsters[0]);
        Assert.Equal(experience, Me.exp - before);
    }

    /// <summary>
    /// 12.5 becomes 13 and 7.5 becomes 8. Rounding halves to even would give 12 for the first.
    /// </summary>
    [Theory, InlineData(0, 10), InlineData(0.25f, 13), InlineData(-0.25f, 8)]
    public void Some_learn_faster(float rate, int experience)
    {
        SetUp();
        Me.lvlMax = 99;
        Me.AttrMaxEnhance(new BaseAttribute { extAttr = { expRate = rate } }, true);
        int before = Me.exp;
        Me.AddExp(10);
        Assert.Equal(experience, Me.exp - before);
    }

    /// <summary>With 9 points of attack and one of his own.</summary>
    [Theory]
    [InlineData(EquipSubType.eSword, EquipClassType.eSwingClass, 10, 15)]
    [InlineData(EquipSubType.eRod, EquipClassType.eSwingClass, 12, 18)]
    [InlineData(EquipSubType.eSword, EquipClassType.eJabClass, 10, 30)]
    public void Each_weapon_has_its_strength(EquipSubType weapon, EquipClassType use, int blow, int critical)
    {
        // The rod adds a fifth to the blow of 10. A critical blow counts one and a half times when
        // swung, so 12 becomes 18, and three times when thrust, so 10 becomes 30.
        SetUp();
        var item = Me.GetEquipBySlot(EquipSlot.eMainHand)!;
        (item.subType, item.classType) = (weapon, use);
        // Has to be read before the buff, which turns the next result into a critical one.
        int common = Me.GetFinalDmg(EquipSlot.eMainHand);
        Me.AddBuffState(ActorBuffState.eCriticalCall);
        Assert.Equal((blow, critical), (common, Me.GetFinalDmg(EquipSlot.eMainHand)));
    }

    /// <summary>A blow of 10 meets it twice, the magic of a skill or a trap once. Armor does not help.</summary>
    [Theory, InlineData(0, 10, 10), InlineData(0.3f, 5, 7), InlineData(0.5f, 3, 5), InlineData(-0.5f, 23, 15)]
    public void Resistance_keeps_magic_off(float rate, int blow, int spell)
    {
        // With 0.3 the blow is 10 * 0.7 * 0.7 = 4.9, so 5, and the spell 10 * 0.7 = 7. Negative
        // resistance adds: 10 * 1.5 * 1.5 = 22.5, so 23.
        SetUp();
        var target = Monsters[0];
        target.AttrMaxEnhance(new BaseAttribute { extAttr = { resistRate = rate } }, true);
        int life = target.Hp;
        target.BeMagicalAttacked(Me, 0, MagicType.eFire, EquipSlot.eMainHand, isBeatBack: false, needSound: false);
        Assert.Equal((blow, 7), (life - target.Hp, target.curArmor));
        // Taken anew, so that the second overload is measured alone.
        life = target.Hp;
        target.BeMagicalAttacked(10, MagicType.eFire, isBeatBack: false, needSound: false);
        Assert.Equal((spell, 7), (life - target.Hp, target.curArmor));
    }

    [Fact]
    public void A_hero_can_be_written_into_his_row()
    {
        SetUp();
        Assert.False(UserHeroAttribute.UpdateHero(Me, GameData.talvoId)); // he has none
        // UpdateHero only changes a row that is there; it returned false above and made none. This
        // insert gives the row with id 1 that Me is pointed to next.
        new UserHeroAttribute { userId = GameData.talvoId, baseHeroId = Me.id }.InsertDataToDb();
        (Me.userHeroId, Me.exp) = (1, 77);
        Assert.True(UserHeroAttribute.UpdateHero(Me, GameData.talvoId));
        var hero = UserHeroAttribute.GetSelectHero(GameData.talvoId, Me.id)!;
        Assert.Equal((Me.id, 1, 77, 210, 5), (hero.id, hero.userHeroId, UserHeroAttribute.GetDataById(1)!.exp, hero.hp, hero.stamina));
    }
}
