/*
 * Picks the trap, terrain or auxiliary type for a cell when the caller passes eUnknow. The three
 * quotas count what was handed out, and InitInteractivePool must clear them for each floor or side
 * level, or the old counts would use up the new limits. FloorQuota answers default when there is
 * no room, so eUnknow has to be the enum's zero value to be read as no choice. ChooseAuxiliary
 * adds rules for totems and temples of its own.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// Which trap, terrain or helper the floor's plan gives a cell.
public static partial class InteractivePool
{
    private const float TotemRate = 0.4f, AltarRate = 0.05f;
    private const int MostTemples = 9; // of a run outside the normal mode

    /// <summary>What <see cref="AuxiliaryType.eTemple"/> can become.</summary>
    private static readonly AuxiliaryType[] templeTypeList =
        [AuxiliaryType.eWealthTemple, AuxiliaryType.eLifeTemple, AuxiliaryType.eLukyTemple, AuxiliaryType.eManaTemple, AuxiliaryType.eResistTemple];

    /// <summary>In this run; there is one at most.</summary>
    public static readonly FloorMark<int> curAltarCount = new(0);

    /// <summary>
    /// The table is read at each check, not once at start. A missing table or type counts as 0,
    /// which means no room.
    /// </summary>
    private static readonly FloorQuota<TrapType> traps = new(static type => GameData.trapBaseMap?.GetValueOrDefault(type)?.appearNums ?? 0);
    private static readonly FloorQuota<TerrainType> terrain = new(static type => GameData.terrainBaseMap?.GetValueOrDefault(type)?.appearNums ?? 0);
    /// <summary>
    /// Temples are counted as one group under eTemple, before the particular temple is chosen, so a
    /// floor gets one whatever the table says.
    /// </summary>
    private static readonly FloorQuota<AuxiliaryType> auxiliaries =
        new(static type => IsTemple(type) ? 1 : GameData.auxiliaryBaseMap?.GetValueOrDefault(type)?.appearNums ?? 0);

    /// <summary>Any one of the temples.</summary>
    public static bool IsTemple(AuxiliaryType type) => type == AuxiliaryType.eTemple;

    /// <summary>A new floor or side level begins.</summary>
    public static void InitInteractivePool()
    {
        traps.Reset();
        terrain.Reset();
        auxiliaries.Reset();
    }

    /// <summary>Loose stones next to terrain could wall cells in.</summary>
    private static TrapType ChooseTrap(Vector2 cell)
    {
        if (GameData.interactiveAttr is not { } plan) return TrapType.eUnknow;
        var type = traps.Choose(plan.mainTrapRate, plan.mainTrapType, plan.subTrapTypeList, plan.subTrapAppearNums);
        // Only loose stones are refused here; other traps may stand beside terrain.
        return type == TrapType.eRockTrap && IsBlockedBeside(cell) ? TrapType.eUnknow : type;
    }

    private static TerrainType ChooseTerrain() => GameData.interactiveAttr is { } plan
        ? terrain.Choose(plan.mainTerrainRate, plan.mainTerrainType, plan.subTerrainTypeList, plan.subTerrainAppearNums)
        : TerrainType.eUnknow;

    /// <summary>Unlike the others, a main kind without room leaves the cell to the rest.</summary>
    private static AuxiliaryType ChooseAuxiliary()
    {
        if (GameData.interactiveAttr is not { } plan) return AuxiliaryType.eUnknow;
        var type = CommonUtils.CheckRate(plan.mainAuxiliaryRate) && auxiliaries.HasRoom(plan.mainAuxiliaryType)
            ? plan.mainAuxiliaryType
            : AuxiliaryType.eUnknow;
        // Remembered because type is overwritten below, and only kinds that are not the main one
        // count against subAuxiliaryAppearNums.
        bool isMain = type != AuxiliaryType.eUnknow;
        if (!isMain)
        {
            if (plan.subAuxiliaryTypeList is not { Count: > 0 } list) return type;
            // Gives the totem an extra chance ahead of the common pick, which may still land on it
            // when this roll fails.
            bool isTotem = list.Contains(AuxiliaryType.eTotem) && auxiliaries.HasRoom(AuxiliaryType.eTotem) && CommonUtils.CheckRate(TotemRate);
            type = isTotem ? AuxiliaryType.eTotem : Chance.Rules.Pick(list);
        }
        // With 9 temples used one more passes, with 10 none does. Tested before the quota is
        // taken, so a refusal costs no room.
        if (IsTemple(type) && GameData.gameMode != GameMode.eNormal && TempleAuxiliaryBase.usedCounts > MostTemples) return AuxiliaryType.eUnknow;
        type = isMain ? auxiliaries.Take(type) : auxiliaries.TakeOther(type, plan.subAuxiliaryAppearNums);
        if (!IsTemple(type)) return type;
        Log.Info("temple call");
        // Keeping eTemple itself stands for the altar. GenerateAuxiliary raises curAltarCount once
        // the altar is made, and from then on this picks from the list without a roll.
        return curAltarCount.Value == 0 && CommonUtils.CheckRate(AltarRate) ? type : Chance.Rules.Pick(templeTypeList);
    }

    /// <summary>
    /// PreGenerate uses the same test to keep new terrain away from such cells.
    /// </summary>
    private static bool IsBlockedBeside(Vector2 cell) =>
        GridWork.CheckElementAroundByType(cell, MaskGridBindType.eTerrain) || GridWork.CheckElementAroundForRock(cell);
}
