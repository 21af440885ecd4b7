using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// A service on the hero's object, which outlives floors: work that must not end with a hidden cover or monster runs here.
/// </summary>
public sealed partial class HelpBehavior : Component
{
    private static HelpBehavior? inst;

    public static void SetInstance(HelpBehavior instance) => inst = instance;

    /// <summary>Null before the hero has started.</summary>
    public static HelpBehavior? GetInstance() => inst.OrNone();

    /// <summary><see cref="GenerateInstance"/> for an ordinary thing, which needs its cell alone.</summary>
    public static ElementInfo? GenerateThing(List<Vector2> unUsedList, string template) =>
        GenerateInstance(unUsedList, GameData.GetBattlePrefabPath(template), BoardLayer.Things, GridOccupancyType.eOccupancyAlone);

    /// <summary>Puts an object under the cover of a random cell of the list; null when that cell is open already.</summary>
    /// <param name="unUsedList">Not empty, and left as it is.</param>
    public static ElementInfo? GenerateInstance(List<Vector2> unUsedList, string templatePath, BoardLayer layer, GridOccupancyType occupancyType)
    {
        var cell = Chance.Rules.Pick(unUsedList);
        if (GridWork.FindMaskGrid(cell) is not { } cover) return null;
        GridBase.SetOccupancyByType(cell, occupancyType);
        GameData.usableGridList.Remove(cell); // the entry counts as free until then
        var made = Templates.Instantiate(templatePath, GameData.GetLayerByName(layer), isActive: false);
        made.Name = ElementsFactory.GetElementObjName((int)cell.X, (int)cell.Y);
        made.Position = cover.Owner.Position;
        made.Need<GridBase>().MatrixPos = cell;
        cover.bindObject = made;
        return new ElementInfo(made, cell, cover);
    }

    /// <summary>Puts a hidden object under a cover.</summary>
    public static void InitGridBind(MaskGrid grid, MaskGridBindType type, SceneObject? obj)
    {
        if (obj is null) return;
        (grid.bindObject, grid.bindType) = (obj, type);
        GridBase.SetOccupancyByType(grid.matrixPos, GridOccupancyType.eOccupancyAlone);
    }

    public static void SetMonsterDomainEffect(MonsterBase? monster, bool isOn) => monster.OrNone()?.SetDomainEffect(isOn);

    /// <summary>The covers around a cell that a monster has left, a little later.</summary>
    public void DelayUpdateGrids(Vector2 pos) => Run(UpdateLater(pos));

    protected override void OnStarted() => Run(Round.Watch());

    private static IEnumerator<Wait> UpdateLater(Vector2 pos)
    {
        yield return Wait.Seconds(0.2f);
        GridWork.FreeCovers(pos);
    }
}
