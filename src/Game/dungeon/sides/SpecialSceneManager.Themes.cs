/*
 * Turns the chosen theme into monsters, traps, auxiliaries or a sinking floor, and into the text
 * that tells of it. CheckAndGenerate calls GenerateWork once curSpecialScene is set; that looks
 * the type up in Dwellers and Traps and then handles the few types with extra things. Rule reads
 * the same tables, so an entry added there changes both the board and the text. A false result
 * from GenerateWork makes the caller drop the theme.
 */
using Gorvath.Engine;

namespace Gorvath;

// What each theme puts on the board.
public static partial class SpecialSceneManager
{
    /// <summary>By its id, the one kind of monster that fills the floor.</summary>
    private static readonly Dictionary<SpecialSceneType, int> Dwellers = new()
    {
        [SpecialSceneType.eWitch] = 50, [SpecialSceneType.eSniper] = 49, [SpecialSceneType.eOgre] = 12,
        [SpecialSceneType.eSkeletonArcher] = 47, [SpecialSceneType.eScaryPumpkin] = 9, [SpecialSceneType.ePlagueCannianthus] = 45,
    };

    /// <summary>
    /// A theme may stand in both tables: eScaryPumpkin has its own monster and lays bomb traps too.
    /// </summary>
    private static readonly Dictionary<SpecialSceneType, TrapType> Traps = new()
    {
        [SpecialSceneType.eAcid] = TrapType.eAcidTrap, [SpecialSceneType.eBomb] = TrapType.eBombTrap,
        [SpecialSceneType.eVenom] = TrapType.eVenomTrap, [SpecialSceneType.eScaryPumpkin] = TrapType.eBombTrap,
    };

    /// <summary>What is different on a floor with this theme. How fast a floor sinks tells <see cref="DisappearinglScene.Rule"/>.</summary>
    public static string Rule
    {
        get
        {
            if (curSpecialScene is not { } theme) return "";
            var told = new List<string>();
            if (Dwellers.TryGetValue(theme.type, out int dweller))
                told.Add(string.Format(Localization.Get("at_theme_monsters"), MonsterDatabase.GetMonsterById(dweller, true).actorName));
            // A missing map or entry gives null, and then the line is left out rather than told
            // without a name.
            string? thing = theme.type == SpecialSceneType.eTomb ? GameData.auxiliaryBaseMap?.GetValueOrDefault(AuxiliaryType.eTombstone)?.name
                : Traps.TryGetValue(theme.type, out var trap) ? GameData.trapBaseMap?.GetValueOrDefault(trap)?.name : null;
            if (thing != null) told.Add(string.Format(Localization.Get("at_theme_things"), thing));
            return string.Join('\n', told);
        }
    }

    private static bool GenerateWork(bool isSubScene)
    {
        var type = curSpecialScene!.type;
        // && binds before ||, so the ban refuses only the tomb; an acid floor still counts, merely
        // without its cleaner.
        if (type is SpecialSceneType.eUnknow || type == SpecialSceneType.eTomb && GameData.isBanAuxiliary) return false; // a rune word leaves no grave
        if (Dwellers.TryGetValue(type, out int dweller)) GenerateMonsterRoom(dweller);
        if (Traps.TryGetValue(type, out var trap)) GenerateTrapByType(trap);
        if (type == SpecialSceneType.eAcid) GenerateAuxiliaryByType(AuxiliaryType.eEtchCleaner, 1);
        else if (type == SpecialSceneType.eTomb) GenerateAuxiliaryByType(AuxiliaryType.eTombstone, curSpecialScene.maxNum);
        else if (type == SpecialSceneType.eDisappearing) GenerateDisappearing(isSubScene);
        return true;
    }

    /// <summary>A cell is used up even when it takes no trap.</summary>
    private static void GenerateTrapByType(TrapType type)
    {
        var cells = GridBase.GetUsableGridListForType(GridOccupancyType.eOccupancyAlone);
        // Each round takes a cell away, so the lesser of maxNum and the free cells sets the number
        // of draws: 8 wanted with 5 free gives 5.
        for (int i = 0; i < curSpecialScene!.maxNum && cells.Count > 0; i++)
        {
            var cell = Chance.Rules.Pick(cells);
            cells.Remove(cell);
            if (GridWork.FindMaskGrid(cell) is { } cover)
                HelpBehavior.InitGridBind(cover, MaskGridBindType.eTrap, InteractivePool.GenerateTrap(cell, type, false));
        }
    }

    private static void GenerateAuxiliaryByType(AuxiliaryType type, int tries)
    {
        if (GameData.isBanAuxiliary) return;
        var cells = GridBase.GetUsableGridListForType(GridOccupancyType.eOccupancyAlone);
        for (int i = 0; i < tries && cells.Count > 0; i++)
        {
            var cell = Chance.Rules.Pick(cells);
            // Unlike with a trap, a failed try leaves its cell in the list to be drawn again, but
            // the try is spent.
            if (GridWork.FindMaskGrid(cell) is not { } cover || InteractivePool.GenerateAuxiliary(cell, type, false) is not { } made) continue;
            HelpBehavior.InitGridBind(cover, MaskGridBindType.eAuxiliary, made.Owner);
            cells.Remove(cell);
        }
    }

    /// <summary>A side level has its monsters already.</summary>
    private static void GenerateMonsterRoom(int monsterId)
    {
        // After this method the map holds just this kind, or nothing when its id is not found.
        GameData.curLvlMonsterBaseMap.Clear();
        if (MonsterDatabase.GetMonsterById(monsterId, true) is { } kind) GameData.curLvlMonsterBaseMap[monsterId] = kind;
    }

    private static void GenerateDisappearing(bool isSubScene)
    {
        var sinking = new DisappearingSpecialScene();
        sinking.Begin();
        // Kept so that SubScene.UninitWork can end the sinking.
        if (isSubScene) SubScene.disappearingScene = sinking;
    }
}
