/*
 * Closes InteractiveSubRows over normal trap rows, inheriting its lookup by plan.
 */
namespace Gorvath;

public abstract class InteractiveSubTrapNormalAttribute : InteractiveSubRows<InteractiveSubTrapNormalAttr, TrapType>;
