/*
 * Closes SpecialSceneGroupRows over downthrow links, inheriting its theme lookups.
 */
namespace Gorvath;

public abstract class SpecialSceneGroupDownthrowAttribute : SpecialSceneGroupRows<SpecialSceneGroupDownthrow>;
