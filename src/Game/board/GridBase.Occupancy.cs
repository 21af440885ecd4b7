using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// Who stands where. A cell counts 1 for each object that needs it alone and a little for each that shares.
public partial class GridBase
{
    private const float Alone = 1, Shared = 0.0001f;

    public static float[,] gridUsedList = new float[GameMacro.gridRows, GameMacro.gridCols];

    /// <summary>The edges that were not handed out yet on this board.</summary>
    public static List<ToolTipAlignType> gridEdgeUsedList = [];

    public void SetOccupancy() => SetOccupancyByType(matrixPos, occupancyType);

    public void RemoveOccupancy() => RemoveOccupancyByType(matrixPos, occupancyType);

    /// <summary>It leaves its cell, where something can be put then, unless there is more to click on: a key may lie on a box.</summary>
    protected void FreeCell()
    {
        bool isShared = new[] { BoardLayer.Things, BoardLayer.Covers }.SelectMany(static layer => GameData.GetLayerByName(layer)?.All<GridBase>() ?? [])
            .Any(other => other != this && other is not MaskGrid && other.matrixPos == matrixPos && other.Owner.IsShown && other.Owner.Get<HitBox>() != null);
        if (!isShared) GameData.AddUsableGrid(matrixPos);
    }

    public static void SetOccupancyByType(Vector2 matrixPos, GridOccupancyType type) => gridUsedList[(int)matrixPos.X, (int)matrixPos.Y] += Weight(type);

    public static void RemoveOccupancyByType(Vector2 matrixPos, GridOccupancyType type) => gridUsedList[(int)matrixPos.X, (int)matrixPos.Y] -= Weight(type);

    public static bool IsOccupancyByType(Vector2 matrixPos, GridOccupancyType type)
    {
        float used = gridUsedList[(int)matrixPos.X, (int)matrixPos.Y];
        return type switch
        {
            GridOccupancyType.eOccupancyNone => false,
            GridOccupancyType.eOccupancyAlone => used != 0,
            GridOccupancyType.eOccupancyCoexist => used is < 0 or > 0.9999f,
            _ => true,
        };
    }

    /// <summary>The cells with room for such an object, row by row.</summary>
    public static List<Vector2> GetUsableGridListForType(GridOccupancyType type)
    {
        var list = new List<Vector2>();
        for (int row = 0; row < gridUsedList.GetLength(0); row++)
        {
            for (int col = 0; col < gridUsedList.GetLength(1); col++)
            {
                if (HasRoom(gridUsedList[row, col], type)) list.Add(new Vector2(row, col));
            }
        }
        return list;
    }

    /// <summary>One of them, or (0, 0) when the board is full.</summary>
    public static Vector2 GetRandomVectorByType(GridOccupancyType type)
    {
        var list = GetUsableGridListForType(type);
        return list.Count == 0 ? Vector2.Zero : Chance.Rules.Pick(list);
    }

    /// <summary>Hands out one edge without its corners: the free cells there. Null when all four are gone.</summary>
    public static List<Vector2>? GetEdgeUsableGridList()
    {
        if (gridEdgeUsedList.Count == 0) return null;
        int index = Chance.Rules.Range(0, gridEdgeUsedList.Count);
        var side = gridEdgeUsedList[index];
        gridEdgeUsedList.RemoveAt(index);
        int lastRow = GameMacro.gridRows - 1, lastCol = GameMacro.gridCols - 1;
        var (rows, cols) = side switch
        {
            ToolTipAlignType.eTop => ((1, lastRow - 1), (lastCol, lastCol)),
            ToolTipAlignType.eBottom => ((1, lastRow - 1), (0, 0)),
            ToolTipAlignType.eLeft => ((0, 0), (1, lastCol - 1)),
            _ => ((lastRow, lastRow), (1, lastCol - 1)),
        };
        var list = new List<Vector2>();
        for (int row = rows.Item1; row <= rows.Item2; row++)
        {
            for (int col = cols.Item1; col <= cols.Item2; col++)
            {
                if (gridUsedList[row, col] == 0) list.Add(new Vector2(row, col));
            }
        }
        return list;
    }

    public static void InitGridUsedList()
    {
        gridUsedList = new float[GameMacro.gridRows, GameMacro.gridCols];
        mClickTime = -1; // no click on the last floor counts here
        InitGridEdgeUsedList();
    }

    public static void InitGridEdgeUsedList() =>
        gridEdgeUsedList = [ToolTipAlignType.eTop, ToolTipAlignType.eBottom, ToolTipAlignType.eLeft, ToolTipAlignType.eRight];

    private static float Weight(GridOccupancyType type) => type switch
    {
        GridOccupancyType.eOccupancyAlone => Alone,
        GridOccupancyType.eOccupancyCoexist => Shared,
        _ => 0,
    };

    private static bool HasRoom(float used, GridOccupancyType type) => type switch
    {
        GridOccupancyType.eOccupancyAlone => used == 0,
        GridOccupancyType.eOccupancyCoexist => used is >= 0 and < Alone,
        GridOccupancyType.eOccupancyNone => used >= 0,
        _ => false,
    };
}
