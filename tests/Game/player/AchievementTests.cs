/*
 * Checks for each listed achievement that the number just below its threshold leaves it locked and
 * that the threshold unlocks it. Numbers pairs the threshold with an action that brings the game
 * to a given number. The test runs this action twice after one set-up, the lower number first, and
 * reads IsUnlocked after each.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>Achievements that ask for a number: one less is not enough.</summary>
public sealed class AchievementTests : BoardTest
{
    /// <summary>
    /// Reach is given the number to arrive at. Where it calls something that adds, it passes the
    /// difference: 400 after 399 adds 1.
    /// </summary>
    private static readonly Dictionary<AchType, (int Enough, Action<int> Reach)> Numbers = new()
    {
        [AchType.eACH33] = (400, static life => Me.AttrMaxEnhance(new BaseAttribute { hp = life - Me.maxAttr.hp }, true)),
        [AchType.eACH34] = (20, static mana => Me.AttrMaxEnhance(new BaseAttribute { magic = mana - Me.maxAttr.magic }, true)),
        [AchType.eACH76] = (5, static points =>
        {
            (Me.baseAttr.strength, Me.baseAttr.dex, Me.baseAttr.intelligence, Me.baseAttr.stamina) = (points, 5, 5, 5);
            Me.InitAttr(isReset: false, isInitEquip: false, isInitBase: false);
        }),
        [AchType.eACH10] = (80, static souls => MagicBltUI.IncMaxLvl(souls - MagicBltUI.MaxMagicVal)),
        [AchType.eACH77] = (101, static blow =>
        {
            Me.dmgAllBuff = blow - 10;
            Me.GetFinalDmg(EquipSlot.eMainHand);
        }),
        [AchType.eACH1] = (10, Rise),
        [AchType.eACH4] = (12, Rise),
        [AchType.eACH27] = (200, static kills =>
        {
            // For 200 this is 199, so that the kill itself brings the last one.
            DataStatistics.data.killNormalMonsterCounts = kills - 1;
            Kill(Add());
        }),
        [AchType.eACH28] = (15, static elites =>
        {
            DataStatistics.data.killEliteMonsterCounts = elites;
            Kill(Add());
        }),
    };

    [Fact]
    public void Only_who_has_enough_earns_them() => Ledger.Compare(Numbers.Select(static one => (one.Key, "False True")), type =>
    {
        SetUp();
        DataStatistics.Reset();
        // An award left over from the row before would turn the first answer into True.
        GameService.Awards.achievements.Clear();
        return string.Join(' ', ((int[])[Numbers[type].Enough - 1, Numbers[type].Enough]).Select(number =>
        {
            Numbers[type].Reach(number);
            return GameService.IsUnlocked(type);
        }));
    });

    private static void Rise(int level)
    {
        (Me.lvlMax, Me.exp) = (99, 0);
        // Counted from zero, the least experience of a level lands right on it.
        Me.AddExp(HeroLevelAttribute.GetMinExpByLevel(level));
    }
}
