/*
 * Closes InteractiveSubRows over infinite terrain rows, inheriting its lookup by plan.
 */
namespace Gorvath;

public abstract class InteractiveSubTerrainInfiniteAttribute : InteractiveSubRows<InteractiveSubTerrainInfiniteAttr, TerrainType>;
