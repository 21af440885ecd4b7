/*
 * Rolls what a cell holds, by the rates of the current scene. PreGenerate serves covered cells: it
 * makes the object hidden and binds it to the cover. CheckInteractive serves open cells and shows
 * the object at once. Both need a hero, ask GetElement for the group and leave the exact type to
 * the floor's plan by passing eUnknow.
 */
using System.Numerics;

namespace Gorvath;

/// <summary>The small things under covers. Each free cell rolls once: a blood vial, else a trap, else terrain, else a helper.</summary>
public static partial class InteractivePool
{
    public static void PreGenerate(Vector2 matrixPos)
    {
        if (Hero.GetCurHero() is null || GridWork.FindMaskGrid(matrixPos) is not { } cover) return;
        // A case whose condition fails leaves the cell empty; there is no second roll. Terrain
        // drawn beside terrain, for example, comes to nothing.
        switch (GetElement())
        {
            case InteractiveElementType.eHpRestore when GameData.isNewGame:
                HelpBehavior.InitGridBind(cover, MaskGridBindType.eBlood, GenerateBlood(matrixPos, false));
                break;
            case InteractiveElementType.eHpLose:
                HelpBehavior.InitGridBind(cover, MaskGridBindType.eTrap, GenerateTrap(matrixPos, TrapType.eUnknow, false));
                break;
            case InteractiveElementType.eTerrain when !IsBlockedBeside(matrixPos):
                HelpBehavior.InitGridBind(cover, MaskGridBindType.eTerrain, GenerateTerrain(matrixPos, TerrainType.eUnknow, false));
                break;
            case InteractiveElementType.eAuxiliary when !GameData.isBanAuxiliary && !GridWork.CheckElementAroundByType(matrixPos, MaskGridBindType.eAuxiliary):
                // Binds by itself, because a totem goes to the entry and not under this cover.
                PutAuxiliary(cover);
                break;
        }
    }

    /// <summary>A roll for a cell that is open already: a vial or a trap at once, and nothing else.</summary>
    public static bool CheckInteractive(Vector2 matrixPos)
    {
        if (Hero.GetCurHero() is null) return false;
        var element = GetElement();
        if (element == InteractiveElementType.eHpRestore) GenerateBlood(matrixPos, true);
        else if (element == InteractiveElementType.eHpLose) GenerateTrap(matrixPos, TrapType.eUnknow, true);
        // Rests on the roll alone, not on the object that came of it.
        return element is InteractiveElementType.eHpRestore or InteractiveElementType.eHpLose;
    }

    /// <summary>
    /// Later rates apply to what the earlier rolls left over: with 0.1 for vials and 0.2 for traps,
    /// a trap comes in 0.9 × 0.2 = 0.18 of the cells. Changing the order changes the odds.
    /// </summary>
    public static InteractiveElementType GetElement()
    {
        if (GameData.sceneAttr is not { } floor) return InteractiveElementType.eUnknow;
        if (CommonUtils.CheckRate(floor.bloodVialProb + BloodVialRateIncAffix.bloodVialRate)) return InteractiveElementType.eHpRestore;
        if (CommonUtils.CheckRate(floor.trapProb)) return InteractiveElementType.eHpLose;
        if (CommonUtils.CheckRate(floor.terrainProb)) return InteractiveElementType.eTerrain;
        return CommonUtils.CheckRate(floor.auxiliaryProb) ? InteractiveElementType.eAuxiliary : InteractiveElementType.eUnknow;
    }
}
