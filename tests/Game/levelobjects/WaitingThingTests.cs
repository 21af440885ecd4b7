/*
 * Puts traders, gates, props, equipment, temples and walls on a prepared floor and checks where
 * they end up and what they change. ThingTest's constructor enters floor 12 and clears away
 * monsters, dialogs and bound objects; the constructor here then switches the covers on again, so
 * a test starts with a closed board. The tests call the generators directly, then read the board,
 * the bound objects and the run's counters. That state is static and shared, so cells are marked
 * free by hand where a placement needs room.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>What can stand on a floor, and what no floor puts there yet.</summary>
public sealed class WaitingThingTests : ThingTest
{
    /// <summary>What each placement hides under a cover, and which of the run's counters it moves.</summary>
    private static readonly (Action Place, MaskGridBindType Bound, Func<int>? Count)[] Placements =
    [
        (static () => ElementsFactory.GenerateFurnace(1), MaskGridBindType.eNpc, static () => DataStatistics.data.furnaceAppearCounts),
        (static () => ElementsFactory.GenerateBusinessman(1), MaskGridBindType.eNpc, static () => DataStatistics.data.shopAppearCounts),
        (ElementsFactory.GenerateSubScene, MaskGridBindType.eSubSceneCommon, null),
        (static () => ElementsFactory.GenerateCarnivalScene(1), MaskGridBindType.eSubSceneCarnival, static () => DataStatistics.data.gameAppearCounts),
        (static () => ElementsFactory.GenerateTurnOverScene(1), MaskGridBindType.eSubSceneTurnOver, static () => DataStatistics.data.gameAppearCounts),
    ];

    /// <summary>Nothing is open yet, not even the entry.</summary>
    public WaitingThingTests() => GameData.maskList.ForEach(static cover => cover.Owner.SetActive(true));

    /// <summary>
    /// Walks through the table: a placement must raise its counter by one and bind one more cover
    /// of its kind. What is bound must stay inactive, because it lies below a cover that is still
    /// closed.
    /// </summary>
    [Fact]
    public void Traders_and_gates_hide_under_a_cover()
    {
        // Zero marks a free cell, so what the floor already holds takes no room from the five
        // placements.
        Array.Clear(GridBase.gridUsedList);
        var (board, size) = (GameData.curSceneType, GameMacro.gridRows);
        foreach (var (place, bound, count) in Placements)
        {
            GridBase.InitGridEdgeUsedList();
            // A row without a counter begins at -1 and reads 0 afterwards, so before + 1 still
            // matches and the number of covers decides.
            int before = count?.Invoke() ?? -1, covers = GridWork.GetGridListByBindType(bound).Count;
            place();
            Assert.Equal((before + 1, covers + 1), (count?.Invoke() ?? 0, GridWork.GetGridListByBindType(bound).Count));
            var hidden = GridWork.GetGridListByBindType(bound).Last().bindObject!;
            Assert.False(hidden.IsActive);
            // The loop treats traders and gates alike, so either component will do here.
            Assert.True(hidden.Get<ShopGrid>() != null || hidden.Get<SubSceneEntry>() != null);
        }
        // Both traders are bound as eNpc, so the loop can't tell one from the other; the two masks
        // can.
        Assert.True(DMSystem.furnaceMask!.bindObject!.Need<ShopGrid>().type == ShopType.eMorvaneFurnace && DMSystem.businessmanMask != DMSystem.furnaceMask);
        Assert.Equal((board, size), (GameData.curSceneType, GameMacro.gridRows)); // no gate has opened its side level
        // With 0 nothing may be placed, so the counter keeps the 1 that it reached in the loop.
        ElementsFactory.GenerateFurnace(0);
        Assert.Equal(1, DataStatistics.data.furnaceAppearCounts);
    }

    /// <summary>He stands in the open beside the entry, where nobody else is, and nothing is dropped on him.</summary>
    [Fact]
    public void A_trader_can_be_forced_onto_each_free_cell_beside_the_entry()
    {
        // These are the neighbours of the entry, noted before anything is placed, and so the cells
        // expected at the end.
        var beside = GridWork.Get4GridList(GameData.entryVector).ConvertAll(static cover => cover.matrixPos);
        beside.ForEach(static cell => GridBase.gridUsedList[(int)cell.X, (int)cell.Y] = 0);
        var cells = new List<Vector2>();
        // Goes on until null says that no cell is left. It ends because a placed trader occupies
        // his cell; if he didn't, the loop would go on for ever.
        while (NpcManager.ForceGenerateInstance(GameData.GetBattlePrefabPath("shop"), BoardLayer.Things, GridOccupancyType.eOccupancyAlone) is { } placed)
        {
            World.Run(0.2f);
            Assert.True(placed.objInst.IsShown);
            // A cell that were still listed as usable could get something dropped on it.
            Assert.DoesNotContain(placed.matrixPos, GameData.usableGridList);
            cells.Add(placed.matrixPos);
        }
        // Without this an empty list would equal an empty result, and the test would pass with no
        // trader placed.
        Assert.NotEmpty(beside);
        // The order may differ, but strict forbids extra entries, so a cell that was used twice
        // fails as well.
        Assert.Equivalent(beside, cells, strict: true);
    }

    /// <summary>
    /// A prop gets to the hero in two ways here: DropPropEx lays it on a cell, and FuranceProp
    /// mixes one. The rest checks which props the pools may give.
    /// </summary>
    [Fact]
    public void Props_lie_in_the_open_or_come_out_of_the_furnace()
    {
        var cover = GridWork.FindMaskGrid(Middle)!;
        // The cell must be free before the drop, since the test then checks that the prop has
        // occupied it.
        GridBase.gridUsedList[cover.Row, cover.Col] = 0;
        PropPool.DropPropEx(cover, PropType.eInjection, "prop");
        // The name is made of row and column. An active object with that name and a cover that
        // binds nothing mean that the prop lies in the open.
        Assert.True(SceneObject.Find(PropItem.GetPropObjName(cover.Row, cover.Col)) is { IsActive: true } && cover.bindObject is null);
        Assert.True(GridBase.IsOccupancyByType(Middle, GridOccupancyType.eOccupancyAlone));

        // With 0 the mixing fails and gives eUnknow, with 1 it succeeds and gives a prop from the
        // drop pool. Each outcome moves its own counter, hence one and one below.
        Assert.Equal(PropType.eUnknow, PropPool.FuranceProp(0));
        Assert.True(GameData.propMap![PropPool.FuranceProp(1)] is { canDrop: true, isInDropPool: true });
        Assert.Equal((1, 1), (DataStatistics.data.mixFailCounts, DataStatistics.data.mixSucccessCounts));
        Assert.All(PropPool.GetLockProps(), static row => Assert.True(row is { canDrop: true, isInDropPool: false }));
        Assert.True(PropPool.GetOneDropProp()!.canDrop);
    }

    /// <summary>
    /// Clicks the same item three times: with a full bag, with room but marked as lying in a slot,
    /// and with room and unmarked. It is taken the third time.
    /// </summary>
    [Fact]
    public void Equipment_that_lies_there_goes_into_the_bag_when_it_has_room()
    {
        // It is made inactive, so that attr is set before the object comes to life.
        var lying = Templates.Instantiate(GameData.GetBattlePrefabPath("equip"), GameData.GetLayerByName(BoardLayer.Things), isActive: false).Need<Equip>();
        var item = lying.attr = GameData.equipBaseMap!.Values.First().DeepClone<EquipAttribute>();
        lying.Owner.SetActive(true);
        World.Frame();
        // Fills the gaps and leaves alone what the hero already carries.
        for (int i = 0; i < Hero.itemList.Count; i++) Hero.itemList[i] ??= GameData.equipBaseMap.Values.First().DeepClone<EquipAttribute>();
        lying.OnLeftClick();
        Assert.True(lying.Owner.IsActive);
        // Exactly one place becomes free, so it is known where the item must land.
        Hero.itemList[2] = null;
        lying.isInSlot = true;
        lying.OnLeftClick();
        Assert.Null(Hero.itemList[2]);
        lying.isInSlot = false;
        lying.OnLeftClick();
        // The bag holds the same item, the item knows its owner, and nothing is left lying on the
        // floor.
        Assert.Equal((item, Hero, false), (Hero.itemList[2], item.owner, lying.Owner.IsActive));
    }

    /// <summary>
    /// Generate hides two temples. The stone given to the first leaves its rootSkill null; the one
    /// given to the second adds a skill to those the hero sets off by turning cells over.
    /// </summary>
    [Fact]
    public void The_second_of_two_temples_sends_the_lightning()
    {
        AuxiliaryTest.Generate();
        var made = GridWork.GetGridListByBindType(MaskGridBindType.eAuxiliary).ConvertAll(static cover => cover.bindObject!.Need<AuxiliaryTest>());
        Assert.Equal(2, made.Count);
        // They were made below covers, so they have to be switched on before they can be used.
        made.ForEach(static one => one.Owner.SetActive(true));
        World.Frame();
        made[0].OnSelectMorvane(SceneStarType.eCopper, SceneStarSubType.eTypeI);
        Assert.Null(made[0].rootSkill);
        made[1].OnSelectMorvane(SceneStarType.eGold, SceneStarSubType.eTypeI);
        Assert.Contains(made[1].rootSkill, Hero.gridTurnOverAffixList);
        made[1].Stop();
    }

    /// <summary>Each board keeps a wall of its own, which comes to light with the cells beside it.</summary>
    [Fact]
    public void Walls_come_to_light_cell_by_cell()
    {
        WallFactory.Generate(withMask: true);
        // Kept for the end, when the first board must have its own wall back.
        var (top, corner) = (WallFactory.topList, WallFactory.leftTop);
        WallFactory.DisplayWall(Vector2.Zero);
        // The cell in the corner lights three pieces: the first of the top, the first of the left
        // side and the corner between them.
        Assert.Equal([WallFactory.topList[0], WallFactory.leftList[0], corner!], Lit());
        WallFactory.DisplayWall(new Vector2(GameMacro.gridRows - 1, GameMacro.gridCols - 1));
        // The opposite cell adds three more. They are listed in the order in which Lit collects
        // them, since the comparison goes by position.
        Assert.Equal([WallFactory.topList[0], WallFactory.bottomList[^1], WallFactory.leftList[0], WallFactory.rightList[^1],
            corner!, WallFactory.rightBottom!], Lit());
        Assert.Equal((GameMacro.gridCols, GameMacro.gridRows), (WallFactory.bottomList.Count, WallFactory.rightList.Count));
        var rubble = GameData.GetLayerByName(BoardLayer.Tiles)!.Children
            .Where(static one => one.Name.StartsWith("space_wall_", StringComparison.Ordinal)).ToList();
        // As many as the six pieces that have come to light.
        Assert.Equal(6, rubble.Count);

        Assert.True(SubScene.GenerateSubScene());
        World.Run(0.1f);
        // The side level begins without wall lists of its own, so those of the first board must
        // have been put aside.
        Assert.Empty(WallFactory.topList);
        WallFactory.Generate(withMask: false);
        // Without masks the whole wall is lit: 20 pieces along the four sides and 4 corners.
        Assert.Equal(24, Lit().Count);
        SideView.Leave();
        Assert.Equal((top, corner), (WallFactory.topList, WallFactory.leftTop));
    }

    /// <summary>
    /// Collects the sides in the order top, bottom, left, right and then the corners, and keeps
    /// those whose mask is off. The wall must have been generated before, since a missing corner or
    /// mask would throw.
    /// </summary>
    private static List<SceneObject> Lit()
    {
        SceneObject[] pieces =
        [
            .. WallFactory.topList, .. WallFactory.bottomList, .. WallFactory.leftList, .. WallFactory.rightList,
            WallFactory.leftTop!, WallFactory.rightTop!, WallFactory.leftBottom!, WallFactory.rightBottom!,
        ];
        return [.. pieces.Where(static piece => !piece.Child("mask")!.IsActive)];
    }
}
