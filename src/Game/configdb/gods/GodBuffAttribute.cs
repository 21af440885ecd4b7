/*
 * Loads the tattoo steps of a god with their texts translated and their stones attached, and tells
 * whether the player holds enough stones for a step. GodAttribute calls GetByGodId while it sets
 * up a god.
 */
namespace Gorvath;

/// <summary>One step of a god's tattoo.</summary>
[DBTableAttr("god_buff_templete")]
public sealed class GodBuffAttribute : DbObjectBase<GodBuffAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("god_id")] public int godId;
    [DBFieldAttr("type")] public GodBuffType type;
    [DBFieldAttr("level")] public int level;
    [DBFieldAttr("name")] public string name = "";
    [DBFieldAttr("detail")] public string detail = "";
    [DBFieldAttr("effect_val")] public float effectVal;
    [DBFieldAttr("trigger_rate")] public float triggerRate;
    [DBFieldAttr("soul_cost")] public int soulCost;
    [DBFieldAttr("rune_cost")] public int runeCost;
    [DBFieldAttr("icon_name")] public string iconName = "1_1";

    /// <summary>The stones it needs; null for none.</summary>
    public List<GodBuffMVAttribute>? mvList;

    /// <summary>
    /// The rows are completed in place; null is returned unchanged, and the empty fallback only
    /// spares the loop.
    /// </summary>
    public static List<GodBuffAttribute>? GetByGodId(int godId)
    {
        var rows = GetWhere("god_id", godId);
        foreach (var row in rows ?? [])
        {
            row.name = TranslateIfAny(row.name);
            row.detail = Translate(row.detail);
            row.mvList = GodBuffMVAttribute.GetByGodBuffId(row.id);
        }
        return rows;
    }

    /// <summary>
    /// Judges stones alone, not soulCost or runeCost. Every entry must be met: needing 2 of a stone
    /// with 1 in starList gives false, while a null mvList gives true.
    /// </summary>
    public bool CheckIsCanUpgrade() => mvList is null || mvList.TrueForAll(static stone =>
        UserStarsAttribute.GetStarNumsBySubType(GameData.starList, stone.mainType, stone.subType) >= stone.requireNum);
}
