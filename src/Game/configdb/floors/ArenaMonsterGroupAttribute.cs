/*
 * Ties arena levels to their monsters through arena_monster_templete.
 */
namespace Gorvath;

[DBTableAttr("arena_monster_templete")]
public sealed class ArenaMonsterGroupAttribute : DbObjectBase<ArenaMonsterGroupAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("arena_id")] public int arenaId;
    [DBFieldAttr("monster_id")] public int monsterId;

    /// <summary>
    /// Each row gives one monster, so a monster_id listed twice yields two; a null result stays
    /// null.
    /// </summary>
    public static List<MonsterAttrClone>? GetMonsterListByArenaId(int arenaId) =>
        GetWhere("arena_id", arenaId)?.ConvertAll(static row => MonsterAttrClone.GetMonsterById(row.monsterId, true));
}
