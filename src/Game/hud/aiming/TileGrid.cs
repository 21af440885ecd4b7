using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The floor of a cell. Props that are aimed at a cell take a click on it.</summary>
public sealed class TileGrid : GridBase
{
    private const string Prefix = "grid_";

    public required Sprite gridSprite;

    public static string GetGridObjName(int row, int col) => CellNames.Of(Prefix, row, col);

    public static TileGrid? FindTileGrid(Vector2 matirxPos) => SceneObject.Find(GetGridObjName((int)matirxPos.X, (int)matirxPos.Y))?.Get<TileGrid>();

    /// <summary>The tiles of the opened empty cells.</summary>
    public static List<TileGrid> GetUsableTileGridList() => [.. GameData.usableGridList.Select(FindTileGrid).OfType<TileGrid>()];

    public override void OnLeftClick() => PropUI.SetGrid(this);
}
