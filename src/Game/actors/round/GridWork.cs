using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The rules that decide which covers can be clicked. Searches for cells stand in GridWork.Queries.cs.</summary>
public static partial class GridWork
{
    /// <summary>Where ranged monsters died out of reach: the cells around are freed once somebody gets there.</summary>
    public static List<Vector2> remoteMonsterGridList = [];

    /// <summary>The same for cleared traps.</summary>
    public static List<Vector2> trapClearGridList = [];

    public static void InitRemoteMonsterGridList() => remoteMonsterGridList = [];

    public static void InitClearTrapGridList() => trapClearGridList = [];

    /// <summary>A cell is open: a click opens those beside it, unless somebody holds them.</summary>
    public static void OpenAround(Vector2 cell) => Show(cell, UpdateGrids((int)cell.X, (int)cell.Y, isMonster: false, isLive: false, isIgnore: false));

    /// <summary>A monster has come to the cell, or awakes there: it holds the covers around it shut, unless it lets everybody pass.</summary>
    public static Vector2[] HoldCovers(Vector2 cell)
    {
        var (row, col) = ((int)cell.X, (int)cell.Y);
        return UpdateGrids(row, col, isMonster: true, isLive: CheckMonsterInGrid(row, col), isIgnore: false);
    }

    /// <summary>The monster on the cell is gone, or holds no covers any more.</summary>
    /// <param name="isForAll">The covers are free even if another monster beside them holds them.</param>
    public static Vector2[] FreeCovers(Vector2 cell, bool isForAll = false) =>
        UpdateGrids((int)cell.X, (int)cell.Y, isMonster: true, isLive: false, isIgnore: isForAll);

    /// <summary>Puts the cell on the map, and dimly those beside it.</summary>
    public static void Show(Vector2 cell, Vector2[] around) => MaskControl.instance?.OpenGrid((int)cell.X, (int)cell.Y, around);

    /// <summary>
    /// Something has changed on a cell: it was opened, or a monster there came, fell asleep or is gone.
    /// </summary>
    /// <param name="isLive">The monster holds the covers around it shut.</param>
    /// <param name="isIgnore">Other monsters are not asked: a sleeper, or an invisible hero.</param>
    /// <returns>The cells beside it, for the map; they may lie outside the board.</returns>
    private static Vector2[] UpdateGrids(int row, int col, bool isMonster, bool isLive, bool isIgnore)
    {
        int[,] sides = Hero.GetVisibleNeighborsByHeroType(Hero.GetCurHero()?.heroType ?? HeroType.eUnknow);
        var around = new Vector2[sides.GetLength(0)];
        for (int i = 0; i < around.Length; i++)
        {
            UpdateGrid(row + sides[i, 0], col + sides[i, 1], isMonster, isLive, false, isIgnore);
            around[i] = new Vector2(row + sides[i, 0], col + sides[i, 1]);
        }
        if (!isMonster) return around;
        foreach (var (r, c) in Neighbours(row, col)) UpdateGrid(r, c, true, isLive, !isLive, isIgnore);
        return around;
    }

    /// <param name="isVertexWork">The cover goes back to what it was; it was not reached by this change.</param>
    public static void UpdateGrid(int row, int col, bool isMonster, bool isLive, bool isVertexWork, bool isIgnore)
    {
        if (!IsInGrid(row, col) || MaskGrid.GetMaskGrid(row, col) is not { } cover) return;
        if (Hero.GetCurHero()?.IsHasBuffState(ActorBuffState.eInvisible) ?? false)
        {
            cover.Show(GridState.eUnblock);
            return;
        }
        if (isMonster && isLive && cover.gridState is GridState.eMask or GridState.eUnblock)
        {
            cover.preState = cover.gridState;
            cover.Show(GridState.eBlock);
            return;
        }
        if (!isIgnore && (isMonster ? isLive : cover.gridState == GridState.eFree)) return;
        if (AllGridBlockAffix.isEnable)
        {
            if (!isVertexWork || cover.preState == GridState.eUnknow && !CheckMonstersAround(row, col)) cover.preState = GridState.eUnblock;
            cover.gridState = GridState.eBlock;
            return;
        }
        if (!isIgnore && CheckMonstersAround(row, col))
        {
            if (!isVertexWork) cover.preState = GridState.eUnblock;
            return;
        }
        var state = cover.preState != GridState.eUnknow ? cover.preState : cover.gridState;
        cover.preState = GridState.eUnknow;
        cover.Show(isVertexWork ? state : GridState.eUnblock);
    }

    /// <summary>A monster beside the cell holds covers shut.</summary>
    public static bool CheckMonstersAround(int row, int col) => Neighbours(row, col).Any(static cell => CheckMonsterInGrid(cell.Row, cell.Col));

    public static bool CheckMonsterInGrid(int row, int col) =>
        IsInGrid(row, col) && MonsterBase.FindMonster(row, col) is { rangeMode: AttackRange.eClose } monster
        && !monster.IsHasDebuffState(ActorDebuffState.eSleep) && !monster.IsHasDebuffState(ActorDebuffState.ePetrochemical)
        && !monster.IsHasBehaviorState(ActorBehaviorState.eUnblock);

    /// <summary>Ranged monsters come out when the hero is near.</summary>
    public static void CheckShowForRemoteMonster(MaskGrid curGrid)
    {
        const int sight = 5;
        for (int i = GameData.remoteMonsterList.Count - 1; i >= 0; i--)
        {
            var monster = GameData.remoteMonsterList[i];
            if (GameData.GetDistanceBetween(monster.matrixPos, curGrid.matrixPos) >= sight) continue;
            GameData.remoteMonsterList.RemoveAt(i);
            if (MaskGrid.GetMaskGrid(monster.Row, monster.Col) is not { bindObject: { } hidden } cover) continue;
            hidden.SetActive(true);
            hidden.Add<Newcomer>(); // a click there was meant for the cover
            cover.SetSelfDisappear();
            MaskControl.instance?.OpenGrid(monster.Row, monster.Col, []);
            if (!GameData.visiableMonsterList.Contains(monster)) GameData.visiableMonsterList.Add(monster);
            GameData.AddOpenedGrid(monster.matrixPos);
        }
    }

    /// <summary>The hero can get at it: the cell is the entry, or lies beside an opened empty one.</summary>
    public static bool IsRemoteMonsterInAtkRange(int row, int col)
    {
        if (row == (int)GameData.entryVector.X && col == (int)GameData.entryVector.Y) return true;
        for (int i = 0; i < 4; i++)
        {
            if (CheckGridIsNull(row + GameMacro.neighborsCross[i, 0], col + GameMacro.neighborsCross[i, 1])) return true;
        }
        return false;
    }

    public static bool CheckGridIsNull(int row, int col) =>
        IsInGrid(row, col) && MaskGrid.GetMaskGrid(row, col) is null && MonsterBase.FindMonster(row, col) is null;

    public static void UpdateRemoteMonsterGrids() => FreeReached(remoteMonsterGridList);

    public static void UpdateClearTrapGrids() => FreeReached(trapClearGridList);

    private static void FreeReached(List<Vector2> waiting)
    {
        for (int i = waiting.Count - 1; i >= 0; i--)
        {
            var cell = waiting[i];
            if (!IsRemoteMonsterInAtkRange((int)cell.X, (int)cell.Y)) continue;
            waiting.RemoveAt(i);
            OpenAround(cell);
        }
    }
}
