/*
 * Closes SceneMonsterRows over infinite factors, inheriting its lookup by floor.
 */
namespace Gorvath;

public abstract class SceneMosnterInfiniteTemplete : SceneMonsterRows<SceneMosnterInfinite>;
