using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// The objects themselves. With eUnknow the plan chooses the type, and may choose none; a given type asks nobody.
public static partial class InteractivePool
{
    /// <summary>All traps of the floor and its side levels.</summary>
    private static readonly List<SceneObject> trapList = [];

    static InteractivePool()
    {
        GameData.onClearByLevel += ClearTrap;
        GameData.onResetAllData += static () => curAltarCount = 0;
    }

    public static void ClearTrap()
    {
        trapList.ForEach(static trap => trap.OrNone()?.Destroy());
        trapList.Clear();
    }

    public static SceneObject GenerateBlood(Vector2 matrixPos, bool isDisplay) =>
        Make<BloodItem>(GameData.GetBattlePrefabPath("blood"), BloodItem.GetBloodObjName, matrixPos, isDisplay)!.Owner;

    public static SceneObject? GenerateTrap(Vector2 matrixPos, TrapType type, bool isDisplay)
    {
        if (type == TrapType.eUnknow) type = ChooseTrap(matrixPos);
        string? path = type switch
        {
            TrapType.eSpikeTrap when SpecialSceneManager.curSpecialScene is { type: SpecialSceneType.eVenom } => null,
            TrapType.eSpikeTrap => GameData.GetSpriteSheetAnimationPrefabPath("spike_trap_ani_1"),
            TrapType.eAcidTrap => GameData.GetSpriteSheetAnimationPrefabPath("acid_trap_ani"),
            TrapType.eGhostTrap => GameData.GetSpriteSheetAnimationPrefabPath("soul_trap_ani"),
            TrapType.eVenomTrap => GameData.GetSpriteSheetAnimationPrefabPath("venom_trap_ani"),
            TrapType.eBombTrap => GameData.GetBattlePrefabPath("bomb"),
            TrapType.eRockTrap => GameData.GetSpriteSheetAnimationPrefabPath("rock_ani"),
            _ => null,
        };
        if (Make<TrapBase>(path, TrapBase.GetTrapObjName, matrixPos, isDisplay) is not { } trap) return null;
        trap.type = type;
        trapList.Add(trap.Owner);
        return trap.Owner;
    }

    public static SceneObject? GenerateTerrain(Vector2 matrixPos, TerrainType type, bool isDisplay)
    {
        if (type == TerrainType.eUnknow) type = ChooseTerrain();
        string? path = type switch
        {
            TerrainType.eChasm => GameData.GetSpriteSheetAnimationPrefabPath("floor_broken"),
            TerrainType.eColumn => GameData.GetBattlePrefabPath("pillars"),
            _ => null,
        };
        return Make<TerrainItem>(path, TerrainItem.GetTerrainObjName, matrixPos, isDisplay)?.Owner;
    }

    /// <summary>A totem always stands at the entry.</summary>
    public static AuxiliaryBase? GenerateAuxiliary(Vector2 matrixPos, AuxiliaryType type, bool isDisplay)
    {
        if (type == AuxiliaryType.eUnknow) type = ChooseAuxiliary();
        string? name = type switch
        {
            AuxiliaryType.eEtchCleaner => "etchCleaner",
            AuxiliaryType.eArmorCleaner => "armorCleaner",
            AuxiliaryType.eArmorMender => "armorMender",
            AuxiliaryType.eTent => "tentAuxiliary",
            AuxiliaryType.eCurseCleaner => "curseCleaner",
            AuxiliaryType.eAtkRobot => "atkRobot",
            AuxiliaryType.eMonsterCleaner => "monsterCleaner",
            AuxiliaryType.eTombstone => "tombstoneAuxiliary",
            AuxiliaryType.eBallista => "ballistaAuxiliary",
            AuxiliaryType.eLifeTemple => "life_temple",
            AuxiliaryType.eManaTemple => "mana_temple",
            AuxiliaryType.eLukyTemple => "lucky_temple",
            AuxiliaryType.eWealthTemple => "wealth_temple",
            AuxiliaryType.eResistTemple => "resist_temple",
            AuxiliaryType.eLifeIdol => "lifedo",
            AuxiliaryType.eMagicIdol => "magicdo",
            AuxiliaryType.eTotem => "totem",
            AuxiliaryType.eTemple => "altar",
            _ => null,
        };
        if (name is null || type == AuxiliaryType.eTotem && GameData.curSceneType != SceneType.eMain) return null; // the gate stands there
        if (type >= AuxiliaryType.eLifeTemple) DMSystem.debugStr += $"Temple =>{type}\n";
        var cell = type == AuxiliaryType.eTotem ? GameData.entryVector : matrixPos;
        var made = Make<AuxiliaryBase>(GameData.GetBattlePrefabPath("auxiliary_" + name), AuxiliaryBase.GetAuxiliaryObjName, cell, isDisplay);
        if (made is null) return null;
        made.type = type;
        if (made is AltarAuxiliary) curAltarCount++;
        return made;
    }

    private static void PutAuxiliary(MaskGrid cover)
    {
        if (GenerateAuxiliary(cover.matrixPos, AuxiliaryType.eUnknow, false) is not { } made) return;
        if (made.type == AuxiliaryType.eTotem) made.Owner.SetActive(true);
        else HelpBehavior.InitGridBind(cover, MaskGridBindType.eAuxiliary, made.Owner);
    }

    private static T? Make<T>(string? path, Func<int, int, string> name, Vector2 cell, bool isDisplay) where T : GridBase
    {
        if (path is null) return null;
        var made = Templates.Instantiate(path, GameData.GetLayerByName(BoardLayer.Covers), isActive: false);
        made.Name = name((int)cell.X, (int)cell.Y);
        var thing = made.Need<T>();
        thing.MatrixPos = cell;
        thing.FitPosition();
        made.SetActive(isDisplay);
        return thing;
    }
}
