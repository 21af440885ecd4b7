/*
 * Names a stone, by main and sub type, and how many of it a tattoo step needs.
 */
namespace Gorvath;

[DBTableAttr("god_buff_mv_templete")]
public sealed class GodBuffMVAttribute : DbObjectBase<GodBuffMVAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("god_id")] public int godId;
    [DBFieldAttr("main_type")] public SceneStarType mainType;
    [DBFieldAttr("sub_type")] public SceneStarSubType subType;
    [DBFieldAttr("require_num")] public int requireNum = 1;

    /// <summary>
    /// Filters on god_buff_id, which is not the god_id column held above.
    /// </summary>
    public static List<GodBuffMVAttribute>? GetByGodBuffId(int godBuffId) => GetWhere("god_buff_id", godBuffId);
}
