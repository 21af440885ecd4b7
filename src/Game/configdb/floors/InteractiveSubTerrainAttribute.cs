namespace Gorvath;

/// <summary>One more kind that a plan may place.</summary>
[DBTableAttr("interactive_sub_terrain_pool_templete")]
public class InteractiveSubTerrainAttribute : Clonable
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("main_id")] public int mainId;
    [DBFieldAttr("type")] public TerrainType type;
}
