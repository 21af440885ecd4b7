using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// The floor gives way: every few rounds an opened cell sinks, with all that lies on it. When nothing is left to stand on, the
/// hero falls. It runs in his rounds, and the last cell shows how many of them it still holds.
/// </summary>
public class DisappearinglScene : SkillBase
{
    private const int ForEver = 99999;

    /// <summary>Until more cells are open the last one holds: nobody could choose his way so early.</summary>
    private const int FirmStart = 8;

    /// <summary>Rounds for which the last cell holds: enough to strike somebody down who stands on another one.</summary>
    private const int LastHold = 5;

    /// <summary>The names of what goes down with a cell. There may be several: skulls, or a box beside the picture of an empty one.</summary>
    private static readonly Func<int, int, string>[] Drowned =
    [
        PropItem.GetPropObjName, TrapBase.GetTrapObjName, PropMark.GetMarkObjName, BloodItem.GetBloodObjName, MorvaneMono.GetMorvaneObjName,
        TreasureBoxMainGame.GetTreasureObjName, HeadStone.GetSkullObjName, ElementsFactory.GetElementObjName,
    ];

    // Opened cells that have sunk, or where somebody or something stands.
    private static readonly List<Vector2> disappearedGridListOfMainScene = [], disappearedGridListOfSubScene = [];
    private static List<Vector2> disappearedGridList = disappearedGridListOfMainScene;

    /// <summary>Rounds between two cells, less one.</summary>
    protected int stepInterval = 1;

    private int step;

    /// <summary>What still holds him, when it is one cell or none: he falls with it, unless another one comes free.</summary>
    private List<Vector2>? last;
    private SceneObject? sign;

    /// <summary>Until the next cell sinks.</summary>
    private int Rounds => stepInterval + 1 - step;

    /// <summary>The gate of a side level stands firm, and he with it.</summary>
    private static Vector2? WayBack => GameData.curSceneType == SceneType.eSubCommon ? GameData.entryVector : null;

    /// <summary>Every so many rounds a cell of this floor sinks; 0 on firm ground.</summary>
    public static int Pace => Hero.GetCurHero()?.autoworkList.OfType<DisappearinglScene>().LastOrDefault() is { } work ? work.stepInterval + 1 : 0;

    /// <summary>The rule of the floor, with its numbers.</summary>
    public static string Rule => string.Format(Localization.Get("at_room_caving"), Pace);

    public DisappearinglScene()
    {
        (isTargetSelf, isTargetActive, isClearByLevel, isSetReleaseState) = (true, true, true, false);
        attr = new SkillBaseAttribute { round = ForEver };
        disappearedGridListOfMainScene.Clear();
        disappearedGridListOfSubScene.Clear();
    }

    /// <summary>A carrier that is nobody's skill: it costs no mana, whatever makes skills dearer.</summary>
    public void Begin()
    {
        if (Hero.GetCurHero() is { } hero) SetTarget(hero);
    }

    public override bool Init()
    {
        stepInterval = GameData.GetCurrentLevel() switch { <= 10 => 3, <= 20 => 2, _ => 1 };
        return base.Init();
    }

    public override bool AutoWork()
    {
        if (!base.AutoWork()) return false;
        if (GameData.curSceneType is not (SceneType.eMain or SceneType.eSubCommon)) return true; // the arena stands firm
        UpdateDisappearedList();
        var cells = GetLooseCells();
        if (step < stepInterval) step++;
        else if (cells.Count > 1 || last?.SequenceEqual(GetOpenedGridList()) == true)
        {
            step = 0;
            if (cells.Count > 0) Sink(Chance.Rules.Pick(cells));
            if (GetOpenedGridList().Count == 0) return Fall();
        }
        Log.Info($"disappeared count => {disappearedGridList.Count}, opened count => {GameData.openedGridList.Count}");
        Warn();
        return true;
    }

    public override void EndWork()
    {
        base.EndWork();
        sign?.Destroy();
        last = null;
        Log.Info("end disappear");
    }

    private bool Fall()
    {
        GameData.isDiedByDropMode = true;
        GameData.SetHeroDieByDropMode();
        target.LoseHp(1f);
        return false;
    }

