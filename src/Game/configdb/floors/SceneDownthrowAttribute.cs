/*
 * Closes SceneRows over downthrow floors, inheriting its lookup by floor and mode.
 */
namespace Gorvath;

public abstract class SceneDownthrowAttribute : SceneRows<SceneDownthrowAttr>;
