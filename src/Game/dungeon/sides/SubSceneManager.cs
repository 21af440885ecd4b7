/*
 * Rolls for a side level's gate on the current floor and puts it on a free cell at the board's
 * edge. PreGenerate chooses a type from the row of the floor's range and hands it to
 * GenerateByType, which answers null when it can't place one. The range's id goes into
 * preAppearMap only once the gate stands, so a failed try leaves the range open for a later floor.
 * Keep is called on both floor marks together, the ranges used and the count of common gates.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Decides whether a floor has a gate to a side level. A range of floors gives one gate a run.</summary>
public static partial class SubSceneManager
{
    /// <summary>The ranges that have had their gate.</summary>
    public static readonly FloorMark<List<int>> preAppearMap = new([]);

    static SubSceneManager() => GameData.onResetAllData += static () => subSceneMonsterCount = curSceneKilledMonsterCount = 0;

    public static bool PreGenerate()
    {
        // Comes before the early returns, so the counts start from zero on a floor without a gate
        // too.
        subSceneMonsterCount = curSceneKilledMonsterCount = 0;
        if (SubSceneAttribute.GetTypeListByFloor(GameData.GetCurrentLevel()) is not { } row || preAppearMap.Value.Contains(row.id)) return false;
        var type = CommonUtils.CheckRate(row.mainRate) ? row.mainType
            : row.subTypeList is { Count: > 0 } others ? Chance.Rules.Pick(others) : SubSceneType.eUnknow;
        // GenerateByType throws for eUnknow, so this test has to stay in front of the call.
        if (type == SubSceneType.eUnknow || GenerateByType(type) is null) return false;
        preAppearMap.Value = [.. preAppearMap.Value, row.id];
        return true;
    }

    /// <summary>Null when the board's edge has no room.</summary>
    public static SceneObject? GenerateByType(SubSceneType type)
    {
        var (template, bindType) = type switch
        {
            SubSceneType.eCommon => ("sub_scene_entry", MaskGridBindType.eSubSceneCommon),
            SubSceneType.eArena => ("arena_scene_entry", MaskGridBindType.eSubSceneArena),
            SubSceneType.eCarnival => ("carnival_scene_entry", MaskGridBindType.eSubSceneCarnival),
            SubSceneType.eTurnOver => ("turnover_scene_entry", MaskGridBindType.eSubSceneTurnOver),
            _ => throw new ArgumentOutOfRangeException(nameof(type), type, "has no gate"),
        };
        if (GridBase.GetEdgeUsableGridList() is not { Count: > 0 } cells) return null;
        if (type == SubSceneType.eArena)
        {
            // A player without a record gets the arena of level 1. SubSceneEntry reads its deposit
            // from arenaAttr.
            arenaAttr = ArenaAttribute.GetArenaAttrByLvl(UserPlayInfoAttribute.GetUserPlayInfoByUserId(GameData.talvoId)?.curArenaLvl ?? 1);
            if (arenaAttr is null) return null;
        }
        if (HelpBehavior.GenerateThing(cells, template) is not { } placed) return null;
        placed.maskGrid.bindType = bindType;
        if (type == SubSceneType.eCommon) SubScene.generateCounts.Value++;
        DMSystem.debugStr += $"Generate Sub Scene : {type}\n";
        return placed.objInst;
    }

    /// <summary>The hero has been behind the gate of this floor.</summary>
    public static void Keep()
    {
        preAppearMap.Keep();
        SubScene.generateCounts.Keep();
    }
}
