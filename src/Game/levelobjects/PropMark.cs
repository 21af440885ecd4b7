using Gorvath.Engine;

namespace Gorvath;

/// <summary>The mark that a prop leaves on a cell.</summary>
public sealed class PropMark : GridBase
{
    public PropType type;

    public static string GetMarkObjName(int row, int col) => CellNames.Of("mark_", row, col);

    public override void OnRightClick()
    {
        if (GameData.propMap?.GetValueOrDefault(type) is { } row) CommonTooltip.Instance?.ShowBattleItem(true, row.name, row.detail, Owner.Need<Sprite>().SpriteName);
    }
}
