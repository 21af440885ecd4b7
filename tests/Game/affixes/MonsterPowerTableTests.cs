/*
 * Plays one short fight for each row of a table and compares what changed in its steps with the
 * text of the row. Try prepares the board, gives the power to the first monster and lets a Ledger
 * tell the changes after each of six steps. The same fight without any power is played first, and
 * steps that tell the same as there become dots, so a row holds just what the power adds or
 * prevents. Two further tests look at sleep and at misses.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>What the powers of a monster do in a fight, on the board of <see cref="BoardTest"/>.</summary>
public sealed class MonsterPowerTableTests : BoardTest
{
    /// <summary>
    /// The power of a, its value, and what changes: when a has it | when a strikes the hero | when he strikes back | in each of two rounds |
    /// when a is killed. What would happen without it is a dot.
    /// </summary>
    private static readonly (MonsterAffixType Type, float Val, string Told)[] Powers =
    [
        (MonsterAffixType.eMagicResist, 0.25f, "a resistance +25"),
        (MonsterAffixType.eSpecialAttack, 0, ". | armor -8"),
        (MonsterAffixType.eIronSkin, 0.25f, "a less harm +25 | . | a life -1, a armor -7"),
        (MonsterAffixType.eRebirth, 0.25f, ". | . | . | . | . | a life -197"),
        (MonsterAffixType.ePuncture, 0, ". | life -4"),
        (MonsterAffixType.eThornArmor, 0, ". | . | armor -4, a life -3, a armor -7"),
        (MonsterAffixType.eSuckBlood, 2.9f, "a powers +1"),
        (MonsterAffixType.eMagicBurning, 0, "a powers +1 | mana -4"),
        (MonsterAffixType.eMagicBurningEx, 2.9f, "a powers +1 | mana -2, armor -4"),
        (MonsterAffixType.eAnger, 2.9f, ". | . | . | . | a life +2, a blow +2"),
        (MonsterAffixType.ePhysicalImmune, 0, ". | . | -"),
        (MonsterAffixType.eDeathLine, 0, ". | . | . | . | . | a life -296"),
        (MonsterAffixType.eMgSunder, -0.5f, "less harm -50 | armor -6 | . | . | . | less harm +50, souls +1, a dead"),
        (MonsterAffixType.eArmorSunder, 2.9f, "a powers +1 | armor -6"),
        (MonsterAffixType.eEliteShareLife, 0, ". | . | b life -6, c life -1, c armor -5"),
        (MonsterAffixType.eDmgTransfer, 0, ". | . | b life -20"),
        (MonsterAffixType.eEliteHp2Atk, 0, "a blow +61 | life -45, armor -20"),
        (MonsterAffixType.eEliteArmorSuck, 0, "armor -20, a blow +20 | life -24"),
        (MonsterAffixType.eEtch, 2.9f, ". | . | . | . | . | souls +1, harm taken +2, a dead"),
        (MonsterAffixType.eWeaken, -2.9f, ". | . | . | . | . | blow -2, souls +1, a dead"),
        (MonsterAffixType.eCurse, -2.9f, ". | . | . | . | . | life -2, most life -2, souls +1, a dead"),
    ];

    [Fact]
    public void Each_power_does_what_it_says()
    {
        // For Try, eUnknow means that no power is given, so this is the fight to measure the
        // others by.
        var plain = Try(MonsterAffixType.eUnknow, 0);
        Ledger.Compare(Powers.Select(static one => ((one.Type, one.Val), one.Told)), one =>
        {
            var told = Try(one.Type, one.Val);
            // Whole steps are compared, not single numbers. A "-" can therefore stand in a row:
            // the plain fight changed something in that step and this one nothing, as when the
            // blow of the hero does no harm to ePhysicalImmune.
            for (int i = 0; i < told.Count; i++) if (told[i] == plain[i]) told[i] = ".";
            while (told[^1] == ".") told.RemoveAt(told.Count - 1);
            return string.Join(" | ", told);
        });
    }

    [Fact]
    public void Who_sleeps_wakes_when_he_is_struck()
    {
        SetUp();
        SkillBase.MakeStatus<SleepSkill>(Me, 1).SetTarget(Monsters[0]);
        // Five rounds go by first, to show that time alone doesn't wake him.
        for (int round = 0; round < 5; round++) PassRound();
        Assert.True(Monsters[0].IsStill());
        // Just the mark of a blow is set, without any harm, and the next round acts on it.
        Monsters[0].isBeHited = true;
        PassRound();
        Assert.False(Monsters[0].IsStill());
    }

    /// <summary>Half of his blows would miss; after a miss the next one can't.</summary>
    [Fact]
    public void Who_has_missed_hits_more_easily()
    {
        SetUp();
        var monster = Monsters[0];
        Assert.Equal([false, true, false], Enumerable.Range(0, 3).Select(_ => monster.HitSamples(0.5f)));
    }

    private List<string> Try(MonsterAffixType type, float val)
    {
        var ledger = SetUp();
        var a = Monsters[0];
        // Set before the base is read, so it isn't told itself, but gives the blows armor to take.
        Me.curArmor = 20;
        // The answer is dropped; the call makes the present state the base. The power comes after
        // it, so what it gives at once is told in the first step.
        ledger.Tell();
        if (type != MonsterAffixType.eUnknow)
        {
            var power = Power(type, val);
            a.affixList.Add(power);
            MonsterAffixFactory.GenerateByType(type)!.Activate(power, a);
            a.InitAttr(isReset: false, isInitEquip: false, isInitBase: false);
        }
        // The elements are worked out from left to right, and each one acts, lets time run and
        // reads. Their order is that of the columns in the table, and every step goes on from what
        // the one before has left.
        List<string> told =
        [
            Then(0.1f, GameData.EventWork), Then(0.4f, () => a.Attack(Me, true)), Then(0.4f, () => Me.Attack(a, true)),
            Then(0.3f, PassRound), Then(0.3f, PassRound),
            Then(1, () => { a.attackActor = Me; a.LoseAllHp(); }),
        ];
        // The deaths of some carriers change the hero (harm taken +2, blow -2, most life -2 in the
        // table); that is taken back before the next row is tried.
        EtchAffix.Cleaner();
        WeakenAffix.Cleaner();
        CurseAffix.Cleaner();
        return told;

        string Then(float seconds, Action act)
        {
            act();
            World.Run(seconds);
            return ledger.Tell();
        }
    }
}
