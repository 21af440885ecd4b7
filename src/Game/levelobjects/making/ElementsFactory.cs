/*
 * Puts hints, events, gods, traders, gates and headstones on the floor and hands out keys. Most
 * methods go the same way: a condition or roll, a list of cells, Place, and then the data for the
 * placed component. Gates and headstones skip Place because their position is given. GenerateKey
 * creates no object but marks monsters, so the monster list and DMSystem.genKeys must be filled
 * before it runs. DMSystem also keeps the last god's floor and the traders' covers.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Places the single things of a floor.</summary>
public static partial class ElementsFactory
{
    private const int FirstGodFloor = 10; // outside normal runs

    public static string GetElementObjName(int row, int col) => CellNames.Of("dms_element_", row, col);

    public static void GenerateHint(HintAttribute hint)
    {
        // For an entry hint the list holds the entry cell alone, which leaves the placement no
        // other choice.
        var cells = hint.isEntryShow ? [GameData.entryVector] : FreeCells();
        Place(cells, "hint", MaskGridBindType.eHint);
    }

    /// <summary>Somebody with a story. An event that was drawn does not come back.</summary>
    public static void GenerateRandomEvent(bool isInSubScene)
    {
        var cells = FreeCells();
        // Cells are checked before the draw: a drawn event is used up, so none may be drawn for a
        // floor without a free cell.
        if (cells.Count == 0 || EventManager.GetOneRandomEvent(isInSubScene) is not { } attr) return;
        if (Place(cells, "event_npc", MaskGridBindType.eEventNpc) is not { } placed) return;
        placed.objInst.Need<EventNpc>().eventAttr = attr;
        DMSystem.debugStr += $"Generate Event: {attr.conversationName} \n";
    }

    public static void GenerateGod(float rate, bool isSubScene)
    {
        int level = GameData.GetCurrentLevel();
        // && binds tighter than ||, so the ban counts in each mode, while the floor limit counts
        // outside the normal one: there floor 9 gives no god and floor 10 may.
        if (GameData.isBanGodRef || GameData.gameMode != GameMode.eNormal && level < FirstGodFloor) return;
        // The roll stands last, so no chance is spent when a god can't appear anyway.
        if (!GodAttribute.IsGodCanAppeared() || Hero.GetCurHero() is not { isInit: true } || !CommonUtils.CheckRate(rate)) return;
        // Zero means that no earlier god counts. With last at 5 and an interval of 5, floors up to
        // 9 are refused and 10 passes. Side levels skip this spacing.
        if (!isSubScene && GameData.OnThisWay(DMSystem.godPreAppearedFloor.Value) is not 0 and var last && level < last + DMSystem.godAppearInterval) return;
        var gods = GodAttribute.GetGodListBySceneLevel(GameData.godMap ?? [], level, isSubScene);
        if (gods.Count == 0) return;
        var god = Chance.Rules.Pick(gods);
        DMSystem.godPreAppearedFloor.Value = level;
        DMSystem.debugStr += $"God =>{god.name}\n";
        var cells = FreeCells();
        if (cells.Count == 0) return;
        if (Place(cells, "god", MaskGridBindType.eGod) is { } placed) placed.objInst.Need<GodGrid>().god = god;
        // Assigns a new collection instead of adding to the old one, so the change goes through
        // Value.
        GodAttribute.appeared.Value = [.. GodAttribute.appeared.Value, god.type];
    }

    /// <summary>A key for each lock, each with another monster. With too few monsters the exit opens by itself.</summary>
    public static void GenerateKey()
    {
        // FindAll returns a new list, so removing carriers below leaves GameData.monsterList as it
        // is.
        var monsters = GameData.monsterList.FindAll(static one => one.Exists());
        int carriers = 0;
        for (; carriers < DMSystem.genKeys && monsters.Count > 0; carriers++)
        {
            var monster = Chance.Rules.Pick(monsters);
            monsters.Remove(monster);
            monster.isHasKey = true;
        }
        // With three keys wanted and two monsters, the loop stops at two carriers and the exit is
        // unlocked, since the third key can't be found. With no keys wanted, the lock stays as it
        // was.
        if (carriers < DMSystem.genKeys && GameData.exitPortal.Exists()) GameData.exitPortal.isLocked = false;
        DMSystem.debugStr += $"Generate {carriers} Keys \n";
    }

    public static void GenerateFurnace(float rate)
    {
        if (!CommonUtils.CheckRate(rate)) return;
        DataStatistics.data.furnaceAppearCounts++;
        // Null when no cell at the wall can be used.
        DMSystem.furnaceMask = PlaceTrader("furnace");
    }

    public static void GenerateBusinessman(float rate)
    {
        if (!CommonUtils.CheckRate(rate)) return;
        DataStatistics.data.shopAppearCounts++;
        DMSystem.businessmanMask = PlaceTrader("businessman");
    }

    /// <summary>The way back from a side level.</summary>
    public static void GenerateGate(MaskGridBindType bindType, Vector2 pos, SceneType type)
    {
        string template = type == SceneType.eSubArena ? "arena_scene_gate" : "sub_scene_gate";
        var gate = Templates.Instantiate(GameData.GetBattlePrefabPath(template), GameData.GetLayerByName(BoardLayer.Things)).Need<GridBase>();
        // The cell has to be set before FitPosition, which places the object by it.
        gate.MatrixPos = MaskGrid.Pos2Det(pos);
        gate.FitPosition();
    }

    public static void GenerateSkull(MonsterBase monster)
    {
        var skull = Templates.Instantiate(GameData.GetBattlePrefabPath("headStone"), GameData.GetLayerByName(BoardLayer.Things));
        skull.MoveAmongSiblings(first: true); // behind what the monster has dropped
        skull.Name = HeadStone.GetSkullObjName(monster.Row, monster.Col);
        skull.Need<HeadStone>().MatrixPos = monster.matrixPos;
        skull.Need<HeadStone>().FitPosition();
    }

    private static List<Vector2> FreeCells() => GridBase.GetUsableGridListForType(GridOccupancyType.eOccupancyAlone);

    /// <summary>At the wall.</summary>
    private static MaskGrid? PlaceTrader(string template) => Place(GridBase.GetEdgeUsableGridList() ?? [], template, MaskGridBindType.eNpc)?.maskGrid;

    /// <summary>
    /// Returns null when there is no cell or nothing was generated, so callers test the result
    /// before filling it. Otherwise the cover is marked with the kind of thing it now hides.
    /// </summary>
    private static ElementInfo? Place(List<Vector2> cells, string template, MaskGridBindType type)
    {
        if (cells.Count == 0) return null;
        var placed = HelpBehavior.GenerateThing(cells, template);
        if (placed != null) placed.maskGrid.bindType = type;
        return placed;
    }
}
