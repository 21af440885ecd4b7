/*
 * Picks and places the people of a floor. PreGenerate walks the floor's list in order, asks
 * IsComing about each entry, records the floor with Remember and lets Generate place the person,
 * until MaxNpcs stand there. The chance grows with the floors since the last meeting, which
 * preAppearMap holds. Place does the shared work for traders and the others, while
 * ForceGenerateTradeNpc and ForceGenerateInstance go round both the list and the limit.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Decides who stands about on a floor: traders, the tattooist, the cleaner. Who was away for long comes more easily.</summary>
public static partial class NpcManager
{
    private const int MaxNpcs = 2, LastPlannedFloor = 20;
    private const float LongingPerFloor = 0.4f, ForcedRate = 0.75f;

    /// <summary>The shops of the present floor.</summary>
    public static readonly List<ShopType> generatedShopList = [];

    private static int generatedNpcs;

    public static void PreGenerate()
    {
        generatedNpcs = 0;
        generatedShopList.Clear();
        int floor = GameData.GetCurrentLevel();
        // Past the planned floors the table row of a random range stands in, found through its
        // minFloor. Only the list changes: chances and intervals still go by the real floor.
        if (GameData.gameMode != GameMode.eNormal && floor > LastPlannedFloor && NpcDistributionAttribute.GetAllDataFromDb() is { Count: > 0 } ranges)
            floor = Chance.Rules.Pick(ranges).minFloor;
        foreach (var npc in NpcDistributionAttribute.GetByFloor(floor)?.npcList ?? [])
        {
            if (generatedNpcs >= MaxNpcs) return;
            if (!IsComing(npc)) continue;
            // Remembered before placing, so the kind counts as seen on this floor even if no cell
            // was free. generatedNpcs grows only in Place, so such a miss leaves room for the next
            // entry.
            Remember(npc.type);
            Generate(npc.type);
        }
    }

    public static void Remember(NpcType type) => preAppearMap.Value = new(preAppearMap.Value) { [type] = GameData.GetCurrentLevel() };

    public static bool IsComing(NpcAttribute npc)
    {
        if (npc.type == NpcType.eTattooistNpc)
        {
            if (GameData.isBanGodRef) return false;
            if (GodAttribute.curGod != null && GodAttribute.isTattooAppearNextFloor.Value)
            {
                // The promise is used up here, and the tattooist comes without chance or interval
                // being asked.
                GodAttribute.isTattooAppearNextFloor.Value = false;
                return true;
            }
        }
        // A rate of 1 or more skips the interval and the slot check as well, since && binds before
        // ||.
        return npc.appearRate >= 1 || CheckRate(npc.appearRate, npc) && IsCanAppear(npc);
    }

    private static bool IsCanAppear(NpcAttribute attr)
    {
        if (attr.type == NpcType.eSkillTradeNpc && SkillUI.GetUsableSlot() is null) return false;
        int last = LastFloor(attr.type);
        // Zero means not met yet. Last met on floor 5 with an interval of 3, somebody may come
        // again from floor 8 on.
        return last == 0 || GameData.GetCurrentLevel() - last >= attr.intervalMin;
    }

    private static int LastFloor(NpcType type) => GameData.OnThisWay(preAppearMap.Value.GetValueOrDefault(type));

    private static bool CheckRate(float rate, NpcAttribute attr)
    {
        // With an interval of 3 and the last meeting on floor 5, floor 10 is 10 - 5 - 3 = 2 floors
        // late and adds 0.8 to the rate. Before the interval is over, late is negative, and
        // Math.Max keeps it from lowering the rate.
        int late = GameData.GetCurrentLevel() - LastFloor(attr.type) - attr.intervalMin;
        return CommonUtils.CheckRate(rate + LongingPerFloor * Math.Max(late, 0));
    }

    private static void Generate(NpcType type)
    {
        switch (type)
        {
            case NpcType.eEquipTradeNpc: GenerateTradeNpc(ShopType.eEquipShop); break;
            case NpcType.ePropTradeNpc: GenerateTradeNpc(ShopType.ePropShop); break;
            case NpcType.eEquipFurnaceNpc: GenerateTradeNpc(ShopType.eEquipFurnace); break;
            case NpcType.eRuneFurnceNpc: GenerateTradeNpc(ShopType.eMorvaneFurnace); break;
            case NpcType.eSkillTradeNpc: GenerateTradeNpc(ShopType.eSkillShop); break;
            case NpcType.eTattooistNpc: GenerateAnywhere<Tattooist>("tattooist", $"Tattoo =>{GodAttribute.curGod?.name}\n"); break;
            case NpcType.eCleanerNpc: GenerateAnywhere<CleanerNpc>("cleaner_npc", "Generate Cleaner \n"); break;
        }
    }

    /// <summary>Traders stand at the wall.</summary>
    private static void GenerateTradeNpc(ShopType type)
    {
        DataStatistics.data.shopAppearCounts++;
        if (Place<ShopGrid>(GridBase.GetEdgeUsableGridList(), "shop") is not { } trader) return;
        trader.type = type;
        generatedShopList.Add(type);
        DMSystem.debugStr += $"Generate Npc: {type} \n";
    }

    /// <summary>A trader beside the entry, whoever else has come to the floor.</summary>
    public static void ForceGenerateTradeNpc()
    {
        if (!CommonUtils.CheckRate(ForcedRate)) return;
        DataStatistics.data.shopAppearCounts++;
        var type = Chance.Rules.Pick([ShopType.eEquipShop, ShopType.ePropShop, ShopType.eSkillShop]);
        if (ForceGenerateInstance(GameData.GetBattlePrefabPath("shop"), BoardLayer.Things, GridOccupancyType.eOccupancyAlone) is { } placed)
            placed.objInst.Need<ShopGrid>().type = type;
    }

    /// <summary>Puts somebody into the open on a free cell beside the entry; null when all of them are taken.</summary>
    public static ElementInfo? ForceGenerateInstance(string templatePath, BoardLayer parentLayer, GridOccupancyType occupancyType)
    {
        var cells = GridWork.Get4GridList(GameData.entryVector).ConvertAll(static cover => cover.matrixPos);
        cells.RemoveAll(cell => GridBase.IsOccupancyByType(cell, occupancyType));
        if (cells.Count == 0 || HelpBehavior.GenerateInstance(cells, templatePath, parentLayer, occupancyType) is not { } placed) return null;
        placed.maskGrid.bindType = MaskGridBindType.eNpc;
        placed.maskGrid.ForceTurnOver(false);
        return placed;
    }

    private static void GenerateAnywhere<T>(string template, string note) where T : GridBase
    {
        if (Place<T>(GridBase.GetUsableGridListForType(GridOccupancyType.eOccupancyAlone), template) != null) DMSystem.debugStr += note;
    }

    private static T? Place<T>(List<System.Numerics.Vector2>? cells, string template) where T : GridBase
    {
        // No list and an empty one are alike: nobody comes, and the callers add no note.
        if (cells is not { Count: > 0 }) return null;
        if (HelpBehavior.GenerateThing(cells, template) is not { } placed) return null;
        placed.maskGrid.bindType = MaskGridBindType.eNpc;
        var npc = placed.objInst.Need<T>();
        npc.MatrixPos = placed.matrixPos;
        generatedNpcs++;
        return npc;
    }
}
