/*
 * Puts a marker made from the named prefab on the target cell, after the subclass has done its own
 * Work there.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Stands on an opened cell for the rest of the floor.</summary>
public abstract class CellPropSkill(string mark) : PropSkillBase
{
    public override bool DoWork()
    {
        // Without a cell nothing is placed, yet the result is still true.
        if (gridTarget.OrNone() is not { } cell) return true;
        Work(cell.matrixPos);
        var made = Templates.Instantiate(GameData.GetBattlePrefabPath(mark), GameData.GetLayerByName(BoardLayer.Covers));
        made.Name = PropMark.GetMarkObjName(cell.Row, cell.Col);
        var standing = made.Need<PropMark>();
        standing.MatrixPos = cell.matrixPos;
        standing.FitPosition();
        // Whatever picks from the usable cells can no longer pick this one.
        GameData.usableGridList.Remove(cell.matrixPos);
        standing.SetOccupancy();
        return true;
    }

    protected abstract void Work(Vector2 cell);
}
