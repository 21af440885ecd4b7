/*
 * Closes SpecialSceneGroupRows over infinite links, inheriting its theme lookups.
 */
namespace Gorvath;

public abstract class SpecialSceneGroupInfiniteAttribute : SpecialSceneGroupRows<SpecialSceneGroupInfinite>;
