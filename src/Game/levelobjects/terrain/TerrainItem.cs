using Gorvath.Engine;

namespace Gorvath;

/// <summary>Blocks the way: what lies behind it is reached from another side.</summary>
public abstract class TerrainItem(TerrainType type) : GridBase
{
    public required Sprite sprite;

    public TerrainType Type => type;

    public static string GetTerrainObjName(int row, int col) => CellNames.Of("terrain_", row, col);

    public override void OnRightClick() =>
        CommonTooltip.Instance?.ShowBattleItem(true, Localization.Get("bt_terrain"), Localization.Get("bt_terrain_detail"), sprite.SpriteName);

    public override void OpenAround() => GridWork.Show(matrixPos, []);

    protected override void OnStarted() => OpenAround();
}
