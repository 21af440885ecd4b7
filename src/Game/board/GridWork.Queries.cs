/*
 * Finds covers by state or by what they hide, and the cells or covers around a given cell. Covers
 * are looked up through the scene at each call, so a result shows the board of that moment and is
 * not updated later. The filters over the whole board start from GetAllGridList and keep its
 * row-by-row order. For neighbours, Around drops offsets that leave the board, then Covers turns
 * the cells that remain into covers.
 */
using System.Numerics;

namespace Gorvath;

// Every list is a new one. A cover that was opened is not found any more.
public static partial class GridWork
{
    // Their orders decide what a draw gives.
    private static readonly (int Row, int Col)[] Four = [(0, 1), (1, 0), (-1, 0), (0, -1)];
    private static readonly (int Row, int Col)[] Eight = [.. Four, (-1, 1), (1, 1), (-1, -1), (1, -1)];

    public static bool IsInGrid(int row, int col) => row >= 0 && row < GameMacro.gridRows && col >= 0 && col < GameMacro.gridCols;

    public static MaskGrid? FindMaskGrid(Vector2 matirxPos) => MaskGrid.GetMaskGrid((int)matirxPos.X, (int)matirxPos.Y);

    public static List<MaskGrid> GetAllGridList()
    {
        var list = new List<MaskGrid>();
        for (int row = 0; row < GameMacro.gridRows; row++)
        {
            for (int col = 0; col < GameMacro.gridCols; col++)
            {
                if (MaskGrid.GetMaskGrid(row, col) is { } cover) list.Add(cover);
            }
        }
        return list;
    }

    public static List<MaskGrid> GetUnblockGridList() => GetAllGridList().FindAll(static cover => cover.gridState == GridState.eUnblock);

    public static List<MaskGrid> GetUnblockAndMaskGridList() =>
        GetAllGridList().FindAll(static cover => cover.gridState is GridState.eMask or GridState.eUnblock);

    /// <summary>
    /// Collected into a new list because a List of MaskGrid can't be passed as a List of GridBase.
    /// </summary>
    public static List<GridBase> GetBlockAndMaskGridList() =>
        [.. GetAllGridList().Where(static cover => cover.gridState is GridState.eMask or GridState.eBlock)];

    public static List<MaskGrid> GetGridListByBindType(MaskGridBindType type) => GetAllGridList().FindAll(cover => cover.bindType == type);

    /// <summary>Covers with nothing below, where somebody can hide.</summary>
    public static List<MaskGrid> GetUsableGridList() =>
        GetGridListByBindType(MaskGridBindType.eUnknow).FindAll(static cover => cover.matrixPos != GameData.holeVector);

    public static int GetBlockGridCount() => GetAllGridList().Count(static cover => cover.gridState == GridState.eBlock);

    /// <summary>
    /// For (0, 0) this gives (0, 1), then (1, 0); the other two offsets leave the board.
    /// </summary>
    public static List<Vector2> Get4GridPosList(Vector2 origin) => Around(origin, Four);

    public static List<MaskGrid> Get4GridList(Vector2 origin) => Covers(Get4GridPosList(origin));

    public static List<Vector2> Get8GridPosList(Vector2 origin) => Around(origin, Eight);

    public static List<MaskGrid> Get8GridList(Vector2 origin) => Covers(Get8GridPosList(origin));

    /// <summary>
    /// Cells already open don't count, since Get8GridList holds covers only.
    /// </summary>
    public static bool CheckElementAroundByType(Vector2 matrixPos, MaskGridBindType type) => Get8GridList(matrixPos).Exists(cover => cover.bindType == type);

    /// <summary>
    /// Not cut to the board, unlike Around: a pair may lie outside, so the caller has to check it.
    /// </summary>
    internal static IEnumerable<(int Row, int Col)> Neighbours(int row, int col)
    {
        for (int i = 0; i < 8; i++) yield return (row + GameMacro.neighbors[i, 0], col + GameMacro.neighbors[i, 1]);
    }

    private static List<Vector2> Around(Vector2 origin, (int Row, int Col)[] offsets)
    {
        var (row, col) = ((int)origin.X, (int)origin.Y);
        return [.. offsets.Where(by => IsInGrid(row + by.Row, col + by.Col)).Select(by => new Vector2(row + by.Row, col + by.Col))];
    }

    /// <summary>
    /// OfType drops the null of an open cell, so the result can be shorter than the cells and their
    /// indexes needn't match.
    /// </summary>
    private static List<MaskGrid> Covers(List<Vector2> cells) => [.. cells.Select(FindMaskGrid).OfType<MaskGrid>()];
}
