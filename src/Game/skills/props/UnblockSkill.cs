using System.Numerics;

namespace Gorvath;

/// <summary>All covers around a cell can be opened.</summary>
public sealed class UnblockSkill : CellPropSkill
{
    public UnblockSkill() : base("unblock_mark") => isTargetGrid = true;

    protected override void Work(Vector2 cell)
    {
        foreach (var cover in GridWork.Get8GridList(cell).Where(static cover => cover.gridState != GridState.eUnblock))
        {
            cover.Show(GridState.eUnblock);
            MaskControl.instance?.DrawGrid(cover.Row, cover.Col, MaskExploreType.eExplore);
        }
    }
}
