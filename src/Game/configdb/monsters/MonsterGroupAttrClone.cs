/*
 * Finds a monster kind's stats for the difficulty in GameData. The table is read as a whole
 * through Rows and keyed by main id and difficulty, so a lookup is a dictionary access and not a
 * query of its own.
 */
namespace Gorvath;

/// <summary>The stats of a kind of monster at one difficulty.</summary>
[DBTableAttr("monster_group_templete")]
public sealed class MonsterGroupAttrClone : DbObjectBase<MonsterGroupAttrClone>
{
    /// <summary>Every monster that is made asks for its row.</summary>
    private static readonly TableCache<Dictionary<(int, SceneMode), MonsterGroupAttrClone>> Rows =
        new(static () => (GetAllDataFromDb() ?? []).GroupBy(static row => (row.mainId, row.sceneMode))
            .ToDictionary(static group => group.Key, static group => group.First()));

    [DBFieldAttr("id")] public int id;
    /// <summary>
    /// First half of the key; the row's own id plays no part in the lookup.
    /// </summary>
    [DBFieldAttr("main_id")] public int mainId;
    [DBFieldAttr("hp")] public float hp;
    [DBFieldAttr("damage")] public float damage;
    [DBFieldAttr("hit_rate")] public float hitRate;
    [DBFieldAttr("dodge_rate")] public float dodgeRate;
    [DBFieldAttr("blk_rate")] public float blkRate;
    [DBFieldAttr("critical_rate")] public float criticalRate;
    [DBFieldAttr("armor")] public float armor;
    [DBFieldAttr("resist_rate")] public float resistRate;
    /// <summary>
    /// Second half of the key. Should two rows share both halves, the first one read wins; the
    /// grouping is there because ToDictionary throws on a repeated key.
    /// </summary>
    [DBFieldAttr("scene_mode")] public SceneMode sceneMode;

    /// <summary>For the present difficulty.</summary>
    public static MonsterGroupAttrClone? GetByMainId(int mainId) => Rows.Value.GetValueOrDefault((mainId, GameData.sceneMode));
}
