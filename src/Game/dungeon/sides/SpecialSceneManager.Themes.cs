using Gorvath.Engine;

namespace Gorvath;

// What each theme puts on the board.
public static partial class SpecialSceneManager
{
    private const int WitchId = 50, SniperId = 49, OgreId = 12, SkeletonArcherId = 47, ScaryPumpkinId = 9, PlagueCannianthusId = 45;

    private static bool GenerateWork(bool isSubScene)
    {
        switch (curSpecialScene!.type)
        {
            case SpecialSceneType.eAcid:
                GenerateTrapByType(TrapType.eAcidTrap);
                GenerateAuxiliaryByType(AuxiliaryType.eEtchCleaner, 1);
                break;
            case SpecialSceneType.eBomb: GenerateTrapByType(TrapType.eBombTrap); break;
            case SpecialSceneType.eVenom: GenerateTrapByType(TrapType.eVenomTrap); break;
            case SpecialSceneType.eTomb: GenerateAuxiliaryByType(AuxiliaryType.eTombstone, curSpecialScene.maxNum); break;
            case SpecialSceneType.eDisappearing: GenerateDisappearing(isSubScene); break;
            case SpecialSceneType.eWitch: GenerateMonsterRoom(WitchId); break;
            case SpecialSceneType.eSniper: GenerateMonsterRoom(SniperId); break;
            case SpecialSceneType.eOgre: GenerateMonsterRoom(OgreId); break;
            case SpecialSceneType.eSkeletonArcher: GenerateMonsterRoom(SkeletonArcherId); break;
            case SpecialSceneType.ePlagueCannianthus: GenerateMonsterRoom(PlagueCannianthusId); break;
            case SpecialSceneType.eScaryPumpkin:
                GenerateMonsterRoom(ScaryPumpkinId);
                GenerateTrapByType(TrapType.eBombTrap);
                break;
            default: return false;
        }
        return true;
    }

    /// <summary>A cell is used up even when it takes no trap.</summary>
    private static void GenerateTrapByType(TrapType type)
    {
        var cells = GridBase.GetUsableGridListForType(GridOccupancyType.eOccupancyAlone);
        for (int i = 0; i < curSpecialScene!.maxNum && cells.Count > 0; i++)
        {
            var cell = Chance.Rules.Pick(cells);
            cells.Remove(cell);
            if (GridWork.FindMaskGrid(cell) is { } cover) HelpBehavior.InitGridBind(cover, MaskGridBindType.eTrap, InteractivePool.GenerateTrap(cell, type, false));
        }
    }

    private static void GenerateAuxiliaryByType(AuxiliaryType type, int tries)
    {
        if (GameData.isBanAuxiliary) return;
        var cells = GridBase.GetUsableGridListForType(GridOccupancyType.eOccupancyAlone);
        for (int i = 0; i < tries && cells.Count > 0; i++)
        {
            var cell = Chance.Rules.Pick(cells);
            if (GridWork.FindMaskGrid(cell) is not { } cover || InteractivePool.GenerateAuxiliary(cell, type, false) is not { } made) continue;
            HelpBehavior.InitGridBind(cover, MaskGridBindType.eAuxiliary, made.Owner);
            cells.Remove(cell);
        }
    }

    /// <summary>A side level has its monsters already.</summary>
    private static void GenerateMonsterRoom(int monsterId)
    {
        GameData.curLvlMonsterBaseMap.Clear();
        if (MonsterDatabase.GetMonsterById(monsterId, true) is { } kind) GameData.curLvlMonsterBaseMap[monsterId] = kind;
    }

    private static void GenerateDisappearing(bool isSubScene)
    {
        var sinking = new DisappearingSpecialScene();
        sinking.Begin();
        if (isSubScene) SubScene.disappearingScene = sinking;
    }
}
