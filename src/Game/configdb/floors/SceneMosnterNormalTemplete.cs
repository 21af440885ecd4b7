/*
 * Closes SceneMonsterRows over the base factor row, for normal runs.
 */
namespace Gorvath;

public abstract class SceneMosnterNormalTemplete : SceneMonsterRows<SceneMosnterTemplete>;
