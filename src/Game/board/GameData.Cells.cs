using System.Numerics;

namespace Gorvath;

// The cells of the board that is shown. A side level has lists of its own.
public static partial class GameData
{
    public static Vector2 entryVector, exitVector;

    /// <summary>Where the floor will break for the way to the last boss. Nobody comes to that cell, and nothing is put there.</summary>
    public static Vector2? holeVector;

    /// <summary>Row by row: the cells that the layout keeps for the entry, what lies around it, and the exit.</summary>
    public static List<bool[]> gridList = [];

    /// <summary>The hero does not come by the stairs: the next floor shows how he arrives.</summary>
    public static bool isUsingTransfer;

    public static List<MaskGrid> maskList = [];

    /// <summary>Covers that a click opens.</summary>
    public static List<MaskGrid> unblockGridList = [];

    /// <summary>Opened cells where something can be put.</summary>
    public static List<Vector2> usableGridList = [];
    public static List<Vector2> openedGridList = [];

    /// <summary>Where monsters have died; null before there is a board.</summary>
    public static bool[,]? skullInfo;

    public static void AddUsableGrid(Vector2 cell)
    {
        if (cell != holeVector) AddOnce(usableGridList, cell);
    }

    public static void AddOpenedGrid(Vector2 cell) => AddOnce(openedGridList, cell);

    /// <summary>The cells beside one: right, down, left, up.</summary>
    public static List<Vector2> GetCrossNeighborsAroundPosition(Vector2 pos)
    {
        var list = new List<Vector2>(4);
        for (int i = 0; i < 4; i++)
        {
            int row = (int)pos.X + GameMacro.neighborsCross[i, 0], col = (int)pos.Y + GameMacro.neighborsCross[i, 1];
            if (GridWork.IsInGrid(row, col)) list.Add(new Vector2(row, col));
        }
        return list;
    }

    /// <summary>Steps from cell to cell.</summary>
    public static int GetDistanceBetween(Vector2 a, Vector2 b) => Math.Abs((int)a.X - (int)b.X) + Math.Abs((int)a.Y - (int)b.Y);

    public static void InitSkull() => skullInfo = new bool[GameMacro.gridRows, GameMacro.gridCols];

    public static void ResetSkull()
    {
        if (skullInfo != null) Array.Clear(skullInfo);
    }

    public static void SetSkull(Vector2 pos, bool state)
    {
        if (skullInfo != null) skullInfo[(int)pos.X, (int)pos.Y] = state;
    }

    public static int GetSkullCount() => skullInfo?.Cast<bool>().Count(static skull => skull) ?? 0;

    private static void AddOnce(List<Vector2> list, Vector2 cell)
    {
        if (!list.Contains(cell)) list.Add(cell);
    }
}
