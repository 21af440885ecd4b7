/*
 * Serves both as the row of the normal terrain pool table and as the base of the downthrow and
 * infinite rows.
 */
namespace Gorvath;

[DBTableAttr("interactive_sub_terrain_pool_templete")]
public class InteractiveSubTerrainAttribute : Clonable, IInteractiveSubRow<TerrainType>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("main_id")] public int mainId;
    [DBFieldAttr("type")] public TerrainType type;

    TerrainType IInteractiveSubRow<TerrainType>.Kind => type;
}
