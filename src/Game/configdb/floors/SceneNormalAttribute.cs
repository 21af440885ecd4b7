/*
 * Closes SceneRows over the base floor row, for normal runs.
 */
namespace Gorvath;

public abstract class SceneNormalAttribute : SceneRows<SceneAttribute>;
