/*
 * Springs traps in the middle of the board and checks what they do to the hero, to the covers
 * around them and to the statistics. Spring does the common part: it makes a hidden trap, arms or
 * disarms it, activates it and gives it time to act. The tests prepare hero and covers before that
 * call and read the results after it, so several traps can go off one after another on the same
 * cell.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class TrapTests : ThingTest
{
    /// <summary>
    /// Taken from the enum, so that a new trap type is tested without being entered here. The two
    /// values left out are markers and no traps.
    /// </summary>
    public static TheoryData<TrapType> Traps => [.. Enum.GetValues<TrapType>().Except([TrapType.eUnknow, TrapType.eMax])];

    /// <summary>Each trap leaves its own mark on the hero; a disarmed one none, and its neighbours stay shut.</summary>
    [Theory, MemberData(nameof(Traps))]
    public void A_trap_springs_once_and_a_disarmed_one_never(TrapType type)
    {
        foreach (bool isArmed in (bool[])[false, true])
        {
            (int traps, int burdens) = (DataStatistics.data.trapCounts, Hero.autoworkList.Count); // poison works a round later
            var ledger = new Ledger();
            // Sets the starting point: later calls tell what has changed since the one before,
            // with "-" for nothing.
            ledger.Tell();
            Spring(type, isArmed);
            Assert.Equal(isArmed, ledger.Tell() != "-" || Hero.autoworkList.Count > burdens);
            // A disarmed trap counts as well; only its effect is missing.
            Assert.Equal(traps + 1, DataStatistics.data.trapCounts);
            World.Run(1);
            // A second later nothing more has happened, so the trap doesn't spring again.
            Assert.Equal("-", ledger.Tell());
        }
    }

    /// <summary>Somebody was moved onto it, and died there: the key is what can be clicked.</summary>
    [Fact]
    public void A_spent_trap_does_not_hide_a_key()
    {
        GridWork.FindMaskGrid(Middle)!.OnlyOpenGrid();
        Spring(TrapType.eSpikeTrap, true);
        var monster = MonsterFactory.GenerateMonsterInst(39, GridBase.GetPositionInGameScene((int)Middle.X, (int)Middle.Y));
        (monster.matrixPos, monster.isHasKey) = (Middle, true);
        World.Frame();
        monster.ChangeState(ActorState.eDied, false);
        World.Run(1.5f);
        Dungeon.CloseTips();
        int keys = GameData.userKeys;
        Hand.Click(SceneObject.Find(Key.GetKeyObjName((int)Middle.X, (int)Middle.Y))!.WorldPosition);
        World.Run(1.5f);
        Assert.Equal(keys + 1, GameData.userKeys);
    }

    [Fact]
    public void Stones_end_the_way_a_bomb_clears_it()
    {
        // Counts the neighbours that could be opened now, not those already open.
        int Reachable() => GridWork.Get8GridList(Middle).Count(static cover => cover.gridState == GridState.eUnblock);
        // Where the hero came in there is none.
        int beside = GridWork.Get8GridList(Middle).Count(static cover => Vector2.Distance(cover.matrixPos, Middle) == 1);
        // All are masked first, so that whatever is reachable later was opened by the traps.
        foreach (var cover in GridWork.Get8GridList(Middle)) cover.Show(GridState.eMask);
        Spring(TrapType.eRockTrap, true);
        Assert.Equal(0, Reachable());
        Spring(TrapType.eSpikeTrap, true);
        // The spikes free just the straight neighbours, at distance 1; the diagonal ones, at about
        // 1.41, stay masked.
        Assert.Equal(beside, Reachable());
        Spring(TrapType.eBombTrap, true);
        Assert.Empty(GridWork.Get8GridList(Middle));
        Assert.Contains(Middle, GameData.usableGridList);
    }

    /// <summary>Also behind rocks, which end the way when they fall.</summary>
    [Theory, InlineData(TrapType.eSpikeTrap), InlineData(TrapType.eRockTrap)]
    public void A_cleaned_trap_opens_the_way_behind_it(TrapType type)
    {
        var cover = GridWork.FindMaskGrid(Middle)!;
        HelpBehavior.InitGridBind(cover, MaskGridBindType.eTrap, InteractivePool.GenerateTrap(Middle, type, isDisplay: false)!);
        var behind = GridWork.Get8GridList(Middle).FindAll(static one => Vector2.Distance(one.matrixPos, Middle) == 1);
        foreach (var one in behind) one.Show(GridState.eMask);
        TrapCleanSkill.CleanTraps(1);
        World.Run(0.6f);
        Assert.False(cover.Owner.IsActive);
        Assert.All(behind, static one => Assert.Equal(GridState.eUnblock, one.gridState));
    }

    /// <summary>Who has light feet is often not hurt by it, and then he won't have died of it.</summary>
    [Fact]
    public void Only_a_trap_that_strikes_is_remembered()
    {
        GameData.extraTrapImmuneRate = 0.5f;
        for (int i = 0; i < 20; i++)
        {
            // Sets the cause back in every round, so that an earlier strike can't pass for this
            // one.
            GameData.SetHeroDieBySelf();
            (Hero.Hp, Hero.curArmor) = (Hero.MaxHp, 0);
            Spring(TrapType.eSpikeTrap, true);
            // Full life and no armour before the trap make a strike visible as lost life. Unhurt,
            // the cause set above must stand; hurt, it must be the spikes.
            Assert.Equal(Hero.IsFullHp() ? HeroDieType.eSelf : HeroDieType.eTrapSpike, GameData.GetHeroDieType());
        }
        GameData.extraTrapImmuneRate = 0;
    }

    /// <summary>
    /// The counter is read only after the death, so that nothing that happened on the way there is
    /// included.
    /// </summary>
    [Fact]
    public void The_dead_spring_no_traps()
    {
        Hero.LoseAllHp();
        World.Run(0.2f);
        int traps = DataStatistics.data.trapCounts;
        Spring(TrapType.eBombTrap, true);
        Assert.Equal(traps, DataStatistics.data.trapCounts);
    }

    private static void Spring(TrapType type, bool isArmed)
    {
        var trap = InteractivePool.GenerateTrap(Middle, type, isDisplay: false)!;
        // Has to be set while the trap is still hidden, since activating it is what springs it.
        trap.Need<TrapBase>().TrapEffective = isArmed;
        trap.SetActive(true);
        World.Run(0.6f);
    }
}
