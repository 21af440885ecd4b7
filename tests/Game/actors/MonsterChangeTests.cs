/*
 * Changes monsters through MonsterFactory and checks that life, rank, range and the lists they
 * stand in follow along. The same steps run once under a cover and once in sight, because only an
 * open monster shoots or blocks its neighbours. EnterMixed finds a floor where both ranges exist,
 * which the change between them needs.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>A monster becomes another one where it stands, under its cover or in sight.</summary>
public sealed class MonsterChangeTests : DungeonTest
{
    [Theory, InlineData(true), InlineData(false)]
    public void It_has_the_rank_and_the_powers_of_what_it_becomes(bool isInSight)
    {
        EnterMixed();
        var cover = GridWork.GetGridListByBindType(MaskGridBindType.eMonster)[0];
        var monster = cover.bindObject!.Need<Monster>();
        if (isInSight) cover.ForceTurnOver(false);
        World.Run(1);

        // Makes it a normal one first, so that the life read next is the plain value.
        MonsterFactory.DowngradeMonster(monster);
        int life = monster.MaxHp;
        MonsterFactory.UpgradeMonster(monster);
        Assert.Equal((MonsterLevelType.eElite, monster.MaxHp), (monster.monsterLvlType, monster.Hp));
        // For example 10.4 shows as 10, but doubled it is 20.8 and shows as 21.
        Assert.InRange(monster.Hp, 2 * life, 2 * life + 1); // doubled before it is rounded
        MonsterFactory.DowngradeMonster(monster);
        Assert.Equal((MonsterLevelType.eNormal, life), (monster.monsterLvlType, monster.Hp));

        Assert.True(MonsterFactory.Close2Remote(monster));
        // In sight it joins the shooters at once; under its cover it waits in remoteMonsterList
        // instead.
        Assert.Equal((AttackRange.eRemote, isInSight, !isInSight), Reach());
        Assert.True(MonsterFactory.Remote2Close(monster));
        Assert.Equal((AttackRange.eClose, false, false), Reach());
        // As a close fighter in sight it blocks all the cells around it; a covered one does not.
        Assert.Equal(isInSight, GridWork.Get8GridList(monster.matrixPos).TrueForAll(static one => one.gridState == GridState.eBlock));

        (AttackRange Range, bool IsShooting, bool IsWaiting) Reach() =>
            (monster.rangeMode, Round.Shooters.Contains(monster), GameData.remoteMonsterList.Contains(monster));
    }

    [Fact]
    public void Company_comes_under_a_cover_or_where_it_is_called()
    {
        EnterMixed();
        int hidden = GridWork.GetGridListByBindType(MaskGridBindType.eMonster).Count;
        Assert.True(MonsterFactory.AddCloseMonster());
        Assert.Equal(hidden + 1, GridWork.GetGridListByBindType(MaskGridBindType.eMonster).Count);
        var cover = GridWork.GetUsableGridList()[0];
        cover.OnlyOpenGrid();
        Assert.Same(MonsterFactory.GenerateMonsterInst(cover.Owner.Position), MonsterBase.FindMonster(cover.Row, cover.Col));
    }

    /// <summary>A floor with monsters of both ranges, and no rules of its own.</summary>
    private static void EnterMixed()
    {
        int floor = 5;
        // Goes down from floor 5 until one fits.
        do Dungeon.Enter(floor++);
        while (SpecialSceneManager.curSpecialScene != null
            || GameData.curLvlMonsterBaseMap.Values.DistinctBy(static row => row.rangeMode).Count() < 2);
    }
}
