/*
 * Closes SpecialSceneGroupRows over normal links, inheriting its theme lookups.
 */
namespace Gorvath;

public abstract class SpecialSceneGroupNormalAttribute : SpecialSceneGroupRows<SpecialSceneGroupNormalAttr>;
