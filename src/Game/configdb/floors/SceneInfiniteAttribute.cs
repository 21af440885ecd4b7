/*
 * Closes SceneRows over infinite floors, inheriting its lookup by floor and mode.
 */
namespace Gorvath;

public abstract class SceneInfiniteAttribute : SceneRows<SceneInfiniteAttr>;
