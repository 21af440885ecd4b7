/*
 * Checks how auras of monsters reach the others on the board, and that they end with their
 * carriers. The table of auras is played by Try, which wakes the power on a and then on b, lets a
 * fourth monster come and die, kills a and b, and joins what the ledger tells after these steps.
 * The other tests activate a power by hand on one of the three monsters and look at armor,
 * shields, life or blows. GoAside leads the hero to a side view and back, where an aura might be
 * given a second time. GameData.EventWork has to run after a change before its effect is read.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>What the aura of a monster gives to whom, and for how long.</summary>
public sealed class AuraTests : BoardTest
{
    /// <summary>c is a boss. What changes: when a carries it | when b does, too | when a fourth one comes and dies | when a dies | when b dies.</summary>
    private static readonly (MonsterAffixType Type, string Told)[] Auras =
    [
        (MonsterAffixType.eEliteAttackCall, "a blow +2, b blow +2, c blow +2 | - | - | a dead | b dead, c blow -2"),
        (MonsterAffixType.eHurtAura, "a blow +2, b blow +2, c blow +2 | - | - | a dead | b dead, c blow -2"),
        (MonsterAffixType.eEliteLifeAura, "a life +200, b life +200, c life +200 | - | - | a dead | b dead, c life -200"),
        (MonsterAffixType.eEliteResistAura, "a resistance +50, b resistance +50, c resistance +50 | - | - | a dead | b dead, c resistance -50"),
        (MonsterAffixType.eMgAura, "a less harm +50, b less harm +50, c less harm +50 | - | - | a dead | b dead, c less harm -50"),
        (MonsterAffixType.eGuard, "a armor +5, b armor +5, c armor +5 | - | - | a dead | b dead, c armor -5"),
        (MonsterAffixType.eEliteGuardOnce,
            "a eBlockOnce, b eBlockOnce, c eBlockOnce | - | - | a dead, not a eBlockOnce | b dead, not b eBlockOnce, not c eBlockOnce"),
        (MonsterAffixType.eEliteUndeadAura, "c eUndeadEx | - | - | a dead | b dead, not c eUndeadEx"),
        (MonsterAffixType.eAtkAuraEx, "- | a blow +2, b blow +2 | - | a dead, b blow -2 | b dead"),
        (MonsterAffixType.eAtkAuraOfBoss, "c blow +2 | c blow +2 | - | a dead, c blow -2 | b dead, c blow -2"),
        (MonsterAffixType.eMgAuraOfBoss, "c less harm +50 | c less harm +50 | - | a dead, c less harm -50 | b dead, c less harm -50"),
        (MonsterAffixType.eMgAuraOfNormal, "b less harm +50 | a less harm +50 | - | a dead, b less harm -50 | b dead"),
    ];

    /// <summary>
    /// A row is read against what Try returns for its type. Where both carriers give the same
    /// thing, the death of a takes nothing back, since b still carries it, and c loses it when b
    /// dies. The two attack and harm auras for bosses add up instead: c gets +2 from a and +2 from
    /// b, and loses 2 with each death.
    /// </summary>
    [Fact]
    public void Each_aura_gives_what_it_says_as_long_as_somebody_carries_it() => Ledger.Compare(Auras, Try);

    /// <summary>What blows have taken of it stays lost.</summary>
    [Fact]
    public void Armor_of_an_aura_is_given_once_however_often_the_hero_goes_aside()
    {
        SetUp();
        var (guard, other) = (Monsters[0], Monsters[1]);
        (other.maxArmor, other.curArmor) = (10, 0);
        // Half of the other's greatest armor of 10 gives the 5 expected below.
        var power = Power(MonsterAffixType.eGuard, 0.5f);
        guard.affixList.Add(power);
        MonsterAffixFactory.GenerateByType(power.type)!.Activate(power, guard);
        GameData.EventWork();
        World.Run(0.1f);
        Assert.Equal(5, other.curArmor);
        // Stands for 2 points lost to blows. Armor given anew would show as more than 3, and three
        // trips would let it add up.
        other.curArmor = 3;
        GoAside(times: 3);
        Assert.Equal(3, other.curArmor);
    }

    /// <summary>It would be a rest for the monsters.</summary>
    [Fact]
    public void Broken_shields_and_lost_life_stay_so_when_the_hero_goes_aside()
    {
        SetUp();
        var (guard, struck, whole) = (Monsters[0], Monsters[1], Monsters[2]);
        MonsterAffixAttribute[] powers = [Power(MonsterAffixType.eEliteGuardOnce, 0), Power(MonsterAffixType.eEliteLifeAura, 0.5f)];
        guard.affixList.AddRange(powers);
        foreach (var power in powers) MonsterAffixFactory.GenerateByType(power.type)!.Activate(power, guard);
        GameData.EventWork();
        World.Run(0.1f);
        // One monster loses its shield and half of its life while the third is left whole, so
        // State shows both a wrong gift to the first and a wrong loss of the other.
        struck.RemoveBuffState(ActorBuffState.eBlockOnce);
        struck.LoseHp(struck.MaxHp / 2);
        var before = State();
        GoAside(times: 3);
        Assert.Equal(before, State());

        (int, int, int, bool, bool) State() =>
            (struck.Hp, struck.MaxHp, whole.Hp, struck.IsHasBuffState(ActorBuffState.eBlockOnce), whole.IsHasBuffState(ActorBuffState.eBlockOnce));
    }

    /// <summary>It flashes for a block that is given, and not when it goes.</summary>
    [Fact]
    public void A_shield_is_shown_only_to_whom_it_is_given()
    {
        SetUp();
        var guard = Monsters[0];
        new GuardAllMonsterAffix().Activate(Power(MonsterAffixType.eEliteGuardOnce, 0), guard);
        // One shield for each of the three monsters, the guard among them. Three seconds later the
        // flash is gone, though the block itself need not be.
        Assert.Equal(3, Shields());
        World.Run(3);
        Assert.Equal(0, Shields());
        guard.LoseAllHp();
        GameData.EventWork();
        World.Run(0.2f);
        Assert.Equal((ActorState.eDied, 0), (guard.state, Shields()));

        // An object turns up once for each of its components, so the owners are made distinct
        // before they are counted.
        static int Shields() =>
            World.Roots.Sum(static root => root.All<Component>().Select(static part => part.Owner).Distinct().Count(static one => one.Name == "shield_guai"));
    }

    /// <summary>Else the player would strike it for ever.</summary>
    [Fact]
    public void It_is_seen_who_keeps_the_others_alive()
    {
        SetUp();
        var (keeper, other) = (Monsters[0], Monsters[2]);
        keeper.affixList.Add(Power(MonsterAffixType.eEliteUndeadAura, 0));
        new UndeadAuraAffix().Activate(keeper.affixList[^1], keeper);
        // An ordinary wound must show no heart. Only the blow that would have killed, and leaves 1
        // life, brings it.
        other.LoseHp(1);
        Assert.DoesNotContain(World.Roots, HasHeart);
        other.LoseAllHp();
        Assert.Equal(1, other.Hp);
        Assert.Contains(World.Roots, HasHeart);

        static bool HasHeart(SceneObject root) => root.GetBelow<HpFlyFx>() is { restore: false };
    }

    [Fact]
    public void Totems_feed_the_hero_and_tame_the_others_while_they_stand()
    {
        SetUp();
        var (totem, other) = (Monsters[0], Monsters[2]);
        // Read before any affix is given, so that it is the plain blow which both readings below
        // must find again.
        int blow = other.GetDamgeVal();
        foreach (var affix in (AffixSkillBase[])
            [new BloodTotemAffix(), new MagicTotemAffix(), new HpRestoreLockTotemAffix(), new AtkUpLockTotemAffix()]) affix.Activate(null, totem);
        // With the same type and value the table above has blow +2, yet here the blow must stay as
        // it was, because of the totem that locks it. Once the totem is dead the aura has gone
        // with it, and the blow is still the plain one.
        new AtkAuraAffix().Activate(Power(MonsterAffixType.eEliteAttackCall, 0.5f), totem);
        Assert.Equal((6, 2, 100, blow), Read());
        Kill(totem);
        Assert.Equal((4, 1, 100, blow), Read());

        (int Vial, int Mana, int Life, int Blow) Read()
        {
            (other.Hp, int mana) = (100, Me.Mp);
            // Life is put back to 100 and the mana noted before this, so the two readings start
            // alike. The mana told is what was won in between: 2 for a restored 1 while the totem
            // stands, 1 afterwards.
            GameData.EventWork();
            Me.RestoreMagic(1);
            other.RestoreHp(10);
            return (BloodItem.restoreBase, Me.Mp - mana, other.Hp, other.GetDamgeVal());
        }
    }

    private static void GoAside(int times)
    {
        for (; times > 0; times--)
        {
            SideView.Enter(SceneType.eSubCommon, SubScene.Template);
            World.Run(0.5f);
            SideView.Leave();
            World.Run(0.5f);
            // Runs after he is back, so that an aura which would be given again has its chance
            // before the test looks.
            GameData.EventWork();
            World.Run(0.1f);
        }
    }

    private string Try(MonsterAffixType type)
    {
        var ledger = SetUp();
        var (a, b, c) = (Monsters[0], Monsters[1], Monsters[2]);
        b.isHasMagicTag = false;
        c.monsterLvlType = MonsterLevelType.eBoss;
        foreach (var one in Monsters) one.maxArmor = 10;
        // The 2.9 shows that this aura adds a whole number with the fraction cut off, blow +2 in
        // the table. The others take 0.5 as a share, such as 5 of the greatest armor of 10.
        var power = Power(type, type == MonsterAffixType.eAtkAuraEx ? 2.9f : 0.5f);
        // Both carry the power in their lists from the start, but it works only from the moment
        // Awake activates it for one of them.
        foreach (var one in (Monster[])[a, b]) one.affixList.Add(power);
        // Reads and drops the changes made by the preparations, so that the first column begins
        // with a.
        ledger.Tell();
        List<string> told = [Then(() => Awake(a)), Then(() => Awake(b))];
        var other = Add();
        // What the coming of the fourth one changes is dropped here, and the third column holds
        // only what its death does.
        ledger.Tell();
        return string.Join(" | ", [.. told, Then(() => Kill(other)), Then(() => Kill(a)), Then(() => Kill(b))]);

        void Awake(Monster carrier) => MonsterAffixFactory.GenerateByType(type)!.Activate(power, carrier);

        // The events are worked off before the ledger is read, or the change would be told one
        // column too late.
        string Then(Action act)
        {
            act();
            GameData.EventWork();
            return ledger.Tell();
        }
    }
}
