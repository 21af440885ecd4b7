using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// The objects themselves. With eUnknow the plan chooses the type, and may choose none; a given type asks nobody.
public static partial class InteractivePool
{
    /// <summary>All traps of the floor and its side levels.</summary>
    private static readonly List<SceneObject> trapList = [];

    static InteractivePool() => GameData.onClearByLevel += ClearTrap;

    public static void ClearTrap()
    {
        trapList.ForEach(static trap => trap.OrNone()?.Destroy());
        trapList.Clear();
    }

    public static SceneObject GenerateBlood(Vector2 matrixPos, bool isDisplay) =>
        Make<BloodItem>("blood", BloodItem.GetBloodObjName, matrixPos, isDisplay)!.Owner;

    public static SceneObject? GenerateTrap(Vector2 matrixPos, TrapType type, bool isDisplay)
    {
        if (type == TrapType.eUnknow) type = ChooseTrap(matrixPos);
        if (type == TrapType.eSpikeTrap && SpecialSceneManager.curSpecialScene is { type: SpecialSceneType.eVenom }) return null;
        if (Make<TrapBase>(type, TrapBase.GetTrapObjName, matrixPos, isDisplay) is not { } trap) return null;
        trap.type = type;
        trapList.Add(trap.Owner);
        return trap.Owner;
    }

    public static SceneObject? GenerateTerrain(Vector2 matrixPos, TerrainType type, bool isDisplay)
    {
        if (type == TerrainType.eUnknow) type = ChooseTerrain();
        return Make<TerrainItem>(type, TerrainItem.GetTerrainObjName, matrixPos, isDisplay)?.Owner;
    }

    /// <summary>A totem always stands at the entry.</summary>
    public static AuxiliaryBase? GenerateAuxiliary(Vector2 matrixPos, AuxiliaryType type, bool isDisplay)
    {
        if (type == AuxiliaryType.eUnknow) type = ChooseAuxiliary();
        if (type == AuxiliaryType.eTotem && GameData.curSceneType != SceneType.eMain) return null; // the gate stands there
        var cell = type == AuxiliaryType.eTotem ? GameData.entryVector : matrixPos;
        if (Make<AuxiliaryBase>(type, AuxiliaryBase.GetAuxiliaryObjName, cell, isDisplay) is not { } made) return null;
        if (type >= AuxiliaryType.eLifeTemple) DMSystem.debugStr += $"Temple =>{type}\n";
        made.type = type;
        if (made is AltarAuxiliary) curAltarCount.Value++;
        return made;
    }

    private static void PutAuxiliary(MaskGrid cover)
    {
        if (GenerateAuxiliary(cover.matrixPos, AuxiliaryType.eUnknow, false) is not { } made) return;
        if (made.type == AuxiliaryType.eTotem) made.Owner.SetActive(true);
        else HelpBehavior.InitGridBind(cover, MaskGridBindType.eAuxiliary, made.Owner);
    }

    /// <param name="kind">As <see cref="BoardTemplates"/> knows it. What is not known there gives null.</param>
    private static T? Make<T>(object kind, Func<int, int, string> name, Vector2 cell, bool isDisplay) where T : GridBase
    {
        string path = GameData.GetBattlePrefabPath($"{kind}");
        if (!Templates.Has(path)) return null;
        var made = Templates.Instantiate(path, GameData.GetLayerByName(BoardLayer.Covers), isActive: false);
        made.Name = name((int)cell.X, (int)cell.Y);
        var thing = made.Need<T>();
        thing.MatrixPos = cell;
        thing.FitPosition();
        made.SetActive(isDisplay);
        if (isDisplay) GameData.usableGridList.Remove(cell); // else somebody is called there, and more than one after it was taken
        return thing;
    }
}
