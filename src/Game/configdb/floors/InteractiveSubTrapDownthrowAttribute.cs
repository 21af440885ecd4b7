/*
 * Closes InteractiveSubRows over downthrow trap rows, inheriting its lookup by plan.
 */
namespace Gorvath;

public abstract class InteractiveSubTrapDownthrowAttribute : InteractiveSubRows<InteractiveSubTrapDownthrowAttr, TrapType>;
