using Gorvath.Engine;

namespace Gorvath;

/// <summary>Blocks the way: what lies behind it is reached from another side.</summary>
public abstract class TerrainItem(TerrainType type) : GridBase
{
    public required Sprite sprite;

    public TerrainType Type => type;

    protected override string About => "bt_terrain";

    public static string GetTerrainObjName(int row, int col) => CellNames.Of("terrain_", row, col);

    public override void OpenAround() => GridWork.Show(matrixPos, []);

    protected override void OnStarted() => OpenAround();
}
