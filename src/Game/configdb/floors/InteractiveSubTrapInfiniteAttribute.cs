/*
 * Closes InteractiveSubRows over infinite trap rows, inheriting its lookup by plan.
 */
namespace Gorvath;

public abstract class InteractiveSubTrapInfiniteAttribute : InteractiveSubRows<InteractiveSubTrapInfiniteAttr, TrapType>;
