/*
 * Puts props of a given type on the board, hidden under a cover or in plain sight. The public
 * methods look up the prop's row, choose the cell and let Make build the object. Make neither
 * binds nor reserves the cell, so each caller does what its case needs. CheckProp and DropTestProp
 * raise propNum themselves after the drop.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// Where they lie.
public static partial class PropPool
{
    /// <summary>What the developer's key cycles through.</summary>
    private const int TestKinds = 60;

    private static readonly Vector2 TestCell = new(2, 4);

    /// <summary>Hides a prop under any free cover.</summary>
    public static void DropProp(PropType type, string instName)
    {
        // An unknown type or a missing table ends the drop before it is counted.
        if (GameData.propMap?.GetValueOrDefault(type) is not { } row) return;
        DataStatistics.data.propAppearCounts++;
        var cells = GridBase.GetUsableGridListForType(GridOccupancyType.eOccupancyAlone);
        if (cells.Count == 0 || GridWork.FindMaskGrid(Chance.Rules.Pick(cells)) is not { } cover) return;
        HelpBehavior.InitGridBind(cover, MaskGridBindType.eProp, Make(row, instName, cover.matrixPos, isShown: false).Owner);
    }

    /// <summary>Puts a prop in plain sight on the cell of a cover, which goes on hiding what it hides.</summary>
    public static void DropPropEx(MaskGrid grid, PropType type, string instName)
    {
        if (GameData.propMap?.GetValueOrDefault(type) is not { } row) return;
        DataStatistics.data.propAppearCounts++;
        Make(row, instName, grid.matrixPos, isShown: true);
        // The prop is not bound to the cover, so the cell has to be marked as taken here.
        GridBase.SetOccupancyByType(grid.matrixPos, GridOccupancyType.eOccupancyAlone);
    }

    /// <summary>Puts one that the hero was given on a free cell.</summary>
    public static PropItem Lay(PropType type, Vector2 cell)
    {
        // Unlike the drops above, this expects the table to be loaded and to contain the type;
        // otherwise it throws.
        var prop = Make(GameData.propMap![type], "prop", cell, isShown: true);
        // Keeps later placements from choosing this cell.
        GameData.usableGridList.Remove(cell);
        prop.SetOccupancy();
        return prop;
    }

    public static void DropTestProp(int index)
    {
        if (Hero.GetCurHero() is null) return;
        // Yields 1 to 59: index 59 gives 59, while 60 wraps to 0 and is lifted to 1, so type 0 is
        // not asked for.
        DropPropTest((PropType)Math.Max(index % TestKinds, 1), "prop");
        propNum++;
    }

    public static void DropPropTest(PropType type, string instName)
    {
        if (GameData.propMap?.GetValueOrDefault(type) is not { } row) return;
        DataStatistics.data.propAppearCounts++;
        Make(row, instName, TestCell, isShown: true);
    }

    private static PropItem Make(PropAttribute row, string instName, Vector2 cell, bool isShown)
    {
        // Created inactive, so the prop is not shown before its type, picture and position are
        // set.
        var made = Templates.Instantiate(GameData.GetBattlePrefabPath("prop_item"), GameData.GetLayerByName(BoardLayer.Things), isActive: false);
        made.Name = CellNames.Of(instName + "_", (int)cell.X, (int)cell.Y);
        var prop = made.Need<PropItem>();
        (prop.MatrixPos, prop.propType, prop.sprite.SpriteName) = (cell, row.type, row.spriteNameShade);
        prop.FitPosition();
        made.SetActive(isShown);
        return prop;
    }
}
