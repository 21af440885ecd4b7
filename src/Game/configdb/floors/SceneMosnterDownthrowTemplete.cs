/*
 * Closes SceneMonsterRows over downthrow factors, inheriting its lookup by floor.
 */
namespace Gorvath;

public abstract class SceneMosnterDownthrowTemplete : SceneMonsterRows<SceneMosnterDownthrow>;
