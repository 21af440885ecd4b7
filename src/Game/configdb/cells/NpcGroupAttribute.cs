/*
 * Turns the group rows of one distribution into ready traders: each npc_type is looked up in
 * NpcAttribute, then the overrides of the row and the game mode are laid over it.
 */
namespace Gorvath;

[DBTableAttr("npc_group_templete")]
public sealed class NpcGroupAttribute : DbObjectBase<NpcGroupAttribute>
{
    private const int IntervalOfOtherModes = 5;

    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("main_id")] public int mainId;
    [DBFieldAttr("npc_type")] public NpcType npcType;

    /// <summary>Above 0 it replaces the chance of the kind.</summary>
    [DBFieldAttr("appear_rate")] public float appearRate;
    [DBFieldAttr("scene_mode")] public SceneMode sceneMode;

    public static List<NpcGroupAttribute>? GetListByMainId(int mainId) =>
        GetDataFromDb([Where.Is("main_id", mainId), Where.Difficulty]);

    public static List<NpcAttribute> GetNpcListByMainId(int mainId)
    {
        var list = new List<NpcAttribute>();
        foreach (var row in GetListByMainId(mainId) ?? [])
        {
            // A type without a trader row is skipped, so the list can be shorter than the group.
            if (NpcAttribute.GetByType(row.npcType) is not { } npc) continue;
            // 0 keeps the trader's own rate, so it cannot serve to switch a trader off.
            if (row.appearRate > 0) npc.appearRate = row.appearRate;
            if (GameData.gameMode != GameMode.eNormal) npc.intervalMin = IntervalOfOtherModes;
            list.Add(npc);
        }
        return list;
    }
}
