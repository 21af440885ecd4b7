using Gorvath.Engine;

namespace Gorvath;

/// <summary>What a prop leaves on a cell, for the rest of the floor. It tells about its prop, with the mark's own picture.</summary>
public abstract class PropMark(PropType prop) : GridBase
{
    public required Sprite sprite;

    public static string GetMarkObjName(int row, int col) => CellNames.Of("mark_", row, col);

    public override void OnRightClick()
    {
        if (GameData.propMap?.GetValueOrDefault(prop) is { } row) CommonTooltip.Instance?.ShowBattleItem(true, row.name, row.detail, sprite.SpriteName);
    }
}
