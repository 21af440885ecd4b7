/*
 * Closes InteractiveSubRows over infinite auxiliary rows, inheriting its lookup by plan.
 */
namespace Gorvath;

public abstract class InteractiveSubAuxiliaryInfiniteAttribute : InteractiveSubRows<InteractiveSubAuxiliaryInfiniteAttr, AuxiliaryType>;
