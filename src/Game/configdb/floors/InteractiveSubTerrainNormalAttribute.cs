/*
 * Closes InteractiveSubRows over the base terrain row itself, for normal runs.
 */
namespace Gorvath;

public abstract class InteractiveSubTerrainNormalAttribute : InteractiveSubRows<InteractiveSubTerrainAttribute, TerrainType>;
