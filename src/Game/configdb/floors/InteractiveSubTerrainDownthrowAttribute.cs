/*
 * Closes InteractiveSubRows over downthrow terrain rows, inheriting its lookup by plan.
 */
namespace Gorvath;

public abstract class InteractiveSubTerrainDownthrowAttribute : InteractiveSubRows<InteractiveSubTerrainDownthrowAttr, TerrainType>;
