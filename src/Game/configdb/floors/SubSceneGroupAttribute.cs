/*
 * Links side level types to a range of floors. SubSceneAttribute passes its row id as main_id; a
 * null lookup stays null.
 */
namespace Gorvath;

[DBTableAttr("sub_scene_group_templete")]
public sealed class SubSceneGroupAttribute : DbObjectBase<SubSceneGroupAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("main_id")] public int mainId;
    [DBFieldAttr("sub_scene_type")] public SubSceneType type;

    public static List<SubSceneType>? GetTypeListByMainId(int mainId) => GetWhere("main_id", mainId)?.ConvertAll(static row => row.type);
}
