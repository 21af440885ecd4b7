/*
 * Lays the wall pieces and later uncovers them cell by cell. Generate fills the static lists and
 * corners, and DisplayWall finds the pieces in them by row or column, so list order must follow
 * the cells. GenerateSpaceWall measures from two of the corners and therefore comes last. A new
 * Generate replaces the lists but does not remove the earlier pieces from their layer. Y grows
 * upward while rows count downward, so row -1 is above the board.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// Builds the wall around a board of single pieces: one beside each cell of the edge, corners, columns, and some rubble outside.
/// A piece can be dark until the cell beside it opens.
/// </summary>
public static class WallFactory
{
    /// <summary>
    /// Four sides with MostOnSide each give 8 places for 6 fragments. Fragments must not exceed
    /// that product, or GenerateSpaceWall would pick from an empty list.
    /// </summary>
    private const int Pictures = 3, Fragments = 6, FragmentPictures = 4, MostOnSide = 2;
    private const float Off = 5, Above = 10, FragmentsFrom = 40, Crowded = 60;

    /// <summary>Of the present board: beside each column from the left, and beside each row from above.</summary>
    public static List<SceneObject> topList = [], bottomList = [], leftList = [], rightList = [];
    public static SceneObject? leftTop, rightTop, leftBottom, rightBottom;

    /// <param name="withMask">All is dark at first.</param>
    public static void Generate(bool withMask)
    {
        int rows = GameMacro.gridRows, cols = GameMacro.gridCols;
        // Opposite walls share one list, so their columns face each other: 8 cells across put them
        // at 2 and 5 both above and below.
        List<int> columnsAcross = GenerateColumn(cols), columnsDown = GenerateColumn(rows);
        topList = [.. Enumerable.Range(0, cols).Select(col => Side(-1, col, 0, columnsAcross.Contains(col), withMask))];
        bottomList = [.. Enumerable.Range(0, cols).Select(col => Side(rows, col, 180, columnsAcross.Contains(col), withMask))];
        leftList = [.. Enumerable.Range(0, rows).Select(row => Side(row, -1, 90, columnsDown.Contains(row), withMask))];
        rightList = [.. Enumerable.Range(0, rows).Select(row => Side(row, cols, -90, columnsDown.Contains(row), withMask))];
        leftTop = Corner(-1, -1, 0, withMask);
        rightTop = Corner(-1, cols, -90, withMask);
        leftBottom = Corner(rows, -1, 90, withMask);
        rightBottom = Corner(rows, cols, 180, withMask);
        GenerateSpaceWall();
    }

    /// <summary>A cell has opened: the wall beside it comes to light.</summary>
    public static void DisplayWall(Vector2 matrixPos)
    {
        // A corner cell uncovers three pieces: (0, 0) opens leftList[0], topList[0] and leftTop.
        // An inner cell uncovers none. Where no wall was built, the lookups give null, which
        // DisplayMask ignores.
        var (row, col) = ((int)matrixPos.X, (int)matrixPos.Y);
        bool isTop = row == 0, isBottom = row == GameMacro.gridRows - 1, isLeft = col == 0, isRight = col == GameMacro.gridCols - 1;
        if (isLeft) DisplayMask(leftList.ElementAtOrDefault(row), false);
        if (isRight) DisplayMask(rightList.ElementAtOrDefault(row), false);
        if (isTop) DisplayMask(topList.ElementAtOrDefault(col), false);
        if (isBottom) DisplayMask(bottomList.ElementAtOrDefault(col), false);
        if (isTop && isLeft) DisplayMask(leftTop, false);
        if (isTop && isRight) DisplayMask(rightTop, false);
        if (isBottom && isLeft) DisplayMask(leftBottom, false);
        if (isBottom && isRight) DisplayMask(rightBottom, false);
    }

    /// <summary>Rubble outside of the corners, at most two on a side.</summary>
    public static void GenerateSpaceWall()
    {
        if (GameData.GetLayerByName(BoardLayer.Tiles) is not { } layer || !leftTop.Exists() || !rightBottom.Exists()) return;
        // The lower left and upper right of a box 40 outside the corners. Corners at (-200, 150)
        // and (200, -150) give (-240, -190) and (240, 190).
        var from = new Vector2(leftTop.Position.X - FragmentsFrom, rightBottom.Position.Y - FragmentsFrom);
        var to = new Vector2(rightBottom.Position.X + FragmentsFrom, leftTop.Position.Y + FragmentsFrom);
        List<int> open = [0, 1, 2, 3]; // top, left, bottom, right
        int[] counts = new int[4];
        var made = new List<SceneObject>();
        for (int i = 0; i < Fragments; i++)
        {
            int side = Chance.Looks.Pick(open);
            // A side leaves the choice as soon as it has its second fragment.
            if (++counts[side] == MostOnSide) open.Remove(side);
            var fragment = layer.AddSprite($"space_wall_{Chance.Looks.Range(1, FragmentPictures + 1)}").Owner;
            fragment.Name = $"space_wall_{i}";
            // Comes on top of FragmentsFrom, so fragments lie about 60 to 100 beyond the corner
            // pieces.
            float away = Chance.Looks.Range(20, 60);
            bool isAcross = side is 0 or 2;
            float along = isAcross ? Chance.Looks.Range(from.X, to.X) : Chance.Looks.Range(from.Y, to.Y);
            var place = side switch
            {
                0 => new Vector2(along, to.Y + away),
                1 => new(from.X - away, along),
                2 => new(along, from.Y - away),
                _ => new(to.X + away, along),
            };
            float length = isAcross ? to.X - from.X : to.Y - from.Y;
            // Looks only at fragments placed before this one, which is why it joins made last.
            if (made.Find(other => Vector2.Distance(other.Position, place) <= Crowded) is { } near)
                place = MoveAway(place, near.Position, isAcross, length);
            fragment.Position = place;
            made.Add(fragment);
        }
    }

    /// <summary>The places on an edge of so many cells where a column stands.</summary>
    public static List<int> GenerateColumn(int gridCount) => gridCount switch { 8 => [2, 5], 6 => [1, 4], 5 => [2], _ => [] };

    public static SceneObject GenerateInst(string path, BoardLayer parentLayer, Vector2 pos)
    {
        var made = Templates.Instantiate(path, GameData.GetLayerByName(parentLayer));
        made.Name = "wall";
        made.Position = pos;
        return made;
    }

    public static void SetWallSprite(SceneObject obj) => SetBg(obj, $"wall_0{Chance.Looks.Range(1, Pictures + 1)}");

    /// <param name="matrix">The cell whose cover hides the torch.</param>
    public static void SetColumnSprite(SceneObject obj, bool needTorch, Vector2 matrix, Vector2 position)
    {
        SetBg(obj, $"column_0{Chance.Looks.Range(1, Pictures + 1)}");
        // Only torches bound to a cover get a FireTorch. The torch is switched off first, so
        // without a cover on that cell it stays off here.
        if (!needTorch || SkillFxManager.ShowFireTorch(position) is not { } torch) return;
        torch.SetActive(false);
        if (GridWork.FindMaskGrid(matrix) is not { } cover) return;
        cover.torch = torch;
        torch.Add(new FireTorch { bindMask = cover });
    }

    public static Sprite SetBg(SceneObject obj, string spriteName)
    {
        // The template must have the stone as its first child and the mask as its second, since
        // SetBg and SetMask go by index; DisplayMask goes by the name "mask".
        var stone = obj.Children[0].Need<Sprite>();
        stone.SpriteName = spriteName;
        stone.MakePixelPerfect();
        return stone;
    }

    public static void SetMask(SceneObject obj, Sprite wallSprite) => obj.Children[1].Need<Sprite>().Size = wallSprite.Size;

    /// <summary>
    /// True darkens the piece and false shows it. A null piece, or one without such a child, is
    /// passed over.
    /// </summary>
    public static void DisplayMask(SceneObject? obj, bool display) => obj.OrNone()?.Child("mask")?.SetActive(display);

    private static SceneObject Side(int row, int col, float turn, bool isColumn, bool withMask)
    {
        var piece = Piece(row, col, turn, withMask);
        SetWallSprite(piece);
        // Replaces the plain picture set just above. Only the top wall has torches, each tied to
        // the cell below it in row 0 and placed 10 above its piece.
        if (isColumn) SetColumnSprite(piece, needTorch: row < 0, new Vector2(0, col), piece.Position + new Vector2(0, Above));
        return piece;
    }

    private static SceneObject Corner(int row, int col, float turn, bool withMask)
    {
        var piece = Piece(row, col, turn, withMask);
        // Sizes the mask to the corner picture; side pieces keep the mask size of the template.
        SetMask(piece, SetBg(piece, "corner_01"));
        return piece;
    }

    /// <param name="row">And the column: just outside of the board.</param>
    private static SceneObject Piece(int row, int col, float turn, bool withMask)
    {
        // Pushes the piece 5 away from the board on each axis where it lies outside: the corner
        // (-1, -1) gets (-5, 5), and row 3 of the left wall gets (-5, 0).
        var outward = new Vector2(col < 0 ? -Off : col == GameMacro.gridCols ? Off : 0, row < 0 ? Off : row == GameMacro.gridRows ? -Off : 0);
        var piece = GenerateInst(GameData.GetBattlePrefabPath("wall"), BoardLayer.Tiles, MaskGrid.Det2Pos(row, col) + outward);
        piece.Rotation = turn;
        DisplayMask(piece, withMask);
        return piece;
    }

    /// <summary>Along the wall, to the other side of the middle than the one that was there before.</summary>
    private static Vector2 MoveAway(Vector2 place, Vector2 near, bool isAcross, float length)
    {
        float before = isAcross ? near.X : near.Y, way = Chance.Looks.Range(0, length / 2);
        // Takes the middle to be at coordinate 0. With near at 100, place at 120 and a draw of 50,
        // by is -50 - 100 = -150 and the fragment lands at -30: the draw on the other side, plus
        // the gap of 20 between the two.
        float by = (before > 0 ? -way : way) - before;
        return place + (isAcross ? new Vector2(by, 0) : new Vector2(0, by));
    }
}
