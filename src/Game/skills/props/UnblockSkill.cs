/*
 * Unblocks the covers around a chosen cell and redraws each of them on the mask as explorable.
 * Closed serves both the check and the work, so a cell is of use just when Work would change a
 * cover there.
 */
using System.Numerics;

namespace Gorvath;

/// <summary>All covers around a cell can be opened.</summary>
public sealed class UnblockSkill : CellPropSkill
{
    public UnblockSkill() : base("unblock_mark") => isTargetGrid = true;

    protected override bool IsOfUseOn(GridBase one) => Closed(one.matrixPos).Count > 0;

    protected override void Work(Vector2 cell)
    {
        foreach (var cover in Closed(cell))
        {
            cover.Show(GridState.eUnblock);
            MaskControl.instance?.DrawGrid(cover.Row, cover.Col, MaskExploreType.eExplore);
        }
    }

    /// <summary>
    /// FindAll builds a new list, so Work can change the states while it loops.
    /// </summary>
    private static List<MaskGrid> Closed(Vector2 cell) => GridWork.Get8GridList(cell).FindAll(static cover => cover.gridState != GridState.eUnblock);
}
