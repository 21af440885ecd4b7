/*
 * Checks that perks bought for good change the game by the right amount. The main test enters the
 * first floor, buys a perk, starts over as a new run would and compares two results of Measure,
 * which turns each kind of perk into one whole number. Hero, GameData and Chance.Rules are shared
 * static state, and Measure changes them, so the order of entering, buying, resetting and
 * measuring matters.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>What the player buys for good in town, and what his hero has of it on the first floor.</summary>
public sealed class PerkTests : DungeonTest
{
    private const int FirstEquipment = 16; // the treasure class that holds nothing else

    /// <summary>
    /// Looked up at each use, because a second Dungeon.Enter may bring another hero.
    /// </summary>
    private static Hero Me => Hero.GetCurHero()!;

    /// <summary>
    /// The second value is what is bought, the third how far Measure must move. A price perk of
    /// 0.25 takes 25 off a price of 100, while the perks for traps, Morvane and luck turn a 0 into
    /// a 1.
    /// </summary>
    [Theory]
    [InlineData(CarryOverType.eHp, 10, 10)]
    [InlineData(CarryOverType.eMp, 2, 2)]
    [InlineData(CarryOverType.eExp, 3, 3)]
    [InlineData(CarryOverType.ePrice, 0.25f, -25)]
    [InlineData(CarryOverType.eSoulCost, 2, -2)]
    [InlineData(CarryOverType.eCoin, 4, 4)]
    [InlineData(CarryOverType.eBlood, 6, 6)]
    [InlineData(CarryOverType.eSoul, 3, 3)]
    [InlineData(CarryOverType.eTrapImmue, 0.1f, 1)]
    [InlineData(CarryOverType.eMagic, 2, 2)]
    [InlineData(CarryOverType.eMorvane, 1, 1)]
    [InlineData(CarryOverType.eLucky, 5000, 1)]
    public void A_perk_counts_in_every_run(CarryOverType type, float val, int change)
    {
        Dungeon.Enter(1);
        int before = Measure(type);
        CarryOverFactory.UpdateCarryOver(type, val);
        CarryOverFactory.InitCarryOver(); // as the next start does
        GameData.ResetAllData();
        // Measure leaves rigged luck behind, so ordinary luck is put back before the floor is
        // built again.
        Chance.Rules = new Chance(1);
        Dungeon.Enter(1);
        int now = Measure(type);
        GameData.isBanCarryover = true; // a run without them
        // Most kinds are measured again on the same floor with perks banned, so that a different
        // floor can't spoil the comparison. Life and mana are compared with the hero of the first
        // entry instead.
        if (type is not (CarryOverType.eHp or CarryOverType.eMp)) before = Measure(type);
        Assert.Equal(change, now - before);
    }

    /// <summary>It is bought after the word was spoken that halves his life.</summary>
    [Theory, InlineData(ConquerType.eUnknow, 10), InlineData(ConquerType.eAtkUpAndLifeRefDown, 5)]
    public void A_hero_who_waits_in_the_gatehouse_has_it_at_once(ConquerType word, int life)
    {
        Dungeon.Enter(1);
        // The word has to be in force before the perk is bought. Under the halving word, 10 bought
        // points raise his life by 5, and his current life must be full at the new maximum.
        ConquerFactory.InitByType(word);
        int before = Me.MaxHp;
        CarryOverFactory.UpdateCarryOver(CarryOverType.eHp, 10);
        Assert.Equal((life, Me.MaxHp), (Me.MaxHp - before, Me.Hp));
    }

    private static int Measure(CarryOverType type)
    {
        Chance.Rules = new Lucky();
        switch (type)
        {
            case CarryOverType.eHp: return Me.MaxHp;
            case CarryOverType.eMp: return Me.MaxMp;
            case CarryOverType.eExp: return GameData.monsterList[0].CalculateExp(Me.level);
            case CarryOverType.ePrice: return GameData.GetOffPrice(100);
            case CarryOverType.eSoulCost: return new PropAttribute { soulCost = 5 }.GetFullCost();
            case CarryOverType.eBlood: return BloodItem.GetVal(true);
            case CarryOverType.eTrapImmue: return TrapBase.IsImmune() ? 1 : 0;
            case CarryOverType.eMorvane: // a draw that finds nothing without it
                // A weight of 10 against 90 drops something in one case out of ten, so a fixed
                // draw of 0.5 misses without the perk.
                Chance.Rules = new Certain { Fate = 0.5f };
                return MorvaneManager.CheckDrop(GameData.monsterList[0], new MVAttribute { mvCopperDropBase = 10, mvNodropBase = 90 }) ? 1 : 0;
            case CarryOverType.eLucky: // the same with what is magic in a box
                Chance.Rules = new Certain { Fate = 0.5f };
                // Forgets earlier drops, so that the first measurement has no influence on the
                // second.
                TreasureManager.ClearDropedList();
                var box = new TreasureBoxAttr();
                TreasureManager.SearchTC(1, FirstEquipment, box, null);
                return box.equipList.Count(static item => item.quality == EquipQuality.eMagic);
            case CarryOverType.eCoin:
                // Returns the gain and not the purse, since coins from an earlier measurement are
                // still in it.
                int gold = GameData.userProperty!.goldCoins;
                Me.PickUpCoin(10, true);
                return GameData.userProperty.goldCoins - gold;
            case CarryOverType.eMagic:
                // Makes room below the maximum first, as a full hero could not show what he is
                // given. The run afterwards lets the mana arrive.
                Me.LoseMagic(5);
                int mana = Me.Mp;
                MonsterBase.GiveMana(null, Me.Owner);
                World.Run(3);
                return Me.Mp - mana;
            default:
                // Stands for eSoul. A cover is emptied of what it hides and opened once the round
                // is over, so that the counter, reset just before, shows what opening alone brings
                // after three seconds.
                MagicBltUI.ResetMagicVal();
                var cover = GameData.maskList.Find(static one => one.Owner.IsActive)!;
                cover.RemoveBindObject();
                cover.Show(GridState.eUnblock);
                Assert.True(World.RunUntil(static () => Round.IsOver, 5));
                cover.OnLeftClick();
                World.Run(3);
                return MagicBltUI.MagicVal;
        }
    }

    /// <summary>Whatever can happen happens.</summary>
    private sealed class Lucky : Chance
    {
        /// <summary>
        /// A draw of 0 lies below any chance above zero, so a trap perk of 0.1 takes effect at
        /// once.
        /// </summary>
        public override float Fraction() => 0;
    }
}