    /// <summary>Somebody may just have stepped on the others: he always has some rounds to free one.</summary>
    private void Warn()
    {
        sign?.Destroy();
        sign = null;
        var cells = GetOpenedGridList();
        bool isLast = cells.Count < 2 && WayBack is null && GameData.openedGridList.Count > FirmStart;
        bool isNew = last?.SequenceEqual(cells) != true;
        last = isLast ? cells : null;
        if (!isLast) return;
        if (isNew) step = Math.Min(stepInterval + 1 - LastHold, 0);
        if (cells.Count > 0) sign = SkillFxManager.ShowLastCell(GridBase.GetPositionInGameScene((int)cells[0].X, (int)cells[0].Y), Rounds);
        if (!isNew) return;
        CommonTooltip.Instance?.ClearToast(); // this is no time for anything else
        CommonTooltip.Instance?.ShowNews(() => last is null ? null : string.Format(Localization.Get("at_last_cell"), Rounds), 3);
    }

    public static void UpdateDisappearedList()
    {
        SetDisappearedList();
        foreach (var cell in GameData.openedGridList)
        {
            var (row, col) = ((int)cell.X, (int)cell.Y);
            if (MonsterBase.FindMonster(row, col) is { state: not ActorState.eDied } monster) AddDisappearedList(monster.Owner, cell);
            AddDisappearedList(SceneObject.Find(Key.GetKeyObjName(row, col)), cell);
            AddDisappearedList(SceneObject.Find(Portal.GetPortalObjName(row, col)), cell);
            AddDisappearedList(SceneObject.Find(TerrainItem.GetTerrainObjName(row, col)), cell);
        }
    }

    /// <summary>The floor and its side level sink each for itself.</summary>
    public static void SetDisappearedList()
    {
        if (GameData.curSceneType == SceneType.eMain) disappearedGridList = disappearedGridListOfMainScene;
        else if (GameData.curSceneType == SceneType.eSubCommon) disappearedGridList = disappearedGridListOfSubScene;
    }

    /// <summary>The opened cells that can still sink.</summary>
    public static List<Vector2> GetOpenedGridList()
    {
        SetDisappearedList();
        return GameData.openedGridList.FindAll(static cell => !disappearedGridList.Contains(cell));
    }

    /// <summary>
    /// Those that sink next. Where a cover is just going, somebody may come to light; who has just died of his wounds still leaves something.
    /// A gate that opens has had its key.
    /// </summary>
    private static List<Vector2> GetLooseCells()
    {
        var gate = SubSceneEntry.curEntry.OrNone() is { IsOpening: true } opening ? opening.matrixPos : WayBack;
        return GetOpenedGridList()
            .FindAll(cell => cell != gate && GridWork.FindMaskGrid(cell) is null && MonsterBase.FindMonster((int)cell.X, (int)cell.Y) is null);
    }

    public static void AddDisappearedList(SceneObject? instObj, Vector2 matrixPos)
    {
        if (instObj.Exists() && !disappearedGridList.Contains(matrixPos)) disappearedGridList.Add(matrixPos);
    }

    /// <summary>Who or what stood there is gone.</summary>
    public static void RemoveFromDisappearedList(Vector2 matrixPos)
    {
        SetDisappearedList(); // he may just have come back from a side level
        disappearedGridList.Remove(matrixPos);
    }

    /// <summary>What lies on a cell goes down with it.</summary>
    public static void DrownItems(Vector2 matrixPos)
    {
        var (row, col) = ((int)matrixPos.X, (int)matrixPos.Y);
        if (SceneObject.Find(AuxiliaryBase.GetAuxiliaryObjName(row, col)) is { } device)
        {
            device.Get<AtkRobot>()?.Stop();
            device.SetActive(false);
        }
        foreach (var name in Drowned)
        {
            while (SceneObject.Find(name(row, col)) is { } drowned) drowned.SetActive(false);
        }
    }

    /// <summary>Leaves a chasm.</summary>
    public static void Sink(Vector2 cell)
    {
        DrownItems(cell);
        InteractivePool.GenerateTerrain(cell, TerrainType.eChasm, true);
        disappearedGridList.Add(cell);
        GameData.usableGridList.Remove(cell);
    }
}
