/*
 * Points the inherited terrain pool columns at the downthrow table.
 */
namespace Gorvath;

[DBTableAttr("interactive_sub_terrain_pool_templete_downthrow")]
public sealed class InteractiveSubTerrainDownthrowAttr : InteractiveSubTerrainAttribute;
