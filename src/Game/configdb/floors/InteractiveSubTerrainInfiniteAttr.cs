/*
 * Points the inherited terrain pool columns at the infinite table.
 */
namespace Gorvath;

[DBTableAttr("interactive_sub_terrain_pool_templete_infinite")]
public sealed class InteractiveSubTerrainInfiniteAttr : InteractiveSubTerrainAttribute;
